const TIME_LIMIT = 3000;

/** Where an address has moved to; the address itself when that doesn't turn out in time. */
export async function followRedirects(url: string) {
  try {
    const response = await fetch(url, { method: "HEAD", signal: AbortSignal.timeout(TIME_LIMIT) });
    return (response.ok && response.url) || url;
  } catch {
    // The page itself will tell the user.
    return url;
  }
}
