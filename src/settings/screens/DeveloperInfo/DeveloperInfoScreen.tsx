import { useEffect, useState } from "react";
import { Button, ScrollView, StyleSheet, View } from "react-native";
import { useStore } from "react-redux";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { Metrics } from "@/design/metrics";
import { i18n } from "@/design/texts/i18n";
import { FontClass } from "@/design/theme/FontClass";
import { useTheme } from "@/design/theme/useTheme";
import { showToast } from "@/design/toast";
import { copyText } from "@/platform/system/clipboard";
import { MenuPage } from "../../components/MenuPage/MenuPage";
import {
  describeApp,
  describeCookies,
  type InfoSection,
  type InfoState,
  showValue,
  writeInfo,
} from "./describeApp";

export const DeveloperInfoScreen = () => (
  <MenuPage isScreen title={i18n.t("pages.developerInfo")}>
    <DeveloperInfo />
  </MenuPage>
);

function DeveloperInfo() {
  const { inset2, primaryUiElement } = useTheme().mainTheme.colors;
  const { getState } = useStore<InfoState>();
  const [app] = useState(() => describeApp(getState()));
  const [cookies, setCookies] = useState<InfoSection["data"]>([]);
  useEffect(() => {
    describeCookies().then(setCookies, () => undefined);
  }, []);
  const sections = [...app, { title: "Webview cookies", data: cookies }];
  const copy = () =>
    copyText(writeInfo(sections)).then(
      () => showToast("Copied to clipboard"),
      () => undefined,
    );
  return (
    <ScrollView>
      <Button title="Copy to clipboard" color={primaryUiElement} onPress={copy} />
      {sections.map(({ title, data }) => (
        <View key={title}>
          <StyledText
            role="heading"
            fontClass={FontClass.UiH3}
            style={[styles.title, { backgroundColor: inset2 }]}
          >
            {title}
          </StyledText>
          {data.map(([key, value]) => (
            <StyledText key={`${key} ${value}`} fontClass={FontClass.UiBody1} style={styles.row}>
              <StyledText fontClass={FontClass.UiCell1}>{key}</StyledText>: {showValue(value)}
            </StyledText>
          ))}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  title: { padding: Metrics.baseMargin },
  row: { paddingHorizontal: Metrics.baseMargin, paddingVertical: Metrics.margins.xsmall },
});
