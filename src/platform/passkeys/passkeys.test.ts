import * as keychain from "react-native-keychain";
import * as passkeys from "react-native-passkeys";
import { credentialManager } from ".";

// As the package rejects on iOS and on Android.
test.each([
  [{ code: "ERR_USER_CANCELLED", message: "The operation couldn’t be completed." }, "Canceled"],
  [{ code: "Passkey Get", message: "UserCancelled" }, "Canceled"],
  [{ code: "Passkey Get", message: "NoCredentials" }, "NoCredentials"],
  [{ code: "ERR_UNKNOWN", message: "(AuthorizationError error 1006.)" }, "AlreadyRegistered"],
  [{ code: "Passkey Create", message: "DomError: InvalidStateError - exists" }, "AlreadyRegistered"],
  [
    { code: "ERR_PASSKEY_REQUEST_FAILED", message: "Application is not associated with domain" },
    "InvalidConfig",
  ],
  [{ code: "ERR_UNKNOWN", message: "" }, "Unknown"],
])("%j is told as %s", async (rejection, code) => {
  jest.mocked(passkeys.get).mockRejectedValue(Object.assign(new Error(), rejection));
  await expect(credentialManager?.get({})).rejects.toMatchObject({ name: "PasskeyError", code });
});

test("an iPhone without Face ID or Touch ID cannot hold passkeys", async () => {
  jest.mocked(passkeys.isSupported).mockReturnValue(true);
  jest.mocked(keychain.getSupportedBiometryType).mockResolvedValue(null);
  expect(await credentialManager?.checkPasskeySupport()).toBe(false);
  jest.mocked(keychain.getSupportedBiometryType).mockResolvedValue("FaceID" as keychain.BIOMETRY_TYPE);
  expect(await credentialManager?.checkPasskeySupport()).toBe(true);
});
