const digitsIn = (text: string) => text.replace(/\D/g, "");

/**
 * A text in a mask such as "[0000]-[00]-[00]", where each 0 stands for a digit. What stands between the groups
 * appears with the next digit, and is gone before the last one is.
 */
export function applyMask(mask: string, text: string) {
  const digits = digitsIn(text);
  let masked = "";
  let taken = 0;
  for (const sign of mask.replace(/[[\]]/g, "")) {
    if (taken === digits.length) break;
    masked += sign === "0" ? digits[taken++] : sign;
  }
  return masked;
}

/** The digits after the user has turned `before`, as the mask showed it, into `after`. */
export function digitsAfterEdit(mask: string, before: string, after: string) {
  const digits = digitsIn(applyMask(mask, after));
  if (after.length >= before.length || digits !== digitsIn(before)) return digits;
  // Only a sign of the mask was deleted, and would come back for ever: the digit before it goes instead.
  const place = [...before].findIndex((sign, index) => sign !== after[index]);
  const kept = digitsIn(before.slice(0, place)).length;
  return digits.slice(0, Math.max(0, kept - 1)) + digits.slice(kept);
}

/** Where the caret goes in the new masked text, when it stood at `caret` in `after`. */
export function caretAfterEdit(mask: string, before: string, after: string, caret: number) {
  const digits = digitsAfterEdit(mask, before, after);
  const tookOneMore = after.length < before.length && digits.length < digitsIn(after).length;
  const left = digitsIn(after.slice(0, caret)).length - (tookOneMore ? 1 : 0);
  const masked = applyMask(mask, digits);
  let place = 0;
  for (let passed = 0; passed < left && place < masked.length; place++) {
    if (/\d/.test(masked[place] ?? "")) passed++;
  }
  return place;
}
