import { t } from "@/core/i18n/translator";
import { hasExternalOrderSource } from "@/network/session/accounts";
import { useAuthentication } from "@/network/session/authentication";
import { Banner } from "@/shared/components/banner/Banner";
import type { BoxProps } from "@/shared/components/box/Box";
import { useConnectEmailBannerState } from "./useConnectEmailBannerState";
import { useConnectEmailSheet } from "./useConnectEmailSheet";

/** The header of the orders list, for who has no mailbox connected and didn't want to on home. Nothing for all others. */
export function useConnectEmailBanner() {
  const { accounts } = useAuthentication();
  const { getShowConnectEmailOnOrders, dismissOnOrder } = useConnectEmailBannerState();
  const openSheet = useConnectEmailSheet();
  const canConnect = !!accounts.value && !hasExternalOrderSource(accounts.value);
  if (!canConnect || !getShowConnectEmailOnOrders("connect")) return undefined;
  return <ConnectEmailBanner onPress={openSheet} onClose={() => dismissOnOrder("connect")} />;
}

interface BannerProps extends Pick<BoxProps, "marginHorizontal" | "marginVertical"> {
  onPress: () => void;
  onClose: () => void;
}

export const ConnectEmailBanner = ({ onPress, onClose, ...margins }: BannerProps) => (
  <Banner
    marginHorizontal="screen-margin"
    marginVertical="space-8"
    {...margins}
    variant="secondary"
    title={t("ConnectEmailBanner.Title")}
    text={t("ConnectEmailBanner.Text")}
    iconProps={{ name: "email", color: "text-brand", wrapperColor: "bg-fill-brand-tertiary" }}
    hideChevron
    onBannerPress={onPress}
    onClose={onClose}
  />
);
