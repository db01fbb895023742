import { orderById } from "../orders.mts";
import {
  answerReturn,
  financialSummary,
  linesToReturn,
  type ReturnedQuantity,
  returnInformation,
  returnsOf,
  returnsOfOrder,
} from "../returns.mts";
import type { Answers } from "../schema.mts";

type Wish = ReturnedQuantity & { returnReason: string };
type Id = { id: string };

const refusal = (message: string) => ({ userErrors: [{ message, field: null }] });

const answers: Answers = {
  Query: {
    returnFinancialSummary(
      _,
      { orderId, returnLineItems }: { orderId: string; returnLineItems: ReturnedQuantity[] },
      { user },
    ) {
      const order = orderById(user, orderId);
      const lines = order && linesToReturn(user, order, returnLineItems);
      return lines ? financialSummary(order, lines) : null;
    },
  },
  Order: {
    return({ id: orderId }: Id, { id }: Id, { user }) {
      const order = orderById(user, orderId);
      const found =
        order &&
        returnsOfOrder(user, order).find((each) => each.id.split("/").at(-1) === id.split("/").at(-1));
      return found ? answerReturn(found) : null;
    },
    returnInformation({ id }: Id, _, { user }) {
      const order = orderById(user, id);
      return order ? returnInformation(user, order) : null;
    },
  },
  Mutation: {
    orderRequestReturn(_, { id, returnLineItems }: Id & { returnLineItems: Wish[] }, { user }) {
      const order = orderById(user, id);
      if (!order) return refusal("This order isn’t here any more.");
      const lines = linesToReturn(user, order, returnLineItems);
      if (!lines) return refusal("Some of it can’t be returned any more.");
      returnsOf(user).unshift({
        id: `gid://corvane/Return/${1000 + returnsOf(user).length}`,
        orderId: order.id,
        status: "REQUESTED",
        createdAt: new Date().toISOString(),
        closedAt: null,
        lines: lines.map(({ line, wish }) => ({
          line,
          quantity: wish.quantity,
          returnReason: wish.returnReason,
        })),
      });
      return { userErrors: [] };
    },
  },
};
export default answers;
