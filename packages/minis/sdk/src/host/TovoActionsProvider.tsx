import type { ActionResult, LegacyTovoActions, TovoActions } from "@app/minis-platform";
import { createContext, type ReactNode, useContext, useMemo } from "react";
import { MiniError } from "../api/errors";

export const TovoActionsContext = createContext<TovoActions | null>(null);

interface Props {
  value: TovoActions | LegacyTovoActions | null;
  children: ReactNode;
}

/** Gives a mini what it can ask the app to do. The object is the host's own. */
export function TovoActionsProvider({ value, children }: Props) {
  const actions = useMemo(() => value && withMissingActions(value), [value]);
  return <TovoActionsContext value={actions}>{children}</TovoActionsContext>;
}

export function useTovoActions(): TovoActions {
  const actions = useContext(TovoActionsContext);
  if (!actions) throw new Error("Make sure to wrap your component with TovoActionsContext");
  return actions;
}

/** A mini can be newer than the app: what the app can't do yet fails like any other action, and says so. */
function withMissingActions(actions: TovoActions | LegacyTovoActions) {
  const missing = new Map<string, () => Promise<ActionResult>>();
  return new Proxy(actions, {
    get(target, name) {
      const action = Reflect.get(target, name);
      if (action || typeof name !== "string") return action;
      const known = missing.get(name);
      if (known) return known;
      const error = new MiniError({ func: name, message: "This app has no such action" });
      const refuse = async () => ({ ok: false, error }) as const;
      missing.set(name, refuse);
      return refuse;
    },
  }) as TovoActions;
}
