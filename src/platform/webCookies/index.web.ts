export async function clearWebCookies() {
  for (const cookie of document.cookie.split("; ")) {
    const [name] = cookie.split("=");
    // biome-ignore lint/suspicious/noDocumentCookie: the other way exists only on secure pages.
    if (name) document.cookie = `${name}=; max-age=0; path=/`;
  }
}

/** Browsers keep other sites' cookies from the app. */
export const setWebCookie = async (_url: string, _name: string, _value: string) => undefined;
