import { t } from "@/core/i18n/translator";
import type { ProductDropFragment } from "@/features/product/drops/productDrop.generated";
import { Button } from "@/shared/components/buttons/Button";

interface Props {
  productDrop: ProductDropFragment;
  rezeName: string;
  onPress?: () => void;
  /** Absent for a store without a privacy policy. */
  onPressPrivacy?: () => void;
  disabled?: boolean;
  loading?: boolean;
}

/** The first step into a drop. */
// TODO(product): whether the store may write to the buyer, and the report of the press.
export const DropEnterButton = ({ productDrop, onPress, disabled, loading }: Props) => (
  <Button
    testID="DROP_ENTER_BUTTON"
    variant="secondary"
    text={productDrop.displayCustomizations?.enterTheDropLabel || t("Products.Drops.EnterDropButton.Text")}
    accessibilityLabel={t("Products.Drops.EnterDropButton.Text")}
    disabled={disabled}
    loading={loading}
    onPress={onPress}
  />
);
