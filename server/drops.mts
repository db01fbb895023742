// Limited releases, and how far each user has come on the way into them.
import { productById } from "./samples/catalogue.mts";
import { mediaOf, sampleDrops } from "./samples/productPages.mts";
import type { Context } from "./schema.mts";
import type { User } from "./sessions.mts";
import { runState, userState } from "./state.mts";
import { switches } from "./switches.mts";

/** For so many answers a store thinks about a registration. */
const ANSWERS_UNTIL_DECISION = 2;
/** The tokens of links whose registrations are refused, and never decided. */
const REFUSED_TOKEN = "reject";
const PENDING_TOKEN = "wait";

type Registration = { isRefused?: boolean; pendingAnswers: number };

const clock = runState("dropClock", () => ({ startedAt: Date.now() }));
const startedAt = () => clock().startedAt - (switches().dropSeconds ?? 0) * 1000;
const registrations = userState("dropRegistrations", (_: User) => new Map<string, Registration>());

const ofKind = (kind: string, result: string, met: boolean, more: object = {}) => ({
  __typename: `ProductDrops${kind}ChallengeType`,
  evaluation: { __typename: `ProductDrops${kind}Challenge${result}`, met, ...more },
});

/** The drop as it stands for the user now. Its id is the product's. */
export function dropOf(productId: string, { user, headers }: Context) {
  const drop = sampleDrops[productId];
  const product = productById(productId);
  if (!drop || !product) return null;
  const now = Date.now();
  const times = (period: [number, number]) => {
    const [start, end] = period.map((seconds) => startedAt() + seconds * 1000) as [number, number];
    const texts = { start: new Date(start).toISOString(), end: new Date(end).toISOString() };
    return { texts, isWithin: start <= now && now <= end };
  };

  const availability = times(drop.period);
  const challenges = [
    ofKind("MinimumRequiredVersion", "Evaluation", true),
    ofKind(
      "AvailablePeriod",
      availability.isWithin ? "WithinPeriod" : "OutsidePeriod",
      availability.isWithin,
      {
        availablePeriod: availability.texts,
      },
    ),
  ];
  if (drop.registration) {
    const { window, isRefused, marketingConsent = null } = drop.registration;
    const own = registrations(user).get(productId) ?? (isRefused && { isRefused, pendingAnswers: 0 });
    const result = registrationResult(own || undefined);
    const details = {
      registrationWindow: times(window).texts,
      marketingConsentRequirement: marketingConsent,
    };
    challenges.push(ofKind("Registration", result, result === "Registered", details));
  }
  if (drop.isGeoGated) {
    const beaconConfiguration = drop.beacons
      ? { uuids: drop.beacons, rangingPeriod: { maximumMs: 5000 } }
      : null;
    const hearsBeacon = atob(headers.get("x-beacons") ?? "").includes("{");
    const isThere = headers.has("x-location") && (!drop.beacons || hearsBeacon);
    const result = isThere ? "Permitted" : headers.has("x-location") ? "NotPermitted" : "Missing";
    challenges.push(ofKind("GeoGate", result, isThere, { beaconConfiguration }));
  }
  return {
    id: productId,
    name: drop.name,
    serverTime: new Date(now).toISOString(),
    isActive: true,
    isGeoGated: Boolean(drop.isGeoGated),
    challenges,
    displayCustomizations: {
      hideBadges: false,
      enterTheDropLabel: drop.enterLabel ?? null,
      checkLocationTitle: null,
      checkLocationDescription: null,
      notInZoneTitle: drop.notInZone?.[0] ?? null,
      notInZoneDescription: drop.notInZone?.[1] ?? null,
    },
    assets: drop.hasOwnPictures ? mediaOf(product).slice(-1) : [],
  };
}

function registrationResult(registration: Registration | undefined) {
  if (!registration) return "NotRegistered";
  if (registration.isRefused) return "Rejected";
  if (registration.pendingAnswers === 0) return "Registered";
  registration.pendingAnswers--;
  return "InProgress";
}

/** Why the user can't register now; absent once they have. */
export function registerForDrop(productId: string, user: User, token: string | null | undefined) {
  const { window } = sampleDrops[productId]?.registration ?? {};
  if (!window) return "NOT_FOUND";
  if (!user.accounts.some(({ __typename }) => /^(Basic|Gmail|Outlook)/.test(__typename)))
    return "USER_NOT_VERIFIED";
  const seconds = (Date.now() - startedAt()) / 1000;
  if (seconds < window[0]) return "NOT_ACTIVE";
  if (seconds > window[1]) return "REGISTRATION_CLOSED";
  registrations(user).set(productId, {
    isRefused: token === REFUSED_TOKEN,
    pendingAnswers: token === PENDING_TOKEN ? Number.POSITIVE_INFINITY : ANSWERS_UNTIL_DECISION,
  });
  return undefined;
}
