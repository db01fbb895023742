import { redeemCode } from "../authorizationCodes.mts";
import { importMail, linkMailbox, removeAccount } from "../mailboxes.mts";
import { picture } from "../samples/pictures.mts";
import type { Answers } from "../schema.mts";
import { type Identity, providerIdentity, type User } from "../sessions.mts";

type OutlookArguments = { authorizationCode: string; codeChallengeVerifier: string; redirectUri: string };

type SubmittedMail = { messageId: string; accountId: string; rawEmail: string };

const portrait = picture("mailbox-portrait", "logo", 32, ["cat"], "Maya");

// Linked as a mailbox, any address that somebody signs in with has its orders found.
const automatable = () => true;

// A test makes it lapse: `{"fields": {"GmailAccount.authenticated": false}}`.
const authenticated = () => true;

type Reconnecting = { id: string; idToken: string };

const answers: Answers = {
  BasicAccount: { automatable },
  UnverifiedAccount: { automatable },
  OutlookAccount: { authenticated },
  GmailAccount: {
    authenticated,
    reauthRecommended: () => false,
    insufficientScopeDetected: () => false,
    profileImageUrl: (_, __, { origin }) => origin + portrait.url,
  },
  Query: {
    forwardingEmailAddress: (_, __, { user }) => ({
      emailAddress: `${user.publicId}@orders.tovo.example`,
    }),
  },
  Mutation: {
    feedbackEmailSubmit(_, { messageId, accountId, rawEmail }: SubmittedMail, { user }) {
      if (!user.accounts.some(({ id }) => id === accountId))
        return refusedMail("INVALID_ACCOUNT", "This mailbox isn’t connected any more.");
      return importMail(user, messageId, rawEmail)
        ? {}
        : refusedMail("INVALID_EMAIL", "We found no order in this mail.");
    },

    linkGmailAccount: (_, { input }: { input: { idToken: string } }, { user }) =>
      link(user, providerIdentity("GmailAccount", input.idToken)),

    reconnectAccount(_, { input }: { input: Reconnecting }, { user }) {
      const account = user.accounts.find(({ id }) => id === input.id);
      return account?.email === providerIdentity("GmailAccount", input.idToken).email
        ? { account }
        : refused("This is another account.", "INVALID_CREDENTIALS");
    },

    removeAccount(_, { accountId }: { accountId: string }, { user }) {
      const refusal = removeAccount(user, accountId);
      return { userErrors: refusal ? [{ message: refusal, code: null, field: null }] : [] };
    },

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

const refusedMail = (code: string, message: string) => ({ userErrors: [{ message, code, field: null }] });
