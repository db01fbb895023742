/*
 * Shows the sale's products in a sheet: the featured one on top under its own heading, the others
 * below in rows of two. The modal reads the commerce context where it is mounted and provides the
 * same value again inside the sheet, where the list and its cards read it. A press on a card opens
 * the product, attributed to the active sale.
 */
import { Box, Modal, makePairs, ProductCard, Text, useTheme } from "@app/minis-legacy-sdk";
import { ScrollView } from "react-native";
import { CommerceContext, type SaleProduct, useCommerceContext } from "./CommerceProvider";
import { YarrowbyTouchableProduct } from "./YarrowbyTouchableProduct";

interface Props {
  isOpen: boolean;
  onDismiss: () => void;
}

/** What is on sale in the show. */
export function ProductModal({ isOpen, onDismiss }: Props) {
  const commerce = useCommerceContext();
  return (
    <Modal isOpen={isOpen} onDismiss={onDismiss} headerText="Products" maxHeight="90%">
      {/* Sheets are drawn outside the mini's own contexts. */}
      <CommerceContext value={commerce}>
        <ProductList />
      </CommerceContext>
    </Modal>
  );
}

function ProductList() {
  const { type } = useTheme();
  const { products, featuredProductId } = useCommerceContext().commerceState;
  // Undefined when the featured ID is not among the loaded products; then both headings go and the
  // grid holds everything. The filter below compares by identity, which works because this is an
  // element of the same array. Of six products with one featured, five remain: two full rows and a
  // last one whose right half is an empty box, so that its card keeps half the width.
  const featured = products.find(({ id }) => id === featuredProductId);
  return (
    <ScrollView indicatorStyle={type === "dark" ? "white" : "black"}>
      <Box gap="s" padding="s" backgroundColor="backgrounds-regular">
        {featured && (
          <>
            <Heading text="Featured" />
            <Box width="60%">
              <SaleCard product={featured} />
            </Box>
            <Heading text="All" />
          </>
        )}
        {makePairs(products.filter((product) => product !== featured)).map(([left, right]) => (
          <Box key={left.id} flexDirection="row" gap="xs">
            <Box flex={1}>
              <SaleCard product={left} />
            </Box>
            <Box flex={1}>{right && <SaleCard product={right} />}</Box>
          </Box>
        ))}
      </Box>
    </ScrollView>
  );
}

const Heading = ({ text }: { text: string }) => (
  <Text variant="sectionTitle" accessibilityRole="header">
    {text}
  </Text>
);

function SaleCard({ product }: { product: SaleProduct }) {
  // Without an active sale `saleId` is undefined, and the touchable puts in its own default.
  const { rezeId = "", activeSaleId } = useCommerceContext().commerceState;
  return (
    <YarrowbyTouchableProduct product={product} saleId={activeSaleId}>
      <ProductCard product={product} rezeId={rezeId} />
    </YarrowbyTouchableProduct>
  );
}
