/**
 * A phone number as the server takes it, with its country's calling prefix. One that was typed without a prefix is of
 * the user's own country. Undefined for what can't be a number yet.
 */
export function internationalNumber(typed: string, ownPrefix: number | null | undefined) {
  const digits = typed.replace(/\D+/g, " ").trim();
  const isInternational = typed.trim().startsWith("+");
  if (!isInternational && !ownPrefix) return undefined;
  // Dialled only within the country.
  const national = digits.replace(ownPrefix === 1 ? /^1 ?/ : /^0 ?/, "");
  const number = isInternational ? `+${digits}` : `+${ownPrefix} ${national}`;
  return /^\+( ?\d){8,15}$/.test(number) ? number : undefined;
}
