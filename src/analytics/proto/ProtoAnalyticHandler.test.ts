import { InternalAnalytics } from "@/observability/facets/InternalAnalytics";
import { InMemoryUpdateGlobals } from "@/observability/globals";
import type { HandlerInterceptor, Logger, ObservabilityApplication } from "@/observability/types";
import { getBuildVersionParts, isTovoApp } from "./envelope/contexts";
import { Proto } from "./envelope/messages";
import { ProtoAnalyticHandler, type ProtoRecord } from "./ProtoAnalyticHandler";

const application = {
  name: "Tovo",
  os: "ios",
  buildType: "internal",
  buildVersion: "2.145.0",
  buildNumber: 7,
} as ObservabilityApplication;

const globals = InMemoryUpdateGlobals.Instance;
const uuid = expect.stringMatching(/^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/);

function start(interceptors?: HandlerInterceptor<ProtoRecord>[]) {
  const handler = new ProtoAnalyticHandler({ environment: "production", application, interceptors });
  const produced = jest.spyOn(handler.protoClient, "produceEvent").mockResolvedValue(undefined);
  const logger = { error: jest.fn() };
  const analytics = new InternalAnalytics(
    { environment: "production", application, devOptions: { handlersDisabled: false }, handlers: [handler] },
    logger as unknown as Logger,
  );
  return { analytics, logger, sent: () => JSON.parse(JSON.stringify(produced.mock.calls.flat())) };
}

test("an event travels in an envelope that tells who sent it, and from which screen", () => {
  const { analytics, sent } = start();
  const event = Proto.createBuyerEvent({ eventType: "BUYER_EVENT_TYPE_PAGE_VIEWED" });
  analytics.track(event);

  globals.setId({ type: "user", value: 42 });
  globals.setId({ type: "account", value: "ada-uuid" });
  globals.setId({ type: "device_install", value: "phone" });
  globals.setToken({ type: "session", value: "s1" });
  globals.setScreenDimensions({ width: 375, height: 375 });
  globals.setCurrentScreen({ name: "Product", token: "p1", params: { screenValue: "12", at: { x: 1 } } });
  analytics.track(event);
  globals.setCurrentScreen({ name: "Home", token: "p2" });

  const [early, later] = sent();
  expect(early).toMatchObject({
    user: { deviceInstall: null, tovoAccount: { uuid: null, userId: null } },
    client: { tokens: { pageViewToken: null }, native: { screenName: null, screenParams: null } },
  });
  expect(later).toMatchObject({
    source: "EVENT_APP_TOVO",
    reze: null,
    user: { deviceInstall: { id: "phone" }, tovoAccount: { uuid: "ada-uuid", userId: "42" } },
    client: {
      tokens: { pageViewToken: "p1", sessionToken: "s1", openId: null },
      native: {
        screenName: "Product",
        screenOrientation: "SCREEN_ORIENTATION_PORTRAIT",
        screenParams: [
          { key: "screenValue", value: "12" },
          { key: "at", value: '{"x":1}' },
        ],
        buildVersionMinor: 145,
        buildType: "BUILD_TYPE_INTERNAL",
      },
      message: { id: uuid, sentAt: null },
    },
    payload: {
      eventType: "BUYER_EVENT_TYPE_PAGE_VIEWED",
      "@type": "type.googleapis.com/corvane.buyer_activity.BuyerEvent",
    },
  });
  expect(later.client.message.id).not.toBe(early.client.message.id);
});

test("screen views and interactions become pipeline events that belong together", async () => {
  const { analytics, logger, sent } = start();
  const tap = { screenName: "Home", interactionType: "tap", trackingName: "buy", xCoordinate: 0 };
  analytics.trackUserInteraction(tap);
  analytics.trackScreenView({ screenName: "Home" });
  analytics.trackScreenView({ screenName: "Home" });
  analytics.trackUserInteraction(tap);

  const [first, second, interaction] = sent().map(({ payload }: { payload: object }) => payload);
  expect(second).toMatchObject({
    "@type": "type.googleapis.com/corvane.merchant_activity.QelPipelineEvent",
    eventType: "qel_page_view",
    application: "Tovo",
    commerceObjectIds: [],
  });
  expect(interaction).toMatchObject({
    eventType: "tap",
    sessionId: second.sessionId,
    application: null,
    mobileInteraction: { elementName: "buy", xCoord: 0, yCoord: null },
  });
  expect(first.sessionId).not.toBe(second.sessionId);

  await new Promise(setImmediate);
  expect(logger.error).toHaveBeenCalledTimes(1);
  expect(logger.error.mock.calls[0]?.[0].message).toBe(
    "Screen view token not found for screen name: Home. Tracking name: buy.",
  );
});

test("an interceptor can drop an event; all of them hear of it", async () => {
  const interceptor = (className: string, preProcess: (record: ProtoRecord) => ProtoRecord | undefined) => ({
    className,
    preProcess: jest.fn(preProcess),
    postProcess: jest.fn(),
  });
  const dropping = interceptor("First", () => undefined);
  const later = interceptor("Second", (record) => record);
  const { analytics, sent } = start([dropping, later]);
  analytics.track(Proto.createBuyerEvent({}));
  await new Promise(setImmediate);
  expect(sent()).toEqual([]);
  expect(later.preProcess).not.toHaveBeenCalled();
  expect(later.postProcess).toHaveBeenCalledWith(expect.objectContaining({ source: "RN" }), true);
});

test.each([
  ["Tovo", true],
  ["Tovo (Staging)", true],
  ["Tovo ()", false],
  ["Tovo Staging", false],
])("the app goes by the name of %s: %s", (name, expected) => {
  expect(isTovoApp({ ...application, name })).toBe(expected);
});

test.each([
  ["3", [3, 0, 0]],
  ["1.x.3", [1, 0, 3]],
  ["2.14b.7-rc", [2, 14, 7]],
  [undefined, [0, 0, 0]],
])("version %s has the parts %j", (version, parts) => {
  expect(Object.values(getBuildVersionParts(version))).toEqual(parts);
});
