import { fireEvent, render, screen } from "@testing-library/react";
import { Text, View } from "react-native";
import { Overlay } from "../overlay";
import { RefreshControl } from ".";

test("a drag on the list refreshes it, and one on an overlay that a row opened does not", () => {
  const refresh = jest.fn();
  render(
    <RefreshControl refreshing={false} onRefresh={refresh}>
      <View>
        <Text>row</Text>
        <Overlay>
          <Text>dialog</Text>
        </Overlay>
      </View>
    </RefreshControl>,
  );
  const drag = (text: string) => {
    const target = screen.getByText(text);
    const finger = (pageY: number) => [{ identifier: 0, target, pageX: 0, pageY }];
    fireEvent.touchStart(target, { touches: finger(100), changedTouches: finger(100) });
    fireEvent.touchMove(target, { touches: finger(400), changedTouches: finger(400) });
    fireEvent.touchEnd(target, { touches: [], changedTouches: finger(400) });
  };
  drag("dialog");
  expect(refresh).toHaveBeenCalledTimes(0);
  drag("row");
  expect(refresh).toHaveBeenCalledTimes(1);
});

test("the spinner goes when the list has replaced the row on which the drag started", () => {
  const list = (row: string) => (
    <RefreshControl refreshing={false} onRefresh={jest.fn()} accessibilityLabel="refresh">
      <Text key={row}>{row}</Text>
    </RefreshControl>
  );
  const { rerender } = render(list("placeholder"));
  const target = screen.getByText("placeholder");
  const finger = (pageY: number) => [{ identifier: 0, target, pageX: 0, pageY }];
  fireEvent.touchStart(target, { touches: finger(100), changedTouches: finger(100) });
  fireEvent.touchMove(target, { touches: finger(160), changedTouches: finger(160) });
  expect(screen.queryByLabelText("refresh")).not.toBeNull();
  rerender(list("news"));
  fireEvent.touchEnd(target, { touches: [], changedTouches: finger(160) });
  expect(screen.queryByLabelText("refresh")).toBeNull();
});
