import { act, render } from "@testing-library/react";
import { Text } from "react-native";
import { Provider } from "react-redux";
import { combineReducers, legacy_createStore as createStore } from "redux";
import { ControlledBy } from "@/core/model/user";
import { actionSetColorScheme, userReducer } from "@/core/state/user";
import * as appearance from "@/platform/system/appearance";
import { ReaderThemeProvider } from "./ReaderThemeProvider";
import { useTheme } from "./useTheme";

jest.mock("@/platform/system/appearance");

function Scheme() {
  return <Text testID="scheme">{useTheme().colorSchemeName ?? "none"}</Text>;
}

test("the reader's colour scheme overrides the device's, which is the default", () => {
  let device: ReturnType<typeof appearance.getColorScheme> = "dark";
  let tell = () => {};
  jest.mocked(appearance.getColorScheme).mockImplementation(() => device);
  jest.mocked(appearance.onColorSchemeChange).mockImplementation((listener) => {
    tell = () => listener(device);
    return () => {};
  });
  const store = createStore(combineReducers({ user: userReducer }));
  const { getByTestId } = render(
    <Provider store={store}>
      <ReaderThemeProvider>
        <Scheme />
      </ReaderThemeProvider>
    </Provider>,
  );
  const shown = () => getByTestId("scheme").textContent;
  const page = () => jest.mocked(appearance.applyColorScheme).mock.lastCall;
  expect(shown()).toBe("dark");

  act(() => void store.dispatch(actionSetColorScheme("light", ControlledBy.USER)));
  expect(shown()).toBe("light");
  expect(page()).toEqual(["light"]);

  act(() => void store.dispatch(actionSetColorScheme(undefined, ControlledBy.DEVICE)));
  expect(shown()).toBe("dark");
  expect(page()).toEqual([undefined]);

  device = "light";
  act(tell);
  expect(shown()).toBe("light");

  act(() => void store.dispatch(actionSetColorScheme(undefined, ControlledBy.USER)));
  expect(shown()).toBe("none");
});
