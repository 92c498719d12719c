import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Touchable } from "@/platform/views/touchable";
import { List } from "../components/List/List";
import { StyledText } from "../components/StyledText/StyledText";
import { simpleTime } from "../formats/dates";
import { FontClass } from "../theme/FontClass";
import { useTheme } from "../theme/useTheme";
import { showToast } from "../toast";
import { Plate, Plates } from "./Plate";
import { Section } from "./Section";

const REFRESH_TIME = 800;
const MINUTE = 60_000;

const start = Date.now();
const first = Array.from({ length: 40 }, (_, index) => start - index * MINUTE);

export function ListChapter({ number }: { number: number }) {
  const { separator } = useTheme().mainTheme.colors;
  const [times, setTimes] = useState(first);
  const [isRefreshing, setRefreshing] = useState(false);

  const refresh = () => {
    setRefreshing(true);
    setTimeout(() => {
      setTimes(([latest, ...rest]) => [latest + MINUTE, latest, ...rest]);
      setRefreshing(false);
    }, REFRESH_TIME);
  };

  return (
    <Section
      number={number}
      title="Lists"
      intro="Pull down to refresh, or reach the button before the first row by keyboard. New rows above never move the reader's place."
    >
      <Plates>
        <Plate name="List and RefreshControl">
          <View style={styles.window}>
            <List
              data={times}
              keyExtractor={String}
              refreshing={isRefreshing}
              onRefresh={refresh}
              testID="gallery_list"
              renderItem={({ item }) => (
                <Touchable
                  role="button"
                  onPress={() => showToast(simpleTime(item))}
                  pressedOpacity={0.2}
                  style={[styles.row, { borderBottomColor: separator }]}
                >
                  <StyledText fontClass={FontClass.UiCell1}>{simpleTime(item)}</StyledText>
                </Touchable>
              )}
            />
          </View>
        </Plate>
      </Plates>
    </Section>
  );
}

const styles = StyleSheet.create({
  window: { height: 320 },
  row: { paddingVertical: 16, borderBottomWidth: 1 },
});
