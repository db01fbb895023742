import {
  type Broker,
  BrokerContactMethod,
  FulfillmentStatus,
  type MailingAddress,
  type Order,
  OrderDeliveryStatus,
  OrderDeliveryType,
  OrderDisplayStatus,
  PaymentMethod,
  type Reze,
  type Tracker,
  TrackingStatus,
} from "@app/schema";
import { CDN_ORIGIN, WEB_SITES } from "@/core/endpoints";
import { createReducedImageFromUrl } from "@/shared/components/images/imageRecord";
import { createMoneyV2 } from "./money";
import { createPartialProduct } from "./partialProducts";
import { createConnection } from "./productVariants";
import type { Sample } from "./Sample";

const money = (amount: string, currencyCode: string) => ({
  __typename: "MoneyV2" as const,
  ...createMoneyV2({ amount, currencyCode }),
});
const now = String(Date.now());

export const SAMPLE_REZE_ASSETS = {
  header: `${CDN_ORIGIN}/cdn/petalwork-cover`,
  logo: `${CDN_ORIGIN}/cdn/petalwork-logo?format=png`,
  product: `${CDN_ORIGIN}/cdn/category-4`,
  description: "Flowers that last, folded by hand.",
};

const NAME = "Petalwork";
const WEBSITE = "https://petalwork.example";

const themeOf = (rezeId: string) => ({
  __typename: "VisualTheme" as const,
  id: `visual-theme-${rezeId}`,
  logoImage: createReducedImageFromUrl(SAMPLE_REZE_ASSETS.logo),
});

export const SAMPLE_REZE = {
  __typename: "Reze",
  id: "77",
  name: NAME,
  websiteUrl: WEBSITE,
  followedByMe: false,
  visualTheme: themeOf("77"),
} satisfies Sample<Reze>;

// Orders

const brokerOf = (id: string, name: string) =>
  ({ __typename: "Broker", id, name }) satisfies Sample<Broker, "name">;

const sellerOf = (id: string) =>
  ({
    __typename: "Reze",
    id,
    name: NAME,
    nativeProductPagesEnabled: true,
    rezeFacts: [],
    visualTheme: themeOf(id),
  }) satisfies Sample<Reze, "rezeFacts">;

const fulfillments = [
  {
    __typename: "Fulfillment" as const,
    id: "fulfillment-1",
    status: FulfillmentStatus.started,
    statusChangedAt: "2023-03-01T00:00:00.000",
  },
];
const noFulfillmentLineItems = createConnection("OrderFulfillmentLineItemConnection", [] as never[]);
const noTrackers = createConnection("TrackerConnection", [] as never[]);

/** Of the past, and refunded. */
export const order = {
  __typename: "Order",
  id: "1",
  name: "Paper peonies",
  archived: false,
  canBuyAgain: false,
  isStale: false,
  loading: false,
  markedAsDelivered: false,
  isCorvaneOrder: true,
  displayAsPastOrder: true,
  canUndoMarkAsDelivered: true,
  deliveryStatus: OrderDeliveryStatus.delivered,
  displayStatus: OrderDisplayStatus.refunded,
  deliveryType: OrderDeliveryType.delivery,
  trackers: noTrackers,
  orderPayments: [],
  brandedPromises: [],
  fulfillments,
  fulfillmentLineItems: noFulfillmentLineItems,
  reze: sellerOf("77"),
  lineItems: createConnection("OrderLineItemConnection", [
    {
      __typename: "LineItem" as const,
      id: "1",
      productTitle: "Paper peonies",
      totalPrice: money("250.00", "CAD"),
    },
  ]),
  createdAt: now,
} satisfies Sample<Order, "canBuyAgain">;

const orderedProduct = {
  ...createPartialProduct(),
  id: "product-1",
  url: `${WEBSITE}/products/tulips?user_id=1&utm_source=tovo_app&list_generator=order_line_item`,
  reze: {
    __typename: "Reze" as const,
    id: "79",
    name: "A reze name",
    nativeProductPagesEnabled: true,
    featuredIn: [],
  },
};

const shippingAddress = {
  __typename: "MailingAddress" as const,
  formatted: ["Robin Sample", "Some street name", "10532 Berlin", "Germany", "01000000002"],
  address1: "Some street address 3",
  address2: "",
  city: "Berlin",
  zoneCode: null,
  postalCode: "10532",
  locationDetails: { __typename: "LocationDetails" },
} satisfies Sample<MailingAddress, "locationDetails">;

/** Paid, and on its way. */
export const orderWithTracker = {
  __typename: "Order",
  id: "2",
  name: "Felt tulips",
  loading: false,
  markedAsDelivered: false,
  canBuyAgain: false,
  displayAsPastOrder: false,
  isStale: false,
  canUndoMarkAsDelivered: false,
  archived: false,
  isCorvaneOrder: true,
  broker: brokerOf("79", `${NAME} Ltd.`),
  lineItems: createConnection("OrderLineItemConnection", [
    {
      __typename: "LineItem" as const,
      id: "2",
      image: { __typename: "Image" as const, sensitive: false, url: SAMPLE_REZE_ASSETS.product },
      quantity: 2,
      variantTitle: "DE",
      productTitle: "Felt tulips",
      sellingPlanName: null,
      totalPrice: money("78.0", "EUR"),
      discoveryProduct: orderedProduct,
    },
  ]),
  totalPrice: money("78.0", "EUR"),
  subtotalPrice: money("78.0", "EUR"),
  orderPayments: [{ __typename: "OrderPayment", id: "payment-1", paymentMethod: PaymentMethod.google_pay }],
  fulfillments,
  fulfillmentLineItems: noFulfillmentLineItems,
  displayStatus: OrderDisplayStatus.paid,
  deliveryStatus: OrderDeliveryStatus.pending,
  deliveryType: OrderDeliveryType.delivery,
  createdAt: "2021-11-24T20:03:57Z",
  shippingAddress,
  trackers: createConnection("TrackerConnection", [
    {
      __typename: "Tracker" as const,
      id: "tracker-1",
      active: false,
      status: TrackingStatus.in_transit,
      currentLocationDetails: {
        __typename: "TrackerLocationDetails" as const,
        position: { __typename: "Coordinate" as const, latitude: 40.71, longitude: -73.8 },
      },
      estimatedDeliveryDate: null,
      carrierInfo: {
        __typename: "Carrier" as const,
        id: "usps",
        name: "USPS",
        imageUrl: `${CDN_ORIGIN}/cdn/carrier-usps`,
      },
      placeholder: false,
      paginatedTrackingEvents: createConnection("TrackingEventConnection", [] as never[]),
    },
  ]),
  reze: { ...sellerOf("79"), followedByMe: true },
  brandedPromises: [],
} satisfies Sample<Order, "canBuyAgain">;

export const tracker = {
  __typename: "Tracker",
  id: "1",
  active: true,
  markedAsDelivered: false,
  canUndoMarkAsDelivered: true,
  archived: false,
  createdAt: now,
} satisfies Sample<Tracker, "active" | "markedAsDelivered" | "canUndoMarkAsDelivered" | "createdAt">;

// Stores of orders

const pastOrder = (id: string) =>
  ({
    __typename: "Order",
    id,
    archived: false,
    broker: brokerOf("78", NAME),
    deliveryStatus: OrderDeliveryStatus.delivered,
    displayStatus: OrderDisplayStatus.refunded,
    lineItems: createConnection("OrderLineItemConnection", [] as never[]),
    loading: false,
    name: "Paper peonies",
    reze: { __typename: "Reze", id: "78", name: NAME, visualTheme: themeOf("78") },
    totalPrice: money("15.41", "USD"),
    trackers: noTrackers,
  }) satisfies Sample<Order>;

/** A store's profile with what was bought there. */
export const SAMPLE_REZE_WITH_ORDERS = {
  id: "78",
  headerImage: SAMPLE_REZE_ASSETS.header,
  logo: SAMPLE_REZE_ASSETS.logo,
  name: NAME,
  description: SAMPLE_REZE_ASSETS.description,
  recentOrderDate: "2018-12-31T12:00:00Z",
  rezeWebsiteUrl: WEBSITE,
  productImages: [SAMPLE_REZE_ASSETS.product, `${CDN_ORIGIN}/cdn/category-6`],
  orders: [pastOrder("101"), pastOrder("102")],
};

/** A store that the user follows, as its page reads it. */
export const SAMPLE_REZE_PROFILE = {
  __typename: "Reze",
  id: "80",
  corvaneId: "8080",
  name: NAME,
  followedByMe: true,
  websiteUrl: `${WEBSITE}/?user_id=1&utm_source=tovo_app`,
  shareUrl: `${WEB_SITES.app}/m/petalwork?user_id=1&utm_source=tovo_app`,
  rezeNetwork: true,
  nativeProductPagesEnabled: true,
  storeEligible: true,
  showBrandedHeaderV2: true,
  adjustProductImageAspectRatio: false,
  referral: false,
  navigationItems: [],
  discounts: [],
  featuredIn: [],
  productReviewAnalytics: {
    __typename: "RezeProductReviewAnalytics",
    totalProductReviews: 220,
    totalProductRatings: 420,
    averageRating: 4.2,
  },
  shippingInfo: { __typename: "ShippingInfo", country: "CA", shipsToCountry: true },
  visualTheme: {
    __typename: "VisualTheme",
    id: "visual-theme-80",
    logoImage: { __typename: "Image", sensitive: false, url: SAMPLE_REZE_ASSETS.logo },
    description: SAMPLE_REZE_ASSETS.description,
    featuredImages: [],
  },
} satisfies Sample<
  Reze,
  "storeEligible" | "showBrandedHeaderV2" | "adjustProductImageAspectRatio" | "discounts" | "shippingInfo"
>;

const merchant = { id: "1", name: NAME, websiteUrl: WEBSITE };

export const fakeRezeWithContacts = (emailTarget = "", phoneTarget = "") => ({
  ...merchant,
  contacts: [
    {
      __typename: "BrokerContact" as const,
      id: "1",
      method: BrokerContactMethod.email,
      methodTarget: emailTarget,
    },
    {
      __typename: "BrokerContact" as const,
      id: "2",
      method: BrokerContactMethod.phone,
      methodTarget: phoneTarget,
    },
  ],
});

export const fakeRezeWithContactAddress = (formatted: string[]) => ({
  ...merchant,
  contacts: [],
  businessAddress: { __typename: "MailingAddress" as const, formatted },
});
