// The app fetches its texts before it draws anything.
beforeAll(() => {
  const { setLanguagePack } = require("../../src/design/texts/languagePack");
  setLanguagePack(require("../../src/design/texts/dutch").dutch);
});
