import { render, screen } from "@testing-library/react";
import { DefaultError } from "./DefaultError";

afterEach(() => jest.useRealTimers());

test.each([
  [15, 7, "E1-2612170307"],
  [0, 30, "E1-2612171230"],
])("the reference of an error at %i:%i", (hour, minute, reference) => {
  jest.useFakeTimers({ now: new Date(2026, 11, 17, hour, minute) });
  render(<DefaultError errorCode="E1" action="Opnieuw" />);
  expect(screen.getByText(/Technische referentie:/).textContent).toContain(reference);
  expect(screen.queryByRole("button")).toBeNull();
});
