import { fireEvent, render, screen } from "@testing-library/react";
import { Button, ButtonClass } from "./Button";

const styleOf = (id: string) => getComputedStyle(screen.getByTestId(id));

test("a button without properties", () => {
  render(<Button />);
  expect(styleOf("button").minHeight).toBe("40px");
  expect(styleOf("button").backgroundColor).toBe("rgb(24, 69, 124)");
  expect(screen.getByTestId("button_text").textContent).toBe("");
});

test("a loading button ignores presses", () => {
  const press = jest.fn();
  const { rerender } = render(<Button text="Bewaren" onPress={press} />);
  fireEvent.click(screen.getByTestId("button"));
  expect(press).toHaveBeenCalledTimes(1);
  rerender(<Button text="Bewaren" onPress={press} isLoading />);
  fireEvent.click(screen.getByTestId("button"));
  expect(press).toHaveBeenCalledTimes(1);
  expect(screen.queryByTestId("button_text")).toBeNull();
});

test("default and outline buttons ignore each other's colour prop", () => {
  render(
    <>
      <Button testID="outline_" buttonClass={ButtonClass.Outline} backgroundColor="#ff0000" />
      <Button testID="default_" borderColor="#ff0000" />
    </>,
  );
  expect(styleOf("outline_button").backgroundColor).toBe("rgba(0, 0, 0, 0)");
  expect(styleOf("outline_button").borderTopWidth).toBe("1px");
  expect(styleOf("default_button").borderTopWidth).toBe("0px");
});
