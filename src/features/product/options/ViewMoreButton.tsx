import type { StyleProp, ViewStyle } from "react-native";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";

interface Props {
  /** How many values are not shown. */
  amount: number;
  onViewMore: () => void;
  style?: StyleProp<ViewStyle>;
}

export const ViewMoreButton = ({ amount, onViewMore, style }: Props) => (
  <Touchable onPress={onViewMore} style={style}>
    <Box
      flexGrow={1}
      alignItems="center"
      justifyContent="center"
      padding="space-8"
      borderRadius="radius-max"
      borderWidth={0.5}
      borderColor="border-image"
    >
      <Text variant="buttonSmall" color="text-tertiary" numberOfLines={1}>
        {t("Products.Swatches.ViewMoreCTA", { amount })}
      </Text>
    </Box>
  </Touchable>
);
