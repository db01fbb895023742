import { act, renderHook, waitFor } from "@testing-library/react-native";
import { sharedSlot } from "@/core/state/sharedState";
import { setPersistedState } from "@/core/storage/persistedState";
import { useConnectEmailBannerState } from "./useConnectEmailBannerState";

const DAY = 86_400_000;
const now = Date.parse("2026-03-01T12:00:00Z");
beforeEach(() => {
  jest.useFakeTimers({ now, advanceTimers: true });
});

async function start() {
  sharedSlot("dismissedConnectEmailDuringSession", false).value = false;
  const { result } = await renderHook(() => useConnectEmailBannerState());
  const shown = () => ({
    orders: result.current.getShowConnectEmailOnOrders("connect"),
    reconnect: result.current.getShowConnectEmailOnOrders("reconnect"),
    addOrder: result.current.showOnAddOrderManually,
  });
  return { state: result, shown, does: (task: () => void) => act(async () => task()) };
}
const nowhere = { orders: false, reconnect: false, addOrder: false };

test("the invitation goes from home to the orders and on to where packages are added", async () => {
  const first = await start();
  await first.does(() => first.state.current.dismissOnHome("rewards"));
  expect(first.shown()).toEqual(nowhere);
  await first.does(() => first.state.current.dismissOnHome("connect_gmail"));
  expect(first.shown()).toEqual(nowhere);

  const second = await start();
  await waitFor(() => expect(second.shown()).toEqual({ ...nowhere, orders: true, reconnect: true }));
  await second.does(() => second.state.current.dismissOnOrder("connect"));
  expect(second.shown()).toEqual(nowhere);

  const third = await start();
  await waitFor(() => expect(third.shown()).toEqual({ ...nowhere, reconnect: true, addOrder: true }));
  await third.does(() => third.state.current.dismissOnAddOrderManually());
  expect(third.shown()).toEqual({ ...nowhere, reconnect: true });
});

test("a turn ends after half a year", async () => {
  const { state, shown, does } = await start();
  await does(() => state.current.clearState());
  for (const [days, orders] of [
    [179, true],
    [181, false],
  ] as const) {
    await does(() =>
      setPersistedState("dismissedConnectEmailOnHomeFeedDate", new Date(Date.now() - days * DAY)),
    );
    expect(shown().orders).toBe(orders);
  }
});
