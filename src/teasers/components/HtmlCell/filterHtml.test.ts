import { filterHtml } from "./filterHtml";

test.each([
  ['<iframe width="800" height="450"></iframe>', 400, '<iframe width="400" height="225"></iframe>'],
  ['<iframe src="a" width="560" height="315">', 360, '<iframe src="a" width="360" height="202.5">'],
  ['<img width="300" height="200">', 400, '<img width="300" height="200">'],
  ['<img width="800">', 400, '<img width="800">'],
  ['\n<img width="800" height="450">', 400, '\n<img width="800" height="450">'],
  ['<p>a</p><img width="800" height="450">', 400, '<p>a</p><img width="800" height="450">'],
])("%s in a column of %i", (snippet, maxWidth, expected) => {
  expect(filterHtml(snippet, maxWidth)).toBe(expected);
});
