import { addEventListener } from "@react-native-community/netinfo";
import { act } from "@testing-library/react-native";

/** Tells the app that the phone has lost its connection, or has one again. */
export const setConnected = (isConnected: boolean) =>
  act(async () => {
    const [listener] = jest.mocked(addEventListener).mock.calls[0] ?? [];
    listener?.({ isConnected, type: "wifi", details: null } as never);
  });
