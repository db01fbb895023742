import { t } from "@/core/i18n/translator";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { HIT_SLOP_10 } from "@/shared/components/layout/metrics";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { ProfileQuickLinkButton } from "./ProfileQuickLinkButton";

/** The way to the account, by the user's own picture. */
export function AccountHeaderButton() {
  const navigation = useTovoNavigation();
  return (
    <Touchable
      hitSlop={HIT_SLOP_10}
      accessibilityRole="button"
      accessibilityLabel={t("Home.AccountButtonA11yLabel")}
      onPress={() => navigation.navigate("Account")}
    >
      <ProfileQuickLinkButton />
    </Touchable>
  );
}
