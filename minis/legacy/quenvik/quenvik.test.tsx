import type { ActionResult, LegacyTovoActions } from "@app/minis-platform";
import { screen, userEvent } from "@testing-library/react-native";
import { renderLegacyMini } from "@/testing/renderMini";
import { Render } from "./Render";

type Line = Parameters<LegacyTovoActions["updateLineItemAttributes"]>[0];

const json = (...lists: unknown[]) => ({ value: JSON.stringify({ first: lists[0], second: "not read" }) });
const colour = { optionName: "Colour", optionValues: " Red , Blue", optionInventories: "0,5" };
const size = { optionName: "Size", optionValues: "M,L", optionInventories: "many," };
const none = { optionName: "Lid", optionValues: "Oak", optionInventories: "0" };

/** What the cart's line carries by now. */
async function attributesFor(product: object) {
  const updateLineItemAttributes = jest.fn<ActionResult, [Line]>(() => ({ ok: true, data: null }));
  await renderLegacyMini(<Render extensionData={{ product }} />, {
    actions: { updateLineItemAttributes: async (line) => updateLineItemAttributes(line) },
  });
  return () =>
    updateLineItemAttributes.mock.lastCall?.[0].lineItemAttributes.map(({ key, value }) => `${key}=${value}`);
}

test.each([
  ["parts of which all can be had", [colour, size], undefined, ["Colour=Blue", "Size=M", "Blue <> M"]],
  ["parts that belong together", [colour, size], [["", ""]], ["Colour=Blue", "Size=M", "Blue ++ M"]],
  ["a part that is sold out", [colour, none], undefined, ["Colour=", "Lid=", " <> "]],
  ["no parts", [], undefined, [""]],
])("the line carries the choice for %s", async (_, parts, groups, expected) => {
  const attributes = await attributesFor({
    variantOptions: json(parts),
    variantOptionsV2: groups && json(groups),
  });
  expect(attributes()).toEqual([...expected.slice(0, -1), `_bundle_selection=${expected.at(-1)}`]);
});

test("another choice reaches the line", async () => {
  const attributes = await attributesFor({ variantOptions: json([colour, size]) });
  await userEvent.press(screen.getByText("Size"));
  await userEvent.press(screen.getByText("L"));
  expect(attributes()).toEqual(["Colour=Blue", "Size=L", "_bundle_selection=Blue <> L"]);
});

test.each([
  ["no settings", {}],
  ["settings that are no JSON", { variantOptions: { value: "{" } }],
  ["settings of another form", { variantOptions: json("Red, Blue") }],
  ["groups that can't be read", { variantOptions: json([size]), variantOptionsV2: { value: "M" } }],
])("with %s the page is as if there were no bundle", async (_, product) => {
  const attributes = await attributesFor(product);
  expect(attributes()).toBeUndefined();
  expect(screen.queryByText("What's included")).toBeNull();
});
