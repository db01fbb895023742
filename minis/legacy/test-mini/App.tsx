/*
 * Shows two buttons that hand the same discount code to the app, one by opening a product's page
 * and one by buying a variant of it. The press handlers don't wait for the outcome, so nothing on
 * this screen changes afterwards.
 */
import { Box, Button, SafeAreaView, Text, useTovoActions } from "@app/minis-legacy-sdk";
import { StatusBar } from "react-native";

const productId = "gid://corvane/Product/7632803594495";
/**
 * Only buyProducts gets the variant, as part of an item; navigateToProduct gets the product alone.
 */
const productVariantId = "gid://corvane/ProductVariant/44139999789311";
const discountCode = "TEST10";

/** Tries the ways from a mini into the app. */
export function App() {
  const { navigateToProduct, buyProducts } = useTovoActions();
  return (
    <Box flex={1} backgroundColor="backgrounds-regular">
      <StatusBar barStyle="dark-content" />
      <SafeAreaView style={{ flex: 1, justifyContent: "center", paddingHorizontal: 16 }}>
        <Text variant="sectionTitle" marginBottom="xs">
          Tovo Actions with discount codes
        </Text>
        <Box marginBottom="xs">
          <Button
            text="navigateToProduct() with a discount code"
            onPress={() => void navigateToProduct({ productId, discountCode })}
          />
        </Box>
        <Box marginBottom="xs">
          <Button
            text="buyProducts() with a discount code"
            onPress={() => void buyProducts({ items: [{ productId, productVariantId }], discountCode })}
          />
        </Box>
      </SafeAreaView>
    </Box>
  );
}
