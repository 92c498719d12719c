import type { IconName } from "@/design/theme/icons";

/** A badge on an article. */
export type Label = {
  labelText: string;
  badgeColor?: string;
  badgeTextColor?: string;
  icon?: IconName;
};
