import { REDACTED, redactQueryString } from "./redactQueryString";

test.each([
  ["call me at 5551234567 please", REDACTED],
  ["12345", REDACTED],
  ["HTTPS://a.example", REDACTED],
  ["abcdefghij123", REDACTED],
  ["abcdefghi123", "abcdefghi123"],
  ["1234", "1234"],
  ["red shoes size 100", "red shoes size 100"],
  ["", undefined],
])("of %j, reports say %j", (query, reported) => {
  expect(redactQueryString(query)).toBe(reported);
});
