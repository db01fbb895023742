import { act, renderHook } from "@testing-library/react-native";
import type { LayoutChangeEvent } from "react-native";
import { topDecorations } from "./decorations";
import { useDecorationData } from "./useDecorationData";
import { useDecorationExists } from "./useDecorationExists";

test("a decoration grows with the card", async () => {
  const { result } = await renderHook(() =>
    useDecorationData({ supportedDecorations: topDecorations, decorationType: "REGULAR_SAVED_BRANDED_1" }),
  );
  expect(result.current.decorationData).toMatchObject({ height: 213, zIndex: 2 });
  await act(() =>
    result.current.handleLayoutChange({ nativeEvent: { layout: { width: 706 } } } as LayoutChangeEvent),
  );
  expect(result.current.decorationData).toMatchObject({ height: 426 });
});

test("only a known decoration lifts the content", () => {
  expect(useDecorationExists({ cardDecoration: "REGULAR_CART_BRANDED_2" })).toEqual({
    decorationType: "REGULAR_CART_BRANDED_2",
    contentZIndex: 2,
  });
  expect(useDecorationExists({ cardDecoration: "SPRING" as never })).toEqual({});
});
