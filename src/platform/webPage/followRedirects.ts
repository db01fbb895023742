const TIME_LIMIT = 3000;

/** Where an address has moved to; the address itself when that doesn't turn out in time. */
export async function followRedirects(url: string) {
  const request = new AbortController();
  const timer = setTimeout(() => request.abort(), TIME_LIMIT);
  try {
    const response = await fetch(url, { method: "HEAD", signal: request.signal });
    return (response.ok && response.url) || url;
  } catch {
    // The page itself will tell the user.
    return url;
  } finally {
    clearTimeout(timer);
  }
}
