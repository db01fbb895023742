import { createTicket } from "../paySession.mts";
import type { Answers } from "../schema.mts";

const answers: Answers = {
  Query: {
    payUrl: (_, { redirectUrl }: { redirectUrl: string }, { user, origin }) =>
      /^https?:/.test(redirectUrl) ? `${origin}/pay/open/${createTicket(user, redirectUrl)}` : null,
    tovoSessionUrl: (_, { redirectUrl }: { redirectUrl: string }, { user, origin }) =>
      user.email && /^https?:/.test(redirectUrl)
        ? `${origin}/accounts/session/transfer?ticket=${createTicket(user, redirectUrl)}`
        : null,
  },
};
export default answers;
