import { type ReadonlySignal, signal } from "@preact/signals-react";
import { addEventListener } from "@react-native-community/netinfo";

export interface Connection {
  isConnected: boolean;
  /** Such as "wifi" or "cellular". */
  connectionType: string;
  /** Such as "4g"; only of a cellular connection. */
  cellularGeneration: string | null;
}

// Until the phone answers, the app goes on as if connected.
const state = signal<Connection>({ isConnected: true, connectionType: "unknown", cellularGeneration: null });

/** How the device reaches the network now. */
export const connection: ReadonlySignal<Connection> = state;

addEventListener(({ isConnected, type, details }) => {
  const generation = (details as { cellularGeneration?: string | null } | null)?.cellularGeneration;
  state.value = {
    isConnected: isConnected ?? true,
    connectionType: type,
    cellularGeneration: generation ?? null,
  };
});
