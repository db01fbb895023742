import { differenceInCalendarDays } from "date-fns/differenceInCalendarDays";
import { parseISO } from "date-fns/parseISO";

/** Today, yesterday or later, by the user's own calendar. */
export const isRecentlyUpdated = (date: string | null | undefined) =>
  !!date && differenceInCalendarDays(new Date(), parseISO(date)) <= 1;

interface Position {
  latitude?: number | null;
  longitude?: number | null;
}

/** A place to show. Exactly 0 stands for an unknown one. */
export const placeOf = (position: Position | null | undefined) =>
  position?.latitude && position.longitude
    ? { latitude: position.latitude, longitude: position.longitude }
    : undefined;
