const MILLION = 1_000_000;
const THOUSAND = 1000;

/** To so many decimals at most. */
export const safeRoundNumber = (value: number, digits = 1) =>
  Number.isNaN(value) ? 0 : Number(value.toFixed(digits));

/** A count in a few letters, such as 1.2K. Undefined where there is none. */
export function formatNumberToString(value: number | string | null | undefined, digits = 1) {
  const count = value === "" || value == null ? Number.NaN : Number(value);
  if (Number.isNaN(count)) return undefined;
  if (count >= MILLION) return `${safeRoundNumber(count / MILLION, digits)}M`;
  if (count >= THOUSAND) return `${safeRoundNumber(count / THOUSAND, digits)}K`;
  return String(safeRoundNumber(count, digits));
}
