import { chunk } from "es-toolkit/array/chunk";
import { useMemo } from "react";
import { StyleSheet } from "react-native";
import { t } from "@/core/i18n/translator";
import type { ProductModel } from "@/features/feed/types";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import { Box } from "@/shared/components/box/Box";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import { ProductImage } from "@/shared/components/images/ProductImage";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { productSearchModularDocument } from "../modular/search.generated";
import { toSearchModules } from "../modular/searchModules";
import { CanvasGradient } from "./CanvasGradient";
import { fillProductGrid } from "./fillProductGrid";
import { LoadingCanvas } from "./LoadingCanvas";

/** `image` is an address, or empty. */
type Props = { initialQuery: string } | { initialProduct: { title: string; image: string } };

const ITEMS_PER_ROW = 3;
const CELLS = 9;
/** Of a picture, in points. */
const PICTURE_WIDTH = 120;
/** Large text needs more. */
const GRADIENT_HEIGHT = 136;

/** Shows some products for a search, or like another product, and leads to a canvas of them. */
export function ProductCanvasCard(props: Props) {
  const { title: query, image } =
    "initialProduct" in props ? props.initialProduct : { title: props.initialQuery, image: "" };
  const navigation = useTovoNavigation();
  const { scaledDimension } = useTextScaleSettings();
  const { products, error, refetch } = useProducts(query);
  const cells = useMemo(() => products && fillProductGrid(products, CELLS), [products]);

  if (cells?.length === 0) return null;
  return (
    <Touchable
      accessibilityLabel={
        error ? t("ErrorScreen.GenericA11yCTA") : t("ProductCanvas.Card.A11yLabel", { query })
      }
      onPress={error ? refetch : () => navigation.navigate("ProductCanvas", { query })}
    >
      <Box aspectRatio={1} borderRadius="radius-20" overflow="hidden" backgroundColor="bg-fill-fixed-dark">
        {error ? <Failure /> : <Cells products={cells} />}
        {!error && <CanvasGradient alignBottom inverted height={scaledDimension(GRADIENT_HEIGHT)} />}
        {!error && <QueryBar query={query} image={image} />}
        {!error && !cells && <LoadingCanvas />}
      </Box>
    </Touchable>
  );
}

/** Absent until they are known. */
function useProducts(query: string) {
  const answer = useQuerySignal(productSearchModularDocument, {
    // Another number than that of a list of results, whose pages it would take away.
    variables: { query, includeTovoCashOfferMerchants: true, first: CELLS },
    fetchPolicy: "cache-and-network",
    useDefaultErrorHandling: false,
  });
  const data = answer.data.value;
  const products = useMemo(() => {
    const layout = {
      cardWidth: PICTURE_WIDTH,
      thumbnailCardWidth: PICTURE_WIDTH,
      fullCardWidth: PICTURE_WIDTH,
      showsStores: false,
    };
    return (
      data &&
      toSearchModules(data.productSearchModular?.nodes ?? [], layout).flatMap((row) =>
        row.type === "ProductRow" ? row.products : [],
      )
    );
  }, [data]);
  return {
    products,
    error: products ? undefined : answer.error.value,
    refetch: () => void answer.refetch().catch(() => undefined),
  };
}

const Cells = ({
  products = Array.from({ length: CELLS }),
}: {
  products?: readonly (ProductModel | undefined)[];
}) => (
  <VStack gap="space-6" style={StyleSheet.absoluteFill}>
    {chunk(products, ITEMS_PER_ROW).map((row, y) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: products repeat, and each cell stays where it is.
      <HStack key={y} flex={1} gap="space-6">
        {row.map((product, x) => (
          <Box
            // biome-ignore lint/suspicious/noArrayIndexKey: as above.
            key={x}
            flex={1}
            overflow="hidden"
            borderWidth={6}
            borderColor="bg-fill-fixed-light"
            borderRadius="radius-20"
            backgroundColor={product ? "bg-fill-fixed-light" : "bg-fill-placeholder"}
          >
            {product && (
              <ProductImage
                uri={product.image?.url}
                thumbhash={product.image?.thumbhash}
                style={{ height: "100%" }}
              />
            )}
          </Box>
        ))}
      </HStack>
    ))}
  </VStack>
);

const QueryBar = ({ query, image }: { query: string; image: string }) => (
  <HStack
    position="absolute"
    left={0}
    bottom={0}
    maxWidth="100%"
    zIndex={101}
    alignItems="center"
    gap="space-12"
    padding="space-16"
  >
    {!!image && <FastImageBox source={{ uri: image }} width={44} height={44} borderRadius="radius-8" />}
    <VStack flexShrink={1}>
      <Text variant="caption" color="text-fixed-light">
        {t("ProductCanvas.Card.Title")}
      </Text>
      <Text variant="bodyTitleLarge" color="text-fixed-light" numberOfLines={1}>
        {query}
      </Text>
    </VStack>
  </HStack>
);

const Failure = () => (
  <Box style={StyleSheet.absoluteFill} alignItems="center" justifyContent="center">
    <VStack
      width="80%"
      height="80%"
      alignItems="center"
      justifyContent="center"
      gap="space-8"
      padding="space-16"
      borderRadius="radius-8"
      backgroundColor="bg-fill-critical"
    >
      <Text variant="subtitle" color="text-fixed-light" textAlign="center">
        {t("ProductCanvas.Error.Title")}
      </Text>
      <Text variant="bodyTitleLarge" color="text-fixed-light" textDecorationLine="underline">
        {t("ErrorScreen.GenericCTA")}
      </Text>
    </VStack>
  </Box>
);
