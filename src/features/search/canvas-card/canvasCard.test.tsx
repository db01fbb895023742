import { fireEvent, screen } from "@testing-library/react-native";
import { renderNavigation } from "@/testing/renderNavigation";
import { fillProductGrid } from "./fillProductGrid";
import { ProductCanvasCard } from "./ProductCanvasCard";

test("many products keep their order, and too few repeat", () => {
  const many = Array.from({ length: 12 }, (_, index) => index);
  expect(fillProductGrid(many, 9)).toEqual(many.slice(0, 9));
  const few = fillProductGrid(["a", "b", "c"], 9);
  expect(few).toHaveLength(9);
  expect(new Set(few)).toEqual(new Set(["a", "b", "c"]));
  expect(fillProductGrid([], 9)).toEqual([]);
});

test("the card can be loaded again where that failed, and leads to the canvas", async () => {
  let isDown = true;
  const list = {
    __typename: "ProductSearchModuleProductList",
    id: "list",
    products: [
      { __typename: "ShoppingFeedProductCard", product: { __typename: "DiscoveryProduct", id: "1" } },
    ],
  };
  const { navigation } = await renderNavigation(
    <ProductCanvasCard initialProduct={{ title: "Clog", image: "" }} />,
    {
      network: {
        productSearchModular: () =>
          isDown
            ? new Error("Down")
            : { productSearchModular: { __typename: "ProductSearchModularConnection", nodes: [list] } },
      },
    },
  );
  isDown = false;
  await fireEvent.press(await screen.findByText("The products couldn’t be loaded"));
  await fireEvent.press(await screen.findByLabelText("More like Clog"));
  expect(navigation.getCurrentRoute()).toMatchObject({ name: "ProductCanvas", params: { query: "Clog" } });
});
