import { waitFor } from "@testing-library/react-native";
import { sleep } from "@/core/lib/sleep";
import { renderApp } from "@/testing/renderApp";
import { useOrderManagementPrefetch } from "./useOrderManagementPrefetch";

function Prefetch(options: Parameters<typeof useOrderManagementPrefetch>[0]) {
  useOrderManagementPrefetch(options);
  return null;
}
type Requests = Awaited<ReturnType<typeof renderApp>>["requests"];
const loaded = (requests: Requests) =>
  requests.flatMap(({ name, sent }) => (name === "OrderManagement" ? sent.orderId : []));
const network = { OrderManagement: { order: null } };

test("each order's page is loaded ahead once, also when the list changes", async () => {
  const { requests, rerender } = await renderApp(<Prefetch ordersIds={["a", "b"]} />, { network });
  await waitFor(() => expect(loaded(requests)).toEqual(["a", "b"]));
  await rerender(<Prefetch ordersIds={["b", "c"]} />);
  await waitFor(() => expect(loaded(requests)).toEqual(["a", "b", "c"]));
});

test("who leaves before the delay is over loads nothing", async () => {
  const { requests, unmount } = await renderApp(<Prefetch ordersIds={["a"]} delay={400} />, { network });
  await unmount();
  await sleep(450);
  expect(loaded(requests)).toEqual([]);
});
