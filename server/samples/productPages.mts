// What sets single products apart on their pages, by the product's id: one of each kind that the page can show.
import { type SampleProduct, usd } from "./catalogue.mts";

type Special = {
  media?: "none" | "films";
  /** Each user may buy so many. */
  maximumPerUser?: number;
  sellingPlans?: "optional" | "required";
  isReferral?: boolean;
  /** Of each kind one, or something off the whole order alone. */
  offers?: "all" | "order";
  /** The merchant has written it with care. */
  hasLongDescription?: boolean;
  /** What is left of each variant. */
  stock?: number;
};

export const specialProducts: Record<string, Special> = {
  "100101": { sellingPlans: "optional" },
  "100102": { maximumPerUser: 2 },
  "100103": { sellingPlans: "required" },
  "100104": { hasLongDescription: true },
  "100106": { media: "films" },
  "100107": { media: "none" },
  "100201": { isReferral: true },
  "100202": { offers: "all" },
  "100203": { stock: 3 },
  "100204": { offers: "order" },
};

const films = [
  {
    __typename: "StorefrontVideo",
    id: "film",
    mediaContentType: "VIDEO",
    alt: "Worn on a walk",
    sources: [{ url: "/cdn/lookbook-1.mp4", format: "mp4", width: 720, height: 960 }],
  },
  {
    __typename: "StorefrontExternalVideo",
    id: "external-film",
    mediaContentType: "EXTERNAL_VIDEO",
    alt: "How it is made",
    embeddedUrl: "https://www.youtube.com/embed/aaaaaaaaaaa",
  },
  {
    __typename: "StorefrontModel3d",
    id: "model",
    mediaContentType: "MODEL_3D",
    alt: "In your room",
    sources: [
      { url: "/cdn/model.glb", format: "GLB", mimeType: "model/gltf-binary" },
      { url: "/cdn/model.usdz", format: "USDZ", mimeType: "model/vnd.usdz+zip" },
    ],
  },
];

export function mediaOf({ id, images, variants }: SampleProduct) {
  const kind = specialProducts[id]?.media;
  if (kind === "none") return [];
  const pictures = [...new Set(variants.flatMap(({ image }) => image ?? [])), ...images].map(
    (image, index) => ({
      __typename: "StorefrontMediaImage",
      id: `media-${id}-${index}`,
      mediaContentType: "IMAGE",
      alt: image.altText,
      image,
    }),
  );
  const moving = films.map((film) => ({ ...film, id: `${film.id}-${id}`, previewImage: images[1] }));
  return kind === "films" ? [...pictures.slice(0, 1), ...moving, ...pictures.slice(1)] : pictures;
}

export function sellingPlansOf({ id, price }: SampleProduct) {
  if (!specialProducts[id]?.sellingPlans) return [];
  const after = (percentage: number) => usd((Number(price.amount) * (100 - percentage)) / 100);
  const plan = (name: string, interval: string, intervalCount: number, percentage: number) => ({
    price: after(percentage),
    prepaidPrice: null,
    sellingPlan: {
      id: `plan-${id}-${interval}-${intervalCount}`,
      name,
      priceAdjustments: [{ orderCount: null, adjustmentValue: { percentage, amount: null } }],
      billingPolicy: { interval, intervalCount },
    },
  });
  return [
    plan("Every month", "MONTH", 1, 15),
    plan("Every two months", "MONTH", 2, 10),
    plan("Every two weeks", "WEEK", 2, 15),
  ];
}

const nextMonth = () =>
  `${new Date(Date.now() + 30 * 86_400_000).toISOString().slice(0, 19).replace("T", " ")} UTC`;

const automaticDiscount = {
  __typename: "AutomaticDiscount",
  discountAmount: null,
  discountPercentage: null,
  minimumRequirementAmount: null,
  minimumRequirementQuantity: null,
};

export function offersOf({ id }: SampleProduct) {
  const kind = specialProducts[id]?.offers;
  if (!kind) return [];
  const ofOrder = {
    ...automaticDiscount,
    id: `automatic-order-${id}`,
    discountClass: "ORDER",
    discountType: "FIXED_AMOUNT",
    shortDescription: "$15 off orders over $100",
    description: "$15 off your whole order",
    discountAmount: usd(15),
    minimumRequirementAmount: usd(100),
    constraints: [{ type: "MINIMUM_REQUIREMENT", text: "Orders over $100" }],
  };
  if (kind === "order") return [ofOrder];
  const ofProduct = {
    ...automaticDiscount,
    id: `automatic-${id}`,
    discountClass: "PRODUCT",
    discountType: "PERCENTAGE",
    shortDescription: "10% off when you buy two",
    description: "Buy two of these and save 10%",
    discountPercentage: 10,
    minimumRequirementQuantity: 2,
    constraints: [
      { type: "MINIMUM_REQUIREMENT", text: "Two or more from the same range" },
      { type: "EXPIRY", text: nextMonth() },
    ],
  };
  const afterwards = {
    __typename: "DiscountOffer",
    id: `offer-${id}`,
    discount: {
      code: "THANKYOU",
      description: "$10 off your next order",
      conditions: [{ type: "MINIMUM_REQUIREMENT", text: "On orders over $50" }],
    },
  };
  return [ofOrder, ofProduct, afterwards, { __typename: "CorvaneDiscount", ...discountOf(id) }];
}

export const discountsOf = ({ id }: SampleProduct) =>
  specialProducts[id]?.offers === "all" ? [discountOf(id)] : [];

const discountOf = (id: string) => ({
  id: `discount-${id}`,
  code: "WELCOME15",
  shortDescription: "15% off with a code",
  detailsTitle: "15% off your first order",
  detailsSubtitle: "Copy the code and enter it at checkout.",
  constraints: [
    { type: "MINIMUM_REQUIREMENT", text: "Orders over $40" },
    { type: "EXPIRY", text: nextMonth() },
  ],
});

export const descriptionHtmlOf = ({ id, description, images }: SampleProduct) =>
  specialProducts[id]?.hasLongDescription
    ? `<h2>Made to be worn</h2>
<p>${description} <strong>Washed once</strong> before it leaves us, so that it stays as it is.</p>
<h4>What you get</h4>
<ul><li>Cotton from one farm</li><li>Seams that can be let out</li><li>A button to spare</li></ul>
<p><img src="${images[0]?.url}" alt=""></p>
<h4>Sizes</h4>
<table><tr><th>Size</th><th>Chest</th><th>Length</th></tr>
<tr><td>S</td><td>92 cm</td><td>66 cm</td></tr><tr><td>M</td><td>100 cm</td><td>69 cm</td></tr>
<tr><td>L</td><td>108 cm</td><td>72 cm</td></tr></table>
<p>Between two sizes? <a href="../policies/refund-policy">Send one back</a>.</p>`
    : `<p>${description}</p>`;

const MINUTE = 60;
const DAY = 86_400;

/** In seconds since the server's start. */
type SamplePeriod = [start: number, end: number];

type SampleDrop = {
  name: string;
  period: SamplePeriod;
  registration?: {
    window: SamplePeriod;
    marketingConsent?: "REQUIRED" | "NOT_REQUIRED";
    /** The store has refused everybody so far. */
    isRefused?: boolean;
  };
  isGeoGated?: boolean;
  /** The gate opens only to phones that hear one of them, which no browser does. */
  beacons?: string[];
  notInZone?: [title: string, description: string];
  /** In place of the usual texts. */
  enterLabel?: string;
  hasOwnPictures?: boolean;
};

/** Limited releases, by the product's id: one in each state that a buyer can find. */
export const sampleDrops: Record<string, SampleDrop> = {
  "101001": { name: "First light", period: [2 * MINUTE, 9 * DAY] },
  "101002": {
    name: "Forty-nine hours",
    period: [49 * 60 * MINUTE, 9 * DAY],
    registration: { window: [-DAY, 2 * DAY], marketingConsent: "REQUIRED" },
    hasOwnPictures: true,
  },
  "101003": { name: "Only at the harbor", period: [-DAY, 9 * DAY], isGeoGated: true },
  "101004": {
    name: "The small hundred",
    period: [DAY, 9 * DAY],
    registration: { window: [-DAY, DAY / 2], isRefused: true },
  },
  "101005": { name: "Last year’s sole", period: [DAY, 9 * DAY], registration: { window: [-2 * DAY, -DAY] } },
  "101006": {
    name: "Friends of the house",
    period: [-DAY, 9 * DAY],
    registration: { window: [-DAY, 9 * DAY], marketingConsent: "NOT_REQUIRED" },
    enterLabel: "Count me in",
  },
  "101007": { name: "Gone by noon", period: [-2 * DAY, -DAY] },
  // All steps, one after the other.
  "101206": {
    name: "The long way round",
    period: [3 * MINUTE, 9 * DAY],
    registration: { window: [-DAY, 9 * DAY], marketingConsent: "NOT_REQUIRED" },
    isGeoGated: true,
  },
  "101207": {
    name: "Below the old clock",
    period: [-DAY, 9 * DAY],
    isGeoGated: true,
    beacons: ["4f9c1c1e-6b1a-4d0e-9a55-0c6f1f6b2a10"],
    notInZone: ["Not quite below the clock", "It hangs over platform 4. We sell until the last train."],
  },
};
