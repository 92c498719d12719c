import { overlays } from "../../views/overlay/openOverlays";
import { device } from "../device";
import { alertStyle } from "./alertStyle";
import type { AlertButton, AlertOptions } from "./types";

let lastId = 0;

function textElement(tag: "h2" | "p", text: string, id: string): HTMLElement {
  const element = document.createElement(tag);
  element.textContent = text;
  element.id = id;
  return element;
}

/** Shows a modal `<dialog>`, which traps and restores the focus and covers every sheet. */
export function showAlert({
  title,
  message,
  buttons = [{ text: "OK" }],
  colorScheme,
}: AlertOptions): void {
  const id = `alert${++lastId}`;
  const dialog = document.createElement("dialog");
  dialog.className = "alert";
  dialog.setAttribute("role", "alertdialog");
  dialog.setAttribute("aria-labelledby", id);
  dialog.style.fontSize = `${device.fontScale}rem`;
  if (colorScheme) dialog.style.colorScheme = colorScheme;

  const close = (chosen: AlertButton) => {
    leave?.();
    dialog.close();
    dialog.remove();
    chosen.onPress?.();
  };
  // A dialog with a single button only informs, so it closes like a dialog that can be cancelled.
  const refusal = buttons.length > 1 ? buttons.find(({ style }) => style === "cancel") : buttons[0];
  const leave = refusal && overlays.add(() => close(refusal));

  const style = document.createElement("style");
  style.textContent = alertStyle;
  dialog.append(style, textElement("h2", title, id));
  if (message) {
    dialog.append(textElement("p", message, `${id}message`));
    dialog.setAttribute("aria-describedby", `${id}message`);
  }
  const row = document.createElement("div");
  for (const button of buttons) {
    const element = document.createElement("button");
    element.type = "button";
    element.textContent = button.text;
    element.className = button.style ?? "default";
    element.onclick = () => close(button);
    row.append(element);
  }
  dialog.append(row);

  // The dialog consumes Escape's keydown and keyup, so that a bottom sheet behind it stays open.
  dialog.onkeydown = (event) => {
    if (event.key === "Escape") event.preventDefault();
  };
  dialog.onkeyup = (event) => {
    if (event.key !== "Escape") return;
    event.stopPropagation();
    if (refusal) close(refusal);
  };
  document.body.append(dialog);
  dialog.showModal();
}
