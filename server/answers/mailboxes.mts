import { redeemCode } from "../authorizationCodes.mts";
import { linkMailbox } from "../mailboxes.mts";
import type { Answers } from "../schema.mts";
import { type Identity, providerIdentity, type User } from "../sessions.mts";

type OutlookArguments = { authorizationCode: string; codeChallengeVerifier: string; redirectUri: string };

const answers: Answers = {
  Mutation: {
    linkGmailAccount: (_, { input }: { input: { idToken: string } }, { user }) =>
      link(user, providerIdentity("GmailAccount", input.idToken)),

    linkOutlookAccount(
      _,
      { authorizationCode, codeChallengeVerifier, redirectUri }: OutlookArguments,
      { user },
    ) {
      const grant = redeemCode(authorizationCode, codeChallengeVerifier, redirectUri);
      if (!grant) return refused("This code is not valid.", "INVALID_CREDENTIALS");
      return link(user, { kind: "OutlookAccount", email: grant.email });
    },
  },
};
export default answers;

function link(user: User, identity: Identity) {
  const account = linkMailbox(user, identity);
  if (!account) return refused("Account already belongs to user", "DUPLICATE_EMAIL");
  return { account, postLinkPath: null };
}

const refused = (message: string, code: string) => ({
  account: null,
  postLinkPath: null,
  userErrors: [{ message, code, field: null }],
});
