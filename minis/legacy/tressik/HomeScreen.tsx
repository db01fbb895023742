import { Modal, SafeAreaView, useTovoActions } from "@app/minis-legacy-sdk";
import { useEffect, useState } from "react";
import { Gallery } from "./Gallery";
import { ProductsBottomSheet, type SheetItem } from "./ProductsBottomSheet";
import { RezeHeader } from "./RezeHeader";
import { useStartupParams } from "./useStartupParams";

/** Shoppers' photos of what a store sells, to buy from. */
export function HomeScreen() {
  const { apiKey, albumPhotoId, rezeId } = useStartupParams();
  const { showErrorScreen } = useTovoActions();
  const [sheetItem, setSheetItem] = useState<SheetItem>();
  const isComplete = Boolean(apiKey && albumPhotoId && rezeId);

  useEffect(() => {
    if (isComplete) return;
    const message = "We can't display this gallery right now. Please contact the reze owner.";
    void showErrorScreen({ message });
  }, [isComplete, showErrorScreen]);

  if (!apiKey || !albumPhotoId || !rezeId) return null;
  return (
    <SafeAreaView style={{ flex: 1, backgroundColor: "black" }}>
      <Gallery
        apiKey={apiKey}
        albumPhotoId={albumPhotoId}
        rezeId={rezeId}
        setItemForProductsSheet={setSheetItem}
      />
      <RezeHeader rezeId={rezeId} />
      <Modal headerText="Products" isOpen={!!sheetItem} onDismiss={() => setSheetItem(undefined)}>
        {sheetItem && <ProductsBottomSheet item={sheetItem} rezeId={rezeId} />}
      </Modal>
    </SafeAreaView>
  );
}
