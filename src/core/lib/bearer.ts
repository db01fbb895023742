/**
 * The header value by which the server knows the user. No header holds every character, and the request would fail
 * as if offline. So the server refuses a damaged token like an expired one, and it is renewed.
 */
export const bearer = (accessToken: string) => `Bearer ${accessToken.replace(/[^!-~]/g, "?")}`;
