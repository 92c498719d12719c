import { act, fireEvent, render, screen } from "@testing-library/react";
import { RadioGroup } from "./RadioGroup";

const values = [1, 2, 3].map((value) => ({ value, label: `row ${value}` }));

test("rows expose their position and state, and every press is reported", () => {
  const change = jest.fn();
  const { rerender } = render(<RadioGroup values={values} initialValue={2} onChange={change} />);
  const ids = () => screen.getAllByRole("radio").map((row) => row.dataset.testid);
  expect(ids()).toEqual(["radio_button0false", "radio_button1true", "radio_button2false"]);

  fireEvent.click(screen.getByText("row 2"));
  expect(change.mock.calls).toEqual([[2]]);
  fireEvent.keyDown(screen.getAllByRole("radio")[2], { key: " " });
  expect(change.mock.calls).toEqual([[2], [3]]);
  act(() => screen.getAllByRole("radio")[2].focus());
  fireEvent.keyDown(screen.getAllByRole("radio")[2], { key: "ArrowDown" });
  expect(document.activeElement).toBe(screen.getAllByRole("radio")[0]);

  rerender(<RadioGroup values={values} initialValue={1} onChange={change} />);
  expect(ids()).toEqual(["radio_button0false", "radio_button1false", "radio_button2true"]);
});
