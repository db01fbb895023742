import { PageType } from "@/core/currentPage/pageType";
import { getUrlWithAttributionParams } from "@/shop/storefront/attributionUrl";
import { extractSessionTokenFromWebviewMessage } from "@/shop/storefront/pageMessages";
import { getCacheKey } from "@/shop/storefront/storefrontWebViews";

const mark = "utm_source=tovo_app&list_generator=link_to_storefront&context=product&user_id=7";

test.each([
  ["https://shop.test/", false, `https://shop.test?${mark}`],
  ["https://shop.test/a/?variant=1#top", false, `https://shop.test/a?${mark}`],
  ["https://shop.test:81/a?variant=1", true, `https://shop.test:81/a?variant=1&${mark}`],
  [
    "https://shop.test/a?context=cart&variant=1",
    true,
    "https://shop.test/a?context=product&variant=1&utm_source=tovo_app&list_generator=link_to_storefront&user_id=7",
  ],
])("a store learns from %s (own query: %s) who sends the shopper", (url, allowUriQueryParams, marked) => {
  const options = { url, allowUriQueryParams, userId: "7", context: PageType.Product };
  expect(getUrlWithAttributionParams(options)).toBe(marked);
});

test.each([
  ["REZE_COOKIES;a=1; _corvane_s=new; _s=old", "new"],
  ["a=1; _s=old=er", "old"],
  ["visits_s=3", ""],
  ["a=1", undefined],
])("the session in the cookies %j is %j", (cookies, token) => {
  expect(extractSessionTokenFromWebviewMessage(cookies)).toBe(token);
});

test.each([
  ["https://shop.test:81/a?b=1#c", "shop.test:81/a"],
  ["http://shop.test:81/a", "shop.test:81/a"],
  ["no address", "no address"],
])("%s is kept as %s", (uri, key) => {
  expect(getCacheKey(uri)).toBe(key);
});
