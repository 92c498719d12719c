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

/**
 * Makes the browser's back button close the dialog instead of leaving the page. If the browser does
 * not let the app cancel the navigation, the dialog closes and the page is left too.
 */
function onBack(cancel: () => void, signal: AbortSignal): void {
  const stay = (event: NavigateEvent) => {
    if (event.navigationType !== "traverse" || !event.userInitiated) return;
    event.preventDefault();
    cancel();
  };
  window.navigation?.addEventListener("navigate", stay, { signal });
  window.addEventListener("popstate", cancel, { signal });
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

  const closed = new AbortController();
  const close = (chosen: AlertButton) => {
    closed.abort();
    dialog.close();
    dialog.remove();
    chosen.onPress?.();
  };
  const refusal = buttons.find(({ style }) => style === "cancel");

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
  if (refusal) onBack(() => close(refusal), closed.signal);
  document.body.append(dialog);
  dialog.showModal();
}
