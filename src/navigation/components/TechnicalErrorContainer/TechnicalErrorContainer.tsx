import type { TechnicalErrorPage } from "../../../core/state/technicalErrors";

/** The notice of a technical problem on a page; it is not shown yet. */
export const TechnicalErrorContainer = (_props: { page: TechnicalErrorPage }) => null;
