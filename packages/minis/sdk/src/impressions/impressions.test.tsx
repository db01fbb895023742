import { NavigationContext } from "@react-navigation/native";
import { act } from "@testing-library/react-native";
import { Text } from "react-native";
import { fakeVisibility } from "@/testing/fakeVisibility";
import { renderMini } from "@/testing/renderMini";
import { ProductTrackingPixel } from "./ProductTrackingPixel";

const show = fakeVisibility();
const wait = (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds));
beforeAll(() => void jest.useFakeTimers());
afterAll(() => {
  Reflect.deleteProperty(globalThis, "IntersectionObserver");
  jest.useRealTimers();
});

test("a product counts as seen after half a second, and once in the whole mini", async () => {
  const { calls, rerender } = await renderMini(
    <>
      <ProductTrackingPixel productId="boots" sectionId="TOP" />
      <ProductTrackingPixel productId="boots" sectionId="BOTTOM" />
      <ProductTrackingPixel productId="lamp" disabled />
    </>,
  );
  await show(1);
  await wait(499);
  await show(0);
  await wait(1000);
  expect(calls).toEqual([]);

  await show(0.5);
  await wait(500);
  const seen = [
    { action: "productRecommendationImpression", parameters: { productId: "boots", sectionId: "TOP" } },
  ];
  expect(calls).toEqual(seen);

  await rerender(<ProductTrackingPixel key="another screen" productId="boots" />);
  await show(1);
  await wait(500);
  expect(calls).toEqual(seen);
});

test("what lies beneath another screen isn't seen, nor what is taken away too soon", async () => {
  const pixelOn = (isFocused: boolean) => (
    <NavigationContext value={{ isFocused: () => isFocused, addListener: () => undefined } as never}>
      <ProductTrackingPixel productId="boots" />
    </NavigationContext>
  );
  const { calls, rerender } = await renderMini(pixelOn(false));
  await show(1);
  await wait(500);
  await rerender(pixelOn(true));
  await show(1);
  await wait(100);
  await rerender(<Text>Another page</Text>);
  await wait(500);
  expect(calls).toEqual([]);
});
