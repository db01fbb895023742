import { Easing } from "react-native-reanimated";
import { formatMoneyV2 } from "@/core/money";
import { Box } from "@/shared/components/box/Box";
import { Checkbox } from "@/shared/components/forms/Checkbox";
import { LineItemImage } from "@/shared/components/images/LineItemImage";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { ReturnReasonInput } from "./ReturnReasonInput";
import type { ReturnableItemFragment } from "./requestReturn.generated";
import { Unfolding } from "./Unfolding";
import type { ReturnWish } from "./useReturnWishes";

interface Props {
  item: ReturnableItemFragment;
  /** Absent while it isn't ticked. */
  wish: ReturnWish | undefined;
  showsErrors: boolean;
  /** Gives what has changed, or nothing when the item stays after all. */
  onChange: (wish: Partial<ReturnWish> | undefined) => void;
}

const UNFOLDING = { duration: 320, easing: Easing.out(Easing.exp) };

/** Something that can go back. Once ticked it asks how many and why. */
export function ReturnLineItem({ item: { quantity, lineItem }, wish, showsErrors, onChange }: Props) {
  const { productTitle, variantTitle, image, unitPrice } = lineItem ?? {};
  const { flexDirection, isAccessibleFontScale } = useTextScaleSettings();
  return (
    <Box>
      <Checkbox
        checked={!!wish}
        onChange={(isWanted) => onChange(isWanted ? {} : undefined)}
        label={[productTitle, variantTitle].filter(Boolean).join(", ")}
        CustomLabel={
          // Below each other where the text is very large.
          <Box
            flex={1}
            flexDirection={flexDirection}
            gap="space-12"
            alignItems={isAccessibleFontScale ? "flex-start" : "center"}
            marginLeft="space-12"
          >
            <LineItemImage image={image} imageSize={64} />
            <VStack flex={isAccessibleFontScale ? undefined : 1}>
              <Text variant="bodyTitleSmall">{productTitle}</Text>
              {!!variantTitle && (
                <Text variant="bodySmall" color="text-secondary">
                  {variantTitle}
                </Text>
              )}
            </VStack>
            <Text variant="bodySmall">{formatMoneyV2(unitPrice)}</Text>
          </Box>
        }
      />
      <Unfolding isOpen={!!wish} animation={UNFOLDING}>
        {wish && (
          <ReturnReasonInput
            wish={wish}
            maxQuantity={quantity}
            showsErrors={showsErrors}
            onUpdateInfo={onChange}
          />
        )}
      </Unfolding>
    </Box>
  );
}
