import { fireEvent, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { produceEventBusEvent } from "@/core/eventBus";
import { renderMini } from "@/testing/renderMini";
import { MinisDimensionsProvider, useMinisDimensions } from "./MinisDimensionsProvider";
import { useCheckoutSuccessfully, useOnMiniFocused } from "./useLifecycle";

test("a mini hears of its orders and of its own screen while it is drawn", async () => {
  const onOrder = jest.fn();
  const onFocus = jest.fn();
  function Mini() {
    useCheckoutSuccessfully(onOrder, []);
    useOnMiniFocused(onFocus);
    return null;
  }
  const { unmount } = await renderMini(<Mini />);
  produceEventBusEvent("checkout_successful", { corvaneOrderId: "7" });
  produceEventBusEvent("order_confirmed", { orderId: "1", corvaneOrderId: "7" });
  produceEventBusEvent("order_confirmed", { orderId: "", brokerId: "2" });
  produceEventBusEvent("mini_app_focused");
  expect(onOrder.mock.calls).toEqual([["7"], ["7"]]);
  expect(onFocus.mock.calls).toEqual([[undefined]]);

  await unmount();
  produceEventBusEvent("checkout_successful", { corvaneOrderId: "8" });
  expect(onOrder).toHaveBeenCalledTimes(2);
});

test("a mini knows the room that the app leaves it", async () => {
  function Size() {
    const { width, height } = useMinisDimensions();
    return <Text>{`${width} x ${height}`}</Text>;
  }
  await render(
    <MinisDimensionsProvider>
      <Size />
    </MinisDimensionsProvider>,
  );
  const layout = { x: 0, y: 0, width: 320, height: 500 };
  await fireEvent(screen.root as NonNullable<typeof screen.root>, "layout", { nativeEvent: { layout } });
  screen.getByText("320 x 500");
});
