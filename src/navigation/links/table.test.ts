import { findMatches, isSupported } from "./table";

test.each<[path: string, name: string | undefined, groups?: (string | undefined)[]]>([
  ["order/123", undefined, ["order", "123"]],
  ["m/north-peak", "STORE_BY_HANDLE", ["north-peak"]],
  ["m/north-peak/collections/9/", "STORE_BY_HANDLE", ["north-peak", "9"]],
  ["mini/quiz", "MINI", ["quiz", undefined]],
  ["mini/quiz/results/7", "MINI", ["quiz", "results/7"]],
  // Web views of minis ask with the query.
  ["products/1?variantId=2", "ADVERTISED_PRODUCT", ["1"]],
  ["pay_verification_start", undefined, ["pay_verification_start", undefined]],
  ["pay_verification_start/abc", undefined, ["pay_verification_start", "/abc"]],
])("%s", (path, name, groups) => {
  const { route, matches } = findMatches(path) ?? {};
  expect(route?.name).toBe(name);
  expect(matches?.slice(1)).toEqual(groups);
});

test.each([
  ["https://any.example/order/123", true],
  ["brisko://offers", true],
  ["https://any.example/", false],
  ["tovoapp://order/12-3", false],
  ["tovoapp://", false],
  ["order/123", false],
  ["mailto:order/123", false],
])("%s can be opened: %s", (url, supported) => {
  expect(isSupported(url)).toBe(supported);
});
