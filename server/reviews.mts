// What people say of products. Everybody reads the same reviews; what the users add stays while the server runs.
import { type Order, type OrderLine, ordersOf } from "./orders.mts";
import { hasArrived, packagesOf } from "./packages.mts";
import { type SampleProduct, type SampleStore, variantById } from "./samples/catalogue.mts";
import { between, numberFrom, pick } from "./samples/seeded.mts";
import type { User } from "./sessions.mts";
import { runState } from "./state.mts";

export type Review = {
  id: string;
  productId: string;
  variantTitle: string | null;
  rating: number;
  title: string | null;
  body: string;
  submittedAt: string;
  reviewer: { id: string; displayName: string | null };
  syndicated: boolean;
  reply: string | null;
  helpful: number;
  isPublished: boolean;
};

const DAY = 86_400_000;
const NAMES = ["Maya", "Jonas", "Priya L.", null, "Theo", "Amara O.", "Lucas", "Ines"];
const BODIES = [
  "Fits exactly as described and has already survived a week of rain. I would buy it again.",
  "Soft, light and well made. The color is a little calmer than in the pictures, which I like.",
  "Good, but it took a few days to get used to the size. Take one more than usual.",
  "Arrived two days early.",
  "I wanted to love this. The stitching came loose after the second wash, and the shop replaced it within days without asking a single question, which is more than I can say of most. The second one has held up well so far, through two trips, a lot of sand and one very enthusiastic dog. If they keep the stitching like this, it will be my favorite for years.",
  "Not for me: too heavy for summer.",
];
const REPLIES = [
  "Thank you for telling us! We have changed the thread since, and every piece is checked by hand before it leaves. If anything else comes up, write to us at any time, we read every single message and answer within a day. It means a lot to a small team like ours.",
  "Thank you!",
];
/** The one that has enough to search, filter and page through. */
const MUCH_REVIEWED = "100104";

function sampleReviews(product: SampleProduct): Review[] {
  const count = product.id === MUCH_REVIEWED ? 40 : between(4, 9, product.id);
  return Array.from({ length: count }, (_, index): Review => {
    const seed = `${product.id}-review-${index}`;
    const variant = pick(product.variants, seed);
    return {
      id: `${product.id}${index + 100}`,
      productId: product.id,
      variantTitle: variant.title || null,
      rating: [5, 5, 4, 5, 3, 4, 5, 2, 4, 1][numberFrom(seed) % 10] as number,
      title: index % 3 === 0 ? "Just right" : null,
      body: BODIES[index % BODIES.length] as string,
      submittedAt: new Date(Date.now() - (index * 5 + 0.2) * DAY).toISOString(),
      reviewer: { id: seed, displayName: pick(NAMES, seed) },
      syndicated: index % 7 === 3,
      reply: index % 4 === 0 ? (REPLIES[(index / 4) % 2] as string) : null,
      helpful: index % 5,
      isPublished: index % 11 !== 10,
    };
  });
}

const written = runState("reviews", () => new Map<string, Review[]>());
const helpfulTo = runState("helpfulReviews", () => new Set<string>());
const reportedBy = runState("reportedReviews", () => new Set<string>());

export function reviewsOfProduct(product: SampleProduct): Review[] {
  const known = written().get(product.id) ?? sampleReviews(product);
  written().set(product.id, known);
  return known;
}

export const reviewsOfStore = ({ products }: SampleStore) => products.flatMap(reviewsOfProduct);

export function answerReview(user: User, review: Review) {
  const { productId, variantTitle, reply, helpful, isPublished, ...fields } = review;
  const product = variantById(`${productId}1`)?.product;
  const mark = `${user.id}-${review.id}`;
  const isHelpful = helpfulTo().has(mark);
  return {
    ...fields,
    helpfulnessCount: helpful + (isHelpful ? 1 : 0),
    markedAsHelpfulByMe: isHelpful,
    reportedByMe: reportedBy().has(mark),
    publishedVersion: isPublished
      ? {
          id: `${review.id}-v1`,
          createdAt: review.submittedAt,
          merchantReply: reply,
          merchantReplySubmittedAt:
            reply && new Date(Math.min(Date.parse(review.submittedAt) + DAY, Date.now())).toISOString(),
        }
      : null,
    product: { id: productId, title: product?.title, variantTitle, image: product?.images[0] ?? null },
    discoveryProduct: product ?? null,
    isProductDiscoverable: !!product,
  };
}

export type ReviewQuery = {
  first?: number | null;
  after?: string | null;
  searchQuery?: string | null;
  filter?: { rating?: number[] | null; selectedOptions?: { value: string }[][] | null } | null;
  sortBy?: string | null;
};

const orders: Record<string, (a: Review, b: Review) => number> = {
  DATE_ASC: (a, b) => a.submittedAt.localeCompare(b.submittedAt),
  DATE_DESC: (a, b) => b.submittedAt.localeCompare(a.submittedAt),
  RATING_ASC: (a, b) => a.rating - b.rating,
  RATING_DESC: (a, b) => b.rating - a.rating,
  RECOMMENDED: (a, b) => b.helpful - a.helpful,
};

export function findReviews(all: Review[], { searchQuery, filter, sortBy }: ReviewQuery): Review[] {
  const text = searchQuery?.trim().toLowerCase();
  const ratings = filter?.rating;
  const options = filter?.selectedOptions?.filter((group) => group.length > 0) ?? [];
  return all
    .filter(({ body, title }) => !text || `${title} ${body}`.toLowerCase().includes(text))
    .filter(({ rating }) => !ratings || ratings.includes(rating))
    .filter(({ variantTitle }) =>
      options.every((group) => group.some(({ value }) => variantTitle?.split(" / ").includes(value))),
    )
    .sort(orders[sortBy ?? "RECOMMENDED"]);
}

const reviewOfVersion = (versionId: string) =>
  [...written().values()].flat().find(({ id }) => versionId === `${id}-v1`);

export function mark(user: User, versionId: string, as: "helpful" | "reported", isSet = true) {
  const review = reviewOfVersion(versionId);
  if (!review) return undefined;
  const marks = as === "helpful" ? helpfulTo() : reportedBy();
  if (isSet) marks.add(`${user.id}-${review.id}`);
  else marks.delete(`${user.id}-${review.id}`);
  return review;
}

/** The user's own, by the line of the order that it is about. */
const ofLines = runState("reviewsOfLines", () => new Map<string, Review>());
const keyOf = (user: User, lineId: string) => `${user.id}-${lineId}`;
export const reviewOfLine = (user: User, lineId: string) => ofLines().get(keyOf(user, lineId));

function lineById(user: User, id: string): OrderLine | undefined {
  return ordersOf(user)
    .flatMap(({ lines }: Order) => lines)
    .find((line) => line.id === id);
}

export function writeReview(user: User, lineId: string, said: Pick<Review, "body" | "rating">) {
  const line = lineById(user, lineId);
  const found = line && variantById(line.variantId);
  if (!line || !found) return undefined;
  const known = reviewOfLine(user, line.id);
  if (known) return Object.assign(known, said);
  const review: Review = {
    ...said,
    id: `9${user.id}${line.id}`,
    productId: found.product.id,
    variantTitle: found.variant.title || null,
    title: null,
    submittedAt: new Date().toISOString(),
    reviewer: { id: user.id, displayName: user.displayName },
    syndicated: false,
    reply: null,
    helpful: 0,
    isPublished: true,
  };
  reviewsOfProduct(found.product).unshift(review);
  ofLines().set(keyOf(user, line.id), review);
  return review;
}

export function changeReview(user: User, id: string, said: Pick<Review, "body" | "rating">) {
  const review = [...ofLines().values()].find((each) => each.id === id && each.reviewer.id === user.id);
  return review && Object.assign(review, said);
}

/** What a buyer may say or has said of a line of theirs. */
export function reviewableStatus(user: User, lineId: string) {
  if (reviewOfLine(user, lineId)) return "REVIEWED";
  const hasCome = packagesOf(user).some(
    (found) => hasArrived(found) && found.lines.some(({ line }) => line.id === lineId),
  );
  return hasCome ? "REVIEWABLE" : "NOT_REVIEWABLE";
}
