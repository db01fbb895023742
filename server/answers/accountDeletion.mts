import { unpaidPlans } from "../installments.mts";
import { CODE } from "../payWallet.mts";
import type { Answers, Context } from "../schema.mts";
import { deleteUser, type User } from "../sessions.mts";
import { userState } from "../state.mts";

const CODES_A_USER = 5;
const codes = userState("deletionCodes", (_: User) => ({ sent: 0 }));

const answers: Answers = {
  Mutation: {
    userDeleteInitiate(_, __, context) {
      const { user } = context;
      const refusal = whatIsAgainstIt(context);
      if (refusal) return refusal;
      if (codes(user).sent >= CODES_A_USER) return refused("LIMIT_EXCEEDED");
      codes(user).sent += 1;
      console.log(`Mail to ${user.email}: ${CODE} deletes the account`);
      return {};
    },

    userDeleteComplete(_, { code }: { code: string }, context) {
      const refusal = whatIsAgainstIt(context);
      if (refusal) return refusal;
      if (!codes(context.user).sent || code !== CODE) return refused("INVALID_DELETION_CODE");
      deleteUser(context.user, context.session);
      return {};
    },
  },
};
export default answers;

function whatIsAgainstIt({ user, switches }: Context) {
  if (user.isDeleted) return refused("USER_NOT_FOUND");
  // Sample shoppers all pay something in instalments. The switch that hides it from the app settles it here too.
  const isDebtor = switches.fields?.["PayUserInfo.hasInstallments"] ?? unpaidPlans(user).length > 0;
  return isDebtor ? refused("USER_HAS_PENDING_INSTALLMENTS") : undefined;
}

const refused = (code: string) => ({ userErrors: [{ code, message: code.toLowerCase(), field: null }] });
