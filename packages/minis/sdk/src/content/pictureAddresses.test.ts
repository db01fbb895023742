/*
 * Checks the addresses that are built for pictures of a given size, and how moving pictures are
 * told from still ones. Platform and pixel ratio are replaced where the expected width depends on
 * them.
 */
import { PixelRatio, Platform } from "react-native";
import { CDN_ORIGIN } from "@/core/endpoints";
import {
  filterOutGifProducts,
  getScaledReducedImageUrl,
  isGifUrl,
  optimizeImageUrl,
  resizeImageUrlForPixelRatio,
} from "./pictureAddresses";

const own = `${CDN_ORIGIN}/cdn/a.jpg`;
const elsewhere = "https://pictures.example/a.jpg";

// Without this the Android platform set by the first cases would still hold in the iPhone test.
afterEach(() => jest.restoreAllMocks());

// The tolerance of 5% lets 32 serve up to 33.6 points, so 33 gives 32 * 2 = 64 while 34 moves on
// to 64 * 2 = 128. 3000 is beyond all widths and falls back to 2048 * 2.
test.each([
  [33, 64],
  [34, 128],
  [100, 256],
  [3000, 4096],
])("a place of %d points gets a picture of %d pixels on Android", (size, width) => {
  jest.replaceProperty(Platform, "OS", "android");
  expect(getScaledReducedImageUrl(elsewhere, size)).toBe(`${elsewhere}?width=${width}`);
});

test("on iPhones the screen decides how many pixels a point has", () => {
  // 100 points round up to the width 128, and 128 * 3 = 384.
  jest.spyOn(PixelRatio, "get").mockReturnValue(3);
  expect(resizeImageUrlForPixelRatio(`${own}?v=1`, 100)).toBe(`${own}?v=1&width=384`);
  expect(resizeImageUrlForPixelRatio(elsewhere, 100)).toBe(elsewhere);
});

test.each([
  [own, `${own}?width=90&quality=80`],
  [`${elsewhere}?v=1`, `${elsewhere}?v=1&w=90`],
  ["https://pictures.example/a", "https://pictures.example/a"],
  [undefined, undefined],
])("%s is asked for in small as %s", (url, small) => expect(optimizeImageUrl(url, 90)).toBe(small));

test("pictures that move are known by their names, whatever follows", () => {
  // Only the part before the question mark counts, in either case, so a .gif within the query
  // doesn't make a PNG a moving picture.
  expect(["a.GIF?v=1", "gif/a.png?like=a.gif", ""].map(isGifUrl)).toEqual([true, false, false]);
  const still = { featuredImage: { url: "a.jpg" }, defaultVariant: null };
  const moving = { ...still, defaultVariant: { image: { url: "a.gif" } } };
  expect(filterOutGifProducts([moving, still])).toEqual([still]);
  expect(filterOutGifProducts(undefined)).toEqual([]);
});
