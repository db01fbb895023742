const MAX_LENGTH = 50;

/** A tip in as few words as a card has room for. */
export function formatTip(tip: string | null | undefined): string {
  const short = (tip ?? "")
    .replace(/\(.*/s, "")
    .trim()
    .replace(/^(daily|regular|consistent|gentle)\s+/i, "")
    .trim();
  return short.length > MAX_LENGTH ? `${short.slice(0, MAX_LENGTH - 3)}...` : short;
}
