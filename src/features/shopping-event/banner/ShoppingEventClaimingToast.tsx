import { safeFireAndForget } from "@/core/crash/bugsnag";
import { t } from "@/core/i18n/translator";
import { useUrlNavigationHandler } from "@/navigation/links/openUrl";
import { Box } from "@/shared/components/box/Box";
import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import { Text } from "@/shared/components/text/Text";
import { AppThemeProvider } from "@/shared/components/theme/theme";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { type GiveawayToastData, isGiveawayToastVisible } from "./giveawayToast";

/** With texts on one line each; it grows with them. */
const CLAIMING_TOAST_HEIGHT = 58;

/** Offers the event's giveaway. A press begins the claim. */
export function ShoppingEventClaimingToast({ toast }: { toast: GiveawayToastData }) {
  const openUrl = useUrlNavigationHandler();
  if (!isGiveawayToastVisible(toast)) return null;

  const claim = () => {
    const url = `tovoapp://tovo-cash/campaigns/${encodeURIComponent(toast.handle)}`;
    safeFireAndForget(() => openUrl({ url }));
  };

  return (
    <AppThemeProvider>
      <Touchable onPress={claim}>
        <ElevatedBox
          shadow="m"
          borderRadius="radius-16"
          flexDirection="row"
          alignItems="center"
          gap="space-12"
          minHeight={CLAIMING_TOAST_HEIGHT}
          paddingHorizontal="space-12"
          paddingVertical="space-8"
        >
          <FastImageBox source={{ uri: toast.image_url }} width={40} height={40} borderRadius="radius-8" />
          <Box flex={1}>
            <Text variant="bodyTitleSmall">{toast.title}</Text>
            {!!toast.subtitle && (
              <Text variant="caption" color="text-secondary">
                {toast.subtitle}
              </Text>
            )}
          </Box>
          <Text variant="buttonSmall" color="text-brand">
            {toast.cta_text || t("ShoppingEvents.Giveaway.Claim")}
          </Text>
        </ElevatedBox>
      </Touchable>
    </AppThemeProvider>
  );
}
