import { cashBackRateOf, eligibilityFor } from "../cash.mts";
import { cashReminder, springPerk } from "../samples/promotions.mts";
import type { Answers } from "../schema.mts";
import type { User } from "../sessions.mts";

const isClaimed = (user: User) => eligibilityFor(user, springPerk.handle) === "NOT_ELIGIBLE_ALREADY_CLAIMED";

function perkFor(user: User, origin: string) {
  const { handle, image } = springPerk;
  const { title, description, note } = springPerk[isClaimed(user) ? "claimed" : "unclaimed"];
  return {
    handle,
    title,
    description,
    imageUrl: image.url.startsWith("/") ? origin + image.url : image.url,
    display: {
      __typename: "PromotionsScreenHeader",
      componentId: null,
      primaryText: "$3",
      secondaryText: note,
      tertiaryText: null,
      displayHints: {
        primaryText: {
          textVariant: "CAPTION_BOLD",
          textColor: "TEXT_FIXED_LIGHT",
          backgroundColor: "#6b3fd4",
        },
        secondaryText: { textVariant: "CAPTION", textColor: "TEXT", backgroundColor: null },
        tertiaryText: null,
      },
      innerBanner: {
        title,
        description,
        image,
        action: isClaimed(user)
          ? null
          : { label: "Claim $3", url: `tovoapp://promotion/claim/${handle}`, icon: null, variant: "PRIMARY" },
      },
    },
  };
}

const reminder = {
  ...cashReminder,
  imageUrl: null,
  display: {
    __typename: "PromotionsInlineBanner",
    componentId: null,
    primaryText: cashReminder.primaryText,
    secondaryText: cashReminder.secondaryText,
    displayHints: null,
  },
};

const answers: Answers = {
  Query: {
    // Cash is only for those who are known.
    promotions(_, { screenName }: { screenName?: string }, { user, origin }) {
      if (!cashBackRateOf(user)) return { nodes: [] };
      const isLine = screenName === "cart" || screenName === "product_details";
      return { nodes: [isLine ? reminder : perkFor(user, origin)] };
    },
    promotion: (_, { handle }: { handle: string }, { user, origin }) =>
      [perkFor(user, origin), reminder].find((promotion) => promotion.handle === handle) ?? null,
  },
  Mutation: { promotionImpression: () => ({}) },
};
export default answers;
