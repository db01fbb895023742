import { useRoute } from "@react-navigation/native";
import { GridNavigationProvider } from "./GridNavigationContext";
import { ProductCanvasContainer } from "./ProductCanvasContainer";
import { type CanvasSearch, ProductCanvasProvider } from "./ProductCanvasContext";
import { RegionsProvider } from "./RegionsContext";

/** Products that resemble a search or another product, on a plane to wander about. */
export function ProductCanvasScreen() {
  const { query, seedProductId } = (useRoute().params ?? {}) as Partial<CanvasSearch>;
  return (
    <ProductCanvasProvider value={{ query: query || "", seedProductId: seedProductId || undefined }}>
      <GridNavigationProvider>
        <RegionsProvider>
          <ProductCanvasContainer />
        </RegionsProvider>
      </GridNavigationProvider>
    </ProductCanvasProvider>
  );
}
