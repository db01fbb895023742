import { addDays } from "date-fns/addDays";
import { startOfDay } from "date-fns/startOfDay";

const DAY = 86_400_000;
const DAYS_BETWEEN_RATINGS = 60;

/** Absent for a user who was never asked. */
type Earliest = Date | null;

export const nextDateToShowRating = (date: Date) => addDays(startOfDay(date), DAYS_BETWEEN_RATINGS);

const meetsShowTimeRequirement = (earliest: Earliest) => !earliest || Date.now() > earliest.getTime();

const hasSeenEnoughConfetti = (count: number) => count >= 1;

/** A package has come since the user was last asked, and they have had a day with what was in it. */
const hasPastDelivery = (lastDelivered: number | null, earliest: Earliest) =>
  !!lastDelivered && !!earliest && lastDelivered > earliest.getTime() && Date.now() - lastDelivered >= DAY;

/** Where the app asks by itself, it needs a sign that the user is glad of a delivery. */
export const shouldRateApp = (earliest: Earliest, confettiSeen: number, lastDelivered: number | null) =>
  meetsShowTimeRequirement(earliest) &&
  (hasSeenEnoughConfetti(confettiSeen) || hasPastDelivery(lastDelivered, earliest));

/** Phones that ask by themselves also know when it is too much. */
export const shouldRateAppViaNativePrompt = meetsShowTimeRequirement;
