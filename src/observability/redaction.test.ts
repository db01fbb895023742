/*
 * Pins down what the redaction takes out of strings and records, and just as much what it leaves
 * in. The table compares whole results, so a pattern that swallows a neighbouring character fails
 * like one that misses. The later tests cover field names, nesting depth and running time.
 */
import { redactPII, redactPIIString } from "./redaction";

const R = "[REDACTED]";

test.each([
  [R, R],
  ["to ana.b+c@mail.example.com, please", `to ${R}, please`],
  ["from=a@b.com&to=c@d.org", `${R}${R}`],
  ['"ana \\" b"@localhost', R],
  ['{"mail":"a@b.com"}', `{"mail":"${R}"}`],
  ["a..b@c.com", `a..${R}`],
  ["id 6ba7b810-9dad-11d1-80b4-00c04fd430c8.", `id ${R}.`],
  ["id f47ac10b-58cc-4372-a567-0e02b2c3d479.", "id f47ac10b-58cc-4372-a567-0e02b2c3d479."],
  ["card 4111-1111 1111_1111", `card ${R}`],
  ["cards 123456789012, 378282246310005 and x4111111111111111110", `cards ${R}, ${R} and x${R}`],
  ["card_4111.1111.1111.1111 or 4111  1111  1111  1111", `card_${R} or ${R}`],
  ["sent password=hunter2 and Authorization: Basic YTpi", `sent password=${R} and Authorization: ${R}`],
  ["from 192.168.0.1", `from ${R}`],
  ["192.168.0.1 said no", "192.168.0.1 said no"],
  ["ssn 078-05-1120", `ssn ${R}`],
  ["L898902C36UTO7408122F1204159ZE184226B<<<<<10", R],
  ["see https://www.instagram.com/ana_b or @ana", `see ${R} or ${R}`],
  ["Bearer abc.def and bearer xyz", `${R} and ${R}`],
  ["api_key=12ab left", `${R} left`],
  ["call +1 (555) 010-1234 now", `call ${R} now`],
  ["order 12345", "order 12345"],
])("%s", (text, redacted) => {
  expect(redactPIIString(text)).toBe(redacted);
});

test("fields are judged by their names, then by their values", () => {
  const given = {
    firstName: 42,
    user_first_name: "Ana",
    verificationCode: 1234,
    email: "write to a@b.com",
    "x-request-id": "1",
    deviceIdentifier: "d",
    items: [{ token: "t", count: 2 }, "a@b.com", null],
    at: new Date(),
  };
  // A matching name hides its value whatever the type, so the number 42 goes too. An underscore is
  // a word character, hence no word starts at "first" in user_first_name and Ana stays. A Date has
  // no enumerable fields of its own and comes out empty.
  expect(redactPII(given)).toEqual({
    firstName: R,
    user_first_name: "Ana",
    verificationCode: R,
    email: `write to ${R}`,
    "x-request-id": R,
    deviceIdentifier: R,
    items: [{ token: R, count: 2 }, R, null],
    at: {},
  });
});

test("records nested more than five levels deep are left out", () => {
  const nested = { a: { b: { c: { d: { e: { f: { g: 1 } } } } } } };
  // The outer record has depth 0 and the value of e depth 5, the last that is walked; the value of
  // f would be depth 6.
  expect(redactPII(nested)).toEqual({ a: { b: { c: { d: { e: { f: undefined } } } } } });
});

test("a long text without an address takes no longer than it should", () => {
  // If each character began a new search to the end, this length would cost about 20 billion
  // steps.
  const text = "x".repeat(200_000);
  const start = performance.now();
  expect(redactPIIString(text)).toBe(text);
  expect(performance.now() - start).toBeLessThan(2000);
});
