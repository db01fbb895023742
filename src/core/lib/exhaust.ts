/** Picks the case of a value: `exhaust(size)({ small: 12, large: 16 })`. Leaving one out does not compile. */
export const exhaust =
  <Value extends PropertyKey>(value: Value) =>
  <Cases extends Record<Value, unknown>>(cases: Cases): Cases[Value] =>
    cases[value];
