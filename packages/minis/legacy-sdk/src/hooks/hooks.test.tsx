import { act } from "@testing-library/react-native";
import { produceEventBusEvent } from "@/core/eventBus";
import { renderLegacyMini } from "@/testing/renderMini";
import { useAsyncStorage, useCheckoutSuccessfully, useMultiSelect } from "./index";

/** Draws a component that calls the hook, and gives what it gives at the moment. */
async function renderInMini<Result>(useIt: () => Result, handle?: string) {
  const held: { current?: Result } = {};
  function Caller() {
    held.current = useIt();
    return null;
  }
  const { unmount } = await renderLegacyMini(<Caller />, { handle });
  return { held: held as { current: Result }, unmount };
}

test("a mini keeps texts that no other one sees", async () => {
  const { current: wardrobe } = (await renderInMini(useAsyncStorage, "wardrobe")).held;
  const { current: wardrobes } = (await renderInMini(useAsyncStorage, "wardrobes")).held;
  await wardrobe.setItem("size", "M");
  await wardrobe.setItem("colour", "");
  await wardrobes.setItem("size", "L");
  await expect(wardrobe.setItem("", "M")).rejects.toThrow("Key cannot be an empty string");
  expect(await wardrobe.getAllKeys()).toEqual(["size", "colour"]);
  await wardrobe.clear();
  expect([await wardrobe.getItem("size"), await wardrobes.getItem("size")]).toEqual([null, "L"]);
});

test("a choice of several", async () => {
  const { held } = await renderInMini(() => useMultiSelect(["S", "M", "S"]));
  await act(async () => {
    held.current[1]("S");
    held.current[1]("L");
  });
  expect(held.current[0]).toEqual(["M", "L"]);
});

test("a mini hears of the orders whose number is known, while it is drawn", async () => {
  const onOrder = jest.fn();
  const { unmount } = await renderInMini(() => useCheckoutSuccessfully(onOrder));
  produceEventBusEvent("order_confirmed", { orderId: "", brokerId: "2" });
  produceEventBusEvent("order_confirmed", { orderId: "1", corvaneOrderId: "7" });
  produceEventBusEvent("checkout_successful");
  await unmount();
  produceEventBusEvent("order_confirmed", { orderId: "1", corvaneOrderId: "8" });
  expect(onOrder.mock.calls).toEqual([["7"]]);
});
