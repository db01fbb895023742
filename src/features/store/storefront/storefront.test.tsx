import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { WebView } from "react-native-webview";
import { PageType } from "@/core/currentPage/pageType";
import { useEventBusConsumer } from "@/core/eventBus";
import { EMPTY_ENABLED_FLAGS, serverFlags } from "@/core/flags/flagState";
import { Experiment, Variant } from "@/core/flags/ids";
import { cache } from "@/network/cache/cache";
import { useStorefrontWebView } from "@/shop/storefront/storefrontWebViews";
import {
  type StorefrontWebViewParams,
  useNavigateToStorefrontWebview,
} from "@/shop/storefront/useNavigateToStorefrontWebview";
import { renderApp } from "@/testing/renderApp";
import { renderNavigation } from "@/testing/renderNavigation";
import { StorefrontWebViewHost } from "./StorefrontWebViewHost";

const events: string[] = [];
const view = jest.mocked(WebView as unknown as (props: Record<string, unknown>) => null);
beforeEach(() => {
  events.length = 0;
  view.mockClear();
  serverFlags.value = {
    ...EMPTY_ENABLED_FLAGS,
    experiments: [`${Experiment.StorefrontPreload}=${Variant.Treatment}`],
  };
});

const pageOf = (uri: string, more?: Partial<StorefrontWebViewParams>): StorefrontWebViewParams => ({
  uri,
  context: PageType.Store,
  rezeName: "Saltgrass Row",
  variant: { type: "store", id: "1", isReferral: false },
  disablePayAuthentication: true,
  ...more,
});
const shop = "https://shop.test/a";
const loaded = () => view.mock.calls.map(([{ source }]) => (source as { uri: string } | undefined)?.uri);
const lastProps = () => view.mock.lastCall?.[0] as Record<string, (event: unknown) => void>;

let webView: ReturnType<typeof useStorefrontWebView>;
let open: (params: StorefrontWebViewParams) => void;
function Caller() {
  webView = useStorefrontWebView();
  open = useNavigateToStorefrontWebview();
  useEventBusConsumer({
    eventIds: [
      "storefront_webview_checkout_completed",
      "storefront_webview_closed",
      "storefront_webview_order_confirmed",
    ],
    observer: (_, id) => events.push(id.replace("storefront_webview_", "")),
  });
  return null;
}

const app = (...callers: string[]) => (
  <StorefrontWebViewHost>
    {callers.map((name) => (
      <Caller key={name} />
    ))}
  </StorefrontWebViewHost>
);
const press = (name: string) => fireEvent.press(screen.getByRole("button", { name }));

test("a page loaded ahead opens as it is, and stays until the last who wanted it has gone", async () => {
  const { rerender } = await renderApp(app("one", "two"));
  await act(async () => webView.preload(pageOf(shop)));
  await waitFor(() => expect(view).toHaveBeenCalled());
  expect(screen.queryByRole("button", { name: "Close" })).toBeNull();
  const source = loaded().at(-1);

  await act(async () => open(pageOf(`${shop}?utm_source=x`, { context: PageType.Product })));
  await press("Close");
  expect(loaded().at(-1)).toBe(source);
  expect(events.filter((id) => id === "closed")).toHaveLength(2);

  await act(async () => open(pageOf(shop)));
  await rerender(app("one"));
  // The user is still in the middle of it.
  expect(screen.getByTestId(`webview-${shop}`)).toBeOnTheScreen();
  await press("Close");
  await waitFor(() => expect(screen.queryByTestId(`webview-${shop}`)).toBeNull());
});

test("another variant of a product takes the place of the one before", async () => {
  await renderApp(app("one"));
  const variant = (id: number) => pageOf(`${shop}?variant=${id}`, { allowUriQueryParams: true });
  await act(async () => webView.preload(variant(1)));
  await waitFor(() => expect(loaded().at(-1)).toContain("variant=1"));
  await act(async () => open(variant(2)));
  await waitFor(() => expect(loaded().at(-1)).toContain("variant=2"));
});

test.each([
  [PageType.Store, ["checkout_completed", "closed", "order_confirmed"]],
  [PageType.Product, ["checkout_completed", "closed"]],
])("what is bought on a page opened from %s reaches the orders", async (context, expected) => {
  await renderApp(app("one"));
  await act(async () => open(pageOf(shop, { context })));
  await waitFor(() => expect(view).toHaveBeenCalled());
  const say = (data: string) => lastProps().onMessage?.({ nativeEvent: { data, url: shop } });
  await act(async () => {
    say("hello");
    say('{"checkout_in_progress":true}');
    say('{"checkout_completed":true}');
    say('{"checkout_completed":true}');
  });
  await press("Close");
  expect(events).toEqual(expected);
});

test("the wallet's address is loaded once it is there, and kept nowhere", async () => {
  let answer = (_: unknown) => {};
  const { requests } = await renderApp(app("one"), {
    network: { PayUrl: () => new Promise((resolve) => (answer = resolve)) },
  });
  await act(async () => open(pageOf(shop, { disablePayAuthentication: false })));
  await waitFor(() => expect(requests.at(-1)?.name).toBe("PayUrl"));
  expect(view).not.toHaveBeenCalled();
  await act(async () => answer({ payUrl: "https://pay.test/secret" }));
  await waitFor(() => expect(loaded()).toContain("https://pay.test/secret"));
  expect(JSON.stringify(cache.extract())).not.toContain("secret");
});

test.each([
  ["a product's page", shop, true],
  ["a checkout, which shows the shopper's own address", "https://shop.test/checkouts/c1", false],
])("%s is shared: %s, %s", async (_case, url, isOffered) => {
  await renderApp(app("one"));
  await act(async () => open(pageOf(shop)));
  await waitFor(() => expect(view).toHaveBeenCalled());
  await act(async () => lastProps().onNavigationStateChange?.({ url }));
  await press("More options");
  await screen.findByText("Reload the page");
  for (const text of ["Share the page", "Open in your browser"])
    expect(!!screen.queryByText(text)).toBe(isOffered);
});

test("a page that doesn't come can be tried again", async () => {
  await renderApp(app("one"), { network: { PayUrl: new Error("no") } });
  await act(async () => open(pageOf(shop, { disablePayAuthentication: false })));
  await waitFor(() => expect(loaded().at(-1)).toContain(`${shop}?utm_source`));
  await act(async () => lastProps().onError?.({ preventDefault() {}, nativeEvent: { description: "no" } }));
  view.mockClear();
  await fireEvent.press(screen.getByTestId("error-view-cta"));
  await waitFor(() => expect(view).toHaveBeenCalled());
});

test("without loading ahead the page is a screen, which its own button closes", async () => {
  serverFlags.value = EMPTY_ENABLED_FLAGS;
  const { navigation } = await renderNavigation(<Caller />);
  await act(async () => open(pageOf("")));
  await act(async () => open(pageOf(shop)));
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe("StorefrontWebview"));
  await waitFor(() => expect(view).toHaveBeenCalled());
  await press("Close");
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe("Home.Index"));
  expect(events).toEqual(["closed"]);
});

test("a link that opens a screen takes the page away", async () => {
  const { navigation } = await renderNavigation(
    <StorefrontWebViewHost>
      <Caller />
    </StorefrontWebViewHost>,
  );
  await act(async () => open(pageOf(shop)));
  expect(screen.getByRole("button", { name: "Close" })).toBeOnTheScreen();
  await act(async () => navigation.navigate("Orders"));
  await waitFor(() => expect(screen.queryByTestId(`webview-${shop}`)).toBeNull());
});
