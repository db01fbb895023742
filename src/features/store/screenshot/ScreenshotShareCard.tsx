import { t } from "@/core/i18n/translator";
import { Button } from "@/shared/components/buttons/Button";
import { Icon } from "@/shared/components/icons/Icon";
import { VStack } from "@/shared/components/layout/Stack";
import { MerchantContent, type MerchantContentProps } from "./MerchantContent";
import { ProductContent, type ProductContentProps } from "./ProductContent";

type Props = { onPress: () => void } & (
  | ProductContentProps
  | (MerchantContentProps & { product?: undefined })
);

/** Offers to share the store or the product that the user has taken a picture of. */
export const ScreenshotShareCard = ({ onPress, ...shared }: Props) => (
  <VStack testID="SCREENSHOT_SHARE_CARD" marginHorizontal="screen-margin" marginBottom="screen-margin">
    {shared.product ? <ProductContent {...shared} /> : <MerchantContent {...shared} />}
    <Button
      testID="SHARE_BUTTON"
      variant="secondary"
      size="l"
      text={t("ShareOnScreenshotCard.Share")}
      accessibilityLabel={t("ShareOnScreenshotCard.ShareA11y")}
      icon={<Icon name="native-share" color="text-inverse" />}
      iconMargin="space-4"
      containerStyle={{ marginTop: 28 }}
      onPress={onPress}
    />
  </VStack>
);
