/** A browser hears of a picture of the screen only from the keyboard's own key for it. */
export function observeScreenshots(listener: () => void) {
  const listen = ({ key }: KeyboardEvent) => key === "PrintScreen" && listener();
  window.addEventListener("keyup", listen);
  return () => window.removeEventListener("keyup", listen);
}
