import { randomUUID } from "node:crypto";
import type { Answers } from "../schema.mts";
import { signIn, type User, users } from "../sessions.mts";
import { runState, userState } from "../state.mts";

type Passkey = {
  id: string;
  externalId: string;
  name: string;
  deviceType: string;
  createdAt: string;
  lastSeenAt: string | null;
};
/** What the platform's credential manager answers; the response is Base64url throughout. */
type Credential = { id: string; response: { clientDataJSON: string } };

const passkeys = userState("passkeys", (_: User): Passkey[] => []);
const challenges = runState("passkeyChallenges", () => new Set<string>());
const MAX_PASSKEYS = 10;

const failure = (message: string, code = "UNKNOWN_ERROR") => ({
  userErrors: [{ message, code, field: null }],
});

const answers: Answers = {
  Query: {
    webauthnCredentials: (_, __, { user }) => passkeys(user),
  },

  Mutation: {
    webauthnRegistrationInitiate: (_, __, { user, appOrigin, origin }) => {
      if (!user.email) return { ...failure("Sign in first.", "DEVICE_NOT_ELIGIBLE"), options: null };
      if (passkeys(user).length >= MAX_PASSKEYS) {
        return { ...failure("There are too many passkeys.", "MAX_ALLOWED_REACHED"), options: null };
      }
      const options = {
        challenge: newChallenge(),
        rp: { id: new URL(appOrigin ?? origin).hostname, name: "Tovo" },
        user: {
          id: Buffer.from(user.id).toString("base64url"),
          name: user.email,
          displayName: user.displayName ?? user.email,
        },
        pubKeyCredParams: [-7, -257].map((alg) => ({ type: "public-key", alg })),
        excludeCredentials: passkeys(user).map(({ externalId }) => ({ type: "public-key", id: externalId })),
        authenticatorSelection: { residentKey: "required", userVerification: "preferred" },
      };
      return { options };
    },

    webauthnRegistrationComplete: (_, { credential }: { credential: Credential }, { user, appOrigin }) => {
      if (!answersChallenge(credential))
        return { ...failure("This passkey was not asked for."), webauthnCredential: null };
      const passkey = {
        id: randomUUID(),
        externalId: credential.id,
        name: appOrigin ? "Web browser" : "Phone",
        deviceType: appOrigin ? "COMPUTER" : "PHONE",
        createdAt: new Date().toISOString(),
        lastSeenAt: null,
      };
      passkeys(user).push(passkey);
      return { webauthnCredential: passkey };
    },

    webauthnLoginInitiate: (_, __, { appOrigin, origin }) => ({
      options: {
        challenge: newChallenge(),
        rpId: new URL(appOrigin ?? origin).hostname,
        userVerification: "preferred",
      },
    }),

    webauthnLoginComplete: (_, { credential }: { credential: Credential }) => {
      const find = (user: User) => passkeys(user).find(({ externalId }) => externalId === credential.id);
      const user = answersChallenge(credential) ? [...users().values()].find(find) : undefined;
      if (!user) return { ...failure("This passkey is not known."), authPayload: null, user: null };
      Object.assign(find(user) ?? {}, { lastSeenAt: new Date().toISOString() });
      return { authPayload: signIn(user), user };
    },

    webauthnCredentialDelete: (_, { credentialExternalId }: { credentialExternalId: string }, { user }) => {
      const index = passkeys(user).findIndex(({ externalId }) => externalId === credentialExternalId);
      if (index < 0) return failure("This passkey is not known.");
      passkeys(user).splice(index, 1);
      return {};
    },
  },
};
export default answers;

function newChallenge() {
  const challenge = Buffer.from(randomUUID()).toString("base64url");
  challenges().add(challenge);
  return challenge;
}

/** Each challenge counts once. Signatures stay unread: this server only knows sample users. */
function answersChallenge({ response }: Credential) {
  const { challenge } = JSON.parse(Buffer.from(response.clientDataJSON, "base64url").toString());
  return challenges().delete(challenge);
}
