import { answerOrder } from "../answerOrder.mts";
import { goOnImporting } from "../mailboxes.mts";
import { type Order, orderById, ordersOf, storeOf } from "../orders.mts";
import {
  answerPackage,
  markPackage,
  type Package,
  packageById,
  packagesOf,
  packagesOfOrder,
  stateOf,
} from "../packages.mts";
import { type Paging, page } from "../page.mts";
import { variantById } from "../samples/catalogue.mts";
import type { Answers, Context } from "../schema.mts";
import type { User } from "../sessions.mts";

type ListArguments = {
  pageSize?: number;
  after?: string | null;
  archived?: boolean;
  past?: boolean;
  searchQuery?: string;
  sortBy?: string;
};

const answers: Answers = {
  Query: {
    deliveriesOrdersList(
      _,
      { pageSize, after, archived = false, past, searchQuery, sortBy }: ListArguments,
      { user },
    ) {
      if (!after && !archived && !past && !searchQuery) goOnImporting(user);
      const fits = (texts: (string | null)[]) =>
        !searchQuery || texts.some((text) => text?.toLowerCase().includes(searchQuery.toLowerCase()));
      const packages = packagesOf(user)
        .filter(({ orderId, isArchived }) => !orderId && !!isArchived === archived)
        .filter(({ name, trackingCode, carrier }) => fits([name, trackingCode, carrier.name]));
      const orders = ordersOf(user)
        .filter(({ isUnlisted, isArchived }) => !isUnlisted && !!isArchived === archived)
        .filter((order) => fits(textsOf(user, order)))
        .map((order) => ({ at: order.createdAt, answer: answerOrder(user, order) }))
        .filter(({ answer }) => !past || answer.displayAsPastOrder);
      const found: { at: string; answer: unknown }[] = [
        ...packages
          .filter((each) => !past || stateOf(each) === "PAST")
          .map((each) => ({ at: beginningOf(each), answer: answerPackage(user, each) })),
        ...orders,
      ];
      if (sortBy === "PLACED_AT_DESC") found.sort((a, b) => b.at.localeCompare(a.at));
      return page(
        found.map(({ answer }) => answer),
        pageSize,
        after,
      );
    },
    ordersList: (_, { pageSize, after }: ListArguments, { user }) =>
      page(
        ordersOf(user)
          .filter(({ isUnlisted, isArchived }) => !isUnlisted && !isArchived)
          .map((order) => answerOrder(user, order)),
        pageSize,
        after,
      ),
    buyAgainProducts: (_, { first, after }: Paging, { user }) => page(boughtBefore(user), first, after),
    delivery: (_, { id }: { id: string }, { user }) => {
      const found = packageById(user, id);
      return found ? answerPackage(user, found) : null;
    },
    // A survey would come over every page about a package. The control address can choose the user for it.
    customerSatisfactionTovoAppTrackingExperience: () => ({ userSampledForSurvey: false }),
  },
  Reze: {
    orders: ({ id }: { id: string }, { first, after }: Paging, { user }) =>
      page(
        ordersOf(user)
          .filter(({ storeId, isUnlisted }) => storeId === id && !isUnlisted)
          .map((order) => answerOrder(user, order)),
        first,
        after,
      ),
  },
  Mutation: {
    deliveryArchivedStateUpdate: (_, { input }, { user }) =>
      changePackage(user, input.deliveryId, (found) => {
        found.isArchived = input.archived;
      }),
    deliveryMarkAsDelivered: (_, { deliveryId }, { user }) =>
      changePackage(user, deliveryId, (found) => markPackage(found, true)),
    deliveryMarkAsDeliveredUndo: (_, { deliveryId }, { user }) =>
      changePackage(user, deliveryId, (found) => markPackage(found, false)),
    deliveryDelete(_, { deliveryId }, { user }) {
      const found = packageById(user, deliveryId);
      if (found) packagesOf(user).splice(packagesOf(user).indexOf(found), 1);
      return { delivery: null };
    },
    orderTrackingFeedback: (_, { deliveryId }, { user }) => changePackage(user, deliveryId, () => undefined),
    orderMarkAsDelivered: changeOrder((order, _, user) => markOrder(user, order, true)),
    orderMarkAsDeliveredUndo: changeOrder((order, _, user) => markOrder(user, order, false)),
    orderArchivedStateUpdate: changeOrder((order, { archived }, user) => {
      order.isArchived = archived;
      for (const found of packagesOfOrder(user, order)) found.isArchived = archived;
    }),
    orderDelete(_, { orderId }, { user }) {
      const order = orderById(user, orderId);
      if (order) {
        ordersOf(user).splice(ordersOf(user).indexOf(order), 1);
        for (const found of packagesOfOrder(user, order))
          packagesOf(user).splice(packagesOf(user).indexOf(found), 1);
      }
      return { order: null };
    },
  },
};
export default answers;

/** The first that is known of a package; now, for one that nothing is known of yet. */
const beginningOf = ({ events, deliveredAt }: Package) =>
  events.at(-1)?.at ?? deliveredAt ?? new Date().toISOString();

/** Each thing once, as it was last bought. */
function boughtBefore(user: User) {
  const variantIds = ordersOf(user)
    .filter(({ isUnlisted }) => !isUnlisted)
    .flatMap(({ lines }) => lines.map(({ variantId }) => variantId));
  return [...new Set(variantIds)].flatMap((id, index) => {
    const { variant, product } = variantById(id) ?? {};
    if (!product) return [];
    // Of some only the product is known.
    if (index % 7 === 6) return { __typename: "DiscoveryProduct", ...product };
    return {
      __typename: "BuyAgainProductListItem",
      id: `bought-${id}`,
      discoveryProduct: product,
      storefrontVariant: variant,
    };
  });
}

/** What an order can be found by. */
const textsOf = (user: User, order: Order) => [
  order.number,
  storeOf(order).name,
  ...order.lines.map(({ variantId }) => variantById(variantId)?.product.title ?? null),
  ...packagesOfOrder(user, order).map(({ trackingCode }) => trackingCode),
];

const notFound = { userErrors: [{ message: "This isn’t here any more.", field: null }] };

function changePackage(user: User, id: string, change: (found: Package) => void) {
  const found = packageById(user, id);
  if (!found) return { delivery: null, ...notFound };
  change(found);
  return { delivery: answerPackage(user, found) };
}

/** With all of its packages that haven't come by themselves. */
function markOrder(user: User, order: Order, isMarked: boolean) {
  order.isMarkedAsDelivered = isMarked;
  for (const found of packagesOfOrder(user, order)) markPackage(found, isMarked);
}

function changeOrder(change: (order: Order, args: { archived: boolean }, user: User) => void) {
  return (_: unknown, args: { orderId: string; archived: boolean }, { user }: Context) => {
    const order = orderById(user, args.orderId);
    if (!order) return { order: null, ...notFound };
    change(order, args, user);
    return { order: answerOrder(user, order) };
  };
}
