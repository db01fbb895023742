import { act, render, screen } from "@testing-library/react-native";
import { Image, Video } from "../views";
import { checkTrustedDomain, createTrustedHosts, setTrustedDomains, trustHosts } from "./index";

const realFetch = globalThis.fetch;
afterEach(() => {
  globalThis.fetch = realFetch;
  setTrustedDomains();
});

test.each([
  ["https://media.example/a.jpg", true],
  ["https://MEDIA.example:8443/a.jpg", true],
  ["http://media.example/a.jpg", false],
  ["https://sub.media.example/a.jpg", false],
  ["https://media.example.evil.example/a.jpg", false],
  ["https://media.example@evil.example/a.jpg", false],
  ["https://media.example\\@evil.example/a.jpg", false],
  ["/a.jpg", false],
  [{ url: "https://media.example/a.jpg" } as unknown as string, false],
  ["http://localhost:4000/a.jpg", true],
  ["file:///photos/a.jpg", true],
  ["data:image/png;base64,AA==", true],
  // Nothing to load is nothing to fear.
  ["", true],
])("%s may be shown: %p", (address, isShown) => {
  setTrustedDomains(["Media.example"]);
  expect(checkTrustedDomain(address)).toBe(isShown);
});

test("a host stays trusted while anybody asks for it", () => {
  const trusted = () => checkTrustedDomain("https://media.example/a.jpg");
  const takeBacks = [trustHosts(["media.example"]), trustHosts(["media.example", "other.example"])];
  takeBacks[0]?.();
  expect(trusted()).toBe(true);
  takeBacks[1]?.();
  expect(trusted()).toBe(false);
});

test("pictures that were drawn before their mini's hosts were known come then", async () => {
  await render(
    <>
      <Image testID="picture" source={{ uri: "https://media.example/a.jpg" }} />
      <Image testID="packaged" source={1} />
      <Video testID="film" source={{ uri: "https://media.example/a.mp4" }} />
    </>,
  );
  screen.getByTestId("packaged");
  expect(screen.queryByTestId("picture")).toBeNull();
  expect(screen.queryByTestId("film")).toBeNull();
  await act(async () => setTrustedDomains(["media.example"]));
  screen.getByTestId("picture");
  screen.getByTestId("film");
});

describe("minisFetch", () => {
  const reporter = { startMinisFetchRecording: jest.fn(), reportMinisFetchRecording: jest.fn() };
  const { minisFetch, setMinisMetricsReporter } = createTrustedHosts(["built-in.example"]);
  beforeEach(() => {
    jest.clearAllMocks();
    setMinisMetricsReporter(reporter);
    globalThis.fetch = jest.fn(async () => Promise.reject(new Error("offline")));
  });

  test("asks trusted hosts, and tells how long it took when that fails too", async () => {
    await expect(minisFetch("https://built-in.example/", { method: "POST" })).rejects.toThrow("offline");
    const request = expect.objectContaining({ method: "POST" });
    expect(globalThis.fetch).toHaveBeenCalledWith("https://built-in.example/", request);
    expect(reporter.startMinisFetchRecording).toHaveBeenCalledTimes(1);
    expect(reporter.reportMinisFetchRecording).toHaveBeenCalledTimes(1);
  });

  test("gives up a partner who never answers", async () => {
    jest.useFakeTimers();
    globalThis.fetch = jest.fn(() => new Promise<never>(() => {}));
    const answer = expect(minisFetch("https://built-in.example/")).rejects.toThrow("doesn't answer");
    await jest.advanceTimersByTimeAsync(60_000);
    await answer;
    jest.useRealTimers();
  });

  test.each([
    ["https://elsewhere.example/", "https://elsewhere.example/ is not trusted. Add the url domain"],
    ["", " is not trusted"],
    [new URL("https://built-in.example/") as unknown as string, "minisFetch only supports string input"],
  ])("refuses %s", async (address, message) => {
    await expect(minisFetch(address)).rejects.toThrow(message);
    expect(globalThis.fetch).not.toHaveBeenCalled();
    expect(reporter.startMinisFetchRecording).not.toHaveBeenCalled();
  });
});
