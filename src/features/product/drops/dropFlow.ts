import type { NotificationsPermission } from "@/platform/notifications/types";
import {
  getAvailabilityChallenge,
  getGeoGateChallenge,
  getRegistrationChallenge,
  type MaybeDrop,
} from "./challenges";

/** What can stand between a buyer and a drop. */
export type DropFlowStep =
  | "enterButton"
  | "signIn"
  | "pushNotification"
  | "registration"
  | "registrationClosed"
  | "registered"
  | "geoGate";

interface Buyer {
  isVerifiedUser: boolean;
  notificationsPermission: NotificationsPermission | undefined;
}

/** The steps that a buyer has before them, in their order. */
export function dropFlowOf(drop: MaybeDrop, buyer: Buyer): DropFlowStep[] {
  const registration = getRegistrationChallenge(drop);
  const period = getAvailabilityChallenge(drop)?.period ?? "within";
  const window = registration?.state === "notStarted" ? registration.window : undefined;
  if (window === "before") return [];
  if (window === "after") return ["registrationClosed"];

  const steps: DropFlowStep[] = [];
  if (registration?.state === "registered") {
    if (period === "before") steps.push("registered");
  } else if (registration) {
    if (!buyer.isVerifiedUser) steps.push("signIn");
    if (buyer.notificationsPermission === "undetermined") steps.push("pushNotification");
    steps.push("registration");
  }
  const isAtGate = period === "within" && getGeoGateChallenge(drop)?.state === "required";
  if (isAtGate) steps.push("geoGate");
  return isAtGate || registration?.state === "notStarted" ? ["enterButton", ...steps] : steps;
}
