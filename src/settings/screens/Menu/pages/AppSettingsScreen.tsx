import { useRoute } from "@react-navigation/native";
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { RadioGroup } from "@/design/components/RadioGroup/RadioGroup";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { MenuTestIds } from "@/design/testIds/menu";
import { FontClass } from "@/design/theme/FontClass";
import { useTheme } from "@/design/theme/useTheme";
import { MenuPage } from "../../../components/MenuPage/MenuPage";
import { type AppSetting, useDarkmodeSetting, useReadStateSetting } from "../appSettings";

/**
 * Shows one app setting on tablets. The route name selects either dark mode or the marking of read
 * articles.
 */
export function AppSettingsScreen() {
  return useRoute().name === "Darkmode" ? <DarkmodePage /> : <ReadStatePage />;
}

const DarkmodePage = () => (
  <AppSettingsTablet {...useDarkmodeSetting()} testID={MenuTestIds.darkmode} />
);

const ReadStatePage = () => (
  <AppSettingsTablet {...useReadStateSetting()} testID={MenuTestIds.readState} />
);

function AppSettingsTablet<T>({
  label,
  values,
  value,
  save,
  testID,
}: AppSetting<T> & { testID: string }) {
  const { inset2 } = useTheme().mainTheme.colors;
  // `RadioGroup` keeps its own selection, so it starts anew when another browser tab changes the setting.
  const [shown, setShown] = useState({ value, changes: 0 });
  if (value !== shown.value) setShown({ value, changes: shown.changes + 1 });
  const choose = (chosen: T) => {
    setShown({ ...shown, value: chosen });
    save(chosen);
  };
  return (
    <MenuPage title={label}>
      <ScrollView>
        <View style={[styles.label, { backgroundColor: inset2 }]}>
          <StyledText
            role="heading"
            fontClass={FontClass.ContentInsetBody}
            testID={testID + MenuTestIds.appSettingsLabel}
          >
            {label}
          </StyledText>
        </View>
        <RadioGroup
          key={shown.changes}
          values={values}
          initialValue={value}
          onChange={choose}
          testID={testID}
        />
      </ScrollView>
    </MenuPage>
  );
}

const styles = StyleSheet.create({
  label: { paddingVertical: 35, paddingHorizontal: 47 },
});
