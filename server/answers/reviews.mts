import { page } from "../page.mts";
import {
  answerReview,
  changeReview,
  findReviews,
  mark,
  type Review,
  type ReviewQuery,
  reviewableStatus,
  reviewOfLine,
  reviewsOfProduct,
  reviewsOfStore,
  writeReview,
} from "../reviews.mts";
import type { SampleProduct, SampleStore } from "../samples/catalogue.mts";
import type { Answers } from "../schema.mts";
import type { User } from "../sessions.mts";

const MAX_LENGTH = 1000;

const connection = (user: User, all: Review[], query: ReviewQuery) => {
  const found = findReviews(all, query).map((review) => answerReview(user, review));
  return { totalCount: found.length, ...page(found, query.first ?? undefined, query.after) };
};
const payload = (user: User, review: Review | undefined, refusal: string) =>
  review
    ? { productReview: answerReview(user, review), nextAction: null }
    : { productReview: null, nextAction: null, userErrors: [{ message: refusal, field: null }] };

type Said = { body: string; rating: number };
const isFine = ({ body, rating }: Said) => body.length <= MAX_LENGTH && rating >= 1 && rating <= 5;

const answers: Answers = {
  Reze: {
    productReviews: (store: SampleStore, query: ReviewQuery, { user }) =>
      store.products ? connection(user, reviewsOfStore(store), query) : undefined,
    productReview: (store: SampleStore, { id }: { id: string }, { user }) => {
      const review = reviewsOfStore(store).find((each) => each.id === id);
      return review ? answerReview(user, review) : null;
    },
  },
  StorefrontProduct: {
    reviews: (product: SampleProduct, query: ReviewQuery, { user }) =>
      connection(user, reviewsOfProduct(product), query),
  },
  LineItem: {
    reviewableStatus: ({ id }: { id: string }, _, { user }) => reviewableStatus(user, id),
    productReview: ({ id }: { id: string }, _, { user }) => {
      const review = reviewOfLine(user, id);
      return review ? answerReview(user, review) : null;
    },
  },
  Mutation: {
    productReviewCreate: (_, { input }: { input: Said & { lineItemId: string } }, { user }) => {
      const { lineItemId, body, rating } = input;
      const review = isFine(input) ? writeReview(user, lineItemId, { body, rating }) : undefined;
      return payload(user, review, "This can’t be reviewed.");
    },
    productReviewUpdate: (_, { input }: { input: Said & { reviewId: string } }, { user }) => {
      const { reviewId, body, rating } = input;
      const review = isFine(input) ? changeReview(user, reviewId, { body, rating }) : undefined;
      return payload(user, review, "This review can’t be changed.");
    },
    productReviewUpdateHelpfulness: (
      _,
      { versionId, helpful }: { versionId: string; helpful: boolean },
      { user },
    ) => payload(user, mark(user, versionId, "helpful", helpful), "This review isn’t here any more."),
    productReviewReport: (_, { input }: { input: { versionId: string } }, { user }) =>
      payload(user, mark(user, input.versionId, "reported"), "This review isn’t here any more."),
  },
};
export default answers;
