import { parseQuery, queryText } from "@/core/url";
import { genericGetAdToken, getMetaAdToken, merchantLandingNavigation } from "./ads";

test.each([
  ["ad_token=own&gclid=1", "own", null],
  ["fbclid=f&gclid=g", "gclid=g", "fbclid=f"],
  ["utm_source=Meta", "utm_source=Meta", "utm_source=Meta"],
  ["utm_source=meta", null, null],
  ["utm_source=email&fbclid=", "fbclid=", null],
  ["utm_source=newsletter", null, null],
])("%s", (search, adToken, metaAdToken) => {
  const query = parseQuery(search);
  expect(genericGetAdToken({ get: (key) => queryText(query, key) })).toBe(adToken);
  expect(getMetaAdToken(query)).toBe(metaAdToken);
});

test("an ad's landing screen keeps the ad token that the store's parameters bring", () => {
  const record = {
    id: "socks",
    source: "deep_link_url" as never,
    params: { rezeHandle: "socks", adToken: "gclid=1" },
  };
  expect(merchantLandingNavigation("fbclid=2", record)).toEqual({
    name: "Ads.Landing",
    params: { displayType: "merchant", rezeHandle: "socks", adToken: "gclid=1" },
  });
  expect(merchantLandingNavigation(null, record)).toEqual({ name: "Store.ByHandle", params: record });
});
