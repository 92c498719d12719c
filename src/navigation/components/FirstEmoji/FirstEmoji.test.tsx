import { render } from "@testing-library/react";
import { FirstEmoji } from "./FirstEmoji";

test.each([
  ["Nieuw 👩🏽‍🔬 in het lab 🔬", "👩🏽‍🔬"],
  ["🇧🇪🇫🇷", "🇧🇪"],
  ["❤️🔥", "❤️"],
  ["De top 25", ""],
])("the first emoji of %p is %p", (text, emoji) => {
  expect(render(<FirstEmoji text={text} />).container.textContent).toBe(emoji);
});
