import { answerCampaign } from "../cash.mts";
import { shoppingEvent } from "../samples/shoppingEvent.mts";
import type { Answers } from "../schema.mts";

const answers: Answers = {
  Query: {
    shoppingEvents: () => [shoppingEvent()],
  },
  ShoppingEvent: {
    giveaway({ giveaway }, _, { user, origin }) {
      const campaign = answerCampaign(user, giveaway, origin);
      return campaign?.eligibility === "ELIGIBLE" ? campaign : null;
    },
  },
  ShoppingEventMedia: {
    url: ({ url }, _, { origin }) => (url?.startsWith("/") ? origin + url : url),
  },
};
export default answers;
