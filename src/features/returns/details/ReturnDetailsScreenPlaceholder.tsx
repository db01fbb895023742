import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";

export const ReturnDetailsScreenPlaceholder = () => (
  <Box
    accessible
    accessibilityLabel={t("OrderManagement.LoadingSkeletonLabel")}
    marginHorizontal="screen-margin"
    gap="space-16"
  >
    <Box gap="space-8">
      <PlaceholderBox isText width="40%" height={14} />
      <PlaceholderBox isText width="60%" height={24} />
      <PlaceholderBox isText height={16} />
      <PlaceholderBox isText width="34%" height={14} />
    </Box>
    <PlaceholderBox height={68} borderRadius="radius-20" />
    <PlaceholderBox height={420} borderRadius="radius-20" />
    <PlaceholderBox height={218} borderRadius="radius-20" />
  </Box>
);
