import { renderHook } from "@testing-library/react-native";
import { settings, TextScaleContext } from "@/shared/components/text-scale/textScale";
import { useSheetHeight } from "./useSheetHeight";

test("the height of a sheet of rows, at normal and at double text size", async () => {
  const rows = { dataLength: 5, rowHeight: 48, headerHeight: 64, footerHeight: 76 };
  const estimate = async (fontScale: number) => {
    const { result } = await renderHook(() => useSheetHeight().getHeightEstimate(rows), {
      wrapper: ({ children }) => (
        <TextScaleContext value={settings({ scale: "standard", fontScale })}>{children}</TextScaleContext>
      ),
    });
    return result.current;
  };
  expect(await estimate(1)).toBe(5 * 48 + 4 * 8 + 64 + 76 + 20);
  expect(await estimate(2)).toBe(5 * 48 + 4 * 8 + 128 + 76 + 20);
});
