import { renderHook } from "@testing-library/react-native";
import { Dimensions } from "react-native";
import { settings, textScale } from "@/core/theme/textScale";
import { useAccessibleSize, useTextScaleSettings } from "./textScale";

const at = (fontScale: number) => settings(textScale({ fontScale }));

test("layouts change from a scale of 1.5", () => {
  expect(at(1.49)).toMatchObject({
    flexDirection: "row",
    footerMode: "sticky",
    isAccessibleFontScale: false,
  });
  expect(at(1.5)).toMatchObject({
    flexDirection: "column",
    footerMode: "scrolling",
    isAccessibleFontScale: true,
  });
  expect([at(1).maxLines(1), at(2).maxLines(1)]).toEqual([1, 2]);
  const choices = { standard: "m", atVeryLargeTextScales: "xxl" };
  expect([at(1).adjustableLayout(choices), at(2).adjustableLayout(choices)]).toEqual(["m", "xxl"]);
});

test.each<[unknown, unknown]>([
  [12, 24],
  ["auto", "auto"],
  [
    { phone: 10, smallPhone: 8 },
    { phone: 20, smallPhone: 16, tablet: undefined },
  ],
  [{ tablet: 10 }, { tablet: 10 }],
  [null, null],
  [true, undefined],
])("at a scale of 2, %j grows to %j", (value, scaled) => {
  expect(at(2).scaledDimension(value)).toEqual(scaled);
});

test("an accessible size grows up to its maximum", async () => {
  const screen = { width: 390, height: 800, scale: 2, fontScale: 2 };
  Dimensions.set({ window: screen, screen });
  const { result } = await renderHook(() => [useAccessibleSize(44, 1.2), useAccessibleSize(44)]);
  expect(result.current).toEqual([52.8, 88]);
});

test("settings without a provider are a mistake", async () => {
  jest.spyOn(console, "error").mockImplementation();
  await expect(renderHook(useTextScaleSettings)).rejects.toThrow(
    "Please setup TextScaleContext at App using useTextScaleSetup",
  );
});
