import { redactSecrets, withoutSecrets } from "./secrets";

const R = "[REDACTED]";

test.each([
  [
    "tovoapp://orders/claim?buyer_token=T&utm_id=7&gclid=G",
    `tovoapp://orders/claim?buyer_token=${R}&utm_id=7&gclid=G`,
  ],
  [
    "https://t.example/?a=ana%40b.example&sid=S#id_token=T",
    `https://t.example/?a=${R}&sid=${R}#id_token=${R}`,
  ],
  [
    "/sign-in?to=https%3A%2F%2Ft.example%3Ftoken%3DT&code=1",
    `/sign-in?to=https%3A%2F%2Ft.example%3Ftoken%3D${R}&code=${R}`,
  ],
  ["Ana (ana+shop@mail.b.example) has voucher_code=V", `Ana (${R}) has voucher_code=${R}`],
  ['{"access_token":"a\\"b","ok":1}', `{"access_token":${R},"ok":1}`],
  ['{"body":"{\\"newPassword\\":\\"a b\\",\\"ok\\":1}"}', `{"body":"{\\"newPassword\\":${R},\\"ok\\":1}"}`],
  ["{ cvv: '123', zip: '1' }", `{ cvv: ${R}, zip: '1' }`],
  ["Authorization: Basic YTpi (401)", `Authorization: ${R} (401)`],
  ["sent with Bearer abc.def", `sent with Bearer ${R}`],
  ["Unexpected token < in icon@2x, currencyCode=EUR", "Unexpected token < in icon@2x, currencyCode=EUR"],
])("%s", (text, redacted) => {
  expect(redactSecrets(text)).toBe(redacted);
  expect(redactSecrets(redacted)).toBe(redacted);
});

test("fields lose what their names or texts give away, and keep the rest", () => {
  const at = new Date();
  const given: Record<string, unknown> = {
    deviceAttestationToken: "T",
    pushToken: null,
    accessTokenAvailable: true,
    list: [{ cartToken: "T", count: 2 }, "?token=T"],
    error: new Error("for a@b.example"),
    at,
  };
  given.self = given;
  const shown = withoutSecrets(given);
  expect(shown).toEqual({
    deviceAttestationToken: R,
    pushToken: null,
    accessTokenAvailable: true,
    list: [{ cartToken: R, count: 2 }, `?token=${R}`],
    error: `Error: for ${R}`,
    at,
    self: shown,
  });
});

test.each(["x", 'token="', "a@b."])("a long text of %j takes no longer than it should", (part) => {
  const start = performance.now();
  redactSecrets(part.repeat(50_000));
  expect(performance.now() - start).toBeLessThan(2000);
});
