import type { NetInfoState } from "@react-native-community/netinfo";
import { renderHook } from "@testing-library/react-native";
import "@/app/texts";
import { sharedSlot } from "@/core/state/sharedState";
import { useToast } from "./useToast";

let mockTell: (state: Partial<NetInfoState>) => void;
jest.mock("@react-native-community/netinfo", () => ({
  addEventListener: (listener: typeof mockTell) => {
    mockTell = listener;
  },
}));

const shown = () => sharedSlot("toastDescription", null).peek();
const offline = "You seem to be offline. Check your connection and try again.";

test("an error blames the connection only when there is none", async () => {
  const { result } = await renderHook(() => useToast());
  const toast = result.current;
  toast.showErrorWithNetworkCheck();
  expect(shown()).toMatchObject({ type: "error", text: "Something went wrong. Please try again." });

  mockTell({ isConnected: false });
  toast.showErrorWithNetworkCheck({ text: "No discount", duration: 4000 });
  expect(shown()).toEqual({ type: "error", text: offline, duration: 4000, isMiniAppToast: false });

  toast.hideToast();
  expect(shown()).toMatchObject({ type: "hide" });
});
