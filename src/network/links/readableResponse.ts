import { isSecretName, REDACTED } from "@/core/secrets";

/** Their names are harmless elsewhere. Here they lead into a payment, or stand for the app. */
const SECRETS = ["signature", "verificationId", "redirectUrl", "redirectionUrl", "payUrl", "tovoSessionUrl"];

/** An answer for developers to read and copy, without what signs the user in or pays for them. */
export const readableResponse = (response: unknown) =>
  JSON.stringify(
    response,
    (key, value) => (value && (isSecretName(key) || SECRETS.includes(key)) ? REDACTED : value),
    2,
  );
