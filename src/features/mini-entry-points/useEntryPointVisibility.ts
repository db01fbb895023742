import { useCallback, useMemo } from "react";
import { SetSerializer } from "@/core/storage/serializers";
import { usePersistedState } from "@/core/storage/usePersistedState";

/** The ways into minis that those have hidden on this phone, such as an offer that was taken. */
export function useEntryPointVisibility() {
  const [hidden, setHidden] = usePersistedState<Set<string>>("hiddenMiniEntryPoints", {
    serializer: SetSerializer,
  });
  const hideEntryPoint = useCallback(
    (key: string) => setHidden((keys) => new Set(keys).add(key)),
    [setHidden],
  );
  return useMemo(
    () => ({
      // What the phone still looks up must not show and go again.
      entryPointIsHidden: (key: string) => hidden === undefined || (hidden?.has(key) ?? false),
      hideEntryPoint,
    }),
    [hidden, hideEntryPoint],
  );
}
