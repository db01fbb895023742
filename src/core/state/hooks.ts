import { useEffect, useInsertionEffect, useRef, useState } from "react";

/** A value made once for each mounted component. */
export function useConst<Value>(make: Value | (() => Value)): Value {
  return useState(make)[0];
}

// biome-ignore lint/suspicious/noExplicitAny: any function can be an action.
type Actions = Record<string, (...args: any[]) => any>;

/**
 * Stable functions that always run with the latest render's values, so that they can be passed to rows and
 * listed as dependencies without causing renders.
 */
export function useActions<Made extends Actions>(make: () => Made): { send: Made } {
  const made = make();
  const latest = useRef(made);
  useInsertionEffect(() => {
    latest.current = made;
  });
  return useConst(() => {
    const entries = Object.keys(made).map((name) => [
      name,
      (...args: unknown[]) => latest.current[name]?.(...args),
    ]);
    return { send: Object.fromEntries(entries) as Made };
  });
}

/** Calls back when the value differs from the one of the render before; not for the first one. */
export function useOnValueChange<Value>(value: Value, callback: (value: Value, previous: Value) => void) {
  const previous = useRef(value);
  const { send } = useActions(() => ({ callback }));
  useEffect(() => {
    if (Object.is(previous.current, value)) return;
    const before = previous.current;
    previous.current = value;
    send.callback(value, before);
  }, [value, send]);
}

/** True while the component is mounted: for answers that come late. */
export function useMountedRef() {
  const mounted = useRef(true);
  useEffect(() => {
    mounted.current = true;
    return () => {
      mounted.current = false;
    };
  }, []);
  return mounted;
}

/** What the value was at the render before; undefined at the first. */
export function usePreviousValue<Value>(value: Value): Value | undefined {
  const previous = useRef<Value>(undefined);
  useEffect(() => {
    previous.current = value;
  });
  return previous.current;
}
