// What known shoppers have bought before, with the packages that it came in.
import type { Order, OrderLine } from "../orders.mts";
import type { Carrier, Package } from "../packages.mts";
import type { User } from "../sessions.mts";
import { type SampleVariant, stores } from "./catalogue.mts";
import type { ObjectName } from "./objects.mts";
import { picture } from "./pictures.mts";
import { numberFrom } from "./seeded.mts";

const DAY = 86_400_000;
const daysFromNow = (days: number) => new Date(Date.now() + days * DAY).toISOString();

const carrier = (
  id: string,
  name: string,
  numbersBeginWith: string,
  [hue, symbol]: [hue: number, symbol: ObjectName],
  rest?: Partial<Carrier>,
): Carrier => ({
  id,
  name,
  numbersBeginWith,
  phone: null,
  imageUrl: picture(`carrier-${id}`, "logo", hue, [symbol], name).url,
  requiresPostalCodeForTracking: false,
  brandTheme: null,
  ...rest,
});

export const carriers: Carrier[] = [
  carrier("northwind", "Northwind Parcel", "NW", [205, "compass"], { phone: "+1 800 555 0188" }),
  carrier("pigeon", "Pigeon & Co", "PG", [262, "dove"], {
    requiresPostalCodeForTracking: true,
    brandTheme: { logo: picture("carrier-pigeon-brand", "lettering", 262, [], "Pigeon & Co") },
  }),
  carrier("harbourline", "Harbourline Freight", "HL", [188, "anchor"]),
  carrier("hedgerow", "Hedgerow Couriers", "HR", [96, "hedgehog"]),
  carrier("moonlight", "Moonlight Express", "MX", [236, "moon"]),
];
const [northwind, pigeon] = carriers as [Carrier, Carrier];

/** Of a store's first products, one a quantity. */
function sampleOrder(
  id: string,
  store: number,
  ago: number,
  quantities: number[],
  rest?: Partial<Order>,
): Order {
  const { id: storeId, products } = stores[store % stores.length] as (typeof stores)[number];
  const lines = quantities.map((quantity, index): OrderLine => {
    const variant = products[index]?.variants[0] as SampleVariant;
    return {
      id: `${id}0${index}`,
      variantId: variant.id,
      quantity,
      cents: Number(variant.price.amount) * 100,
    };
  });
  return {
    id,
    number: `#${1000 + (numberFrom(id) % 9000)}`,
    corvaneOrderId: `7${id}`,
    storeId,
    lines,
    createdAt: daysFromNow(-ago),
    checkoutId: null,
    cartId: null,
    ...rest,
  };
}

/** The order that everybody can open; guests have it in no list. */
const example = () => sampleOrder("1", 0, 4, [1, 2, 1], { discount: 300, offer: 500 });

const CANADIAN_ORDERS = ["13", "14", "15", "16"];
const inCanada = (order: Order): Order => ({
  ...order,
  lines: order.lines.map((line) => ({ ...line, currency: "CAD" })),
});

/** Of its package the store told next to nothing. */
const UNTOLD_ORDER = "6";

export function sampleOrders({ email }: User): Order[] {
  if (!email) return [{ ...example(), isUnlisted: true }];
  return [
    example(),
    sampleOrder("2", 3, 2, [1], { isPickup: true }),
    sampleOrder("5", 6, 5, [1, 1]),
    sampleOrder(UNTOLD_ORDER, 9, 6, [1], { isUnlisted: true }),
    sampleOrder("3", 5, 12, [1, 1]),
    sampleOrder("4", 7, 20, [1], { status: "refunded" }),
    ...Array.from({ length: 20 }, (_, index) => {
      const order = sampleOrder(
        String(10 + index),
        8 + index,
        40 + index * 9,
        index % 3 ? [1] : [1, 2, 1, 3],
      );
      return CANADIAN_ORDERS.includes(order.id) ? inCanada(order) : order;
    }),
    sampleOrder("40", 1, 300, [2], { isArchived: true }),
  ];
}

const shipped: Pick<Package, "name" | "method" | "exceptions" | "carrier"> = {
  name: null,
  method: "SHIPPING",
  exceptions: [],
  carrier: northwind,
};

export function samplePackages(user: User): Package[] {
  const [first, ...others] = sampleOrders(user) as [Order, ...Order[]];
  const [one, two] = first.lines as [OrderLine, OrderLine];
  const ofExample: Package[] = [
    {
      ...shipped,
      id: "9001",
      orderId: first.id,
      status: "OUT_FOR_DELIVERY",
      deliveredAt: null,
      expectedAt: daysFromNow(0),
      lines: [{ line: one, quantity: one.quantity }],
      trackingCode: "NW 4402 7719 03",
      exceptions: [{ type: "DELAYED", subType: "CARRIER_OPERATIONS_DELAY" }],
      service: {
        mailClass: "Northwind Priority",
        timeService: "EVENING",
        carrierActions: [
          {
            id: "9001-instructions",
            rel: "ADD_DELIVERY_INSTRUCTIONS",
            href: "https://northwind.example/instructions",
            label: "Tell the driver where to leave it",
          },
          {
            id: "9001-manage",
            rel: "MANAGE_DELIVERY",
            href: "https://northwind.example/manage",
            label: "Choose another day",
          },
        ],
      },
      events: [
        ["Out for delivery", 0.1, "Portland", "out_for_delivery"],
        ["Arrived at the local depot", 0.4, "Portland", "in_transit"],
        ["Left the sorting center", 0.9, "Salem", "in_transit"],
        ["Held up by heavy traffic", 1.2, "Salem", "delayed"],
        ["Arrived at the sorting center", 1.6, "Sacramento", "in_transit"],
        ["On its way to the next center", 2, "Reno", "in_transit"],
        ["Picked up by the carrier", 2.8, "Reno", "carrier_handover"],
        ["Label created", 3.2, null, "pre_transit"],
      ].map(event),
    },
    {
      ...shipped,
      id: "9002",
      orderId: first.id,
      status: "DELIVERED",
      deliveredAt: daysFromNow(0),
      expectedAt: null,
      lines: [{ line: two, quantity: two.quantity }],
      trackingCode: "NW 4402 7718 86",
      events: [
        ["Delivered to the front door", 0, "Portland", "delivered"],
        ["Out for delivery", 0.2, "Portland", "out_for_delivery"],
        ["Picked up by the carrier", 2.8, "Reno", "carrier_handover"],
      ].map(event),
    },
  ];
  if (!user.email) return ofExample;
  return [
    ...ofExample,
    {
      ...shipped,
      id: "9003",
      orderId: null,
      name: "Grandma’s quilt",
      status: "IN_TRANSIT",
      deliveredAt: null,
      expectedAt: daysFromNow(3),
      lines: [],
      carrier: pigeon,
      trackingCode: "PG-220-8841",
      exceptions: [{ type: "DELAYED", subType: "WEATHER_DELAY" }],
      attributes: { signatureRequirement: "SIGNATURE_REQUIRED", insured: true },
      events: [["On its way", 1, "Reno", "in_transit"]].map(event),
    },
    {
      ...shipped,
      id: "9004",
      orderId: null,
      name: "Sourdough starter",
      status: "DELIVERED",
      deliveredAt: daysFromNow(-6),
      expectedAt: null,
      lines: [],
      carrier: pigeon,
      trackingCode: "PG-118-2030",
      events: [["Delivered", 6, "Portland", "delivered"]].map(event),
    },
    {
      ...shipped,
      id: "9106",
      orderId: UNTOLD_ORDER,
      status: "PREPARING",
      shippingMethod: "Express",
      deliveredAt: null,
      expectedAt: null,
      lines: [],
      trackingCode: null,
      events: [],
    },
    ...others
      .filter(({ id, status }) => !status && id !== UNTOLD_ORDER)
      .map((order): Package => {
        const hasCome = !order.isPickup;
        const deliveredAt = new Date(Date.parse(order.createdAt) + 4 * DAY).toISOString();
        return {
          ...shipped,
          id: `91${order.id}`,
          orderId: order.id,
          status: hasCome ? "DELIVERED" : "READY_FOR_PICK_UP",
          method: order.isPickup ? "PICK_UP" : "SHIPPING",
          deliveredAt: hasCome ? deliveredAt : null,
          expectedAt: null,
          lines: order.lines.map((line) => ({ line, quantity: line.quantity })),
          trackingCode: order.isPickup ? null : `NW 31${order.id} 004`,
          events: hasCome
            ? [{ message: "Delivered", at: deliveredAt, place: "Portland", status: "delivered" }]
            : [],
        };
      }),
  ];
}

function event([message, ago, place, status]: (string | number | null)[]) {
  return {
    message: String(message),
    at: daysFromNow(-Number(ago)),
    place: place as string | null,
    status: String(status),
  };
}
