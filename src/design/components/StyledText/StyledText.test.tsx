import { render, screen } from "@testing-library/react";
import type { ReactElement } from "react";
import { type BrandTheme, ThemeKey } from "../../theme/themes";
import { ThemeProvider } from "../../theme/useTheme";
import { StyledText } from "./StyledText";

function styleOf(
  text: ReactElement,
  colorScheme?: "light" | "dark",
  brand: BrandTheme["key"] = ThemeKey.vanta,
) {
  render(
    <ThemeProvider colorScheme={colorScheme} brand={brand}>
      {text}
    </ThemeProvider>,
  );
  return getComputedStyle(screen.getByText("Beurs"));
}

test.each([
  ["light", ThemeKey.vanta, "rgb(24, 69, 124)"],
  ["dark", ThemeKey.vanta, "rgb(255, 255, 255)"],
  ["light", ThemeKey.lumeo, "rgb(118, 19, 16)"],
  [undefined, ThemeKey.lumeo, "rgb(118, 19, 16)"],
] as const)("a headline in the scheme %s of %s", (scheme, brand, color) => {
  const headline = <StyledText fontClass="contentH1">Beurs</StyledText>;
  expect(styleOf(headline, scheme, brand).color).toBe(color);
});

test.each([
  ["the class", {}, "rgb(24, 69, 124)"],
  ["a style", { style: { color: "red" } }, "rgb(255, 0, 0)"],
  ["an empty colour", { style: { color: "red" }, color: "" }, "rgb(255, 0, 0)"],
  ["a colour", { style: { color: "red" }, color: "blue" }, "rgb(0, 0, 255)"],
])("%s sets the colour", (_name, props, color) => {
  const text = (
    <StyledText fontClass="contentH1" {...props}>
      Beurs
    </StyledText>
  );
  expect(styleOf(text).color).toBe(color);
});

test("text can be selected unless it says otherwise", () => {
  expect(styleOf(<StyledText>Beurs</StyledText>).userSelect).toBe("text");
  document.body.replaceChildren();
  expect(styleOf(<StyledText selectable={false}>Beurs</StyledText>).userSelect).toBe("none");
});
