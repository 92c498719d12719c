/*
 * Shows the opened edition in a modal that follows the reader's store: nothing while no edition is
 * open, a spinner while the edition has no markup yet, then the markup in a web view. Both the
 * button and the system's close request go through reader.close, and the modal disappears once the
 * store holds no edition.
 */
import { useSyncExternalStore } from "react";
import { ActivityIndicator, Modal, Pressable, StyleSheet, Text } from "react-native";
import { SafeAreaProvider, SafeAreaView } from "react-native-safe-area-context";
import { WebView } from "../webView";
import { epaper } from ".";

const { reader } = epaper;
const TEXTS = {
  nl: ["Krant", "Sluiten", "De krant wordt geladen"],
  fr: ["Journal", "Fermer", "Le journal se charge"],
} as const;
const INK = "#222222";

/** The opened edition over the whole app; the app holds one. */
export function EditionReader() {
  // This hook must stay above the early return, since hooks have to run on every render.
  const edition = useSyncExternalStore(reader.subscribe, reader.getOpened);
  if (!edition) return null;
  const { language, hasTwoPages, fontSize } = reader.getLook();
  // Every language other than "fr" gets the Dutch texts.
  const [title, close, loading] = language === "fr" ? TEXTS.fr : TEXTS.nl;
  // Appended after the edition's markup, so these rules win over earlier ones of equal
  // specificity. A fontSize of 18 gives "font-size: 18px;"; without one the rule stays empty and
  // the edition keeps its own size.
  const look = `<style>
    article { ${hasTwoPages ? "columns: 2; column-gap: 32px;" : ""} }
    article p { ${fontSize ? `font-size: ${fontSize}px;` : ""} }
  </style>`;
  return (
    <Modal visible animationType="slide" aria-label={title} onRequestClose={reader.close}>
      <SafeAreaProvider>
        <SafeAreaView style={styles.page} testID="edition_reader">
          <Pressable role="button" onPress={reader.close} style={styles.close}>
            <Text style={styles.label}>{close}</Text>
          </Pressable>
          {edition.html ? (
            <WebView source={{ html: edition.html + look }} title={title} style={styles.edition} />
          ) : (
            <ActivityIndicator
              size="large"
              color={INK}
              aria-label={loading}
              style={styles.edition}
            />
          )}
        </SafeAreaView>
      </SafeAreaProvider>
    </Modal>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "#ffffff" },
  close: { alignSelf: "flex-end", minHeight: 44, justifyContent: "center", paddingHorizontal: 16 },
  label: { fontSize: 16, color: INK },
  edition: { flex: 1 },
});
