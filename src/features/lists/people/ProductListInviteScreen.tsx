import type { ReactNode } from "react";
import { ScrollView } from "react-native";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { BaseLayout } from "@/navigation/chrome/BaseLayout";
import { ScreenHeader } from "@/navigation/chrome/ScreenHeader";
import { useBottomTabBarContext } from "@/navigation/tabs/BottomTabBarContext";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { usePerformanceMeasureProps } from "@/observability/screens/usePerformanceMeasureProps";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { ErrorView } from "@/shared/components/error-views/ErrorView";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { VStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { Text } from "@/shared/components/text/Text";
import { ProductImages } from "./ProductImages";
import { type Invitation, useProductListInvitation } from "./useProductListInvitation";

const noTitle = {};

/** Asks whether the user wants to share a friend's list. */
export function ProductListInviteScreen({ route: { params } }: { route: { params: Invitation } }) {
  const { publicId, token } = params;
  const { productList, isLoading, error, refetch, ...invitation } = useProductListInvitation({
    publicId,
    token,
  });
  const { imageSources, title, description, isJoining, joinError, acceptInvite } = invitation;
  const measured = usePerformanceMeasureProps([!isLoading]);
  const navigation = useTovoNavigation();
  const { send } = useActions(() => ({
    async accept() {
      const isMember = await acceptInvite();
      if (isMember && navigation.isFocused())
        navigation.replace("ProductListDetails", { publicId, title: productList?.name });
    },
    denyInvite() {
      if (navigation.canGoBack()) navigation.goBack();
      else navigation.navigate("Home");
    },
  }));

  const body = () => {
    if (isLoading) return <ProductListInviteSkeleton />;
    if (error) return <QueryErrorView refetch={refetch} />;
    if (!productList)
      return (
        <ErrorView
          title={t("ProductLists.InviteScreen.Over.Title")}
          description={t("ProductLists.InviteScreen.Over.Description")}
        />
      );
    return (
      <VStack paddingHorizontal="screen-margin" gap="space-12">
        <ProductImages sources={imageSources} />
        <Text variant="headerNormal" textAlign="center" accessibilityRole="header">
          {title}
        </Text>
        <Text variant="bodyLarge" color="text-secondary" textAlign="center" paddingBottom="space-20">
          {description}
        </Text>
        {joinError && (
          <Text variant="bodySmall" color="text-critical" textAlign="center" accessibilityLiveRegion="polite">
            {joinError}
          </Text>
        )}
        <Button
          size="l"
          text={t("ProductLists.InviteScreen.Accept")}
          loading={isJoining}
          onPress={() => void send.accept()}
        />
        <Button
          size="l"
          variant="tertiary"
          text={t("ProductLists.InviteScreen.Decline")}
          disabled={isJoining}
          onPress={send.denyInvite}
        />
      </VStack>
    );
  };
  return (
    <BaseLayout screenName={PageType.ProductListDetails} performanceMeasureProps={measured}>
      <ScreenHeader options={noTitle} />
      <Centered>{body()}</Centered>
    </BaseLayout>
  );
}

/** In the middle of the screen; what is longer scrolls. */
function Centered({ children }: { children: ReactNode }) {
  const { tabBarHeight } = useBottomTabBarContext();
  return (
    <ScrollView
      alwaysBounceVertical={false}
      contentContainerStyle={{ flexGrow: 1, justifyContent: "center", paddingBottom: tabBarHeight }}
    >
      <Box paddingVertical="space-32">{children}</Box>
    </ScrollView>
  );
}

const ProductListInviteSkeleton = () => (
  <VStack testID="product-list-invite-skeleton" alignItems="center" paddingHorizontal="screen-margin">
    <PlaceholderBox height={56} width="90%" borderRadius="radius-4" marginBottom="space-8" />
    <PlaceholderBox height={36} width="80%" borderRadius="radius-4" marginBottom="space-32" />
    <PlaceholderBox height={48} borderRadius="radius-8" marginBottom="space-12" />
    <PlaceholderBox height={48} borderRadius="radius-8" />
  </VStack>
);
