/*
 * Puts BundleSelector under a small parent that keeps the items in state, hands each change back
 * to it and notes the titles chosen in each call. The tests read that record to see that the first
 * choices come in one call and the later ones from presses. The last table asks shouldShowImages
 * directly, without a render.
 */
import { screen, userEvent } from "@testing-library/react-native";
import { useState } from "react";
import { renderLegacyMini } from "@/testing/renderMini";
import { BundleSelector, type BundleSelectorItem, type BundleSelectorOptionAvailability } from "./index";
import { shouldShowImages } from "./selection";

/**
 * Nothing is selected yet, so the first choice is left to the selector.
 */
const part = (
  title: string,
  options: { readonly [title: string]: BundleSelectorOptionAvailability },
): BundleSelectorItem => ({
  title,
  options: Object.entries(options).map(([name, availability]) => ({
    title: name,
    availability,
    selected: false,
  })),
});
/**
 * Red stands first but is sold out, so the first choice must pass over it to Blue.
 */
const shirt = part("Shirt", { Red: "SoldOut", Blue: "Available", Green: "Available" });
const shoes = part("Shoes", { 41: "Available" });

async function renderBundle(initialItems: BundleSelectorItem[]) {
  const chosen: string[] = [];
  function Bundle() {
    const [items, setItems] = useState(initialItems);
    const change = (next: BundleSelectorItem[]) => {
      const selected = next.flatMap(({ options }) => options.filter((option) => option.selected));
      // One entry for each call, in the order of the parts: "Blue 41".
      chosen.push(selected.map(({ title }) => title).join(" "));
      setItems(next);
    };
    return <BundleSelector items={items} onChange={change} />;
  }
  await renderLegacyMini(<Bundle />);
  return chosen;
}

test("the first choice is made once for all parts, the next ones by the shopper", async () => {
  const chosen = await renderBundle([shirt, shoes]);
  expect(chosen).toEqual(["Blue 41"]);
  // A single option leaves nothing to choose, so the row is disabled.
  expect(screen.getByRole("button", { name: /Shoes/ })).toBeDisabled();
  await userEvent.press(screen.getByRole("button", { name: /Shirt/ }));
  // A press on the sold-out option must leave no entry, and the record below has none between Blue
  // and Green.
  await userEvent.press(screen.getByRole("radio", { name: "Red, Unavailable" }));
  await userEvent.press(screen.getByRole("radio", { name: "Green" }));
  expect(chosen).toEqual(["Blue 41", "Green 41"]);
});

test("nothing is chosen for a bundle with a part that can't be had", async () => {
  // The shoes could be chosen, but as the hat can't, there is no call at all, not even for the
  // shoes.
  expect(await renderBundle([shoes, part("Hat", { One: "SoldOut" })])).toEqual([]);
});

const pictured = (...urls: (string | undefined)[]): BundleSelectorItem => ({
  title: "Shirt",
  options: urls.map((imageUrl, index) => ({
    title: String(index),
    imageUrl,
    availability: "Available",
    selected: index === 0,
  })),
});
// An empty list counts as true here; the selector checks the length itself. One option with a
// plain http address or with no picture is enough for false, and the shoes have neither a picture
// nor a choice.
test.each([
  [[], true],
  [[pictured("https://a.example/1", "https://a.example/2")], true],
  [[pictured("https://a.example/1", "http://a.example/2")], false],
  [[pictured("https://a.example/1", undefined)], false],
  [[shoes], false],
])("pictures of %j are shown: %p", (items, expected) => {
  expect(shouldShowImages(items)).toBe(expected);
});
