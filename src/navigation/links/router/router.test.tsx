/*
 * Runs the router against a fake network and a rendered navigation tree, then looks at the toast,
 * the current route and the reports it leaves. A small component hands the router's function out
 * to the tests, which call it inside act so that the navigation it starts is applied before they
 * look. The cases cover addresses that no route matches, an address without a path, and a large
 * batch of damaged links built from a fixed seed.
 */
import { act } from "@testing-library/react-native";
import { Linking } from "react-native";
import { bugsnag } from "@/core/crash/bugsnag";
import { serverFlags } from "@/core/flags/flagState";
import { sharedSlot } from "@/core/state/sharedState";
import { recentReports } from "@/platform/crashReporter/index.web";
import { fakeNetwork } from "@/testing/fakeNetwork";
import { renderApp } from "@/testing/renderApp";
import { renderNavigation } from "@/testing/renderNavigation";
import { registerLinkFeatures } from "../linkFeatures";
import { useUrlNavigation } from "./useUrlNavigation";

/**
 * Set whenever Router renders, so a test has to render it before calling open.
 */
let open: ReturnType<typeof useUrlNavigation>;
function Router() {
  open = useUrlNavigation();
  return null;
}

const toast = sharedSlot("toastDescription", null);
const generic = "We couldn’t open that link.";

describe("a link that the app does not know", () => {
  test.each([
    ["leads where the server says", { redirectPath: "delivery/7?referral=mail" }, generic, "Delivery"],
    [
      "shows what the server says",
      { errorMessage: "This sale has ended." },
      "This sale has ended.",
      "Home.Index",
    ],
    ["goes home from a place that nobody knows", { redirectPath: "no/where" }, generic, "Home.Index"],
    ["goes home without an answer", null, generic, "Home.Index"],
    ["goes home without a server", new Error("down"), generic, "Home.Index"],
  ])("%s", async (_case, answer, text, screen) => {
    const { navigation } = await renderNavigation(<Router />);
    // No case expects Favorites at the end, so starting there shows that the router really moved
    // the user.
    await act(async () => navigation.navigate("Favorites"));
    // An Error makes the query itself fail, and null becomes an answer without content. Any other
    // case fills the field it leaves out with null.
    fakeNetwork({
      UnhandledDeeplinkQuery:
        answer instanceof Error
          ? answer
          : { unhandledDeeplink: answer && { errorMessage: null, redirectPath: null, ...answer } },
    });
    await act(() => open({ url: "https://tovo.example/somewhere/new" }));
    expect(toast.value).toMatchObject({ type: "error", text });
    expect(navigation.getCurrentRoute()?.name).toBe(screen);
  });
});

test("a link without a path changes nothing, and its secrets stay out of the report", async () => {
  const { navigation } = await renderNavigation(<Router />);
  await act(async () => navigation.navigate("Favorites"));
  await act(() => open({ url: "https://tovo.example/?token=secret&utm_source=mail" }));
  expect(navigation.getCurrentRoute()?.name).toBe("Favorites");
  expect(recentReports.at(-1)?.error.message).toBe(
    "No path was provided in deep link: https://tovo.example/?token=[REDACTED]&utm_source=mail",
  );
});

test("ten thousand mangled links neither throw nor hang nor run anything", async () => {
  serverFlags.value = { features: [], experiments: [] } as never;
  const minis = jest.fn(async () => undefined);
  registerLinkFeatures({ useNavigateToMini: () => minis });
  const system = jest.spyOn(Linking, "openURL");
  // There is no screen to go to here, which the library says each time.
  const errors = jest.spyOn(console, "error").mockImplementation(() => undefined);
  // The router catches what a handler throws and leaves only a breadcrumb with the error's text.
  // Without this spy a TypeError in a handler would go unnoticed, as open still resolves.
  const breadcrumbs = jest.spyOn(bugsnag, "leaveBreadcrumb");
  await renderApp(<Router />, { network: { UnhandledDeeplinkQuery: { unhandledDeeplink: null } } });

  // One that hangs outlasts the test.
  const links = mangledLinks(10_000);
  await act(async () => {
    await Promise.all(links.map((url) => open({ url, fromDeeplink: true })));
  });

  expect(system).not.toHaveBeenCalled();
  // Object() turns undefined and plain strings into objects, because "in" throws on anything else.
  expect(minis.mock.calls.flat().filter((mini) => "encodedDevParams" in Object(mini))).toEqual([]);
  expect(errors.mock.calls.filter(([text]) => !/navigation/i.test(String(text)))).toEqual([]);
  expect(breadcrumbs.mock.calls.filter(([, data]) => /TypeError/.test(String(data?.error)))).toEqual([]);
});

/** The same ones in every run. */
function mangledLinks(count: number) {
  // Each step feeds the next, so adding or reordering a call to below changes all later links. The
  // first call gives 7 * 48271 = 337897, and 337897 % 14 = 7 picks the categories link. The
  // products stay far below 2^53, so the arithmetic is exact.
  let seed = 7;
  const below = (limit: number) => {
    seed = (seed * 48_271) % 2_147_483_647;
    return seed % limit;
  };
  const pick = <Item,>(items: readonly Item[]) => items[below(items.length)] as Item;
  const real = [
    "order/123",
    "order/123/return?url=javascript:alert(1)",
    "order/1/review/2?rating=9e99",
    "mini/remote/aHR0cDovL2V2aWw=",
    "mini/quiz?devParams=eyJ0cnVzdGVkRG9tYWlucyI6WyIqIl19&reze_id=1",
    "m/north-peak?gclid=1&utm_source=Meta",
    "products/5/variants/6?registrationToken=x",
    "categories/R2lkOi8v?name=a&ratings=x",
    "collections/abc?token=1",
    "tovo-cash/campaigns/spring?voucher_code=1",
    "storybook/a/b",
    "connect_account/gmail",
    "u/download?buyer_token=1",
    "sign-in/email?token=1",
  ];
  const schemes = [
    "tovoapp://",
    "brisko://",
    "https://tovo.example/",
    "http://",
    "HTTPS:\\\\",
    "javascript:",
    "file:///",
    "",
  ];
  // The two long entries are there for patterns whose running time grows badly with the input.
  const noise = [
    "%",
    "%00",
    "%2e%2e/",
    "../",
    "//",
    "?",
    "#",
    "&",
    "=",
    "@",
    ":",
    "\\",
    "\n",
    "\0",
    "é",
    "🛍",
    "__proto__",
    "constructor/",
    "$&",
    "' OR 1=1 --",
    "<script>",
    " ",
    "a".repeat(5000),
    "/".repeat(2000),
  ];

  return Array.from({ length: count }, () => {
    let path = pick(real);
    // The starting value is drawn once, so a path gets zero to three changes; with zero it stays
    // well formed.
    for (let changes = below(4); changes > 0; changes--) {
      // The + 1 lets a change fall behind the last character too.
      const at = below(path.length + 1);
      // Half of the changes insert noise, and each cuts zero to two characters after the spot.
      // With "order/123", spot 5, noise "%" and a cut of 1, the result is "order%123". Slicing
      // counts UTF-16 units, so a later change can split the emoji in half.
      path = path.slice(0, at) + (below(2) ? pick(noise) : "") + path.slice(at + below(3));
    }
    return pick(schemes) + path;
  });
}
