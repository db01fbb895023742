import { findProductVariant, isDefined, useMinisParams } from "@app/minis-legacy-sdk";
import { createContext, type ReactNode, useContext, useState } from "react";
import { type ExtensionData, type OfferRecord, readSettings } from "../offers";
import type { BundledLine } from "../price";
import type { BrantelProductsQuery } from "./products.generated";

export type Product = NonNullable<NonNullable<BrantelProductsQuery["reze"]>["productsByIds"][number]>;
export type Variant = NonNullable<Product["defaultVariant"]>;

export interface SelectedVariant extends BundledLine {
  productId: string;
  variantId: string;
}

/** One for each id that was asked for: null where the store has no such product. */
type Entries = readonly (Product | null)[];

const MixNMatchContext = createContext<ReturnType<typeof useBuilderState> | undefined>(undefined);

/** Keeps what the shopper puts together, for the offer that the mini was opened with. */
export function MixNMatchDataProvider({ children }: { children: ReactNode }) {
  const state = useBuilderState();
  return <MixNMatchContext value={state}>{children}</MixNMatchContext>;
}

export function useMixNMatchData() {
  const state = useContext(MixNMatchContext);
  if (!state) throw new Error("useMixNMatchData must be used within a MixNMatchDataProvider");
  return state;
}

const isSame = (one: SelectedVariant, other: SelectedVariant) =>
  one.variantId === other.variantId && one.productGroupId === other.productGroupId;

/** The lines with so many more of one of them, or fewer. */
const changed = (lines: readonly SelectedVariant[], line: SelectedVariant, difference: number) => {
  const known = lines.find((each) => isSame(each, line));
  const next = { ...line, quantity: (known?.quantity ?? 0) + difference };
  const all = known ? lines.map((each) => (each === known ? next : each)) : [...lines, next];
  return all.filter(({ quantity }) => quantity > 0);
};

function useBuilderState() {
  const { extensionData, extensionContext } = useMinisParams();
  const record = extensionContext?.extraData as OfferRecord;
  const [{ offers = [], ...mixNMatchOffersConfig }] = useState(() =>
    readSettings(extensionData as ExtensionData),
  );
  const mixNMatchData = offers.find(({ id }) => id === record.id);

  const [entries, setEntries] = useState<{ readonly [groupId: string]: Entries | undefined }>({});
  const [currVariants, setCurrVariants] = useState<readonly { productId: string; id: string }[]>([]);
  const [selectedVariants, setSelectedVariants] = useState<readonly SelectedVariant[]>([]);
  const [inCart, setInCart] = useState<readonly SelectedVariant[]>([]);

  function getProductsByGroup(groupId: string): Product[];
  /** With the ids that the store has no product for. */
  function getProductsByGroup(groupId: string, isExisting: false): Entries;
  function getProductsByGroup(groupId: string, isExisting = true): Entries {
    const all = entries[groupId] ?? [];
    return isExisting ? all.filter(isDefined) : all;
  }

  return {
    mixNMatchData,
    mixNMatchOffersConfig,
    rezeId: record.rezeId,
    currencyCode: Object.values(entries)
      .flat()
      .find((product) => product?.price)?.price?.currencyCode,
    getProductsByGroup,
    addProductsToList: (added: Entries, groupId: string) =>
      setEntries((before) => ({ ...before, [groupId]: [...(before[groupId] ?? []), ...added] })),

    currVariants,
    shownVariantOf(product: Product) {
      const chosen = currVariants.find(({ productId }) => productId === product.id);
      // One sold-out size would make the whole product look so.
      const start = product.defaultVariant?.availableForSale
        ? undefined
        : product.variants?.nodes.find(({ availableForSale }) => availableForSale);
      return findProductVariant<Variant>(product, (chosen ?? start)?.id);
    },
    showVariant: (productId: string, id: string) =>
      setCurrVariants((before) => [
        ...before.filter((each) => each.productId !== productId),
        { productId, id },
      ]),

    /** What is still to go into the cart. */
    selectedVariants,
    /** What went there before the rest was refused. */
    inCart,
    /** To the shopper both are one bundle. */
    bundle: [...inCart, ...selectedVariants],
    select: (line: SelectedVariant) =>
      setSelectedVariants((before) => {
        const known = before.find((each) => isSame(each, line));
        return changed(before, line, line.quantity - (known?.quantity ?? 0));
      }),
    moveToCart(line: SelectedVariant) {
      setSelectedVariants((before) => changed(before, line, -line.quantity));
      setInCart((before) => changed(before, line, line.quantity));
    },
    startAnew: () => setInCart([]),
  };
}
