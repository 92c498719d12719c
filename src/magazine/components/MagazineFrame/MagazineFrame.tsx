import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useTheme } from "@/design/theme/useTheme";
import { NavigationBar } from "@/navigation/components/NavigationBar/NavigationBar";
import { NavigationService } from "@/navigation/navigationService";
import { BrandHeader } from "../BrandHeader/BrandHeader";

type MagazineFrameProps = {
  /** Whether the frame holds the magazine's tabs, of which the logo opens the first. */
  isHome?: boolean;
  children: ReactNode;
};

/** The header and bottom bar around all magazine screens except articles and search. */
export function MagazineFrame({ isHome = false, children }: MagazineFrameProps) {
  const { background } = useTheme().mireloTheme.colors;
  return (
    <View style={[styles.fill, { backgroundColor: background }]}>
      <BrandHeader
        isHeading={isHome}
        onLogoPress={() =>
          isHome
            ? NavigationService.navigate("MireloHome")
            : NavigationService.replace("MireloHome")
        }
        onSearchPress={() => NavigationService.navigate("MireloSearch")}
      />
      <View style={styles.fill}>{children}</View>
      <NavigationBar showActiveArticle={false} />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
