const SECRETS = ["accessToken", "refreshToken", "completionToken"];

/** An answer for developers to read and copy, without what signs the user in. */
export const readableResponse = (response: unknown) =>
  JSON.stringify(response, (key, value) => (SECRETS.includes(key) && value ? "[REDACTED]" : value), 2);
