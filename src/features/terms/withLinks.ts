export interface LinkInText {
  text: string;
  url: string;
  /** What the link takes the place of. */
  token: string;
}

/** Cuts a text up, with each link at the first place of its token. A link without its token is left out. */
export function withLinks(body: string, links: readonly LinkInText[]): (string | LinkInText)[] {
  const found = links
    .map((link) => ({ link, start: body.indexOf(link.token) }))
    .filter(({ start }) => start >= 0)
    .sort((one, other) => one.start - other.start);

  const pieces: (string | LinkInText)[] = [];
  let end = 0;
  for (const { link, start } of found) {
    // The token of another link reaches into this one.
    if (start < end) continue;
    pieces.push(body.slice(end, start), link);
    end = start + link.token.length;
  }
  pieces.push(body.slice(end));
  return pieces.filter(Boolean);
}
