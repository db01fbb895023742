import { createContext, type ReactNode, useContext, useMemo } from "react";
import type { AddEventListener } from "./appEvents";

interface TovoAppEvents {
  /** Gives back the function that ends the subscription. */
  addEventListener: AddEventListener;
}

const TovoAppEventsContext = createContext<TovoAppEvents | null>(null);

/** Lets a mini hear of what happens in the app around it. */
export function TovoAppEventsProvider({
  addEventListener,
  children,
}: TovoAppEvents & { children: ReactNode }) {
  const events = useMemo(() => ({ addEventListener }), [addEventListener]);
  return <TovoAppEventsContext value={events}>{children}</TovoAppEventsContext>;
}

export function useTovoAppEvents(): TovoAppEvents {
  const events = useContext(TovoAppEventsContext);
  if (!events) throw new Error("useTovoAppEvents must be used within a TovoAppEventsProvider");
  return events;
}
