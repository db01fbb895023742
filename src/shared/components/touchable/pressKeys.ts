/** React Native sees to buttons in a browser, and the browser to HTML's own controls. */
const keys: { readonly [role: string]: string | undefined } = {
  checkbox: " ",
  link: "Enter",
  menuitem: " ",
  radio: " ",
  spinbutton: " ",
  switch: " ",
  tab: " ",
};

/** Presses what has the focus with the key that its role promises. The space bar would scroll the page instead. */
function pressFocused(event: KeyboardEvent) {
  const view = event.target as HTMLElement;
  if (event.defaultPrevented || !/^(DIV|SPAN)$/.test(view.tagName)) return;
  if (event.key !== keys[view.getAttribute("role") ?? ""]) return;
  event.preventDefault();
  if (!event.repeat) view.click();
}

// For the whole page, as links within texts and the platform's own pressables have the same gap. React Native
// keeps some of these events to itself, and so they are taken on their way down.
document.addEventListener("keydown", pressFocused, { capture: true });
