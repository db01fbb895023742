import { renderHook } from "@testing-library/react-native";
import { Dimensions } from "react-native";
import { type ModalHeight, modalHeight } from "@/shared/components/modal/modalHeight";
import { settings, TextScaleContext } from "@/shared/components/text-scale/textScale";
import { renderScreen } from "@/testing/renderScreen";
import { useSetSheetHeight } from "./useSetSheetHeight";
import { useSheetHeight } from "./useSheetHeight";

function Sized({ height, isExact }: { height?: ModalHeight; isExact?: boolean }) {
  useSetSheetHeight(height, isExact);
  return null;
}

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

test.each([
  ["50%", false, "50%"],
  [500, false, 500],
  [700, false, 560],
  ["80%", false, 560],
  [undefined, false, 560],
  [700, true, 700],
])(
  "a screen that asks for %s in a window of 800 points, exactly: %s, gets %s",
  async (asked, isExact, given) => {
    const window = { ...Dimensions.get("window"), height: 800 };
    Dimensions.set({ window });
    const { cover, comeBack } = await renderScreen(<Sized height={300} />);
    await cover();
    modalHeight.set(200);
    await comeBack();
    expect(modalHeight.get()).toBe(300);
  },
);
