import { render, screen } from "@testing-library/react-native";
import { Platform } from "react-native";
import { CDN_ORIGIN } from "@/core/endpoints";
import { decodeThumbhash } from "@/core/lib/decodeThumbhash";
import { colorIsNearBlack, colorIsNearWhite, hexToRgb, lightenColorAbsolute } from "./colorTests";
import { FastImageBox, type FastImageBoxProps } from "./FastImageBox";
import { getImageSizeKeyWithSize, getResizedImageSize } from "./imageSizes";
import { getSourceURL, resizeImageForPixelRatio, resizeImageUrlForPixelRatio } from "./imageUrls";
import { imagePreviewCache } from "./previewCache";
import { getThumbhashDataURL, getThumbhashDominantColor } from "./thumbhash";

const cdn = (path: string) => `${CDN_ORIGIN}/${path}`;
const elsewhere = (path: string) => `https://pictures.example/${path}`;

/** 60 by 40: green to blue on the left, orange to pink on the right. */
const landscape = "3gcKbZpwd3eAiHh3iHiIiHR/B4eI";

afterEach(() => jest.restoreAllMocks());

test.each([
  [64, "xsUrl"],
  [67, "xsUrl"],
  [68, "sUrl"],
  [1134, "lUrl"],
  [1135, "xlUrl"],
  [5000, "xlUrl"],
])("a width of %d uses the size %s", (width, key) => expect(getImageSizeKeyWithSize(width)).toBe(key));

test.each([
  [undefined, true, false],
  ["#ffffff", true, false],
  ["#f5f5f5", false, false],
  ["hsl(300, 50%, 9%)", false, true],
  ["#1f1f1f", false, false],
])("the colour %p is nearly white: %p, nearly black: %p", (color, isWhite, isBlack) => {
  expect([colorIsNearWhite(color), colorIsNearBlack(color)]).toEqual([isWhite, isBlack]);
});

test("a colour is lightened by steps, not by a share", () => {
  expect(["#000000", "#ffffff"].map((color) => lightenColorAbsolute(color))).toEqual(["#1a1a1a", "#ffffff"]);
  expect(lightenColorAbsolute("#ffffff", -5)).toBe("#f2f2f2");
});

test("pictures are asked for in the size next to their place, in pixels", () => {
  expect(getResizedImageSize(80)).toBe(128);
  expect(resizeImageUrlForPixelRatio(cdn("a.jpg?v=1&width=9#x"), 80)).toBe(cdn("a.jpg?v=1&width=256#x"));
  expect(resizeImageUrlForPixelRatio(elsewhere("a.jpg"), 80)).toBe(elsewhere("a.jpg"));
  expect(resizeImageForPixelRatio(null, 80)).toBeUndefined();
});

test.each([
  ["#0A10ff", { r: 10, g: 16, b: 255 }],
  ["0a10ff", { r: 10, g: 16, b: 255 }],
  ["#0a10ff80", { r: 10, g: 16, b: 255, a: 128 / 255 }],
  ["#fff", undefined],
  ["##0a10ff", undefined],
  ["0a10fg", undefined],
])("%s is the colour %j", (text, rgb) => expect(hexToRgb(text)).toEqual(rgb));

test.each([
  [cdn("gif/a.gif?gif=1"), true, cdn("gif/a.jpg?gif=1")],
  [cdn("a.gif"), false, cdn("a.gif")],
  [elsewhere("a.gif"), true, elsewhere("a.gif")],
  [cdn("a.png?like=a.gif"), true, cdn("a.png?like=a.gif")],
])("%s with reduced motion %s loads %s", (uri, isReduceMotionEnabled, loaded) =>
  expect(getSourceURL({ source: { uri }, isReduceMotionEnabled })).toBe(loaded),
);

test("another size of a loaded picture is its preview", () => {
  imagePreviewCache.addUrl(cdn("shoe.jpg?width=64"));
  expect(imagePreviewCache.load(cdn("shoe.jpg?width=256"))).toBe(cdn("shoe.jpg?width=64"));
  expect(imagePreviewCache.load(cdn("boot.jpg?width=256"))).toBeNull();
});

describe("a thumbhash", () => {
  test("is drawn in its shape and colours", () => {
    const { width, height, rgba } = decodeThumbhash(landscape);
    const pixel = (x: number, y: number) => Array.from(rgba.subarray((y * width + x) * 4).subarray(0, 4));
    expect([width, height]).toEqual([32, 23]);
    expect(pixel(0, 22)).toEqual([0, 112, 245, 255]);
    expect(getThumbhashDataURL(landscape)).toMatch(/^data:image\/png;base64,iVBORw0KGgo/);
  });

  test.each(["", null, "not base64!", "3gcK", landscape.slice(0, 12)])("%j is none", (text) => {
    expect(getThumbhashDataURL(text)).toBeUndefined();
    expect(getThumbhashDominantColor(text)).toBeUndefined();
  });

  test("gives the colour that most of it has", () => {
    // One cluster holds every pixel.
    const { rgba } = decodeThumbhash(landscape);
    const mean = (channel: number) => {
      const values = rgba.filter((_, index) => index % 4 === channel);
      return Math.round(values.reduce((sum, value) => sum + value, 0) / values.length);
    };
    expect(getThumbhashDominantColor(landscape, 1)).toEqual({ r: mean(0), g: mean(1), b: mean(2) });
  });
});

describe("the source of an image box", () => {
  const accept = { Accept: "image/webp,image/*,*/*;q=0.8" };
  const headers = { Authorization: "me" };

  test.each<[string, FastImageBoxProps, object]>([
    ["asks for WebP", { source: { uri: cdn("a.jpg") } }, { uri: cdn("a.jpg"), headers: accept }],
    ["keeps its own headers", { source: { uri: cdn("a.jpg"), headers } }, { uri: cdn("a.jpg"), headers }],
    ["leaves a GIF alone", { source: { uri: cdn("a.GIF") } }, { uri: cdn("a.GIF") }],
    [
      "asks for our SVG as PNG",
      { source: { uri: cdn("a.svg?v=1"), headers } },
      { uri: cdn("a.svg?v=1&format=png") },
    ],
    ["leaves others' SVG alone", { source: { uri: elsewhere("a.svg") } }, { uri: elsewhere("a.svg") }],
    [
      "stays as it is on request",
      { source: { uri: cdn("a.svg") }, useCachedPreview: true },
      { uri: cdn("a.svg") },
    ],
  ])("%s", async (_, props, source) => {
    jest.spyOn(Platform, "Version", "get").mockReturnValue("17.2");
    await render(<FastImageBox {...props} testID="image" />);
    expect(screen.getByTestId("image").props.source).toEqual([source]);
  });
});
