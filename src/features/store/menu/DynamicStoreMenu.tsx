import { ScrollView } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useStoreScreenColors } from "@/features/store/colors/context";
import { useShareInfo } from "@/features/store/overflow/useShareInfo";
import { DataLoadErrorView } from "@/features/store/page/DataLoadErrorView";
import { BottomTabBarBackgroundColorSetter } from "@/navigation/tabs/BottomTabBarBackgroundColorSetter";
import { useBottomTabBarContext } from "@/navigation/tabs/BottomTabBarContext";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import { PerformanceMeasureViewSignal } from "@/observability/screens/PerformanceMeasureView";
import { useReactivePerformanceMeasurePropsSignal } from "@/observability/screens/usePerformanceMeasureProps";
import { MerchantAvatar } from "@/shared/components/avatar/MerchantAvatar";
import { Box } from "@/shared/components/box/Box";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { Spacing } from "@/shared/components/theme/sizes";
import { CollectionsGrid } from "./CollectionsGrid";
import { ContactCard } from "./ContactCard";
import { DynamicStoreMenuPlaceholder } from "./DynamicStoreMenuPlaceholder";
import { MENU_HEADER_HEIGHT, MenuHeader } from "./MenuHeader";
import { PoliciesCard } from "./PoliciesCard";
import { ReportCard } from "./ReportCard";
import { ReviewsCard } from "./ReviewsCard";
import { StoreOrdersCard } from "./StoreOrdersCard";
import { StoreMenuDocument, type StoreMenuRezeFragment } from "./storeMenu.generated";
import { VisitOnlineStoreCard } from "./VisitOnlineStoreCard";

export function DynamicStoreMenu({ rezeId }: { rezeId: string }) {
  const { top, bottom } = useSafeAreaInsets();
  const { tabBarHeight } = useBottomTabBarContext();
  const backgroundColor = useStoreScreenColors().adjustedBackgroundColor.value;
  const navigation = useTovoNavigation();
  const menu = useQuerySignal(StoreMenuDocument, {
    variables: { rezeId },
    fetchPolicy: "cache-and-network",
    useDefaultErrorHandling: false,
  });
  const measured = useReactivePerformanceMeasurePropsSignal(menu);
  const reze = menu.data.value?.reze;
  const isWithoutStore = !reze && (!!menu.error.value || !!menu.data.value);
  const { shareInfo } = useShareInfo({ store: reze });
  return (
    <PerformanceMeasureViewSignal performanceMeasureProps={measured}>
      <Box flex={1} style={{ backgroundColor }} testID="STORE_MENU">
        {backgroundColor && <BottomTabBarBackgroundColorSetter backgroundColor={backgroundColor} />}
        <ScrollView
          contentContainerStyle={{
            flexGrow: 1,
            paddingTop: top + MENU_HEADER_HEIGHT,
            paddingHorizontal: Spacing["screen-margin"],
            paddingBottom: Math.max(bottom, tabBarHeight) + Spacing["space-24"],
          }}
        >
          {reze && <Contents reze={reze} />}
          {!reze && !isWithoutStore && <DynamicStoreMenuPlaceholder />}
          {isWithoutStore && (
            <Box flex={1} justifyContent="center">
              <DataLoadErrorView onPress={() => void menu.refetch().catch(() => undefined)} />
            </Box>
          )}
        </ScrollView>
        <Box position="absolute" top={0} left={0} right={0} pointerEvents="box-none">
          <MenuHeader onClose={() => navigation.goBack()} onShare={shareInfo?.onPress} />
        </Box>
      </Box>
    </PerformanceMeasureViewSignal>
  );
}

function Contents({ reze }: { reze: StoreMenuRezeFragment }) {
  const { id, name, websiteUrl, referral, visualTheme, navigationItems, policies, contacts } = reze;
  return (
    <VStack gap="space-20" marginTop="space-8">
      <VStack gap="space-12">
        <MerchantAvatar image={visualTheme?.logoImage} rezeName={name} />
        <VStack gap="space-4">
          <Text variant="headerBold" accessibilityRole="header">
            {name}
          </Text>
          {visualTheme?.description && <Text variant="bodySmall">{visualTheme.description}</Text>}
        </VStack>
      </VStack>
      <CollectionsGrid rezeId={id} navigationItems={navigationItems} />
      <ReviewsCard rezeId={id} reviews={reze.productReviews?.nodes} />
      <PoliciesCard rezeId={id} policies={policies} />
      <ContactCard contacts={contacts} />
      <StoreOrdersCard rezeId={id} storeEligible={!reze.ineligible} />
      <VisitOnlineStoreCard
        rezeId={id}
        rezeName={name}
        websiteUrl={websiteUrl}
        isReferral={referral ?? false}
      />
      <ReportCard rezeId={id} rezeName={name ?? ""} rezeWebsiteUrl={websiteUrl} />
    </VStack>
  );
}
