import { randomUUID } from "node:crypto";
import { redeemCode } from "../authorizationCodes.mts";
import type { Answers, Context } from "../schema.mts";
import {
  createGuest,
  endSessions,
  type Identity,
  providerIdentity,
  refresh,
  signIn,
  users,
  verifiedUser,
} from "../sessions.mts";
import { runState } from "../state.mts";
import { createClient } from "../walletSignIn.mts";
import { forgetDevices } from "./notifications.mts";

/** Sign-in links by the completion token that belongs to each. */
type Mail = { to: string; secret: string; link: string };
const mails = runState("mails", () => new Map<string, Mail>());

const failure = (message: string, code?: string) => ({ userErrors: [{ message, code, field: null }] });

const answers: Answers = {
  Query: {
    currentUser: (_, __, { user }) => user,
    accounts: (_, __, { user }) => user.accounts,
    userPhoneNumber: (_, __, { user }) => user.phoneNumber,
  },

  Mutation: {
    signInAsGuest: () => ({ authPayload: signIn(createGuest()) }),

    accessTokenRefresh: (_, { refreshToken }: { refreshToken: string }, { switches }) => {
      const authPayload = switches.revokeRefreshTokens ? undefined : refresh(refreshToken);
      return authPayload
        ? { authPayload }
        : { ...failure("The refresh token is not valid.", "INVALID_REFRESH_TOKEN"), authPayload: null };
    },

    signInWithEmailInitiate: (_, { email }: { email: string }, { appOrigin }) => {
      if (!/^\S+@\S+\.\S+$/.test(email)) return { ...failure("invalid_email"), completionToken: null };
      const completionToken = randomUUID();
      const secret = randomUUID();
      const link = `${appOrigin ?? "tovoapp:/"}/sign-in/email?token=${secret}`;
      mails().set(completionToken, { to: email, secret, link });
      console.log(`Mail to ${email}: ${link}`);
      return { completionToken };
    },

    signInWithEmailComplete: (
      _,
      { input }: { input: { verificationToken: string; verificationSecret: string } },
      { user },
    ) => {
      const mail = mails().get(input.verificationToken);
      if (mail?.secret !== input.verificationSecret) return signInFailure("This link is not valid any more.");
      mails().delete(input.verificationToken);
      return signInAs(user, { kind: "BasicAccount", email: mail.to });
    },

    signInWithGoogle: (_, { input }: { input: { idToken: string } }, { user }) =>
      signInAs(user, providerIdentity("GmailAccount", input.idToken)),

    signInWithMicrosoft: (_, { input }: { input: { idToken: string } }, { user }) =>
      signInAs(user, providerIdentity("OutlookAccount", input.idToken)),

    signInWithWebSessionInitiate: (_, __, { origin, appOrigin }) => ({
      authorizeUrl: `${origin}/authorize`,
      clientId: createClient(appOrigin),
      scope: "openid email profile",
    }),

    signInWithWebSessionComplete: (
      _,
      { code, codeVerifier, redirectUri }: { code: string; codeVerifier: string; redirectUri: string },
      { user },
    ) => {
      const grant = redeemCode(code, codeVerifier, redirectUri);
      if (!grant) return { ...failure("This code is not valid."), webAuthPayload: null };
      const webAuthPayload = grant.isVerified
        ? {
            __typename: "WebAuthVerified",
            authTokens: signIn(verifiedUser(user, { kind: "BasicAccount", email: grant.email })),
          }
        : { __typename: "WebAuthUnverified", email: grant.email };
      return { webAuthPayload };
    },

    userLogout: (_, __, { session, user }) => {
      endSessions(({ id }) => id === session?.id);
      forgetDevices(user);
      if (user.isDeleted) users().delete(user.id);
      return {};
    },

    userLogoutAllSessions: (_, __, { user }) => {
      endSessions(({ userId }) => userId === user.id);
      forgetDevices(user);
      return { success: true };
    },
  },
};
export default answers;

function signInAs(guest: Context["user"] | undefined, identity: Identity) {
  const user = verifiedUser(guest, identity);
  return { authPayload: signIn(user), user };
}

const signInFailure = (message: string) => ({ ...failure(message), authPayload: null, user: null });
