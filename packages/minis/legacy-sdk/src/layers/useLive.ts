import { type ReadonlySignal, signal } from "@preact/signals-react";
import { useLayoutEffect } from "react";
import { useConst } from "@/core/state/hooks";

/** Holds what the latest render gave, for a view that is drawn elsewhere. It can keep to what it has for a while. */
export function useLive<Value>(value: Value, isFollowing = true): ReadonlySignal<Value> {
  const live = useConst(() => signal(value));
  useLayoutEffect(() => {
    if (isFollowing) live.value = value;
  });
  return live;
}
