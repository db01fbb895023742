import { useCallback, useEffect, useMemo, useSyncExternalStore } from "react";
import { useConst } from "@/core/state/hooks";
import { isUpdater, persistedEntry, type Update } from "./persistedState";
import type { Serializer } from "./serializers";

interface Options<Value, Default> {
  defaultValue?: Default;
  serializer?: Serializer<Value>;
}

type Setter<Value> = (update: Update<Value>) => void;

/**
 * A value that outlives the process, shared by every user of its key. It is undefined while the store is read
 * for the first time, also with a default; then the stored value, the default, or null. Setting null removes it.
 */
export function usePersistedState<Value>(
  key: string,
  options: Options<Value, Value> & { defaultValue: Value },
): [Value | undefined, Setter<Value>];
export function usePersistedState<Value>(
  key: string,
  options?: Options<Value, null>,
): [Value | null | undefined, Setter<Value>];
export function usePersistedState<Value>(key: string, options: Options<Value, Value | null> = {}) {
  const defaultValue = useConst(() => options.defaultValue ?? null);
  const { serializer } = options;
  const entry = useMemo(() => persistedEntry(key, serializer), [key, serializer]);
  const subscribe = useCallback((changed: () => void) => entry.box.subscribe(changed), [entry]);
  const { value } = useSyncExternalStore(
    subscribe,
    () => entry.box.peek(),
    () => entry.box.peek(),
  );
  useEffect(() => {
    void entry.read();
  }, [entry]);
  const setValue = useCallback<Setter<Value>>(
    (update) => entry.write(isUpdater(update) ? (current) => update(current ?? defaultValue) : update),
    [entry, defaultValue],
  );
  return [value === null ? defaultValue : value, setValue];
}
