import { goOnImporting } from "../mailboxes.mts";
import { answerOrder, type Order, orderById, ordersOf, storeOf } from "../orders.mts";
import {
  answerPackage,
  markPackage,
  type Package,
  packageById,
  packagesOf,
  packagesOfOrder,
} from "../packages.mts";
import { page } from "../page.mts";
import { variantById } from "../samples/catalogue.mts";
import type { Answers, Context } from "../schema.mts";
import type { User } from "../sessions.mts";

type ListArguments = {
  pageSize?: number;
  after?: string | null;
  archived?: boolean;
  past?: boolean;
  searchQuery?: string;
};

const answers: Answers = {
  Query: {
    deliveriesOrdersList(
      _,
      { pageSize, after, archived = false, past, searchQuery }: ListArguments,
      { user },
    ) {
      if (!after && !archived && !past && !searchQuery) goOnImporting(user);
      const fits = (texts: (string | null)[]) =>
        !searchQuery || texts.some((text) => text?.toLowerCase().includes(searchQuery.toLowerCase()));
      const packages = packagesOf(user)
        .filter(({ orderId, isArchived }) => !orderId && !!isArchived === archived)
        .filter(({ name, trackingCode, carrier }) => fits([name, trackingCode, carrier.name]))
        .map((found) => answerPackage(user, found));
      const orders = ordersOf(user)
        .filter(({ isUnlisted, isArchived }) => !isUnlisted && !!isArchived === archived)
        .filter((order) => fits(textsOf(user, order)))
        .map((order) => answerOrder(user, order))
        .filter(({ displayAsPastOrder }) => !past || displayAsPastOrder);
      return page<unknown>([...(past ? [] : packages), ...orders], pageSize, after);
    },
    delivery: (_, { id }: { id: string }, { user }) => {
      const found = packageById(user, id);
      return found ? answerPackage(user, found) : null;
    },
    // A survey would come over every page about a package. The control address can choose the user for it.
    customerSatisfactionTovoAppTrackingExperience: () => ({ userSampledForSurvey: false }),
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
    orderMarkAsDelivered: changeOrder((order) => {
      order.isMarkedAsDelivered = true;
    }),
    orderMarkAsDeliveredUndo: changeOrder((order) => {
      order.isMarkedAsDelivered = false;
    }),
    orderArchivedStateUpdate: changeOrder((order, { archived }) => {
      order.isArchived = archived;
    }),
    orderDelete(_, { orderId }, { user }) {
      const order = orderById(user, orderId);
      if (order) ordersOf(user).splice(ordersOf(user).indexOf(order), 1);
      return { order: null };
    },
  },
};
export default answers;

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

function changeOrder(change: (order: Order, args: { archived: boolean }) => void) {
  return (_: unknown, args: { orderId: string; archived: boolean }, { user }: Context) => {
    const order = orderById(user, args.orderId);
    if (!order) return { order: null, ...notFound };
    change(order, args);
    return { order: answerOrder(user, order) };
  };
}
