import { getLaunchNotification, getPushToken, onNotification } from "./index";

const mockListeners: { [name: string]: (news: unknown) => void } = {};
let mockLast: unknown = null;
jest.unmock("@/platform/notifications");
jest.mock("expo-notifications", () => {
  const listen = (name: string) => (listener: (news: unknown) => void) => {
    mockListeners[name] = listener;
    return { remove: () => undefined };
  };
  return {
    DEFAULT_ACTION_IDENTIFIER: "default",
    addNotificationReceivedListener: listen("received"),
    addNotificationResponseReceivedListener: listen("opened"),
    getDevicePushTokenAsync: () => new Promise(() => undefined),
    getLastNotificationResponse: () => mockLast,
    clearLastNotificationResponse() {
      mockLast = null;
    },
    setNotificationCategoryAsync: async () => undefined,
    setNotificationHandler: () => undefined,
  };
});

const notification = (identifier: string, trigger: unknown, data?: object) => ({
  request: { identifier, trigger, content: { title: "On its way", body: null, data } },
});
const fromIPhone = { payload: { order_id: 7, is_new: true, aps: { alert: {} } } };

test.each([
  ["an iPhone", notification("1", fromIPhone), { order_id: "7", is_new: "true" }],
  ["Android", notification("2", { remoteMessage: { data: { order_id: "7" } } }), { order_id: "7" }],
  ["Android, when pressed", notification("3", { channelId: null }, { order_id: "7" }), { order_id: "7" }],
  ["the phone itself", notification("4", null), {}],
])("a push of %s gives the sender's fields as texts", (_case, received, data) => {
  const hear = jest.fn();
  onNotification(hear);
  mockListeners.received?.(received);
  expect(hear).toHaveBeenCalledWith({ data, title: "On its way", body: "", isOpened: false });
});

test("what the user opened is given once, with the button but not with a plain press", async () => {
  const hear = jest.fn();
  onNotification(hear);
  const launch = { notification: notification("a", fromIPhone), actionIdentifier: "default" };
  mockLast = launch;
  expect(await getLaunchNotification()).toMatchObject({ data: { order_id: "7" }, action: undefined });
  mockListeners.opened?.(launch);
  expect(hear).not.toHaveBeenCalled();

  const answer = { notification: notification("b", fromIPhone), actionIdentifier: "confirm" };
  mockLast = answer;
  mockListeners.opened?.(answer);
  expect(hear).toHaveBeenCalledWith(expect.objectContaining({ action: "confirm", isOpened: true }));
  // The next user asks anew.
  expect(await getLaunchNotification()).toBeUndefined();
});

test("nobody waits for ever for a push service that doesn't answer", async () => {
  jest.useFakeTimers();
  const token = getPushToken().catch(String);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await token).toMatch("doesn't answer");
  jest.useRealTimers();
});
