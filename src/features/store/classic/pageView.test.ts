import { renderHook } from "@testing-library/react-native";
import { useTrackOnStorePageView } from "./useTrackOnStorePageView";

const mockTrack = jest.fn();
jest.mock("@/analytics/rawEvents/useRawCustomerEventTracking", () => ({
  useRawCustomerEventTracking: () => ({ rawCustomerEventTrack: mockTrack }),
}));

test("a merchant hears once of a visit, with the product that an ad has shown", async () => {
  const store = { id: "5", corvaneId: "77" };
  const promotedProduct = {
    id: "7",
    title: "Boots",
    price: { amount: "89.50", currencyCode: "USD" },
    defaultVariantId: "gid://corvane/ProductVariant/9",
  };
  const { rerender } = await renderHook(useTrackOnStorePageView, { initialProps: { store, loading: true } });
  expect(mockTrack).not.toHaveBeenCalled();
  await rerender({ store, promotedProduct, loading: false });
  await rerender({ store, loading: true });
  await rerender({ store: { ...store }, loading: false });
  expect(mockTrack).toHaveBeenCalledTimes(1);
  expect(mockTrack.mock.lastCall[0]).toMatchObject({
    corvaneRezeId: "77",
    products: [{ product_id: 7, variant_price: 89.5, currency: "USD", variant_id: 9 }],
  });
});
