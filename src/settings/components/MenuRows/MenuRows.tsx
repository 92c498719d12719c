import { i18n } from "@/design/texts/i18n";
import type { TextKey } from "@/design/texts/textTable";
import type { IconName } from "@/design/theme/icons";
import { TouchableMenuItem } from "../MenuItem/MenuItem";

export type MenuRow = [icon: IconName, title: TextKey, onPress: () => void, testID: string];

export const MenuRows = ({ rows }: { rows: readonly MenuRow[] }) =>
  rows.map(([icon, title, onPress, testID]) => (
    <TouchableMenuItem
      key={title}
      icon={icon}
      title={i18n.t(title)}
      onPress={onPress}
      testID={testID}
    />
  ));
