import { t } from "@/core/i18n/translator";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";

/** The form while it isn't known what can go back. */
export const RequestReturnPlaceholder = () => (
  <VStack
    accessible
    accessibilityLabel={t("OrderManagement.LoadingSkeletonLabel")}
    testID="return-placeholder-container"
    marginHorizontal="screen-margin"
    paddingTop="space-16"
    gap="space-24"
  >
    <PlaceholderBox isText width="80%" height={28} />
    {[0, 1, 2].map((item) => (
      <HStack key={item} testID="return-line-item-placeholder" alignItems="center" gap="space-12">
        <PlaceholderBox width={22} height={22} borderRadius="radius-4" />
        <PlaceholderBox width={64} height={64} borderRadius="radius-8" />
        <VStack flex={1} gap="space-8">
          <PlaceholderBox isText width="60%" height={20} />
          <PlaceholderBox isText width="85%" height={16} />
        </VStack>
        <PlaceholderBox isText width="14%" height={22} />
      </HStack>
    ))}
  </VStack>
);
