import type { ReturnReason } from "@app/schema";
import { textNameOf } from "@/core/format/textNameOf";
import { t } from "@/core/i18n/translator";
import { formatMoneyV2 } from "@/core/money";
import { returnReasons } from "@/features/returns/returnTexts";
import { Box } from "@/shared/components/box/Box";
import { Checkbox } from "@/shared/components/forms/Checkbox";
import { Select } from "@/shared/components/forms/Select";
import { TextField } from "@/shared/components/forms/TextField";
import { LineItemImage } from "@/shared/components/images/LineItemImage";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import type { ReturnWish } from "./RequestReturn";
import type { ReturnableItemFragment } from "./requestReturn.generated";

interface Props {
  item: ReturnableItemFragment;
  /** Absent while it isn't ticked. */
  wish: ReturnWish | undefined;
  showsErrors: boolean;
  /** Gives what has changed, or nothing when the item stays after all. */
  onChange: (wish: Partial<ReturnWish> | undefined) => void;
}

const NOTES_LENGTH = 300;

/** Something that can go back. Once ticked it asks how many and why. */
export function ReturnLineItem({ item: { quantity, lineItem }, wish, showsErrors, onChange }: Props) {
  const { productTitle, variantTitle, image, unitPrice } = lineItem ?? {};
  const { flexDirection, isAccessibleFontScale } = useTextScaleSettings();
  return (
    <VStack gap="space-16">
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
      {wish && (
        <Box gap="space-16">
          {quantity > 1 && (
            <Select
              testID="quantity-select"
              label={t("RequestReturn.RequestReturnQuantityLabel")}
              items={Array.from({ length: quantity }, (_, index) => String(index + 1)).map((count) => ({
                value: count,
                label: count,
              }))}
              selectedValue={String(wish.quantity)}
              onSelectValue={(count) => onChange({ quantity: Number(count) })}
            />
          )}
          <Select
            testID="return-reason-select"
            label={t("RequestReturn.ReturnReasonLabel")}
            items={returnReasons.map((reason) => ({
              value: reason,
              label: t(`RequestReturn.ReturnReasonOptions.${textNameOf(reason)}`),
            }))}
            selectedValue={wish.reason}
            errorMessage={showsErrors && !wish.reason ? t("RequestReturn.ReturnReasonMissing") : undefined}
            onSelectValue={(reason) => onChange({ reason: reason as ReturnReason })}
          />
          <TextField
            testID="return-reason-input"
            label={t("RequestReturn.ReturnNotesLabel")}
            value={wish.notes ?? ""}
            onChangeText={(notes) => onChange({ notes })}
            maxLength={NOTES_LENGTH}
            showTextCount
            includeClearButton="never"
            multiline
          />
        </Box>
      )}
    </VStack>
  );
}
