import { cleanUrlForDisplay, getFullPath, getHostname, parseUrl, queryText, removeQueryString } from "./url";

test.each([
  ["https://Tovo.example:8080/Store/AbC?x=1#top", "https:", "tovo.example:8080", "/Store/AbC", "Store/AbC"],
  ["https://tovo.example", "https:", "tovo.example", "/", ""],
  ["tovoapp://Order/AbC", "tovoapp:", "Order", "/AbC", "Order/AbC"],
  ["BRISKO://offers?a=b", "brisko:", "offers", "", "offers"],
  ["sign-in/email?token=T", "", "", "sign-in/email", undefined],
  ["mailto:ada@example.com", "mailto:", "", "ada@example.com", undefined],
  // What a browser would open, and not what the text seems to say.
  ["https://tovo.example@evil.example/", "https:", "evil.example", "/", ""],
  ["https:\\\\evil.example\\@tovo.example", "https:", "evil.example", "/@tovo.example", "@tovo.example"],
  ["%%% not a link", "", "", "%%% not a link", undefined],
])("takes %s apart", (text, protocol, host, pathname, fullPath) => {
  const url = parseUrl(text);
  expect(url).toMatchObject({ protocol, host, pathname });
  expect(getFullPath(url)).toBe(fullPath);
});

test("the query", () => {
  const { query } = parseUrl(
    "tovoapp://x?name=A+B%26C&id=1&id=2&id=3&empty=&flag&odd=100%&sum=a=b&__proto__=z",
  );
  expect({ ...query }).toMatchObject({
    name: "A B&C",
    id: ["1", "2", "3"],
    empty: "",
    flag: "",
    odd: "100%",
    sum: "a=b",
  });
  expect(queryText(query, "id")).toBe("1");
  expect(queryText(query, "constructor")).toBeUndefined();
});

test.each([
  [
    "https://www.tovo.example:80/a/b?c=1#d",
    "tovo.example",
    "www.tovo.example:80/a/b",
    "https://www.tovo.example:80/a/b",
  ],
  ["//tovo.example/a", "tovo.example", "tovo.example/a", "//tovo.example/a"],
  ["www.tovo.example", "tovo.example", "www.tovo.example", "www.tovo.example"],
  ["", "", "", ""],
])("what people read of %j", (url, hostname, display, withoutQuery) => {
  expect([getHostname(url), cleanUrlForDisplay(url), removeQueryString(url)]).toEqual([
    hostname,
    display,
    withoutQuery,
  ]);
});
