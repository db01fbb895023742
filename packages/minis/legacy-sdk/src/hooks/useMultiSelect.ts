import { useCallback, useState } from "react";

/** A choice of several. `toggle` takes an item out, or adds it at the end. */
export function useMultiSelect<Item>(initial: readonly Item[] = []) {
  const [selected, setSelected] = useState(initial);
  const toggle = useCallback((item: Item) => {
    setSelected((last) => (last.includes(item) ? last.filter((other) => other !== item) : [...last, item]));
  }, []);
  return [selected, toggle] as const;
}
