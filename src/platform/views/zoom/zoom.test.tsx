import { fireEvent, render, screen } from "@testing-library/react";
import { useState } from "react";
import { Text } from "react-native";
import { ZoomView } from ".";

function Picture() {
  const [zoom, setZoom] = useState(1);
  return (
    <ZoomView zoom={zoom} onZoom={setZoom}>
      <Text>zoom {zoom}</Text>
    </ZoomView>
  );
}

test("a pinch back ends with the whole picture, even if the fingers part a little at its end", () => {
  Element.prototype.setPointerCapture = () => undefined;
  render(<Picture />);
  const picture = screen.getByText(/^zoom/);
  // jsdom lacks pointer events.
  const touch = (type: string, pointerId: number, clientX = 0) =>
    fireEvent(
      picture,
      Object.assign(new MouseEvent(`pointer${type}`, { bubbles: true, clientX }), { pointerId }),
    );
  const pinch = (...places: number[]) => {
    touch("down", 1);
    touch("down", 2, places[0]);
    for (const place of places) touch("move", 2, place);
    touch("up", 2);
    touch("up", 1);
  };
  pinch(100, 200);
  expect(picture.textContent).toBe("zoom 2");
  pinch(200, 50, 51);
  expect(picture.textContent).toBe("zoom 1");
});
