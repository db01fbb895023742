import { act, renderHook } from "@testing-library/react-native";
import { produceEventBusEvent } from "@/core/eventBus";
import { useRenewForNewOrders } from "./useRenewForNewOrders";

test("a connected mailbox has the feed renewed for a while, a second one from the start, until the screen goes", async () => {
  jest.useFakeTimers();
  const renew = jest.fn(async () => undefined);
  const { unmount } = await renderHook(() => useRenewForNewOrders(renew));
  const wait = (milliseconds: number) => act(async () => jest.advanceTimersByTimeAsync(milliseconds));

  produceEventBusEvent("account_automated_with_gmail");
  await wait(3500);
  expect(renew).toHaveBeenCalledTimes(2);
  produceEventBusEvent("outlook_account_added", { id: "1" });
  await wait(60_000);
  expect(renew).toHaveBeenCalledTimes(7);

  produceEventBusEvent("account_automated_with_gmail");
  await unmount();
  await wait(60_000);
  expect(renew).toHaveBeenCalledTimes(7);
});
