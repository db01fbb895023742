import { renderHook } from "@testing-library/react-native";
import { openBrowserAsync } from "expo-web-browser";
import { Linking } from "react-native";
import "@/app/texts";
import { sharedSlot } from "@/core/state/sharedState";
import { recentReports } from "@/platform/crashReporter/index.web";
import { useOpenInAppLink } from "./useOpenInAppLink";

jest.mock("expo-web-browser");

test.each([
  ["https://shop.example/a", "the app's browser"],
  ["HTTP://shop.example", "the app's browser"],
  ["mailto:help@shop.example", "the phone"],
  ["tel:+1555010", "the phone"],
  ["javascript:steal('https://shop.example')", "nothing"],
  [" java\nscript:steal()", "nothing"],
  ["file:///data/tokens?token=T1", "nothing"],
])("%j is opened by %s", async (url, opener) => {
  const openBySystem = jest.spyOn(Linking, "openURL").mockClear().mockResolvedValue(undefined);
  const openInBrowser = jest.mocked(openBrowserAsync).mockClear();
  sharedSlot("toastDescription", null).value = null;
  recentReports.length = 0;

  const { result } = await renderHook(() => useOpenInAppLink());
  await result.current(url);
  expect(openInBrowser.mock.calls).toEqual(opener === "the app's browser" ? [[url]] : []);
  expect(openBySystem.mock.calls).toEqual(opener === "the phone" ? [[url]] : []);

  const isRefused = opener === "nothing";
  expect(sharedSlot("toastDescription", null).peek()?.type).toBe(isRefused ? "error" : undefined);
  const reports = recentReports.map(({ error }) => error.message);
  expect(reports).toHaveLength(isRefused ? 1 : 0);
  expect(reports.join()).not.toContain("T1");
});
