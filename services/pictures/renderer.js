const { join } = require("node:path");
const { renderAsync } = require("@resvg/resvg-js");

const FONTS = join(__dirname, "../../src/resources/fonts");
const font = {
  loadSystemFonts: false,
  fontFiles: ["SerifHeadline-Bold.ttf", "LabelSans-Bold.ttf"].map((name) => join(FONTS, name)),
};

// The parent process disconnects when it has nothing to draw, and when it ends.
process.on("disconnect", () => process.exit());

process.on("message", async (svg) => {
  try {
    const picture = await renderAsync(
      svg,
      svg.includes("<text") ? { font } : { font: { loadSystemFonts: false } },
    );
    process.send({ png: picture.asPng() });
  } catch (error) {
    process.send({ error: String(error) });
  }
});
