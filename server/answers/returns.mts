import { orderById } from "../orders.mts";
import {
  answerReturn,
  financialSummary,
  linesToReturn,
  type ReturnedQuantity,
  requestReturn,
  returnInformation,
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
      const made = requestReturn(user, order, returnLineItems);
      if (!made) return refusal("Some of it can’t be returned any more.");
      return { userErrors: [] };
    },
  },
};
export default answers;
