import { act, render } from "@testing-library/react-native";
import { colord, extend } from "colord";
import a11y from "colord/plugins/a11y";
import { View } from "react-native";
import { CurrentPageContext, DEFAULT_CURRENT_PAGE_CONTEXT } from "@/core/currentPage/context";
import { PageType } from "@/core/currentPage/pageType";
import { produceEventBusEvent } from "@/core/eventBus";
import { ButtonVariants } from "@/core/theme/buttonVariants";
import { PageAwareAppThemeProvider } from "./PageAwareAppThemeProvider";
import { AppThemeProvider, type ColorToken, tovoAppDarkTheme, tovoAppLightTheme, useTheme } from "./theme";

extend([a11y]);

let colors: ReturnType<typeof useTheme>["colors"];
function Colors() {
  colors = useTheme().colors;
  return null;
}
const Shown = () => <View testID={useTheme().type} />;

describe.each([tovoAppLightTheme, tovoAppDarkTheme])("$type theme", ({ colors }) => {
  const texts = Object.keys(colors).filter((token) => /^text/.test(token) && !/fixed|inverse/.test(token));
  const fills = ["bg", "bg-fill", "bg-fill-float", "bg-fill-secondary"] as const;

  test.each(texts)("%s can be read on every plain fill", (token) => {
    const text = colord(colors[token as ColorToken]);
    for (const fill of fills) expect(text.contrast(colors[fill])).toBeGreaterThanOrEqual(4.5);
  });

  // Cash buttons stand on light screens only.
  const { buttonSmall, cashSecondary, ...variants } = ButtonVariants;
  const solid = Object.entries(variants).filter(([, { backgroundColor }]) =>
    /^bg-fill/.test(backgroundColor),
  );
  test.each(solid)("the title of a %s button can be read", (_, { color, backgroundColor }) => {
    expect(colord(colors[color]).contrast(colors[backgroundColor])).toBeGreaterThanOrEqual(4.5);
  });
});

test("a subtree is light unless it is forced to be dark", async () => {
  const { getByTestId, rerender } = await render(
    <AppThemeProvider forceTheme="dark">
      <Shown />
    </AppThemeProvider>,
  );
  getByTestId("dark");
  await rerender(
    <AppThemeProvider forceTheme="dark">
      <AppThemeProvider>
        <Shown />
      </AppThemeProvider>
    </AppThemeProvider>,
  );
  getByTestId("light");
});

test.each([
  ["#c0bae8", ["text", "text"]],
  ["#c2ebe7", ["text-secondary", "text-secondary"]],
  ["#ffffff", ["text-secondary", "text-tertiary"]],
] as const)("texts on %s are strong enough to be read", async (ground, expected) => {
  await render(
    <AppThemeProvider ground={ground}>
      <Colors />
    </AppThemeProvider>,
  );
  expect([colors["text-secondary"], colors["text-tertiary"]]).toEqual(
    expected.map((token) => tovoAppLightTheme.colors[token]),
  );
});

describe("PageAwareAppThemeProvider", () => {
  test.each([
    ["the page", { pageTypes: [PageType.HomeTab] }, "dark"],
    ["the page before", { referralPageTypes: [PageType.OrdersList] }, "dark"],
    [
      "only the page before",
      { pageTypes: [PageType.HomeTab], referralPageTypes: [PageType.HomeTab] },
      "light",
    ],
    ["no page", {}, "light"],
  ])("looks at %s", async (_, lists, shown) => {
    const page = {
      ...DEFAULT_CURRENT_PAGE_CONTEXT,
      getPageType: () => PageType.HomeTab,
      getReferralPageType: () => PageType.OrdersList,
    };
    const { getByTestId } = await render(
      <CurrentPageContext value={page}>
        <PageAwareAppThemeProvider forceTheme="dark" {...lists}>
          <Shown />
        </PageAwareAppThemeProvider>
      </CurrentPageContext>,
    );
    getByTestId(shown);
  });

  test("follows the navigation, and nothing else", async () => {
    let current: PageType = PageType.HomeTab;
    const page = { ...DEFAULT_CURRENT_PAGE_CONTEXT, getPageType: () => current };
    const element = (
      <CurrentPageContext value={page}>
        <PageAwareAppThemeProvider forceTheme="dark" pageTypes={[PageType.HomeTab]}>
          <Shown />
        </PageAwareAppThemeProvider>
      </CurrentPageContext>
    );
    const { getByTestId, rerender } = await render(element);
    current = PageType.OrdersList;
    await rerender(element);
    getByTestId("dark");
    await act(async () => produceEventBusEvent("navigation_state_change"));
    getByTestId("light");
  });
});
