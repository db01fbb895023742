import { NativeModules, Platform } from "react-native";
import * as passkeys from "react-native-passkeys";
import { getSupportedBiometryType } from "./biometry";
import { PasskeyErrorCode, passkeyErrorFrom } from "./errors";
import type { CredentialManager } from "./types";

/** As the two platforms word them. */
const signs: [RegExp, PasskeyErrorCode][] = [
  [/user_?cancelled/i, PasskeyErrorCode.Canceled],
  [/NoCredentials/, PasskeyErrorCode.NoCredentials],
  [/Interrupted/, PasskeyErrorCode.Interrupted],
  [/InvalidStateError|error 1006/, PasskeyErrorCode.AlreadyRegistered],
  [/not_?configured|not associated with domain/i, PasskeyErrorCode.InvalidConfig],
];

async function withErrors(ask: () => Promise<unknown>) {
  try {
    return await ask();
  } catch (error) {
    throw passkeyErrorFrom(error, signs);
  }
}

// Apps can do this since iOS 26.
const canDelete = Platform.OS === "ios" && Number.parseInt(String(Platform.Version), 10) >= 26;
const updater = canDelete ? NativeModules.CredentialUpdater : undefined;

/** The phone's keeper of passkeys; absent where there is none. */
export const credentialManager: CredentialManager | undefined = {
  async checkPasskeySupport() {
    if (!passkeys.isSupported()) return false;
    // An iPhone makes none before its owner has set up Face ID or Touch ID.
    return Platform.OS !== "ios" || Boolean(await getSupportedBiometryType());
  },
  create: (options) => withErrors(() => passkeys.create(options as Parameters<typeof passkeys.create>[0])),
  // The package knows no way to keep to passkeys at hand: without one the phone offers to use another phone's.
  get: (options) => withErrors(() => passkeys.get(options as Parameters<typeof passkeys.get>[0])),
  deleteCredential: updater && ((externalId, options) => updater.deleteCredential(externalId, options)),
};
