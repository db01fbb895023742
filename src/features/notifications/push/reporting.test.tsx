/*
 * Hands single pushes to the reporting hook and compares the analytics events that come out, by
 * type, order and content. Pushes pass through `formatNotification` first, so the tests cover the
 * way from the raw message to the event.
 */
import { act, renderHook } from "@testing-library/react-native";
import { Platform } from "react-native";
import * as buyerEvents from "@/analytics/buyerEvents/useBuyerEvent";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { formatNotification } from "./formattedNotification";
import { useReportPushNotification } from "./useReportPushNotification";

const appOpened = jest.fn();
/**
 * The spy still calls the real reporter; it only records what it is given.
 */
const reportEvent = jest.spyOn(analyticsReporter, "reportEvent");
// `report` returns all calls recorded so far, so leftovers would shift the positions by which the
// tests pick events.
beforeEach(() => {
  reportEvent.mockClear();
  appOpened.mockClear();
  jest
    .spyOn(buyerEvents, "useBuyerEvent")
    .mockReturnValue({ appOpened } as unknown as buyerEvents.BuyerEventSenders);
});

async function report(data: Record<string, string>, { isOpened = false, action = "" } = {}) {
  const { result } = await renderHook(useReportPushNotification);
  await act(() => result.current(formatNotification({ data, title: "", body: "", isOpened, action })));
  return reportEvent.mock.calls.map(([event]) => event);
}

test.each([
  ["ios", false, ["push_notification_delivered", "notify_notification_delivered"]],
  ["android", false, []],
  ["ios", true, ["opened"]],
  ["android", true, ["opened"]],
] as const)("on %s a push (opened: %s) is also reported as %j", async (os, isOpened, others) => {
  // Set before the push is formatted, because the platform is read at that moment.
  jest.replaceProperty(Platform, "OS", os);
  const events = await report({ push_id: "p" }, { isOpened });
  const types = events.map(({ type }) => type);
  expect(types).toEqual(["push_notification_received", "notify_notification_opened", ...others]);
});

// Id and token are needed together. With the id alone, the push's own id "p" and agent "shop" are
// reported.
test.each([
  [{ "CIO-Delivery-ID": "c", "CIO-Delivery-Token": "t" }, ["c", "customer_io", "t"]],
  [{ "CIO-Delivery-ID": "c" }, ["p", "shop", undefined]],
])("a push of the messaging service is known by its delivery: %j", async (delivery, expected) => {
  const [received, opened] = await report({ push_id: "p", push_agent: "shop", ...delivery });
  expect(received).toMatchObject({ pushId: expected[0], pushAgent: expected[1] });
  expect(received).toHaveProperty("pushToken", expected[2]);
  expect(opened).toHaveProperty("notificationId", expected[0]);
});

test("an opened push tells which campaign brought the user, and no secrets of its link", async () => {
  const data = {
    push_type: "Deeplink",
    deeplink_path: "store/5?buyer_token=abc",
    publisher_reze_id: "42",
    utm_source: "autumn",
  };
  // The third event is the one that only opened pushes have. The publisher's id turns from text
  // into a number, and the link keeps its parameter's name but loses the value.
  const [, , opened] = await report(data, { isOpened: true });
  const expected = {
    publisherRezeId: 42,
    utmSource: "autumn",
    openedByValue: "Deeplink",
    deepLinkPath: "store/5?buyer_token=[REDACTED]",
  };
  expect(opened).toMatchObject(expected);
  expect(appOpened).toHaveBeenCalledWith(expect.objectContaining(expected));
});
