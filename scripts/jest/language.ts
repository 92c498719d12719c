// The app loads its language pack before it renders, so the tests do the same.
beforeAll(() => {
  const { setLanguagePack } = require("../../src/design/texts/languagePack");
  setLanguagePack(require("../../src/design/texts/dutch").dutch);
});
