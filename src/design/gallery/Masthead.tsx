import { StyleSheet, View } from "react-native";
import { getAppVersion } from "@/core/config/buildConfig";
import { StyledText } from "../components/StyledText/StyledText";
import { isTablet } from "../device";
import { Colors } from "../theme/colors";
import { FontClass } from "../theme/FontClass";
import { useTheme } from "../theme/useTheme";

const CHOICES = {
  brand: ["vanta", "lumeo"],
  scheme: ["light", "dark"],
  device: ["phone", "tablet"],
} as const;

type Choices = { [K in keyof typeof CHOICES]: (typeof CHOICES)[K][number] };

const address = (choices: Choices) => `/?gallery&${new URLSearchParams(choices)}`;

/** Renders the gallery's header, with links to switch the brand, colour scheme and device. */
export function Masthead({ chapters }: { chapters: string[] }) {
  const { mainTheme, colorSchemeName } = useTheme();
  const current: Choices = {
    brand: mainTheme.key,
    scheme: colorSchemeName ?? "light",
    device: isTablet() ? "tablet" : "phone",
  };
  return (
    <View style={{ backgroundColor: mainTheme.colors.background }}>
      <View style={styles.masthead}>
        <StyledText fontClass={FontClass.UiLabel3White} style={styles.caps}>
          {`${current.brand} · ${current.scheme} · ${current.device} · ${getAppVersion()}`}
        </StyledText>
        <StyledText
          role="heading"
          aria-level={1}
          fontClass={FontClass.ContentH0}
          style={styles.title}
        >
          The specimen book
        </StyledText>
        <View style={styles.links}>
          {chapters.map((title, index) => (
            <StyledText
              key={title}
              fontClass={FontClass.UiBody1}
              color={Colors.white}
              {...{ href: `#chapter-${index + 1}` }}
            >
              {`${index + 1}  ${title}`}
            </StyledText>
          ))}
        </View>
        <View style={styles.links}>
          {(Object.keys(CHOICES) as (keyof Choices)[]).flatMap((name) =>
            CHOICES[name].map((value) => (
              <StyledText
                key={value}
                fontClass={FontClass.UiLabel2}
                color={Colors.white}
                style={[styles.choice, current[name] === value && styles.chosen]}
                {...{ href: address({ ...current, [name]: value }) }}
              >
                {value}
              </StyledText>
            )),
          )}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  masthead: {
    width: "100%",
    maxWidth: 1120,
    alignSelf: "center",
    paddingHorizontal: 24,
    paddingTop: 64,
    paddingBottom: 32,
  },
  caps: { textTransform: "uppercase" },
  title: { marginTop: 12, marginBottom: 32 },
  links: { flexDirection: "row", flexWrap: "wrap", columnGap: 24, rowGap: 12, marginTop: 16 },
  choice: { paddingVertical: 6, borderBottomWidth: 2, borderBottomColor: "transparent" },
  chosen: { borderBottomColor: Colors.white },
});
