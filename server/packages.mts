// Packages on their way to the users: those of their orders, and those that they follow by number.
import { answerLine, answerOrder } from "./answerOrder.mts";
import { type Order, type OrderLine, orderById, storeOf } from "./orders.mts";
import { walletOf } from "./payWallet.mts";
import type { Picture } from "./samples/pictures.mts";
import { samplePackages } from "./samples/purchases.mts";
import type { User } from "./sessions.mts";
import { userHistory } from "./state.mts";

/**
 * `status`, `statusBefore` and `deliveredAt` belong together: change them through `markPackage`,
 * or the undo and the choice between current and past go wrong.
 */
export type Package = {
  id: string;
  /** None for one that the user follows by its number. */
  orderId: string | null;
  /**
   * The package's own name. Where it is null, the app gets the store's name instead.
   */
  name: string | null;
  /**
   * Any text, but the code here tells "PREPARING", "IN_TRANSIT", "DELIVERED" and "PICKED_UP"
   * apart.
   */
  status: string;
  /** What it was before the user called it delivered. */
  statusBefore?: string;
  method: "SHIPPING" | "PICK_UP";
  /** Where it isn't the order's. */
  shippingMethod?: string;
  isArchived?: boolean;
  /**
   * ISO time in UTC, as `isToday` compares its first ten characters.
   */
  deliveredAt: string | null;
  expectedAt: string | null;
  /**
   * The quantity is the package's own and may differ from the line's.
   */
  lines: { line: OrderLine; quantity: number }[];
  carrier: Carrier;
  trackingCode: string | null;
  exceptions: { type: string; subType?: string; actionUrl?: string }[];
  /** What the carrier asks of whoever takes it. */
  attributes?: { signatureRequirement?: string; insured?: boolean };
  /** How the carrier brings it, where that was paid for. */
  service?: {
    mailClass: string;
    timeService: string;
    carrierActions: { id: string; rel: string; href: string; label: string }[];
  };
  /** The newest first. */
  events: { message: string; at: string; place: string | null; status: string }[];
};
/**
 * Goes to the app whole, spread into `carrierInfo`, so a field added here shows up in the answer.
 */
export type Carrier = {
  id: string;
  name: string;
  phone: string | null;
  requiresPostalCodeForTracking: boolean;
  numbersBeginWith: string;
  imageUrl: string;
  brandTheme: { logo: Picture } | null;
};

export const packagesOf = userHistory("packages", (user: User): Package[] => samplePackages(user));

/**
 * Takes a bare id or a path that ends in it: "a/b/9500" finds the package "9500".
 */
export const packageById = (user: User, id: string) =>
  packagesOf(user).find((found) => found.id === (id.split("/").at(-1) ?? id));

export const packagesOfOrder = (user: User, { id }: Order) =>
  packagesOf(user).filter(({ orderId }) => orderId === id);

export const hasArrived = ({ status }: Package) => status === "DELIVERED" || status === "PICKED_UP";

/** By itself, and so lately that its order isn't a thing of the past: the buyer is still trying it on. */
export const hasJustCome = ({ deliveredAt, statusBefore }: Package) =>
  !!deliveredAt && !statusBefore && Date.now() - Date.parse(deliveredAt) < 3 * 86_400_000;

/**
 * Marking one that has arrived does nothing, so `statusBefore` is never overwritten with
 * "DELIVERED". The undo works only where the user's mark has left a `statusBefore`: what came by
 * itself stays delivered.
 */
export function markPackage(found: Package, isDelivered: boolean) {
  if (isDelivered && !hasArrived(found)) {
    found.statusBefore = found.status;
    found.status = found.method === "PICK_UP" ? "PICKED_UP" : "DELIVERED";
    found.deliveredAt = new Date().toISOString();
  } else if (!isDelivered && found.statusBefore) {
    found.status = found.statusBefore;
    found.statusBefore = undefined;
    found.deliveredAt = null;
  }
}

/**
 * Days are those of UTC, not the user's. A missing time is never today.
 */
const isToday = (time: string | null) => time?.slice(0, 10) === new Date().toISOString().slice(0, 10);

/**
 * Archived wins over the rest. One that came by itself stays current until the UTC day ends:
 * delivered at 23:50, it is past ten minutes later. One that the user marked is past at once,
 * though `currentPackages` still lists it that day.
 */
export function stateOf(found: Package) {
  if (found.isArchived) return "ARCHIVED";
  return hasArrived(found) && (found.statusBefore || !isToday(found.deliveredAt)) ? "PAST" : "CURRENT";
}

/** Those that home shows: on their way, or here since today. */
export const currentPackages = (user: User) =>
  packagesOf(user).filter(
    (found) =>
      !found.isArchived && found.status !== "PREPARING" && (!hasArrived(found) || isToday(found.deliveredAt)),
  );

/**
 * Cities that can be put on a map. Others are still named, with a null position.
 */
const POSITIONS: Record<string, [latitude: number, longitude: number]> = {
  Portland: [45.5152, -122.6784],
  Salem: [44.9429, -123.0351],
  Sacramento: [38.5816, -121.4944],
  Reno: [39.5296, -119.8138],
};

/**
 * Without a city it still gives an object, with both fields null, so callers needn't check for
 * one.
 */
function place(city: string | null) {
  const at = city ? POSITIONS[city] : undefined;
  return city
    ? { description: city, position: at ? { latitude: at[0], longitude: at[1] } : null }
    : { description: null, position: null };
}

/** A package with its fields as the app asks for them. */
export function answerPackage(user: User, found: Package): { __typename: "Delivery"; id: string } {
  const { id, orderId, name, status, method, deliveredAt, expectedAt, lines, carrier, trackingCode } = found;
  // Undefined also when the user has no order with that id. The package then counts as manual
  // below, and can be deleted and edited.
  const order = orderId ? orderById(user, orderId) : undefined;
  const sellerName = order ? storeOf(order).name : null;
  const events = found.events.map(({ message, at, place: city, status: reached }) => ({
    __typename: "TrackingEvent",
    message,
    formattedHappenedAt: new Date(at).toLocaleString("en-US", {
      month: "short",
      day: "numeric",
      hour: "numeric",
      minute: "2-digit",
      timeZone: "UTC",
    }),
    carrierLocationMessage: city,
    location: place(city),
    status: reached,
  }));
  // Without a preferred address there is no coming event, even for a package in transit.
  const address = walletOf(user).addresses.find(({ userPreferred }) => userPreferred)?.address;
  // A list of one or none, to be spread in front of the real events. It doesn't count towards the
  // three of the summary, which can thus have four entries.
  const coming =
    status === "IN_TRANSIT" && expectedAt && address
      ? [{ __typename: "FutureDeliveryEvent", message: null, status: null, shippingAddress: address }]
      : [];
  const isPickup = method === "PICK_UP";
  const carrierInfo = isPickup ? null : { __typename: "Carrier", ...carrier };
  const isManual = !order;
  // The names are what the app receives: those that are true become a list. For a package of an
  // order still in transit that is just `CAN_BE_MARKED_AS_DELIVERED`.
  const flags = {
    CAN_BE_ARCHIVED: isManual || hasArrived(found),
    CAN_BE_MARKED_AS_DELIVERED: !hasArrived(found),
    CAN_UNDO_MARK_AS_DELIVERED: !!found.statusBefore,
    CAN_DELETE: isManual,
    CAN_UPDATE_TRACKING_DETAILS: isManual,
    TRACKING_DETAILS_MANUALLY_ENTERED: isManual,
  };
  // `Object.assign` lets the answer carry more fields than the declared return type names. In a
  // single literal TypeScript would reject the extra ones.
  return Object.assign(
    { __typename: "Delivery" as const, id },
    {
      state: stateOf(found),
      status,
      deliveryMethodType: method,
      shippingMethod: found.shippingMethod ?? null,
      deliveryFlags: Object.entries(flags).flatMap(([flag, isSet]) => (isSet ? [flag] : [])),
      // A function, so the order is worked out only when it is called, not along with each
      // package.
      order: () => (order ? answerOrder(user, order) : null),
      name: name ?? sellerName,
      customName: name,
      sellerName,
      deliveredAt,
      carrierInfo,
      tracker: {
        __typename: "DeliveryTracker",
        id: `tracker-${id}`,
        active: !!trackingCode,
        trackingCode,
        estimatedDeliveryDate: expectedAt,
        carrierInfo,
        currentLocationDetails: place(found.events[0]?.place ?? null),
      },
      pickupLocation: isPickup ? { name: sellerName, address: "210 Dock Street, Portland, OR 97205" } : null,
      deliveryLineItems: lines.map(({ line, quantity }) => ({
        __typename: "DeliveryLineItem",
        id: `${id}-${line.id}`,
        quantity,
        lineItem: answerLine(line),
      })),
      summaryEvents: [...coming, ...events.slice(0, 3)],
      events: { nodes: [...coming, ...events] },
      exceptions: hasArrived(found)
        ? []
        : found.exceptions.map((exception, index) => ({
            id: `${id}-exception-${index}`,
            subType: null,
            actionUrl: null,
            ...exception,
          })),
      attributes: found.attributes
        ? {
            signatureRequirement: null,
            proofOfAge: null,
            noNeighborDelivery: false,
            namedRecipient: false,
            insured: false,
            idRequired: false,
            ...found.attributes,
          }
        : null,
      ...(found.service ?? { mailClass: null, timeService: null, carrierActions: [] }),
    },
  );
}
