import { type ReadonlySignal, signal } from "@preact/signals-react";
import type { Connection } from "./index.ts";

interface BrowserConnection {
  type?: string;
  effectiveType?: string;
}

// The phones' package waits for a change of the connection's kind, which browsers don't tell when it is lost.
const read = (): Connection => {
  const { type = "unknown", effectiveType = null } =
    (navigator as Navigator & { connection?: BrowserConnection }).connection ?? {};
  return {
    isConnected: navigator.onLine,
    connectionType: type,
    cellularGeneration: type === "cellular" ? effectiveType : null,
  };
};

const state = signal(read());
export const connection: ReadonlySignal<Connection> = state;

for (const event of ["online", "offline"]) {
  addEventListener(event, () => {
    state.value = read();
  });
}
