import { InteractionType } from "@/analytics/vocabulary";
import { EXTERNAL_LINKS } from "@/core/endpoints";
import { t } from "@/core/i18n/translator";
import type { TovoNavigation } from "@/navigation/useTovoNavigation";
import { useOpenInAppLink } from "@/shared/components/in-app-link/useOpenInAppLink";
import { useTovoCashBack } from "@/shop/rewards/useTovoCashBack";
import type { AccountListItem } from "./AccountListItemView";

export interface SupportItem extends AccountListItem {
  interactionType?: InteractionType;
  onTapHandler: (navigation: TovoNavigation) => void;
}

/** The ways to get help. */
export function useAccountSupport() {
  const openInAppLink = useOpenInAppLink();
  const earnsCash = useTovoCashBack().hasCashBack;

  const helpCenter: SupportItem = {
    text: t("Account.AccountSupport.HelpCenter"),
    description: t("Account.AccountSupport.HelpCenterDescription"),
    iconName: "faq",
    interactionType: InteractionType.HelpCenterTapped,
    onTapHandler: () => void openInAppLink(EXTERNAL_LINKS.HELP_CENTER),
  };
  const cash: SupportItem = {
    text: t("TovoCash.CashBack.Support.TovoCash"),
    accessibilityLabel: t("TovoCash.CashBack.Support.TovoCashA11yLabel"),
    description: t("Account.AccountSupport.TovoCashDescription"),
    iconName: "dollar",
    onTapHandler: () => void openInAppLink(EXTERNAL_LINKS.TOVO_CASH_SUPPORT),
  };
  const chat: SupportItem = {
    text: t("Account.AccountSupport.SupportChat"),
    description: t("Account.AccountSupport.SupportChatDescription"),
    iconName: "help",
    interactionType: InteractionType.HelpCenterTapped,
    onTapHandler: ({ navigate }) => navigate("Modals", { screen: "Support.Chat", presentation: "modal" }),
  };
  const about: SupportItem = {
    text: t("Account.AccountSupport.About"),
    description: t("Account.AccountSupport.AboutDescription"),
    iconName: "about",
    onTapHandler: ({ navigate }) => navigate("Account.About", {}),
  };
  return { items: earnsCash ? [helpCenter, cash, chat, about] : [helpCenter, chat, about] };
}
