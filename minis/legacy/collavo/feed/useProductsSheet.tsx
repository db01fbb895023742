import { Text, useSheet, useTovoActions } from "@app/minis-legacy-sdk";
import { useCallback } from "react";
import { StyleSheet, View } from "react-native";
import type { BoardSummary } from "../board";
import { ProductsBottomSheet } from "./ProductsBottomSheet";

/** Gives what opens a board's products, each of which opens its page in the app. */
export function useProductsSheet() {
  const showSheet = useSheet();
  const { navigateToProduct } = useTovoActions();
  return useCallback(
    ({ title, board_products }: Pick<BoardSummary, "title" | "board_products">) => {
      const Title = () => (
        <View style={styles.header}>
          <Text accessibilityRole="header" numberOfLines={2} style={styles.title}>
            {title}
          </Text>
        </View>
      );
      showSheet(
        (dismiss) => (
          <ProductsBottomSheet
            products={board_products}
            onClosePress={(productId) => {
              dismiss();
              void navigateToProduct({ productId });
            }}
          />
        ),
        { HeaderComponent: Title },
      );
    },
    [showSheet, navigateToProduct],
  );
}

const styles = StyleSheet.create({
  header: { paddingTop: 8 },
  title: { color: "#000000", fontSize: 20, fontWeight: "400", letterSpacing: 0.15, lineHeight: 28 },
});
