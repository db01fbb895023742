import { useWindowDimensions } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { t } from "@/core/i18n/translator";
import { useBottomTabBarContext } from "@/navigation/tabs/BottomTabBarContext";
import { Icon } from "@/shared/components/icons/Icon";
import { HEADER_HEIGHT } from "@/shared/components/layout/metrics";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";

const FILTER_BAR_HEIGHT = 40;
const PICTURE_SIZE = 110;

/** A search beside the shopping agent's conversation that has found nothing. Fills the room under the filters. */
export function TabbedSearchEmptyView({ headerHeight = HEADER_HEIGHT + FILTER_BAR_HEIGHT }) {
  const { height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const { tabBarHeight } = useBottomTabBarContext();
  return (
    <VStack
      alignItems="center"
      justifyContent="center"
      gap="space-8"
      paddingHorizontal="screen-margin"
      // Large text makes it higher.
      minHeight={height - top - headerHeight - tabBarHeight}
    >
      <VStack width={PICTURE_SIZE} height={PICTURE_SIZE} alignItems="center" justifyContent="center">
        <Icon name="search" size="xxl" color="text-tertiary" />
      </VStack>
      <Text variant="bodyTitleLarge" textAlign="center">
        {t("AgentScreen.NoResultsFound")}
      </Text>
      <Text variant="bodySmall" color="text-tertiary" textAlign="center">
        {t("AgentScreen.NoResultsFoundDescription")}
      </Text>
    </VStack>
  );
}
