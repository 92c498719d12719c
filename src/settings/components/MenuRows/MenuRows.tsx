import { i18n } from "@/design/texts/i18n";
import type { TextKey } from "@/design/texts/textTable";
import type { IconName } from "@/design/theme/icons";
import type { Link } from "@/platform/views/touchable";
import { TouchableMenuItem } from "../MenuItem/MenuItem";

export type MenuRow = [icon: IconName, title: TextKey, link: Link, testID: string];

export const MenuRows = ({ rows }: { rows: readonly MenuRow[] }) =>
  rows.map(([icon, title, link, testID]) => (
    <TouchableMenuItem key={title} icon={icon} title={i18n.t(title)} {...link} testID={testID} />
  ));
