import { type AlertContent, okay } from "./types";

export type { AlertButton, AlertContent } from "./types";

const box = `box-sizing: border-box; width: min(300px, 80vw); padding: 20px; border: none; border-radius: 14px;
  font: 15px/1.4 system-ui, sans-serif; text-align: center; overflow-wrap: anywhere;`;
const button = `min-height: 44px; flex: 1 1 100px; border: none; border-radius: 10px; padding: 8px 12px;
  font: inherit; cursor: pointer;`;

/** Browsers' own alerts have no buttons to name. */
export function showAlert({ title, message, buttons = okay }: AlertContent) {
  const dialog = create("dialog", box);
  dialog.setAttribute("role", "alertdialog");
  dialog.setAttribute("aria-label", title);
  const row = create("div", "display: flex; flex-wrap: wrap; gap: 8px; margin-top: 16px;");
  for (const { text, style, onPress } of buttons) {
    const look = style === "destructive" ? "color: #c5280c;" : style === "cancel" ? "" : "font-weight: 600;";
    const element = create("button", button + look, text);
    element.onclick = () => {
      dialog.remove();
      onPress?.();
    };
    row.append(element);
  }
  dialog.append(create("strong", "display: block;", title), create("span", "", message), row);
  dialog.oncancel = (event) => {
    event.preventDefault();
    const cancel = buttons.findIndex(({ style }) => style === "cancel");
    (row.children[cancel] as HTMLElement | undefined)?.click();
  };
  document.body.append(dialog);
  dialog.showModal();
}

function create<Name extends keyof HTMLElementTagNameMap>(name: Name, style: string, text = "") {
  const element = document.createElement(name);
  element.style.cssText = style;
  element.textContent = text;
  return element;
}
