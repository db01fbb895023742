/**
 * In a gesture's settings: which way the browser itself still scrolls what is under the finger, as CSS calls it. The
 * detector has a prop for it too, but forgets it when the gesture's component draws again. The settings' types don't
 * know the key, which is why it is any text to them.
 */
export const BROWSER_SCROLLING: string = "touchAction";
