import { StyleSheet, Text } from "react-native";

/** Matches a flag, a keycap, or a pictograph with its skin tone and whatever is joined to it. */
const EMOJI = /\p{RI}{2}|[\d#*]\uFE0F?\u20E3|\p{ExtPict}(?:\p{EMod}|\uFE0F|\u200D\p{ExtPict})*/u;

/** Shows the first emoji of a text at a fixed size, as a picture would be shown. */
export function FirstEmoji({ text }: { text: string }) {
  const emoji = EMOJI.exec(text)?.[0];
  if (!emoji) return null;
  return (
    <Text allowFontScaling={false} selectable={false} style={styles.emoji}>
      {emoji}
    </Text>
  );
}

const styles = StyleSheet.create({ emoji: { fontSize: 20, lineHeight: 26 } });
