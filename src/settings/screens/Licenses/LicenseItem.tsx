import { Pressable, StyleSheet } from "react-native";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { Metrics } from "@/design/metrics";
import { FontClass } from "@/design/theme/FontClass";
import { NavigationService } from "@/navigation/navigationService";
import { pressedByEnter } from "@/platform/browser/keyboard";
import { openAddress } from "@/platform/system/links";
import { showsForeignPages } from "@/platform/views/webView";
import { describePublisher, type PackageLicense } from "../../model/packageLicense";

export function LicenseItem({ license }: { license: PackageLicense }) {
  const { packageName, version, url, repository, licenseUrl } = license;
  const address = licenseUrl || url || repository;
  const publisher = describePublisher(license);
  const open = () => {
    if (!address) return;
    if (licenseUrl && showsForeignPages)
      NavigationService.navigate("WebView", { href: licenseUrl, title: packageName });
    else openAddress(address);
  };
  return (
    <Pressable
      role={address ? "link" : undefined}
      disabled={!address}
      onPress={open}
      {...pressedByEnter(open)}
      style={({ pressed }) => [styles.item, pressed && styles.pressed]}
    >
      <StyledText fontClass={FontClass.UiCell1} selectable={false}>
        {packageName}
      </StyledText>
      <StyledText fontClass={FontClass.UiCell3} selectable={false}>
        {version}
      </StyledText>
      {publisher && (
        <StyledText fontClass={FontClass.UiCell3} selectable={false}>
          {publisher}
        </StyledText>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  item: { padding: Metrics.baseMargin },
  pressed: { opacity: 0.5 },
});
