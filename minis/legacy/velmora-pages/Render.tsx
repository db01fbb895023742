/*
 * Offers the bundle's products in a carousel and writes what is chosen onto the line item. The
 * extension's data is prepared once per input, each change in the carousel updates the selection,
 * and from that follow both the title and the attribute that is sent.
 */
import { filterDefined, useTovoActions } from "@app/minis-legacy-sdk";
import { BundleProductsQuantityCarousel, type BundleVariant } from "@app/minis-legacy-sdk/blocks";
import { useEffect, useMemo, useRef, useState } from "react";
import { type ExtensionData, prepareExtensionData } from "./prepareExtensionData";
import { useBundleTitle } from "./useBundleTitle";

/** By position. The first three have their place from the start, later ones follow as they were first chosen. */
type Selection = ReadonlyMap<number, BundleVariant | undefined>;
const nothingChosen: Selection = new Map([0, 1, 2].map((position) => [position, undefined]));

/** On a product's page: others that cost less together with it. */
export function Render({ extensionData }: { extensionData: ExtensionData }) {
  const { updateLineItemAttributes } = useTovoActions();
  const { products, rezeId, bundleConfig } = useMemo(
    () => prepareExtensionData(extensionData),
    [extensionData],
  );
  const [selection, setSelection] = useState(nothingChosen);
  // A map keeps the place of a key that is set again. Choosing positions 4, 3 and 0 therefore
  // yields 0, 4, 3, since 0 was there from the start.
  const chosen = filterDefined([...selection.values()]);
  const title = useBundleTitle({ bundleConfig, selectedProductsCount: chosen.length });

  const chosenIds = chosen.map(({ id }) => id).join();
  const attachedIds = useRef("");
  useEffect(() => {
    // The effect runs after every render, so this comparison is what keeps it from sending the
    // same choice twice. Nothing is sent at the start, as no ids join to the empty text, but
    // clearing a choice sends an empty list.
    if (chosenIds === attachedIds.current) return;
    attachedIds.current = chosenIds;
    const value = JSON.stringify(chosen.map(({ id, price }) => ({ id, price: Number(price?.amount) })));
    void updateLineItemAttributes({ lineItemAttributes: [{ key: "_velmora_tovo_mini_bundle", value }] });
  });

  if (products.length === 0) return null;
  return (
    <BundleProductsQuantityCarousel
      products={products}
      rezeId={rezeId}
      title={title}
      maxQuantity={1}
      onProductVariantUpdated={(variant, quantity, position) =>
        setSelection((before) => new Map(before).set(position, quantity > 0 ? variant : undefined))
      }
    />
  );
}
