import { act, screen } from "@testing-library/react-native";
import { ToastContainer } from "@/app/toasts/ToastContainer";
import { observeEventBus, produceEventBusEvent } from "@/core/eventBus";
import { renderScreen } from "@/testing/renderScreen";
import { StorefrontCheckoutConfirmer } from "./ProductDetailsSideEffects";

const tell = (...ids: ("checkout_completed" | "closed")[]) =>
  act(async () => {
    for (const id of ids) produceEventBusEvent(`storefront_webview_${id}`);
  });
const confirmed = jest.fn();
observeEventBus(["storefront_webview_order_confirmed"], confirmed);
beforeEach(() => confirmed.mockClear());

test("a product further back in the stack says nothing of a purchase made elsewhere", async () => {
  const { cover, comeBack } = await renderScreen(<StorefrontCheckoutConfirmer />);
  await cover();
  await tell("checkout_completed", "closed");
  await comeBack();
  expect(confirmed).not.toHaveBeenCalled();

  // This time the screen in front of it was the store's page.
  await cover();
  await tell("checkout_completed");
  await comeBack();
  await tell("closed");
  expect(confirmed).toHaveBeenCalledTimes(1);
});

test("a purchase on a store's page that lay over the product is confirmed once that page closes", async () => {
  await renderScreen(
    <>
      <StorefrontCheckoutConfirmer />
      <ToastContainer />
    </>,
  );
  await tell("checkout_completed");
  expect(confirmed).not.toHaveBeenCalled();
  await tell("closed", "closed");
  expect(confirmed).toHaveBeenCalledTimes(1);
  await screen.findByText("See orders");
});
