// What the stores say of their parcels: what one costs, and when it comes.
import type { SampleProduct } from "./catalogue.mts";

type SampleShipping = {
  /** Until it is there. */
  days: [min: number, max: number];
  /** Null where the store doesn't tell. */
  cents: number | null;
  /** The store tells it in sentences of its own, in place of a date. */
  hasOwnWords?: boolean;
  /** Until when an order arrives as told, in minutes from now. */
  orderWithin?: number;
  freeFromCents?: number;
  promise?: "tovo_promise" | "store_promise";
  staysInCountry?: boolean;
  hasPickup?: boolean;
  /** There is no parcel. */
  isDigital?: boolean;
  /** The store says nothing. */
  isUnknown?: boolean;
};

const free: SampleShipping = { days: [2, 4], cents: 0, promise: "tovo_promise" };
const inWords: SampleShipping = { days: [3, 5], cents: 495, hasOwnWords: true };

/** One of each kind, by the product's id. */
const special: Record<string, SampleShipping> = {
  "100102": { ...free, cents: 495, hasPickup: true },
  "100103": { ...free, cents: null },
  "100105": { ...inWords, orderWithin: 26 * 60 + 5, freeFromCents: 15_000 },
  "100106": { ...inWords, orderWithin: -5 },
  "100107": { days: [4, 7], cents: 695 },
  "100108": { days: [1, 2], cents: 0, promise: "store_promise" },
  "100202": { ...inWords, staysInCountry: true },
  "100203": { days: [0, 0], cents: null, isUnknown: true },
  "100204": { days: [0, 0], cents: 0, isDigital: true },
  "100205": { days: [5, 8], cents: null },
};

/** Most stores send for free, and the app stands by the day; every third sends as it likes. */
export const shippingOf = ({ id, store }: SampleProduct): SampleShipping =>
  special[id] ?? (Number(store.id) % 3 ? free : { days: [3, 6], cents: 0 });
