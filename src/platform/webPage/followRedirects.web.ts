/** Browsers don't tell where other sites' pages have moved to. Their frames follow by themselves. */
export const followRedirects = async (url: string) => url;
