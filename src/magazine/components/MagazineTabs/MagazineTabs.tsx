import type { ComponentType } from "react";
import { useTheme } from "@/design/theme/useTheme";
import { createTopTabNavigator } from "@/navigation/components/TopTabs/createTopTabNavigator";
import { TopbarLabel } from "@/navigation/components/TopTabs/TopbarLabel";

const Tabs = createTopTabNavigator();

type MagazineTabsProps = {
  tabs: readonly { name: string; title: string; component: ComponentType }[];
  height?: number;
};

/** The top tab navigator for the magazine's lists. */
export function MagazineTabs({ tabs, height }: MagazineTabsProps) {
  const { background, text, inactiveTopTab } = useTheme().mireloTheme.colors;
  return (
    <Tabs.Navigator backBehavior="firstRoute" colors={{ background, indicator: text.bold }}>
      {tabs.map(({ name, title, component }) => (
        <Tabs.Screen
          key={name}
          name={name}
          component={component}
          options={{
            title,
            height,
            renderLabel: (focused) => (
              <TopbarLabel
                focused={focused}
                screenName={title}
                focusedColor={text.bold}
                color={inactiveTopTab}
              />
            ),
          }}
        />
      ))}
    </Tabs.Navigator>
  );
}
