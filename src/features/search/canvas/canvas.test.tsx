import { act, fireEvent, screen } from "@testing-library/react-native";
import { renderNavigation } from "@/testing/renderNavigation";

interface Cell {
  x: number;
  y?: number;
  title: string;
  region?: string;
  isCenter?: boolean;
}

const answer = (...cells: Cell[]) => ({
  productCanvas: {
    __typename: "ProductCanvas",
    cells: cells.map(({ x, y = 0, title, region, isCenter = false }) => ({
      __typename: "ProductCanvasCell",
      x,
      y,
      isCenter,
      regions: region ? ["", region] : null,
      product: { __typename: "DiscoveryProduct", id: title, title },
    })),
  },
});

async function open(network: (variables: { query: string; seedProductId?: string }) => unknown, params = {}) {
  const { navigation } = await renderNavigation(undefined, { network: { ProductCanvas: network } });
  await act(async () => navigation.push("ProductCanvas", { query: "boots", seedProductId: "", ...params }));
  return navigation;
}

const boots = answer(
  { x: 0, title: "Boot", region: "Shoes", isCenter: true },
  { x: 1, title: "Clog", region: "Shoes" },
  { x: 9, title: "Scarf", region: "Clothes", isCenter: true },
  { x: 2, title: "Mug", region: "Lost" },
);

test("another search starts from its words alone, and shows its own products where the old ones were", async () => {
  const asked: unknown[] = [];
  await open(
    (variables) => {
      asked.push(variables);
      return variables.query === "boots" ? boots : answer({ x: 0, title: "Lamp" });
    },
    { seedProductId: "7" },
  );
  await screen.findByLabelText("Boot");
  // Not to the one without a middle.
  expect(screen.getAllByRole("radio")).toHaveLength(2);
  await fireEvent.press(screen.getByRole("button", { name: "Search" }));
  const input = screen.getByLabelText("Search Products");
  await fireEvent.changeText(input, "  ");
  await fireEvent(input, "submitEditing");
  expect(asked).toHaveLength(1);
  await fireEvent.changeText(input, " lamps ");
  await fireEvent.press(screen.getByRole("button", { name: "Submit keyword" }));
  await screen.findByLabelText("Lamp");
  expect(screen.queryByLabelText("Boot")).toBeNull();
  expect(asked).toEqual([{ query: "boots", seedProductId: "7" }, { query: "lamps" }]);
});

test("a canvas that fails can be tried again, and one without products be left", async () => {
  let isDown = true;
  const navigation = await open(() => {
    if (isDown) return new Error("No canvas today");
    return answer();
  });
  await screen.findByText("No canvas today");
  isDown = false;
  await fireEvent.press(screen.getByText("Try again"));
  await screen.findByText("There are no products like “boots” yet.");
  await fireEvent.press(screen.getByText("Close"));
  expect(navigation.getCurrentRoute()?.name).toBe("Home.Index");
});
