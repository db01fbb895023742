import { ScrollView } from "react-native";
import { t } from "@/core/i18n/translator";
import { useProductDetails } from "@/features/product/context";
import { Box } from "@/shared/components/box/Box";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";

const LINES = 4;
/** Fewer letters fit into the lines on any phone. */
const SHORT = 160;

/** The first lines of what the merchant says; a press shows the rest. */
// TODO(product): the merchant's own layout, the policies of the store and the ways to ask it.
export function ProductDetailsDescription() {
  const { product } = useProductDetails();
  const showSheet = useSheet();
  const text = product.value?.description;
  if (!text) return null;

  const body = (
    <>
      <Text variant="sectionTitle" accessibilityRole="header" marginBottom="space-8">
        {t("Products.Description")}
      </Text>
      <Text color="text-secondary" numberOfLines={LINES}>
        {text}
      </Text>
    </>
  );
  return (
    <Box paddingHorizontal="screen-margin" paddingTop="space-32">
      {text.length < SHORT ? (
        body
      ) : (
        <Touchable
          accessibilityRole="button"
          accessibilityHint={t("Products.DescriptionMore")}
          onPress={() =>
            showSheet(
              () => (
                <ScrollView>
                  <Box paddingHorizontal="screen-margin">
                    <Text color="text-secondary">{text}</Text>
                  </Box>
                </ScrollView>
              ),
              { header: { title: t("Products.Description") } },
            )
          }
        >
          {body}
          <Text variant="bodyLargeBold" marginTop="space-8">
            {t("Products.DescriptionMore")}
          </Text>
        </Touchable>
      )}
    </Box>
  );
}
