import { useSafeAreaInsets } from "react-native-safe-area-context";
import { t } from "@/core/i18n/translator";
import { HeaderButton } from "@/navigation/chrome/HeaderButton";
import { useHasTabBar } from "@/navigation/tabs/BottomTabBarContext";
import { Box } from "@/shared/components/box/Box";
import { BackButton } from "@/shared/components/header/BackButton";
import { CenteredHeaderContents } from "@/shared/components/header/HeaderContents";
import { HeaderSide } from "@/shared/components/header/HeaderSide";
import { useGoBack } from "@/shared/components/header/useGoBack";
import { Text } from "@/shared/components/text/Text";
import { useActivityAction } from "./useActivityAction";

/** For tab bars that have the search. They have the way back, too. */
export function OffersHeader() {
  const { top } = useSafeAreaInsets();
  const goBack = useGoBack();
  const hasTabBar = useHasTabBar();
  const activity = useActivityAction();
  return (
    <Box testID="offers-header-container" backgroundColor="bg-fill" style={{ paddingTop: top }}>
      <CenteredHeaderContents
        title={
          <>
            <Text variant="subtitle" numberOfLines={1} maxFontSizeMultiplier={1} accessibilityRole="header">
              {t("Boosts.BoostedShops.CollapsedTitleExclusiveOffers")}
            </Text>
            <Text variant="caption" color="text-secondary" numberOfLines={1} maxFontSizeMultiplier={1}>
              {t("Boosts.BoostedShops.CollapsedSubtitleExclusiveOffers")}
            </Text>
          </>
        }
        left={
          goBack &&
          !hasTabBar && (
            <HeaderSide paddingLeft="space-12">
              <BackButton onPress={goBack} />
            </HeaderSide>
          )
        }
        right={
          activity && (
            <HeaderSide paddingRight="screen-margin">
              <HeaderButton icon="clock" color="text" unsetHeight {...activity} />
            </HeaderSide>
          )
        }
      />
    </Box>
  );
}
