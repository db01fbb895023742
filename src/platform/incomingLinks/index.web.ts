// In a browser the address bar holds the link. Its bare root only opens the app.

const address = () => (location.pathname === "/" ? undefined : location.href);

export const getLaunchUrl = async () => address();

/** Called when the address changes while the page stays. */
export function onIncomingUrl(listener: (url: string) => unknown) {
  const onChange = () => {
    const url = address();
    if (url) listener(url);
  };
  addEventListener("popstate", onChange);
  return () => removeEventListener("popstate", onChange);
}
