import { gql } from "@apollo/client";
import { act, fireEvent, screen } from "@testing-library/react-native";
import { Share } from "react-native";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { useEventBusConsumer } from "@/core/eventBus";
import { sharedSlot } from "@/core/state/sharedState";
import { FAVORITED_LONG_PRESS_ACTIONS } from "@/features/feed/product-card/defaults";
import type { ProductModel } from "@/features/feed/types";
import { cache } from "@/network/cache/cache";
import { recentReports } from "@/platform/crashReporter/index.web";
import { type Favorites, FavoritesContext } from "@/shop/lists/favorites";
import { renderApp } from "@/testing/renderApp";
import { type ShareRequest, useGenerateShareLink } from "./useGenerateShareLink";
import { useLongPressActions } from "./useLongPressActions";
import { useRemoveViewedProduct } from "./useRemoveViewedProduct";

const reported = jest.spyOn(analyticsReporter, "reportEvent").mockImplementation(() => undefined);
const shared = jest.spyOn(Share, "share");
beforeEach(() => {
  reported.mockClear();
  shared.mockReset().mockResolvedValue({ action: "sharedAction", activityType: undefined });
});

let favorites: { [Name in keyof Favorites]: jest.Mock };

function Reader({ read }: { read: () => void }) {
  read();
  return null;
}

/** Gives what a hook gives, in the app. */
async function inApp<Result>(useHook: () => Result, network?: Record<string, unknown>) {
  favorites = { addFavorite: jest.fn(), removeFavorite: jest.fn(), moveToFavorites: jest.fn() };
  let result: Result | undefined;
  const read = () => {
    result = useHook();
  };
  await renderApp(
    <FavoritesContext value={favorites}>
      <Reader read={read} />
    </FavoritesContext>,
    { network },
  );
  return result as Result;
}

describe("sharing", () => {
  const link = (url: string | null, ...messages: string[]) => ({
    shareLinkGenerate: {
      __typename: "ShareLinkPayload",
      url,
      userErrors: messages.map((message) => ({ message })),
    },
  });
  const variantId = "gid://corvane/ProductVariant/7";

  test.each<[string, unknown, Partial<ShareRequest>, string | undefined, string | undefined]>([
    ["the server's link", link("https://s/1"), { fallbackUrl: "https://p" }, "https://s/1", undefined],
    [
      "the known link when the server refuses",
      link("https://s/1", "No"),
      { fallbackUrl: "https://p" },
      "https://p",
      "No",
    ],
    [
      "a link of its own when the request fails",
      new TypeError("offline"),
      { variantId },
      "http://localhost:4000/products/5?utm_source=tovo_app&utm_medium=share&utm_campaign=product&variantId=gid%3A%2F%2Fcorvane%2FProductVariant%2F7",
      "offline",
    ],
    [
      "nothing for a store without a link",
      link(null),
      { type: "merchant" },
      undefined,
      "should get shareUrl for reze from gql request. type: merchant, id: 5, variantId: none",
    ],
  ])("shares %s", async (_case, ShareLinkGenerate, request, url, error) => {
    const { nativeShare } = await inApp(useGenerateShareLink, { ShareLinkGenerate });
    recentReports.length = 0;
    await act(async () => nativeShare({ type: "product", id: "5", ...request }));
    expect(shared.mock.calls.map(([content]) => content)).toEqual(url ? [{ url }] : []);
    expect(recentReports.at(-1)?.error.message).toBe(error);
  });

  test("opens one sheet at a time", async () => {
    const { nativeShare } = await inApp(useGenerateShareLink, { ShareLinkGenerate: link("https://s/1") });
    let close = () => {};
    shared.mockReturnValue(
      new Promise((resolve) => {
        close = () => resolve({ action: "dismissedAction", activityType: undefined });
      }),
    );
    const share = () => act(async () => nativeShare({ type: "product", id: "5" }));
    await share();
    await share();
    expect(shared).toHaveBeenCalledTimes(1);
    await act(async () => close());
    await share();
    expect(shared).toHaveBeenCalledTimes(2);
    await act(async () => close());
  });
});

describe("a product that was viewed recently", () => {
  const section = { __typename: "ProductGroupSection", id: "s", renderable: true };
  const product = (id: string) => ({ __typename: "DiscoveryProduct", id });
  const SectionFragment = gql`
    fragment Viewed on ProductGroupSection {
      id
      renderable
      products {
        id
      }
    }
  `;
  const readSection = () =>
    cache.readFragment<{ renderable: boolean; products: { id: string }[] }>(
      { id: "ProductGroupSection:s", fragment: SectionFragment },
      true,
    );
  const answer = (deletedProductViewId: string | null, ...messages: string[]) => ({
    productViewDelete: {
      __typename: "ProductViewDeletePayload",
      deletedProductViewId,
      userErrors: messages.map((message) => ({ __typename: "UserError", message })),
    },
  });

  test.each([
    ["leaves its section", answer("1"), [], "info", 1],
    ["stays when the server refuses", answer("1", "No"), ["1"], "error", 0],
    ["stays when the request fails", new TypeError("offline"), ["1"], "error", 0],
  ])("%s", async (_case, ProductViewDelete, left, toast, events) => {
    const heard = jest.fn();
    const { removeAndTell } = await inApp(
      () => {
        useEventBusConsumer({ eventId: "recently_viewed_product_removed", observer: heard });
        return useRemoveViewedProduct();
      },
      { ProductViewDelete },
    );
    cache.writeFragment({
      id: "ProductGroupSection:s",
      fragment: SectionFragment,
      data: { ...section, products: [product("1")] },
    });

    const removal = removeAndTell("1", "s");
    expect(readSection()).toMatchObject({ products: [], renderable: false });
    await act(async () => removal);
    expect(readSection()?.products.map(({ id }) => id)).toEqual(left);
    expect(readSection()?.renderable).toBe(left.length > 0);
    expect(sharedSlot("toastDescription", null).peek()).toMatchObject({ type: toast });
    expect(heard).toHaveBeenCalledTimes(events);
  });
});

describe("a long press on a saved product", () => {
  const product: ProductModel = {
    id: "5",
    variantId: "v5",
    title: "Boots",
    price: "€8",
    hasDiscount: false,
    isFavorite: true,
    eventData: { brokerId: "3", isInMultipleLists: true },
  };
  const actionsOf = async (saved: ProductModel) => {
    const { getLongPressActions } = await inApp(useLongPressActions);
    return getLongPressActions({ product: saved, longPressActionKeys: FAVORITED_LONG_PRESS_ACTIONS });
  };
  const press = (actions: Awaited<ReturnType<typeof actionsOf>>, text: string) =>
    act(async () => actions.find((action) => action.text === text)?.onPress());

  test("offers its actions in order, and marks the report", async () => {
    const actions = await actionsOf(product);
    expect(actions.map(({ text, color }) => [text, color].filter(Boolean).join(" "))).toEqual([
      "Visit store",
      "Show similar",
      "Share",
      "Remove favorite",
      "Report product text-critical",
    ]);
  });

  test("asks before the product leaves one of several lists", async () => {
    const actions = await actionsOf(product);
    await press(actions, "Remove favorite");
    await fireEvent.press(await screen.findByText("Cancel"));
    expect(favorites.removeFavorite).not.toHaveBeenCalled();

    await press(actions, "Remove favorite");
    await fireEvent.press((await screen.findAllByText("Remove")).at(-1) as never);
    expect(favorites.removeFavorite).toHaveBeenCalledWith({
      productId: "5",
      variantId: "v5",
      brokerId: "3",
      showUndo: true,
    });
  });

  test("removes from the only list at once", async () => {
    const actions = await actionsOf({ ...product, eventData: { brokerId: "3" } });
    await press(actions, "Remove favorite");
    expect(favorites.removeFavorite).toHaveBeenCalledTimes(1);
  });

  test("reports the feedback before its sheet opens", async () => {
    await press(await actionsOf(product), "Report product");
    expect(reported.mock.calls[0]?.[0]).toMatchObject({
      interactionType: "feedback_sheet_report",
      uiComponentId: "5",
      uiComponentDescription: "PRODUCT",
    });
  });
});
