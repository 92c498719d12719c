import { type Ref, useImperativeHandle, useState } from "react";
import { Pressable, StyleSheet, TextInput, View } from "react-native";
import { Icon } from "@/design/components/Icon/Icon";
import { useDebouncedCallback } from "@/design/hooks/useDebouncedCallback";
import { useIsDarkmode } from "@/design/hooks/useIsDarkmode";
import { Metrics } from "@/design/metrics";
import { SearchTestIds } from "@/design/testIds/search";
import { spoken } from "@/design/texts/spoken";
import { Fonts } from "@/design/theme/fonts";
import { type IconName, Icons } from "@/design/theme/icons";
import { scaleText } from "@/design/theme/scaleText";
import { useTheme } from "@/design/theme/useTheme";
import { useNavigation } from "../../useNavigation";

/** Milliseconds without a keystroke after which the reader has finished a text. */
const TYPING_PAUSE = 500;

/** Lets the owner put a text into the field, which counts as not typed. */
export type SearchField = { write: (text: string) => void };

type SearchHeaderProps = {
  textInputRef?: Ref<SearchField>;
  /** Told a text once the reader has finished typing it, or has pressed enter. */
  onChangeText: (text: string) => void;
  onClear: () => void;
  /** In place of leaving the screen. */
  onBack?: () => void;
  placeholder?: string;
};

/** The top of every search: it hands over what the reader looks for. */
export function SearchHeader({
  textInputRef,
  onChangeText,
  onClear,
  onBack,
  placeholder,
}: SearchHeaderProps) {
  const { separator, icon, searchInput, placeholder: pale } = useTheme().mainTheme.colors;
  const isDark = useIsDarkmode();
  const navigation = useNavigation();
  const [field, setField] = useState({ text: "", isTyped: false });

  const deliver = (text: string) => (text ? onChangeText(text) : onClear());
  const [deliverLater, cancel] = useDebouncedCallback(deliver, TYPING_PAUSE);
  const show = (text: string, isTyped: boolean) => {
    cancel();
    setField({ text, isTyped });
  };
  const clear = () => {
    show("", false);
    onClear();
  };
  useImperativeHandle(textInputRef, () => ({ write: (text) => show(text, false) }));

  return (
    <View style={[styles.bar, { borderColor: separator }]}>
      <HeaderButton
        name={Icons.ArrowLeft}
        color={icon}
        label={spoken("back")}
        onPress={onBack ?? navigation.goBack}
        testID={SearchTestIds.backButton}
      />
      <TextInput
        autoFocus
        value={field.text}
        onChangeText={(text) => {
          show(text, true);
          deliverLater(text);
        }}
        onSubmitEditing={() => {
          cancel();
          deliver(field.text);
        }}
        onKeyPress={(event) => {
          if (event.nativeEvent.key !== "Escape") return;
          event.preventDefault();
          clear();
        }}
        aria-label={placeholder ?? spoken("search")}
        placeholder={placeholder}
        placeholderTextColor={pale}
        inputMode="search"
        returnKeyType="search"
        autoCapitalize="none"
        autoComplete="off"
        autoCorrect={false}
        keyboardAppearance={isDark ? "dark" : "light"}
        underlineColorAndroid="transparent"
        style={[scaleText(styles.input), { color: searchInput }]}
        testID={SearchTestIds.input}
      />
      {field.isTyped && field.text !== "" && (
        <HeaderButton name={Icons.Close} color={icon} label={spoken("clear")} onPress={clear} />
      )}
    </View>
  );
}

type HeaderButtonProps = {
  name: IconName;
  color: string;
  label: string;
  onPress: () => void;
  testID?: string;
};

const HeaderButton = ({ name, color, label, onPress, testID }: HeaderButtonProps) => (
  <Pressable
    role="button"
    aria-label={label}
    onPress={onPress}
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    testID={testID}
  >
    <Icon name={name} color={color} />
  </Pressable>
);

const { baseMargin } = Metrics;

const styles = StyleSheet.create({
  bar: { flexDirection: "row", alignItems: "center", borderBottomWidth: 1 },
  button: { padding: baseMargin },
  pressed: { opacity: 0.5 },
  input: {
    flex: 1,
    minWidth: 0,
    paddingVertical: baseMargin,
    paddingLeft: 0,
    paddingRight: baseMargin,
    fontFamily: Fonts.type.textSans.regular,
    fontSize: Fonts.size.h4,
    letterSpacing: 0.23,
    // The cursor shows the focus. Browsers draw a ring of their own style whatever its width.
    outlineStyle: "solid",
    outlineWidth: 0,
  },
});
