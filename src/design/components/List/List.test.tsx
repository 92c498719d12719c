import { render, screen } from "@testing-library/react";
import { Text } from "react-native";
import { List } from "./List";

const list = (data: string[]) => (
  <List
    data={data}
    keyExtractor={(item) => item}
    renderItem={({ item }) => <Text testID="row">{item}</Text>}
  />
);

test("an item that was listed twice leaves no row behind", () => {
  const { rerender } = render(list(["a", "twice", "b", "twice", "c"]));
  rerender(list(["c", "b", "a"]));
  expect(screen.getAllByTestId("row").map((row) => row.textContent)).toEqual(["c", "b", "a"]);
});
