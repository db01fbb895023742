import { act, fireEvent, screen, userEvent } from "@testing-library/react-native";
import { Dimensions } from "react-native";
import { CDN_ORIGIN } from "@/core/endpoints";
import { renderMini } from "@/testing/renderMini";
import { formatMoney } from "./money";
import { ProductCard } from "./ProductCard";
import { ProductVariantPrice } from "./ProductVariantPrice";
import { starFills } from "./ReviewStars";
import { squareThumbnail } from "./squareThumbnail";
import { TouchableProduct } from "./TouchableProduct";

const dollars = (amount: string) => ({ amount, currencyCode: "USD" });

test.each([
  ["15", "20", "$15.00 $20.00"],
  ["15", "15", "$15.00"],
  ["15", "0", "$15.00"],
  ["9", "10", "$9.00 $10.00"],
  ["15", "a lot", "$15.00"],
])("a price of %s that was %s", async (price, before, expected) => {
  await renderMini(
    <ProductVariantPrice variantPrice={{ price: dollars(price), compareAtPrice: dollars(before) }} />,
  );
  expect(screen.getByText(expected)).toBeVisible();
});

test.each([
  ["1234.5", "EUR", "€1,234.50"],
  ["1500", "JPY", "¥1,500"],
  ["1500", "POINTS", "1,500"],
  ["12", null, "12"],
  [null, "USD", ""],
  ["free", "USD", ""],
])("%s in %s reads %s", (amount, currencyCode, expected) => {
  expect(formatMoney(amount, currencyCode)).toBe(expected);
});

test.each([
  [4.79, [100, 100, 100, 100, 70]],
  [3.05, [100, 100, 100, 0, 0]],
  [5.3, [100, 100, 100, 100, 100]],
])("the stars of %d", (rating, fills) => expect(starFills(rating)).toEqual(fills));

test("a thumbnail keeps the address's own query", () => {
  const wishes = "width=210&height=210&crop=center";
  expect(squareThumbnail("https://a.example/b/")).toBe(`https://a.example/b?${wishes}`);
  expect(squareThumbnail("https://a.example/b?v=1")).toBe(`https://a.example/b?v=1&${wishes}`);
});

test("a press opens the variant in the app, and is counted", async () => {
  const onPress = jest.fn();
  const { calls } = await renderMini(
    <TouchableProduct
      product={{ id: "p" }}
      selectedProductVariant={{ id: "v" }}
      includedProductVariantIds={["v", "w"]}
      onPress={onPress}
    />,
  );
  await userEvent.press(screen.getByTestId("TOUCHABLE_PRODUCT_v"));
  expect(calls).toEqual([
    { action: "productRecommendationClick", parameters: { productId: "p" } },
    {
      action: "navigateToProduct",
      parameters: { productId: "p", productVariantId: "v", includedProductVariantGIDs: ["v", "w"] },
    },
  ]);
  expect(onPress).toHaveBeenCalled();
});

test.each([390, 1200])("in a window of %i points the picture fills a card in two columns", async (width) => {
  const window = Dimensions.get("window");
  Dimensions.set({ window: { ...window, width } });
  const featuredImage = { url: `${CDN_ORIGIN}/boots.jpg` };
  await renderMini(<ProductCard product={{ id: "p", price: null, featuredImage }} />);
  const [picture] = screen.container.queryAll(({ props }) => !!props.source);
  const pixels = Number(new URL(picture?.props.source[0].uri).searchParams.get("width"));
  expect(pixels / window.scale).toBeGreaterThanOrEqual(width / 2);
  await act(async () => Dimensions.set({ window }));
});

describe("a card's heart", () => {
  const product = {
    id: "p",
    title: "Boots",
    price: null,
    defaultVariantId: "v",
    isFavorited: false,
    reze: { id: "r" },
  };
  const heart = () => screen.getByRole("button", { name: "Favorite Boots" });
  const answered = { ok: true, data: null } as const;

  test("calls once for two quick presses, and shows what was asked for", async () => {
    const onFavoriteToggled = jest.fn();
    let answer = (_: typeof answered) => {};
    const favorite = () => new Promise<typeof answered>((resolve) => (answer = resolve));
    const { calls } = await renderMini(
      <ProductCard product={product} onFavoriteToggled={onFavoriteToggled} />,
      { actions: { favorite } },
    );
    await fireEvent.press(heart());
    await fireEvent.press(heart());
    expect(heart()).not.toBeSelected();
    await act(async () => answer(answered));
    expect(heart()).toBeSelected();
    await fireEvent.press(heart());
    expect(heart()).not.toBeSelected();
    expect(onFavoriteToggled.mock.calls).toEqual([[true], [false]]);
    const ids = { rezeId: "r", productId: "p", productVariantId: "v" };
    expect(calls.filter(({ action }) => action !== "reportInteraction")).toEqual([
      { action: "favorite", parameters: ids },
      { action: "unfavorite", parameters: ids },
    ]);
  });

  test("can be pressed again when the app never answers, and the late answer changes nothing", async () => {
    jest.useFakeTimers();
    const answers: ((answer: typeof answered) => void)[] = [];
    const favorite = () => new Promise<typeof answered>((resolve) => answers.push(resolve));
    await renderMini(<ProductCard product={product} />, { actions: { favorite } });
    await fireEvent.press(heart());
    await act(async () => jest.advanceTimersByTime(5000));
    await fireEvent.press(heart());
    await act(async () => answers[1]?.(answered));
    await fireEvent.press(heart());
    await act(async () => answers[0]?.(answered));
    expect(heart()).not.toBeSelected();
    jest.useRealTimers();
  });

  test("stays as it is when the app refuses, and follows the selected variant", async () => {
    const favorite = async () => ({ ok: false, error: { message: "No" } }) as const;
    const { calls, rerender } = await renderMini(<ProductCard product={product} />, {
      actions: { favorite },
    });
    await fireEvent.press(heart());
    expect(heart()).not.toBeSelected();
    expect(calls.at(-1)).toEqual({
      action: "showErrorToast",
      parameters: { message: "An error occurred" },
    });
    await rerender(<ProductCard product={product} selectedProductVariant={{ id: "w", isFavorited: true }} />);
    expect(heart()).toBeSelected();
  });
});
