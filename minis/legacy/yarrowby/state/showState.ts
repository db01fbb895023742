import { createContext, useCallback, useContext, useState } from "react";

/** A context and how to read it. Its name is for the error of a reader that stands outside. */
export function createShowContext<Value>(name: string) {
  const Context = createContext<Value | null>(null);
  function useShowContext() {
    const value = useContext(Context);
    if (!value) throw new Error(`No ${name}Context.Provider found when calling use${name}Context.`);
    return value;
  }
  return [Context, useShowContext] as const;
}

/** Lays some fields over the latest state. */
export type MergeState<State> = (changes: Partial<State> | ((latest: State) => Partial<State>)) => void;

/** The player's events come faster than redraws, so each is merged into what the one before it has left. */
export function useMergedState<State extends object>(initial: State) {
  const [state, setState] = useState(initial);
  const merge: MergeState<State> = useCallback(
    (changes) =>
      setState((latest) => ({ ...latest, ...(typeof changes === "function" ? changes(latest) : changes) })),
    [],
  );
  return [state, merge] as const;
}
