import { PRODUCT_PAGE_MINIS_UI_EXTENSION_TARGETS } from "@app/minis-legacy-sdk/targets";
import { type ReadonlySignal, signal, useComputed, useSignal, useSignalEffect } from "@preact/signals-react";
import { createContext, type ReactNode, useContext } from "react";
import { useProductDetails } from "@/features/product/context";
import { CorvaneGID } from "@/navigation/links/globalIds";
import type { ExtensionInstance } from "@/shop/minis/extensions/blocks";
import { useMiniExtensionsSignal } from "@/shop/minis/extensions/useMinisExtensions";
import { useMiniAppContext } from "@/shop/minis/useMiniAppContext";

interface ProductDetailsMinis {
  /** What minis draw into the page. */
  minisExtensions: ReadonlySignal<readonly ExtensionInstance[]>;
  /** They are known, or have kept the product waiting for long enough. */
  isReady: ReadonlySignal<boolean>;
}

const ProductDetailsMinisContext = createContext<ProductDetailsMinis>({
  minisExtensions: signal([]),
  isReady: signal(true),
});

export const useProductDetailsMinis = () => useContext(ProductDetailsMinisContext);

/** Milliseconds that what stands below their first place waits for them, from when the product is there. */
const PATIENCE = 1000;

/** Asks for the blocks together with the product. */
export function ProductDetailsMinisProvider({ children }: { children: ReactNode }) {
  const { route, interactive } = useProductDetails();
  const { isRenderedInMini } = useMiniAppContext();
  const { minisExtensions, isKnown } = useMiniExtensionsSignal({
    entityId: CorvaneGID.product(route.value.params?.productId ?? "").URI,
    targets: PRODUCT_PAGE_MINIS_UI_EXTENSION_TARGETS,
    skip: isRenderedInMini,
  });
  const hasWaited = useSignal(false);
  useSignalEffect(() => {
    if (!interactive.value) return;
    const timer = setTimeout(() => {
      hasWaited.value = true;
    }, PATIENCE);
    return () => clearTimeout(timer);
  });
  const isReady = useComputed(() => isKnown.value || hasWaited.value);
  return (
    <ProductDetailsMinisContext value={{ minisExtensions, isReady }}>{children}</ProductDetailsMinisContext>
  );
}
