/*
 * Lets the user follow a package by its number and sends the form's input to the server when the
 * button is pressed. The form state yields an input only once it can be sent, and that one value
 * both enables the button and guards the handler. A clean success leaves the screen; any other
 * outcome keeps it open with what was typed. Below the form, the accounts and the banner state
 * decide whether importing by mail is offered as a banner, as a plain link or not at all.
 */
import { useState } from "react";
import { Keyboard } from "react-native";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { ConnectEmailBanner } from "@/features/order-import/connect/useConnectEmailBanner";
import { useConnectEmailBannerState } from "@/features/order-import/connect/useConnectEmailBannerState";
import { useNavigateAutoImportOrders } from "@/features/order-import/connect/useNavigateAutoImportOrders";
import { useFindNumberInMail } from "@/features/order-import/emails/useFindNumberInMail";
import { ForwardingBlock } from "@/features/order-import/forwarding/ForwardingBlock";
import { ScrollableLayout } from "@/navigation/chrome/ScrollableLayout";
import { useLeaveScreen } from "@/navigation/useLeaveScreen";
import { hasExternalOrderSource } from "@/network/session/accounts";
import { useAuthentication } from "@/network/session/authentication";
import { Button } from "@/shared/components/buttons/Button";
import { KeyboardAvoidingView } from "@/shared/components/keyboard/KeyboardAvoidingView";
import { HEADER_HEIGHT_WITH_STATUSBAR } from "@/shared/components/layout/metrics";
import { TextButton } from "@/shared/components/small-views/TextButton";
import { Spacing } from "@/shared/components/theme/sizes";
import { useToast } from "@/shared/components/toast/useToast";
import { AddPackageAutoImportContainer } from "./AddPackageAutoImportContainer";
import { DeliveryForm } from "./DeliveryForm";
import { useAddDelivery } from "./useAddDelivery";
import { useDeliveryForm } from "./useDeliveryForm";

interface Props {
  route: { params?: { referral?: { pageType?: string } } };
}

/** Follows a package from elsewhere by its number, and shows how else packages get into the app. */
export function AddDeliveryScreen({ route: { params } }: Props) {
  const leave = useLeaveScreen();
  const { showErrorWithNetworkCheck } = useToast();
  // The referral is optional at each level, so a screen opened without params passes undefined
  // here.
  const addDelivery = useAddDelivery(PageType.AddDelivery, params?.referral?.pageType);
  const findNumberInMail = useFindNumberInMail();
  const form = useDeliveryForm();
  const { input } = form;
  const [isAdding, setAdding] = useState(false);

  // The button shows its loading state from the moment the request starts until it settles,
  // whichever way it ends.
  const add = async () => {
    Keyboard.dismiss();
    if (!input) return;
    setAdding(true);
    try {
      const { data } = await addDelivery({ input });
      // A delivery in the answer is not enough. The server can name a package and still refuse it,
      // as it may for one that is followed already: delivery 9 together with one user error makes
      // this false, and the screen stays open.
      const isAdded = !!data?.deliveryAdd?.delivery && !data.deliveryAdd.userErrors.length;
      if (isAdded) leave();
    } catch {
      // Reached when the call rejects. A refusal that arrives as a user error does not throw and
      // raises no message here.
      showErrorWithNetworkCheck();
    } finally {
      // Runs after a refusal or a failure too, so the button can be pressed again once the input
      // is corrected.
      setAdding(false);
    }
  };

  return (
    <KeyboardAvoidingView offset={HEADER_HEIGHT_WITH_STATUSBAR}>
      <ScrollableLayout
        screenName={PageType.AddDelivery}
        headerOptions={{ title: t("Packages.AddPackage.Title") }}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingTop: Spacing["space-16"], gap: Spacing["space-24"] }}
      >
        <DeliveryForm
          form={form}
          belowNumber={
            findNumberInMail && (
              <TextButton
                leftIcon="email"
                textVariant="bodyTitleSmall"
                fullWidth={false}
                textPaddingHorizontal="space-0"
                onPress={findNumberInMail}
              >
                {t("Packages.AddPackage.FindInMail")}
              </TextButton>
            )
          }
        />
        <Button
          size="l"
          text={t("Packages.AddPackage.Add")}
          disabled={!input}
          loading={isAdding}
          onPress={add}
        />
        <AutoImport />
        <ForwardingBlock />
      </ScrollableLayout>
    </KeyboardAvoidingView>
  );
}

/** Nothing for who has a mailbox connected. */
function AutoImport() {
  const { accounts } = useAuthentication();
  const { showOnAddOrderManually, dismissOnAddOrderManually } = useConnectEmailBannerState();
  const { navigateAutoImportOrders } = useNavigateAutoImportOrders();
  // Comes after the hooks, which have to run in the same order on each render. Without an accounts
  // value there is no telling whether a source is connected, so nothing is offered.
  if (!accounts.value || hasExternalOrderSource(accounts.value)) return null;
  // When the banner is not to be shown, a quieter link stands in for it and leads to the same
  // place.
  if (!showOnAddOrderManually)
    return <AddPackageAutoImportContainer onAutoImport={navigateAutoImportOrders} />;
  return (
    <ConnectEmailBanner
      marginHorizontal="space-0"
      onPress={navigateAutoImportOrders}
      onClose={dismissOnAddOrderManually}
    />
  );
}
