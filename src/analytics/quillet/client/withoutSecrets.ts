/**
 * For `JSON.stringify`, wherever an event is shown instead of sent: blanks the token that proves a genuine
 * device to the server.
 */
export const withoutSecrets = (name: string, value: unknown) =>
  name === "deviceAttestationToken" && value ? "[REDACTED]" : value;
