import { StyleSheet, View } from "react-native";
import { Metrics } from "@/design/metrics";
import { useTheme } from "@/design/theme/useTheme";
import { SkeletonRow } from "../../components/NewsOverviewSkeletonLoader/SkeletonRow";
import { MostReadHeader } from "./MostReadHeader";
import { Rank } from "./Rank";

const RANKS = Array.from({ length: 15 }, (_, index) => index + 1);

export function NewsMostReadSkeletonLoader() {
  const { screen } = useTheme().mainTheme.colors;
  return (
    <View style={[styles.page, { backgroundColor: screen }]}>
      <MostReadHeader />
      {RANKS.map((rank) => (
        <SkeletonRow key={rank} imageWidth={Metrics.safeTabletWidth / 5}>
          <Rank value={rank} />
        </SkeletonRow>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, overflow: "hidden" } });
