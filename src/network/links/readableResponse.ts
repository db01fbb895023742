const SECRETS = [
  "accessToken",
  "refreshToken",
  "completionToken",
  "token",
  "signature",
  "verificationId",
  "redirectUrl",
  "redirectionUrl",
  "payUrl",
];

/** An answer for developers to read and copy, without what signs the user in or pays for them. */
export const readableResponse = (response: unknown) =>
  JSON.stringify(response, (key, value) => (SECRETS.includes(key) && value ? "[REDACTED]" : value), 2);
