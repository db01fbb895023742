const MAX_ENTRIES = 10_000;

/** The addresses of loaded pictures; the first is the one that was used least recently. */
const urls = new Map<string, string>();

function store(key: string, url: string) {
  urls.delete(key);
  urls.set(key, url);
  if (urls.size > MAX_ENTRIES) urls.delete(urls.keys().next().value as string);
}

function read(key: string) {
  const url = urls.get(key);
  if (url !== undefined) store(key, url);
  return url;
}

/** Remembers which pictures the phone has, so that one of another size can stand in while the right one loads. */
export const imagePreviewCache = {
  stripParams: (url: string) => url.split("?", 1)[0] as string,

  addUrl(url: string) {
    store(url, url);
    store(imagePreviewCache.stripParams(url), url);
  },

  /** The same address, else the last one loaded that differs only in its query. */
  load: (url: string) => read(url) ?? read(imagePreviewCache.stripParams(url)) ?? null,
};
