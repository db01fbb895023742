import { ProductDropsMarketingConsentRequirementType } from "@app/schema";
import type { ProductDropFragment } from "./productDrop.generated";

export type MaybeDrop = ProductDropFragment | null | undefined;

type Challenge = NonNullable<ProductDropFragment["challenges"]>[number];
type ChallengeOf<Kind extends Challenge["__typename"]> = Extract<Challenge, { __typename: Kind }>;

/** What stands between the buyer and the drop, in the order in which it is met. */
export type RegistrationChallenge =
  | { state: "registered"; needsAction: false }
  | { state: "pending" | "invalid"; needsAction: true }
  | { state: "rejected"; needsAction: true; canRetry: boolean }
  | {
      state: "notStarted";
      needsAction: true;
      /** Absent while the registration is open. */
      window?: "before" | "after";
      defaultConsentState?: boolean;
    };

export interface GeoGateChallenge {
  state: "passed" | "required";
  beaconsToMonitor?: { beaconUuids: readonly string[]; scanForMs: number };
}

export interface AvailabilityChallenge {
  met: boolean;
  period: "before" | "within" | "after";
  startDate: string | null | undefined;
  currentTime: string | null | undefined;
}

/** Milliseconds, for the server's clock to be past a time too. */
export const SERVER_CLOCK_MARGIN = 1000;

/** The first challenge of a kind; a server can know more kinds than this app. */
const challengeOf = <Kind extends Challenge["__typename"]>(drop: MaybeDrop, kind: Kind) =>
  drop?.challenges?.find((challenge): challenge is ChallengeOf<Kind> => challenge.__typename === kind);

export const getMinimumVersionChallengeMet = (drop: MaybeDrop): boolean =>
  challengeOf(drop, "ProductDropsMinimumRequiredVersionChallengeType")?.versionEvaluation?.met ?? true;

interface TimeBounds {
  start?: string | null;
  end?: string | null;
}

/** Where a time stands; absent within the bounds, their ends included, and without any. */
export function compareTimeBounds(
  time: string | null | undefined,
  bounds: TimeBounds | null | undefined,
): "invalid" | "before" | "after" | undefined {
  if (!bounds) return undefined;
  const [now, start, end] = [time, bounds.start, bounds.end].map((text) => Date.parse(text ?? ""));
  if (!now || !start || !end) return "invalid";
  if (now < start) return "before";
  return now > end ? "after" : undefined;
}

const consentDefaults: Record<string, boolean> = {
  [ProductDropsMarketingConsentRequirementType.REQUIRED]: false,
  [ProductDropsMarketingConsentRequirementType.NOT_REQUIRED]: true,
};

export function getRegistrationChallenge(drop: MaybeDrop): RegistrationChallenge | undefined {
  const evaluation = challengeOf(drop, "ProductDropsRegistrationChallengeType")?.registrationEvaluation;
  if (!evaluation) return undefined;
  if (evaluation.met) return { state: "registered", needsAction: false };
  const window = compareTimeBounds(drop?.serverTime, evaluation.registrationWindow);
  switch (evaluation.__typename) {
    case "ProductDropsRegistrationChallengeInProgress":
      return { state: "pending", needsAction: true };
    case "ProductDropsRegistrationChallengeRejected":
      return { state: "rejected", needsAction: true, canRetry: !window || window === "invalid" };
    case "ProductDropsRegistrationChallengeNotRegistered":
      if (window === "invalid") return { state: "invalid", needsAction: true };
      return {
        state: "notStarted",
        needsAction: true,
        window,
        defaultConsentState: consentDefaults[evaluation.marketingConsentRequirement ?? ""],
      };
    default:
      return undefined;
  }
}

/** Milliseconds until the registration opens or closes; absent when it does neither any more. */
export function getTimeToRegistrationChange(drop: MaybeDrop): number | undefined {
  const { start, end } =
    challengeOf(drop, "ProductDropsRegistrationChallengeType")?.registrationEvaluation?.registrationWindow ??
    {};
  const now = Date.parse(drop?.serverTime ?? "");
  const times = [start, end].map((text) => Date.parse(text ?? "") - now);
  const next = times.find((time) => time >= 0);
  return next === undefined ? undefined : next + SERVER_CLOCK_MARGIN;
}

export function getGeoGateChallenge(drop: MaybeDrop): GeoGateChallenge | undefined {
  const evaluation = challengeOf(drop, "ProductDropsGeoGateChallengeType")?.geoGateEvaluation;
  if (!evaluation) return undefined;
  const { __typename, beaconConfiguration } = evaluation;
  if (__typename === "ProductDropsGeoGateChallengePermitted") return { state: "passed" };
  const isKnown =
    __typename === "ProductDropsGeoGateChallengeMissing" ||
    __typename === "ProductDropsGeoGateChallengeNotPermitted";
  if (!isKnown || !beaconConfiguration) return { state: "required" };
  return {
    state: "required",
    beaconsToMonitor: {
      beaconUuids: beaconConfiguration.uuids ?? [],
      scanForMs: beaconConfiguration.rangingPeriod?.maximumMs ?? 0,
    },
  };
}

export function getAvailabilityChallenge(drop: MaybeDrop): AvailabilityChallenge | undefined {
  const evaluation = challengeOf(drop, "ProductDropsAvailablePeriodChallengeType")?.periodEvaluation;
  if (!evaluation) return undefined;
  const { met, availablePeriod } = evaluation;
  const times = { startDate: availablePeriod?.start, currentTime: drop?.serverTime };
  switch (evaluation.__typename) {
    case "ProductDropsAvailablePeriodChallengeWithinPeriod":
      return { met, period: "within", ...times };
    case "ProductDropsAvailablePeriodChallengeOutsidePeriod": {
      const isOver = Date.parse(times.currentTime ?? "") > Date.parse(availablePeriod?.end ?? "");
      return { met, period: isOver ? "after" : "before", ...times };
    }
    default:
      return undefined;
  }
}

/** Whether the drop's steps stand in the place of buying. */
export function isDropGated(drop: MaybeDrop): boolean {
  if (!drop?.isActive) return false;
  const availability = getAvailabilityChallenge(drop);
  return (
    getRegistrationChallenge(drop)?.needsAction === true ||
    getGeoGateChallenge(drop)?.state === "required" ||
    (availability !== undefined && availability.period !== "within")
  );
}
