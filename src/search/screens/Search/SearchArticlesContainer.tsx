import { useRef, useState } from "react";
import { Keyboard, StyleSheet, View } from "react-native";
import { SnowplowPage } from "@/analytics/model/pages";
import { TechnicalErrorPage } from "@/core/state/technicalErrors";
import { i18n } from "@/design/texts/i18n";
import { useWatchlist } from "@/markets/queries/useWatchlist";
import { type SearchField, SearchHeader } from "@/navigation/components/SearchHeader/SearchHeader";
import { TechnicalErrorContainer } from "@/navigation/components/TechnicalErrorContainer/TechnicalErrorContainer";
import { useOpeningView } from "@/navigation/usePageView";
import { MostSearchedWords } from "./MostSearchedWords";
import { SearchArticles } from "./SearchArticles";

export function SearchArticlesContainer() {
  const field = useRef<SearchField>(null);
  const [text, setText] = useState("");

  useOpeningView(SnowplowPage.SEARCH);
  useWatchlist({ refresh: true });

  const searchWord = (word: string) => {
    Keyboard.dismiss();
    field.current?.write(word);
    setText(word);
  };
  return (
    <View style={styles.page}>
      <SearchHeader
        textInputRef={field}
        placeholder={i18n.t("search.placeholder")}
        onChangeText={setText}
        onClear={() => setText("")}
      />
      {text ? (
        <SearchArticles key={text} text={text} />
      ) : (
        <MostSearchedWords onSelect={searchWord} />
      )}
      <TechnicalErrorContainer page={TechnicalErrorPage.SEARCH} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
