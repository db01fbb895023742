import { computed, useSignal } from "@preact/signals-react";
import { createContext, type ReactNode, useContext } from "react";
import { filterDefined } from "@/core/lib/defined";
import { useConst } from "@/core/state/hooks";
import { toProduct } from "@/features/feed/products/toProduct";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import { CARD_WIDTH, type Point } from "./geometry";
import { ProductCanvasDocument, type ProductCanvasQuery } from "./productCanvas.generated";

/** What the products on a canvas resemble. */
export interface CanvasSearch {
  query: string;
  seedProductId?: string;
}

/** The middle of the canvas is 0, 0; x grows to the right and y downwards. */
export interface CanvasCell extends Point {
  productId?: string;
  regions: readonly string[];
  /** It is the middle of its regions. */
  isCenter: boolean;
}

type ServerCell = NonNullable<ProductCanvasQuery["productCanvas"]>["cells"][number];

const cellOf = ({ x, y, product, regions, isCenter }: ServerCell): CanvasCell => ({
  x,
  y,
  productId: product?.id,
  regions: regions ?? [],
  isCenter: isCenter ?? false,
});

function useCanvas(firstSearch: CanvasSearch) {
  const search = useSignal(firstSearch);
  const answer = useQuerySignal(ProductCanvasDocument, {
    variables: search.value,
    // While one search follows another there is no grid, so that each gets a canvas of its own.
    fetchPolicy: "network-only",
    useDefaultErrorHandling: false,
  });
  return useConst(() => {
    const cells = computed(() => answer.data.value && (answer.data.value.productCanvas?.cells ?? []));
    return {
      search: computed(() => search.value),
      applySearch(next: CanvasSearch) {
        search.value = next;
      },
      /** Absent until it is known. */
      grid: computed(() => cells.value?.map(cellOf)),
      products: computed(() => {
        const products = filterDefined((cells.value ?? []).map(({ product }) => product));
        return new Map(
          products.map((product) => [
            product.id,
            // The card has no room for a price beneath the picture.
            toProduct({ product, imageWidth: CARD_WIDTH, badgeOptions: { hasMetadata: false } }),
          ]),
        );
      }),
      error: answer.error,
      /** Its outcome shows in the other values. */
      refetch: () => void answer.refetch().catch(() => undefined),
    };
  });
}

const ProductCanvasContext = createContext<ReturnType<typeof useCanvas> | null>(null);

/** The products around a search. `value` is the first one; the user can go on to others. */
export const ProductCanvasProvider = ({ value, children }: { value: CanvasSearch; children: ReactNode }) => (
  <ProductCanvasContext value={useCanvas(value)}>{children}</ProductCanvasContext>
);

export function useProductCanvasContext() {
  const canvas = useContext(ProductCanvasContext);
  if (!canvas) throw new Error("useProductCanvasContext must be used within a ProductCanvasProvider");
  return canvas;
}
