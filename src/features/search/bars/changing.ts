/** A value with a way to change it that passes over what changes nothing. */
export const changing = <Value>([current, set]: readonly [Value, (next: Value) => void]) => ({
  current,
  onChange(next: Value, after?: () => void) {
    if (next === current) return;
    set(next);
    after?.();
  },
});
