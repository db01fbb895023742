import { t } from "@/core/i18n/translator";
import { hasExternalOrderSource } from "@/network/session/accounts";
import { useAuthentication } from "@/network/session/authentication";
import { Banner } from "@/shared/components/banner/Banner";
import { useConnectEmailBannerState } from "./useConnectEmailBannerState";
import { useConnectEmailSheet } from "./useConnectEmailSheet";

/** Above the orders, for who has no mailbox connected and didn't want to on home. */
export function ConnectEmailBanner() {
  const { accounts } = useAuthentication();
  const { getShowConnectEmailOnOrders, dismissOnOrder } = useConnectEmailBannerState();
  const openSheet = useConnectEmailSheet();
  if (!accounts.value || hasExternalOrderSource(accounts.value)) return null;
  if (!getShowConnectEmailOnOrders("connect")) return null;
  return (
    <Banner
      marginHorizontal="screen-margin"
      marginVertical="space-8"
      title={t("ConnectEmailBanner.Title")}
      text={t("ConnectEmailBanner.Text")}
      iconProps={{ name: "email", color: "text-brand", wrapperColor: "bg-fill-brand-tertiary" }}
      variant="secondary"
      hideChevron
      onBannerPress={openSheet}
      onClose={() => dismissOnOrder("connect")}
    />
  );
}
