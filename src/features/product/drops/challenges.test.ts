import {
  compareTimeBounds,
  getAvailabilityChallenge,
  getGeoGateChallenge,
  getMinimumVersionChallengeMet,
  getRegistrationChallenge,
  isDropGated,
  type MaybeDrop,
} from "./challenges";
import { dropFlowOf } from "./dropFlow";

const NOW = "2026-05-05T12:00:00Z";
const may = (start: number, end: number) => ({
  start: `2026-05-0${start}T12:00:00Z`,
  end: `2026-05-0${end}T12:00:00Z`,
});

const drop = (...challenges: object[]) =>
  ({
    __typename: "ProductDrop",
    id: "1",
    isActive: true,
    serverTime: NOW,
    challenges,
  }) as unknown as MaybeDrop;

const registration = (kind: string, registrationWindow?: object, rest: object = { met: false }) => ({
  __typename: "ProductDropsRegistrationChallengeType",
  registrationEvaluation: {
    __typename: `ProductDropsRegistrationChallenge${kind}`,
    registrationWindow,
    ...rest,
  },
});
const period = (kind: string, availablePeriod: object) => ({
  __typename: "ProductDropsAvailablePeriodChallengeType",
  periodEvaluation: {
    __typename: `ProductDropsAvailablePeriodChallenge${kind}`,
    met: kind === "WithinPeriod",
    availablePeriod,
  },
});
const gate = (kind: string, beaconConfiguration?: object) => ({
  __typename: "ProductDropsGeoGateChallengeType",
  geoGateEvaluation: { __typename: `ProductDropsGeoGateChallenge${kind}`, met: false, beaconConfiguration },
});

test.each([
  ["before", may(6, 7)],
  ["after", may(1, 2)],
  [undefined, may(5, 7)],
  [undefined, may(4, 5)],
  [undefined, null],
  ["invalid", { start: "soon", end: "later" }],
])("the time stands %s its bounds", (expected, bounds) => {
  expect(compareTimeBounds(NOW, bounds)).toBe(expected);
});

const consent = { met: false, marketingConsentRequirement: "REQUIRED" };
test.each([
  ["done", registration("Registered", undefined, { met: true }), { state: "registered", needsAction: false }],
  ["under way", registration("InProgress"), { state: "pending" }],
  ["refused while it is open", registration("Rejected", may(4, 6)), { state: "rejected", canRetry: true }],
  ["refused and closed", registration("Rejected", may(1, 2)), { state: "rejected", canRetry: false }],
  [
    "open",
    registration("NotRegistered", may(4, 6), consent),
    { window: undefined, defaultConsentState: false },
  ],
  ["yet to come", registration("NotRegistered", may(6, 7)), { state: "notStarted", window: "before" }],
  ["without readable times", registration("NotRegistered", { start: "?" }), { state: "invalid" }],
])("a registration that is %s", (_case, challenge, expected) => {
  expect(getRegistrationChallenge(drop(challenge))).toMatchObject(expected);
});

test("a gate names the beacons to look for", () => {
  const beacons = { uuids: ["a"], rangingPeriod: { maximumMs: 900 } };
  expect(getGeoGateChallenge(drop(gate("Missing", beacons)))?.beaconsToMonitor).toEqual({
    beaconUuids: ["a"],
    scanForMs: 900,
  });
  expect(getGeoGateChallenge(drop(gate("NewerThanTheApp", beacons)))).toEqual({ state: "required" });
  expect(getGeoGateChallenge(drop(gate("Permitted", beacons)))).toEqual({ state: "passed" });
});

test.each([
  ["before it opens", [period("OutsidePeriod", may(6, 7))], true],
  ["once it is over", [period("OutsidePeriod", may(1, 2))], true],
  ["while it runs", [period("WithinPeriod", may(4, 6))], false],
  ["until the place is proven", [period("WithinPeriod", may(4, 6)), gate("Missing")], true],
  ["until the buyer is registered", [registration("NotRegistered", may(4, 6))], true],
  ["without challenges", [], false],
])("a drop stands in the place of buying %s", (_case, challenges, expected) => {
  expect(isDropGated(drop(...challenges))).toBe(expected);
});

test("a drop can ask for a newer app", () => {
  const version = (met: boolean) =>
    drop({
      __typename: "ProductDropsMinimumRequiredVersionChallengeType",
      versionEvaluation: { __typename: "ProductDropsMinimumRequiredVersionChallengeEvaluation", met },
    });
  expect([version(true), version(false), drop()].map(getMinimumVersionChallengeMet)).toEqual([
    true,
    false,
    true,
  ]);
  expect(getAvailabilityChallenge(drop(period("OutsidePeriod", may(1, 2))))?.period).toBe("after");
});

const open = registration("NotRegistered", may(4, 6));
const registered = registration("Registered", undefined, { met: true });
const [early, live] = [period("OutsidePeriod", may(6, 7)), period("WithinPeriod", may(4, 6))];
const closed = registration("NotRegistered", may(1, 2));
const notOpenYet = registration("NotRegistered", may(6, 7));
const stranger = { isVerifiedUser: false, notificationsPermission: "undetermined" } as const;
const member = { isVerifiedUser: true, notificationsPermission: "rejected" } as const;

test.each([
  [
    "a stranger at a gate",
    stranger,
    [open, live, gate("Missing")],
    "enterButton signIn pushNotification registration geoGate",
  ],
  ["a member before the start", member, [open, early, gate("Missing")], "enterButton registration"],
  ["who waits for the store", member, [registration("InProgress"), live], "registration"],
  ["who is in before the start", stranger, [registered, early], "registered"],
  ["who is in at a gate", stranger, [registered, live, gate("NotPermitted")], "enterButton geoGate"],
  ["who is in", stranger, [registered, live, gate("Permitted")], ""],
  ["who comes too late", stranger, [closed, live, gate("Missing")], "registrationClosed"],
  ["who comes too early", stranger, [notOpenYet, live, gate("Missing")], ""],
])("the steps of %s", (_case, buyer, challenges, expected) => {
  expect(dropFlowOf(drop(...challenges), buyer).join(" ")).toBe(expected);
});
