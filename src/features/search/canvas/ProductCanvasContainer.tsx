import { useComputed, useSignal } from "@preact/signals-react";
import { PageType } from "@/core/currentPage/pageType";
import { useActions } from "@/core/state/hooks";
import { productPageOf } from "@/features/feed/products/productPageOf";
import type { ProductModel } from "@/features/feed/types";
import { BaseLayout } from "@/navigation/chrome/BaseLayout";
import { useWithoutTabBar } from "@/navigation/tabs/useWithoutTabBar";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useReactivePerformanceMeasurePropsSignal } from "@/observability/screens/usePerformanceMeasureProps";
import { useNavigateToProductPage } from "@/shop/product/useNavigateToProductPage";
import { LoadingCanvas } from "../canvas-card/LoadingCanvas";
import { CanvasBackButton } from "./CanvasBackButton";
import { EmptyState } from "./EmptyState";
import { ProductCanvas } from "./ProductCanvas";
import { type CanvasCell, useProductCanvasContext } from "./ProductCanvasContext";
import { ProductFilter } from "./ProductFilter";
import { ProductsError } from "./ProductsError";
import { RegionBar } from "./RegionBar";
import { useProductCanvasGestures } from "./useProductCanvasGestures";
import { useRegionDetection } from "./useRegionDetection";

const pageType = PageType.DiscoverySearchScreen;

/** A canvas across the whole screen, or what stands in its place. */
export function ProductCanvasContainer() {
  const { grid, error } = useProductCanvasContext();
  useWithoutTabBar();
  return (
    <BaseLayout
      screenName={pageType}
      renderAfterInteraction={false}
      performanceMeasurePropsSignal={useReactivePerformanceMeasurePropsSignal({ interactive: grid, error })}
    >
      <Contents />
    </BaseLayout>
  );
}

function Contents() {
  const { grid, error, search, refetch } = useProductCanvasContext();
  const { goBack } = useTovoNavigation();
  if (grid.value?.length === 0) return <EmptyState query={search.value.query} />;
  if (!grid.value && error.value) return <ProductsError error={error.value} refetch={refetch} />;
  return (
    <>
      {grid.value ? <Canvas grid={grid.value} /> : <LoadingCanvas />}
      <CanvasBackButton onPress={goBack} />
    </>
  );
}

function Canvas({ grid }: { grid: readonly CanvasCell[] }) {
  const { applySearch } = useProductCanvasContext();
  const { navigateToProductPage } = useNavigateToProductPage();
  const { movement, isNavigating, navigateToRegion, ...moving } = useProductCanvasGestures();
  const isMoving = useComputed(() => movement.value !== "still");
  const region = useSignal<string | undefined>(undefined);
  const { send } = useActions(() => ({
    showRegion(name: string | undefined) {
      region.value = name;
    },
    goToRegion(name: string) {
      // Before the canvas has arrived there.
      region.value = name;
      currentRegion.set(name);
      navigateToRegion(name);
    },
    openProduct: ({ item }: { item: ProductModel }) =>
      navigateToProductPage({ ...productPageOf(item), referralPageType: pageType }),
  }));
  const { currentRegion } = useRegionDetection({
    grid,
    isNavigating,
    onRegionChange: send.showRegion,
    ...moving,
  });
  return (
    <>
      <ProductCanvas {...moving} isMoving={isMoving} onProductSelect={send.openProduct} />
      <RegionBar region={region} onSelect={send.goToRegion} />
      <ProductFilter visible={movement.value !== "dragged"} onApplySearch={applySearch} />
    </>
  );
}
