import { screen, userEvent } from "@testing-library/react-native";
import { useState } from "react";
import { renderLegacyMini } from "@/testing/renderMini";
import { CompactVariantPicker } from "./index";

const productOptions = [{ name: "Size", values: ["S", "M", "L"] }];
const sized = (value: string) => [{ name: "Size", value }];
const variants = ["S", "M", "L"].map((id, index) => ({
  id,
  selectedOptions: sized(id),
  quantityAvailable: 3 - index,
}));

const press = (name: string) => userEvent.press(screen.getByRole("button", { name }));
const size = async (value: string) => {
  await userEvent.press(screen.getByRole("button", { name: /^Size/ }));
  await userEvent.press(screen.getByRole("radio", { name: value }));
};
const shown = () => screen.getByTestId("variant-options-title").props.children;

test("the size that is shown is the one that was added, changed, taken out and added again", async () => {
  const reports: string[] = [];
  function Card() {
    const [chosen, choose] = useState("M");
    return (
      <CompactVariantPicker
        variants={variants}
        productOptions={productOptions}
        // As from another answer: no variant has this very list.
        initialSelectedOptions={sized("M")}
        selectedOptions={sized(chosen)}
        onProductVariantUpdated={(variant, quantity) => {
          reports.push(`${quantity} ${variant?.id}`);
          if (variant) choose(variant.id);
        }}
      />
    );
  }
  await renderLegacyMini(<Card />);
  await press("Add product");
  await press("Done");
  await press("Increment quantity");
  // There is but one L.
  await userEvent.press(screen.getByTestId("variant-options-title"));
  await size("L");
  await press("Done");
  expect(shown()).toBe("L");
  await press("Delete quantity");
  await press("Add product");
  expect(reports).toEqual(["1 M", "2 M", "1 L", "0 L", "1 L"]);

  await size("S");
  await press("Clear all");
  expect(screen.getByRole("button", { name: "Size, L" })).toBeOnTheScreen();
  expect(reports.slice(5)).toEqual(["1 S", "1 L"]);
  await press("Done");
  expect(shown()).toBe("L");
});

test("a product without options is added without a question", async () => {
  const onProductVariantUpdated = jest.fn();
  const selectedOptions = [{ name: "Title", value: "Default Title" }];
  const only = { id: "only", selectedOptions };
  await renderLegacyMini(
    <CompactVariantPicker
      variants={[only]}
      productOptions={[{ name: "Title", values: ["Default Title"] }]}
      selectedOptions={selectedOptions}
      onProductVariantUpdated={onProductVariantUpdated}
    />,
  );
  expect(shown()).toBe("\u00a0");
  await press("Add product");
  expect(screen.queryByText("Select variant")).toBeNull();
  expect(onProductVariantUpdated.mock.calls).toEqual([[only, 1]]);
});
