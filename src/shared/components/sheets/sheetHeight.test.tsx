import { renderHook } from "@testing-library/react-native";
import { Dimensions } from "react-native";
import { settings } from "@/core/theme/textScale";
import { type ModalHeight, modalHeight } from "@/shared/components/modal/modalHeight";
import { TextScaleContext } from "@/shared/components/text-scale/textScale";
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
  "in a window of 800 points, a screen that asks for %s, exactly: %s, gets %s",
  async (height, isExact, given) => {
    Dimensions.set({ window: { ...Dimensions.get("window"), height: 800 } });
    await renderScreen(<Sized height={height} isExact={isExact} />);
    expect(modalHeight.get()).toBe(given);
  },
);

test("a screen that the user comes back to gives the sheet its height again", async () => {
  const { cover, comeBack } = await renderScreen(<Sized height={300} />);
  await cover();
  modalHeight.set(200);
  await comeBack();
  expect(modalHeight.get()).toBe(300);
});
