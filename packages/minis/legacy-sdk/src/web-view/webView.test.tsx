import { act, screen } from "@testing-library/react-native";
import { Linking, View } from "react-native";
import * as webView from "react-native-webview";
import { WEB_SITES } from "@/core/endpoints";
import { renderLegacyMini } from "@/testing/renderMini";
import { isAllowed } from "./originAllowlist";
import { WebView, type WebViewProps } from "./WebView";

test.each([
  ["https://*", "https://shop.example/a", true],
  ["https://*", "http://shop.example/a", false],
  ["https://shop.example", "https://shop.example/a?b", true],
  ["https://shop.example/", "https://shop.example/a", true],
  ["https://shop.example", "https://shop.example.evil.example/", false],
  ["https://shop.example", "https://shop.example@evil.example/", false],
  ["https://*.shop.example", "https://help.shop.example/", true],
  ["https://*.shop.example", "https://evil.example/.shop.example", false],
  ["https://*.shop.example/quiz*", "https://evil.example/.shop.example/quiz", false],
  ["https://shop.example/quiz*", "https://shop.example/quiz?step=2", true],
  ["https://shop.example/quiz*", "https://shop.example/cart", false],
  ["https://shop.example", "about:blank", true],
  ["https://shop.example", "tel:555", false],
])("with %s allowed, is %s? %s", (pattern, url, expected) => {
  expect(isAllowed(url, [pattern])).toBe(expected);
});

const product = `${WEB_SITES.app}/products/7`;

/** Draws the view, and gives what becomes of a link that is pressed in it. */
async function open(props: Partial<WebViewProps> = {}) {
  jest.spyOn(webView, "WebView").mockImplementation(((page: object) => <View {...page} />) as never);
  const openURL = jest.spyOn(Linking, "openURL").mockResolvedValue();
  const { calls } = await renderLegacyMini(
    <WebView
      source={{ uri: "https://shop.example" }}
      originAllowlist={["https://shop.example"]}
      {...props}
    />,
    {
      actions: { getDeeplinkPaths: async () => ({ ok: true, data: { matchers: ["(", "^products/\\d+"] } }) },
    },
  );
  await act(async () => undefined);
  return (url: string, isTopFrame = true) => {
    calls.length = 0;
    openURL.mockClear();
    if (screen.getByTestId("MINIS_WEBVIEW").props.onShouldStartLoadWithRequest({ url, isTopFrame }))
      return "in the page";
    if (openURL.mock.calls.length) return "outside the app";
    return calls.map(({ action }) => action).join() || "nowhere";
  };
}

afterEach(() => jest.restoreAllMocks());

test("a page's links open where they belong", async () => {
  const press = await open();
  expect(press("https://shop.example/about")).toBe("in the page");
  expect(press(product)).toBe("navigateToDeeplink");
  expect(press(`${WEB_SITES.app}/terms`)).toBe("outside the app");
  expect(press("https://ads.example", false)).toBe("in the page");
});

test("a mini can decide on links by itself", async () => {
  const press = await open({
    interceptTovoDeeplinks: false,
    originAllowlist: ["*"],
    shouldOpen: (url) => !url.includes("cart"),
  });
  expect([product, "https://shop.example/cart"].map((url) => press(url))).toEqual(["in the page", "nowhere"]);
});
