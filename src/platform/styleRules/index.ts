import { StyleSheet } from "react-native";

/**
 * In the browser a style sheet writes the rules of all its styles when it is created, and the first
 * page needs few of them. From now on each style writes its own when it is first read.
 */
export function writeRulesOnUse(): void {
  const { create } = StyleSheet;
  const createOnUse = (styles: Record<string, object>) => {
    const sheet = {};
    for (const [name, style] of Object.entries(styles)) {
      const get = () => {
        create({ [name]: style });
        Object.defineProperty(sheet, name, { value: style, enumerable: true });
        return style;
      };
      Object.defineProperty(sheet, name, { get, enumerable: true, configurable: true });
    }
    return sheet;
  };
  Object.assign(StyleSheet, { create: createOnUse });
}
