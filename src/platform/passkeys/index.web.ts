import { PasskeyError, PasskeyErrorCode, passkeyErrorFrom } from "./errors";
import type { CredentialManager } from "./types";

const signs: [RegExp, PasskeyErrorCode][] = [
  [/^NotAllowedError/, PasskeyErrorCode.Canceled],
  [/^AbortError/, PasskeyErrorCode.Interrupted],
  [/^InvalidStateError/, PasskeyErrorCode.AlreadyRegistered],
  [/^SecurityError/, PasskeyErrorCode.InvalidConfig],
];

async function answerOf(ask: () => Promise<Credential | null>) {
  try {
    return ((await ask()) as PublicKeyCredential).toJSON();
  } catch (error) {
    throw passkeyErrorFrom(error, signs);
  }
}

const browser: CredentialManager = {
  checkPasskeySupport: async () => true,

  create: (options) =>
    answerOf(() =>
      navigator.credentials.create({
        publicKey: PublicKeyCredential.parseCreationOptionsFromJSON(
          options as PublicKeyCredentialCreationOptionsJSON,
        ),
      }),
    ),

  async get(options, { preferImmediatelyAvailableCredentials } = {}) {
    if (preferImmediatelyAvailableCredentials && !(await canKeepToThoseAtHand())) {
      throw new PasskeyError({
        code: PasskeyErrorCode.NoCredentials,
        message: "The browser would have to ask",
      });
    }
    return answerOf(() =>
      navigator.credentials.get({
        publicKey: PublicKeyCredential.parseRequestOptionsFromJSON(
          options as PublicKeyCredentialRequestOptionsJSON,
        ),
        ...(preferImmediatelyAvailableCredentials && { uiMode: "immediate" }),
      }),
    );
  },
};

async function canKeepToThoseAtHand() {
  const capabilities = await PublicKeyCredential.getClientCapabilities?.();
  return capabilities?.immediateGet ?? false;
}

/** Absent on pages that are neither local nor encrypted. */
export const credentialManager = typeof PublicKeyCredential === "undefined" ? undefined : browser;
