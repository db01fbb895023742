import { act, renderHook } from "@testing-library/react-native";
import { openBrowserAsync, type WebBrowserResult } from "expo-web-browser";
import { AppState, type AppStateStatus, Linking } from "react-native";
import "@/app/texts";
import { sharedSlot } from "@/core/state/sharedState";
import { authBrowser } from "@/platform/authBrowser";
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
  expect(openInBrowser.mock.calls.map(([page]) => page)).toEqual(opener === "the app's browser" ? [url] : []);
  expect(openBySystem.mock.calls).toEqual(opener === "the phone" ? [[url]] : []);

  const isRefused = opener === "nothing";
  expect(sharedSlot("toastDescription", null).peek()?.type).toBe(isRefused ? "error" : undefined);
  const reports = recentReports.map(({ error }) => error.message);
  expect(reports).toHaveLength(isRefused ? 1 : 0);
  expect(reports.join()).not.toContain("T1");
});

test("without a browser in the app the phone opens the page, and nobody hears of its end", async () => {
  jest.spyOn(authBrowser, "isAvailable").mockResolvedValueOnce(false);
  const openBySystem = jest.spyOn(Linking, "openURL").mockClear().mockRejectedValue(new Error("no"));
  const onDone = jest.fn();
  const { result } = await renderHook(() => useOpenInAppLink());
  await result.current("https://shop.example", onDone);
  expect(openBySystem).toHaveBeenCalledWith("https://shop.example");
  expect(sharedSlot("toastDescription", null).peek()?.type).toBe("error");
  expect(onDone).not.toHaveBeenCalled();
});

test("where the browser tells only that it has opened, the page is closed once the user is back", async () => {
  const listeners = new Set<(state: AppStateStatus) => void>();
  jest.spyOn(AppState, "addEventListener").mockImplementation((_, listener) => {
    listeners.add(listener as (state: AppStateStatus) => void);
    return { remove: () => listeners.delete(listener as (state: AppStateStatus) => void) };
  });
  const change = (state: AppStateStatus) =>
    act(async () => listeners.forEach((listener) => void listener(state)));
  jest.mocked(openBrowserAsync).mockResolvedValueOnce({ type: "opened" } as WebBrowserResult);
  const onDone = jest.fn();
  const { result } = await renderHook(() => useOpenInAppLink());
  void result.current("https://shop.example", onDone);
  await change("background");
  expect(onDone).not.toHaveBeenCalled();
  await change("active");
  expect(onDone).toHaveBeenCalledTimes(1);
});
