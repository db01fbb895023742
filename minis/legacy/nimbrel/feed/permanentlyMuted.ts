/** A value in an address's query. Undefined if it isn't there, or can't be read. */
export function getQueryParam(address: string, name: string) {
  const [, value] = new RegExp(`[?&;]${name}=([^&|;]+)`).exec(address) ?? [];
  try {
    return value && decodeURIComponent(value);
  } catch {
    return undefined;
  }
}

/** Whether a film never has sound. */
export const getIsPermanentlyMuted = (videoUrl: string) => getQueryParam(videoUrl, "muted") === "true";
