import { differenceInCalendarDays } from "date-fns/differenceInCalendarDays";
import { parseISO } from "date-fns/parseISO";
import type { Place } from "@/platform/map/types";

/** Today, yesterday or later, by the user's own calendar. */
export const isRecentlyUpdated = (date: string | null | undefined) =>
  !!date && differenceInCalendarDays(new Date(), parseISO(date)) <= 1;

export interface Position {
  latitude?: number | null;
  longitude?: number | null;
}

/** A place to show. Exactly 0 stands for an unknown one. */
export const placeOf = (position: Position | null | undefined): Place | undefined =>
  position?.latitude && position.longitude
    ? { latitude: position.latitude, longitude: position.longitude }
    : undefined;

const twoDecimals = (degrees: number) => Number(degrees.toFixed(2));
const isSame = (a: Place | undefined, b: Place | undefined) =>
  a?.latitude === b?.latitude && a?.longitude === b?.longitude;

/** The stations of a way, to about a kilometre. However long a package stays at one, it is one. */
export const getTrackingCoordinates = (
  positions: readonly (Position | null | undefined)[] | null | undefined,
) =>
  (positions ?? [])
    .flatMap((position) => placeOf(position) ?? [])
    .map(({ latitude, longitude }) => ({
      latitude: twoDecimals(latitude),
      longitude: twoDecimals(longitude),
    }))
    .filter((place, index, places) => !isSame(place, places[index - 1]));

/** Each station once. The last one stays the last, also when the package had been there before. */
export function uniqueTrackingCoordinates(coordinates: readonly Place[]): Place[] {
  const last = coordinates.at(-1);
  if (!last) return [];
  const others = new Map(coordinates.map((place) => [`${place.latitude},${place.longitude}`, place]));
  return [...[...others.values()].filter((place) => !isSame(place, last)), last];
}
