import { ScrollView, StyleSheet, View } from "react-native";
import { useQueryLoad } from "@/core/load/useLoad";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { Metrics } from "@/design/metrics";
import { readableColumn } from "@/design/readableColumn";
import { SearchTestIds } from "@/design/testIds/search";
import { i18n } from "@/design/texts/i18n";
import { FontClass } from "@/design/theme/FontClass";
import { Touchable } from "@/platform/views/touchable";
import { SearchStatus } from "../../components/SearchStatus/SearchStatus";
import { useMostSearchedWordsQuery } from "../../queries/useMostSearchedWordsQuery";

const ids = SearchTestIds.article;

/** Lists popular search terms that the reader can pick instead of typing. */
export function MostSearchedWords({ onSelect }: { onSelect: (word: string) => void }) {
  const query = useMostSearchedWordsQuery();
  const load = useQueryLoad(query);
  const words = query.data;
  if (!words) return <SearchStatus load={load} />;
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.page}
      testID={ids.scrollview}
    >
      <StyledText role="heading" aria-level={2} fontClass={FontClass.ContentInsetTitle}>
        {i18n.t("search.title")}
      </StyledText>
      {words.length ? (
        <View style={styles.words} testID={ids.mostSearched.view}>
          {words.map(({ title }, index) => (
            <Touchable
              key={title}
              role="button"
              onPress={() => onSelect(title)}
              pressedOpacity={0.5}
              style={styles.word}
              testID={ids.mostSearched.button + index}
            >
              <StyledText
                fontClass={FontClass.UiCell1b}
                selectable={false}
                style={styles.capitalized}
              >
                {title}
              </StyledText>
            </Touchable>
          ))}
        </View>
      ) : (
        <StyledText
          fontClass={FontClass.UiBody2}
          style={styles.nothing}
          testID={ids.noSearchedWordsText}
        >
          {i18n.t("search.nosearchwords")}
        </StyledText>
      )}
    </ScrollView>
  );
}

const { base, doubleBase, tiny } = Metrics.margins;

const styles = StyleSheet.create({
  page: {
    ...readableColumn,
    paddingHorizontal: base,
    paddingVertical: doubleBase,
  },
  words: { paddingTop: base - tiny },
  word: { paddingVertical: base },
  capitalized: { textTransform: "capitalize" },
  nothing: { paddingTop: base, textAlign: "center" },
});
