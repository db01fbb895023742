import type { ReturnReason } from "@app/schema";
import { textNameOf } from "@/core/format/textNameOf";
import { t } from "@/core/i18n/translator";
import { returnReasons } from "@/features/orders/returns/returnTexts";
import { Select } from "@/shared/components/forms/Select";
import { TextField } from "@/shared/components/forms/TextField";
import { VStack } from "@/shared/components/layout/Stack";
import type { ReturnWish } from "./useReturnWishes";

interface Props {
  wish: ReturnWish;
  maxQuantity: number;
  showsErrors: boolean;
  onUpdateInfo: (change: Partial<ReturnWish>) => void;
}

const NOTES_LENGTH = 300;

/** Asks how many go back, and why. */
export const ReturnReasonInput = ({ wish, maxQuantity, showsErrors, onUpdateInfo }: Props) => (
  <VStack gap="space-16" paddingTop="space-16">
    <Select
      testID="quantity-select"
      label={t("RequestReturn.RequestReturnQuantityLabel")}
      items={Array.from({ length: maxQuantity }, (_, index) => String(index + 1)).map((count) => ({
        value: count,
        label: count,
      }))}
      selectedValue={String(wish.quantity)}
      onSelectValue={(count) => onUpdateInfo({ quantity: Number(count) })}
    />
    <Select
      testID="return-reason-select"
      label={t("RequestReturn.ReturnReasonLabel")}
      items={returnReasons.map((reason) => ({
        value: reason,
        label: t(`RequestReturn.ReturnReasonOptions.${textNameOf(reason)}`),
      }))}
      selectedValue={wish.reason}
      errorMessage={showsErrors && !wish.reason ? t("RequestReturn.ReturnReasonMissing") : undefined}
      onSelectValue={(reason) => onUpdateInfo({ reason: reason as ReturnReason })}
    />
    <TextField
      testID="return-reason-input"
      label={t("RequestReturn.ReturnNotesLabel")}
      value={wish.notes ?? ""}
      onChangeText={(notes) => onUpdateInfo({ notes })}
      maxLength={NOTES_LENGTH}
      showTextCount
      includeClearButton="never"
      multiline
    />
  </VStack>
);
