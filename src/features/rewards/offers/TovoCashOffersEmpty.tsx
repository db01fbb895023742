import { ScrollView } from "react-native";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { t } from "@/core/i18n/translator";
import { UnderStatusBar } from "@/navigation/chrome/UnderStatusBar";
import { useBottomTabBarContext } from "@/navigation/tabs/BottomTabBarContext";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useGoBack } from "@/shared/components/header/useGoBack";
import { EmptyState } from "@/shared/components/small-views/EmptyState";
import { CashCoin } from "@/shop/rewards/CashCoin";

/** For who has no offers, or can't have any yet. */
export function TovoCashOffersEmpty() {
  const { tabBarHeight } = useBottomTabBarContext();
  const { reportEvent } = useQuillet();
  const navigation = useTovoNavigation();
  const goBack = useGoBack();
  const startShopping = () => {
    reportEvent({
      type: "interaction",
      interactionType: InteractionType.TovoCashOffersEmptyStartShopping,
    });
    if (goBack) goBack();
    else navigation.popToTop();
  };
  return (
    <UnderStatusBar>
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ flexGrow: 1, paddingBottom: tabBarHeight }}
      >
        <EmptyState
          image={<CashCoin size={100} />}
          title={t("TovoCash.ExclusiveOffersEmpty.NotAvailable")}
          description={t("TovoCash.ExclusiveOffersEmpty.Details")}
          ctaLabel={t("TovoCash.ExclusiveOffersEmpty.NotAvailableCTA")}
          onCtaPress={startShopping}
        />
      </ScrollView>
    </UnderStatusBar>
  );
}
