const { renderAsync } = require("@resvg/resvg-js");

// Whoever asked is gone: nothing is left to do.
process.on("disconnect", () => process.exit());

process.on("message", async (svg) => {
  try {
    const picture = await renderAsync(svg, { font: { loadSystemFonts: false } });
    process.send({ png: picture.asPng() });
  } catch (error) {
    process.send({ error: String(error) });
  }
});
