import { act, fireEvent, screen } from "@testing-library/react-native";
import { makeMutable } from "react-native-reanimated";
import { convertHexToRGBA } from "@/shared/components/gradient/scrimColors";
import { renderApp } from "@/testing/renderApp";
import { isAssetTimeoutError } from "./assetTimeout";
import { CoverImage } from "./CoverImage";
import { makeHeaderSection, type VisualTheme } from "./headerSection";
import { pullToStretch } from "./pullToStretch";

const cover = { url: "cover.jpg" };
const scrim = { startingScrimColor: "#00000024", endingScrimColor: "#000000bf" };
const light = { primary: "#123456", statusBarStyle: "light-content" };

test.each<[string, VisualTheme["brandSettings"], object]>([
  [
    "only a logo stands on the brand's colour",
    { colors: light, logos: { logoImage: cover } },
    { backgroundColor: "#123456", foregroundColor: "#ffffff" },
  ],
  [
    "dark contents has black ones",
    { colors: { ...light, statusBarStyle: "dark-content" } },
    { foregroundColor: "#000000" },
  ],
  ["no theme has no colours", null, { backgroundColor: undefined, foregroundColor: undefined }],
  [
    "a picture is dark, whatever the brand's colour",
    { colors: { ...light, statusBarStyle: "dark-content" }, headerTheme: { coverImage: cover, ...scrim } },
    { backgroundColor: "#18151F", foregroundColor: "#FFFFFF", overlay: scrim },
  ],
  [
    "half a scrim has none",
    { headerTheme: { videoUrl: "a.mp4", startingScrimColor: "#00000024" } },
    { backgroundColor: "#18151F", overlay: undefined },
  ],
])("a store's header with %s", (_case, brandSettings, style) => {
  expect(makeHeaderSection({ id: "5", visualTheme: { brandSettings } })?.style).toMatchObject(style);
});

const preset = ["rgba(0,0,0,0.14)", "rgba(0,0,0,0.75)"];
test.each([
  [["#00000024", "#000000bf"], preset],
  [
    ["#ff000080", "#ffffff"],
    ["rgba(0,0,0,0.5)", "rgba(0,0,0,1)"],
  ],
  [["#00000024", null], preset],
  [["#00000024", "nonsense"], preset],
  [undefined, preset],
  [[], []],
])("a scrim of %j is black, as transparent as its colours", (colors, expected) => {
  expect(convertHexToRGBA("MediaBackground", colors)).toEqual(expected);
});

test("a header grows only while its list is pulled down", () => {
  expect(pullToStretch(360, 1.8, makeMutable(20))).toEqual({});
  const { transform } = pullToStretch(360, 1.8, makeMutable(-100));
  expect(transform).toEqual([{ scale: 1.5 }, { translateY: expect.closeTo(-33.33, 2) }]);
});

test("a picture that comes too late gives way to its scrim, and only that is told", async () => {
  jest.useFakeTimers({ doNotFake: ["queueMicrotask", "nextTick", "setImmediate"] });
  const told: unknown[] = [];
  await renderApp(
    <CoverImage
      uri="https://localhost/cover.jpg"
      height={360}
      onImageReady={() => told.push("ready")}
      onImageError={(error) => told.push(isAssetTimeoutError(error))}
    />,
  );
  const picture = screen.getByTestId("image-container");
  await act(async () => jest.advanceTimersByTime(2000));
  expect(screen.queryByTestId("image-container")).toBeNull();
  screen.getByTestId("scrim-gradient");
  await fireEvent(picture, "load", { source: { width: 1, height: 1 } });
  expect(told).toEqual([true]);
  jest.useRealTimers();
});
