import { render, screen } from "@testing-library/react";
import { ThemeProvider } from "../../theme/useTheme";
import { MireloText, type MireloTextProps } from "./MireloText";

const ink = "rgb(26, 26, 26)";
const white = "rgb(255, 255, 255)";

test.each<[string, MireloTextProps, "light" | "dark", unknown[]]>([
  ["no class", {}, "light", ["MagazineSans-Light", ink, ""]],
  ["the dark scheme", {}, "dark", ["MagazineSans-Light", white, ""]],
  ["a style", { style: { color: white } }, "light", ["MagazineSans-Light", white, ""]],
  ["capitals", { fontClass: "caps5" }, "dark", ["MagazineSans-Bold", white, "uppercase"]],
  [
    "a class without a look",
    { fontClass: "letter2" },
    "dark",
    ["-apple-system", "rgb(0, 0, 0)", ""],
  ],
])("%s", (_name, props, scheme, expected) => {
  render(
    <ThemeProvider colorScheme={scheme}>
      <MireloText {...props}>Weekend</MireloText>
    </ThemeProvider>,
  );
  const { fontFamily, color, textTransform } = getComputedStyle(screen.getByText("Weekend"));
  expect([fontFamily.split(",")[0], color, textTransform]).toEqual(expected);
});
