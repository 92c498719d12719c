import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import type { IssueValue } from "@/markets/model/IssueValue";
import { SearchHeader } from "@/navigation/components/SearchHeader/SearchHeader";
import { IssueSearchType } from "../../model/IssueSearchType";
import { IssueSearchResults } from "./IssueSearchResults";

type IssueSearchProps = {
  /** Returns the address of what a press on a result opens. */
  addressOfIssue?: (urn: string) => string | undefined;
  onSelect: (quote: IssueValue) => void;
  /** Whether the search includes options contracts. */
  useOptions?: boolean;
  /** The content that is shown while the security search field is empty. */
  children: ReactNode;
};

/** Searches for shares, funds and optionally options at the same time. */
export function IssueSearch({
  addressOfIssue,
  onSelect,
  useOptions = false,
  children,
}: IssueSearchProps) {
  const [text, setText] = useState("");
  const [type, setType] = useState(IssueSearchType.SHARE);
  return (
    <View style={styles.page}>
      <SearchHeader onChangeText={setText} onClear={() => setText("")} />
      {text ? (
        <IssueSearchResults
          text={text}
          type={type}
          setType={setType}
          useOptions={useOptions}
          addressOfIssue={addressOfIssue}
          onSelect={onSelect}
        />
      ) : (
        children
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
