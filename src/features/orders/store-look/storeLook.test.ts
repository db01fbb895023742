import type { VisualTheme } from "@/features/feed/serverTypes";
import { useBrandedHeader } from "./useBrandedHeader";

const picture = { url: "https://shop.test/picture" };
const look = (headerTheme: object, colors: object) =>
  useBrandedHeader({ headerTheme, colors } as VisualTheme["brandSettings"]);

test.each([
  ["a cover picture", { coverImage: picture }, { coverDominant: "#102030" }, "#102030", "dark"],
  ["a colour with a wordmark", { wordmark: picture }, { primary: "#fff0e0" }, "#fff0e0", "light"],
  [
    "a colour with a wordmark, beside the colour of a cover",
    { wordmark: picture },
    { primary: "#102030", coverDominant: "#fff0e0" },
    "#fff0e0",
    "light",
  ],
  ["no more than a colour", {}, { primary: "#102030" }, undefined, undefined],
  [
    "no more than its logo's colour",
    { wordmark: picture },
    { logoDominant: "#102030" },
    undefined,
    undefined,
  ],
])("a store with %s", (_, headerTheme, colors, backgroundColor, forceTheme) => {
  const brand = look(headerTheme, colors);
  expect([brand?.backgroundColor, brand?.forceTheme]).toEqual([backgroundColor, forceTheme]);
});
