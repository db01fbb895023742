import { answerOrder } from "../answerOrder.mts";
import { eligibilityFor } from "../cash.mts";
import { answerPlan, planOfOrder } from "../installments.mts";
import { waysInto } from "../minis/places.mts";
import { type Order, orderById, storeOf } from "../orders.mts";
import { page } from "../page.mts";
import { answerReturn, returnInformation, returnsMiniOf, returnsOfOrder } from "../returns.mts";
import { stores } from "../samples/catalogue.mts";
import { categories } from "../samples/categories.mts";
import { offersOf } from "../samples/storePages.mts";
import type { Answers, Context } from "../schema.mts";
import type { User } from "../sessions.mts";

type Section = { __typename: string; id: string; [field: string]: unknown };

const answers: Answers = {
  Order: {
    orderManagementFeed(
      { id }: { id: string },
      { deferredSectionIds }: { deferredSectionIds?: string[] | null },
      { user, origin }: Context,
    ) {
      const order = orderById(user, id);
      if (!order) return null;
      const sections = sectionsOf(user, order, origin);
      if (deferredSectionIds) {
        return {
          versionId: VERSION,
          nodes: sections.late.filter((section) => deferredSectionIds.includes(section.id)),
        };
      }
      const placeholders = sections.late.map((section, index) => ({
        __typename: "PlaceholderSection",
        id: idOf(order, `placeholder_${index}`),
        deferredSectionId: section.id,
      }));
      return { versionId: VERSION, nodes: [...sections.first, ...placeholders] };
    },
  },
};
export default answers;

const VERSION = "order_management_v1";
/** The campaign that an order offers. */
const THANKS = "thank-you";

const idOf = ({ id }: Order, kind: string, variant?: string) =>
  `gid://tovoapp/Order/${id}/${kind}${variant ? `?variant=${variant}` : ""}`;

function sectionsOf(user: User, order: Order, origin: string): { first: Section[]; late: Section[] } {
  const reze = storeOf(order);
  const returns = returnsOfOrder(user, order);
  const isExample = order.id === "1";
  const plan = planOfOrder(user, order.id);
  const waysIn = waysInto({ user, order, store: reze }, "ORDER_MANAGEMENT_PAGE");
  return {
    first: [
      {
        __typename: "OrderDetailsSection",
        id: idOf(order, "order_details", "deliveries_view"),
        order: answerOrder(user, order),
      },
      ...(plan
        ? [
            {
              __typename: "InstallmentsSection",
              id: idOf(order, "installments", "installments"),
              installmentDetails: answerPlan(user, plan),
            },
          ]
        : []),
      {
        __typename: "ActionSection",
        id: idOf(order, "action", "view_receipt"),
        label: "Receipt",
        icon: "order",
        url: `tovoapp://order/${order.id}/view_receipt`,
      },
      {
        __typename: "OrderContactRezeSection",
        id: idOf(order, "order_contact_reze", "contact_reze"),
        icon: "reze-chat",
        order: answerOrder(user, order),
      },
      ...(returns.length
        ? [
            {
              __typename: "ReturnsSection",
              id: idOf(order, "returns", "returns"),
              returns: returns.map(answerReturn),
            },
          ]
        : []),
      ...(!returnsMiniOf(reze) && returnInformation(user, order).returnableLineItems.nodes.length
        ? [
            {
              __typename: "StartReturnSection",
              id: idOf(order, "start_return", "start_return"),
              action: { url: `tovoapp://order/${order.id}/return` },
              returnPolicy: { embedUrl: `${origin}/shops/${reze.handle}/policies/refund-policy` },
            },
          ]
        : []),
      {
        __typename: "VisitRezeSection",
        id: idOf(order, "visit_reze", "visit_reze"),
        reze: { ...reze, referral: false },
      },
      ...(isExample
        ? [
            {
              __typename: "VisitExternalOrderSection",
              id: idOf(order, "external_order", "external_order"),
              reze,
              externalOrderUrl: `${origin}/shops/${reze.handle}`,
            },
          ]
        : []),
    ],
    late: [
      ...(waysIn.length
        ? [
            {
              __typename: "MinisEntryPointSection",
              id: idOf(order, "minis_entry_point", "minis"),
              title: "For this order",
              minisEntryPoints: page(waysIn),
            },
          ]
        : []),
      ...(isExample
        ? [
            {
              __typename: "SubscriptionsSection",
              id: idOf(order, "subscriptions", "subscriptions"),
              reze,
            },
          ]
        : []),
      ...(offersOf(reze).length
        ? [{ __typename: "OffersSection", id: idOf(order, "offers", "offers"), reze }]
        : []),
      ...(isExample && eligibilityFor(user, THANKS) === "ELIGIBLE"
        ? [
            {
              __typename: "TovoCashOfferSection",
              id: idOf(order, "tovo_cash_offer", "cash_offer"),
              title: "Thank you",
              description: "Claim $5 in Tovo Cash for your next order",
              icons: stores.slice(0, 4).map(({ logo }) => logo),
              variant: "campaign",
              campaignHandle: THANKS,
              action: { label: "Claim $5", url: "tovoapp://offers" },
            },
          ]
        : []),
      ...(isExample
        ? [
            {
              __typename: "TovoCashGiveawaySection",
              id: idOf(order, "tovo_cash_giveaway", "cash_giveaway"),
              card: {
                title: "Win $500 for your next look",
                backgroundColorTop: "#5433eb",
                backgroundColorBottom: "#2b1a7a",
                backgroundImage: null,
                dismissible: true,
                buttons: [
                  { text: "See the offers", icon: null, action: { url: "tovoapp://offers" } },
                  { text: "Read the rules", icon: null, action: { url: "https://tovo.example/giveaway" } },
                ],
              },
            },
          ]
        : []),
      ...(isExample ? recommendationsFor(order) : []),
    ],
  };
}

/** In sections of the older feed. */
function recommendationsFor(order: Order): Section[] {
  const { id, category } = storeOf(order);
  const others = stores.filter((store) => store.id !== id);
  const alike = others.filter((store) => store.category === category);
  const look = { action: null, allowContentFeedback: true, deferred: false, onSaleFeedSection: false };
  return [
    {
      ...look,
      __typename: "ShoppingFeedProductsSection",
      id: idOf(order, "recommended_products"),
      title: "Goes well with your order",
      layout: { __typename: "ShoppingFeedSectionRailLayout", kind: "RAIL", productPreview: "STANDARD" },
      section: {
        cards: alike.flatMap(({ products }) => products.slice(0, 3)).map((product) => ({ product })),
      },
    },
    {
      ...look,
      __typename: "ShoppingFeedShopsSection",
      id: idOf(order, "recommended_stores"),
      title: "More stores like this",
      layout: { __typename: "ShoppingFeedSectionGridLayout", kind: "GRID" },
      shops: page(others.slice(0, 8)),
    },
    {
      ...look,
      __typename: "ShoppingFeedProductCategoriesSection",
      id: idOf(order, "product_categories"),
      title: "Keep looking",
      layout: null,
      categories: page(categories.slice(0, 4)),
    },
  ];
}
