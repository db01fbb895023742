/** The address with these values behind it, in their order. One without a value is left out. */
export function withQuery(url: string, values: Record<string, string | undefined>) {
  const pairs = Object.entries(values).flatMap(([name, value]) =>
    value === undefined ? [] : `${name}=${encodeURIComponent(value)}`,
  );
  return `${url}?${pairs.join("&")}`;
}
