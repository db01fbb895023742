/*
 * Loads a followed package and lets the user correct its number, carrier and name. The outer
 * screen handles loading, failure and a missing package, and mounts the form only once there is a
 * delivery to fill it with. Saving sends the form's input with the delivery's id, then has the
 * delivery screen ask anew and goes back. A refusal or a failure leaves the form open with the
 * user's changes.
 */
import { useApolloClient } from "@apollo/client/react";
import { useMemo, useState } from "react";
import { Keyboard } from "react-native";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { ScrollableLayout } from "@/navigation/chrome/ScrollableLayout";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { refetchShown } from "@/network/hooks/refetchShown";
import { useQuery } from "@/network/hooks/useQuery";
import { Button } from "@/shared/components/buttons/Button";
import { ErrorView } from "@/shared/components/error-views/ErrorView";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { KeyboardAvoidingView } from "@/shared/components/keyboard/KeyboardAvoidingView";
import { HEADER_HEIGHT_WITH_STATUSBAR } from "@/shared/components/layout/metrics";
import { VStack } from "@/shared/components/layout/Stack";
import { FullscreenSpinner } from "@/shared/components/small-views/FullscreenSpinner";
import { Spacing } from "@/shared/components/theme/sizes";
import { LONG_TOAST_DURATION } from "@/shared/components/toast/timing";
import { useToast } from "@/shared/components/toast/useToast";
import { DeliveryForm } from "./DeliveryForm";
import {
  type DeliveryDetailsFragment,
  DeliveryToEditDocument,
  DeliveryUpdateTrackingDetailsDocument,
} from "./deliveryDetails.generated";
import { useDeliveryForm } from "./useDeliveryForm";

interface Props {
  route: { params: { deliveryId: string; shouldShowCloseButton?: boolean } };
}

/** Corrects what the user said of a package that they follow by its number. */
export function EditDeliveryScreen({ route: { params } }: Props) {
  const { deliveryId, shouldShowCloseButton = false } = params;
  const navigation = useTovoNavigation();
  // Default error handling is off because the screen shows a failure itself, with a way to try
  // again.
  const { data, error, refetch } = useQuery(DeliveryToEditDocument, {
    variables: { deliveryId },
    useDefaultErrorHandling: false,
  });
  // Memoized so that the header gets the same object on each render until the navigation or the
  // close button setting changes.
  const headerOptions = useMemo(
    () => ({
      title: t("Packages.EditPackage.Title"),
      leftButtonProps: shouldShowCloseButton
        ? [
            {
              icon: "cross" as const,
              accessibilityLabel: t("Header.CloseA11yLabel"),
              onPress: navigation.goBack,
            },
          ]
        : undefined,
    }),
    [navigation, shouldShowCloseButton],
  );

  const contents = () => {
    // Data is checked before the error, so a delivery that is already there keeps its form even if
    // an error comes with it. With neither a delivery nor an error, the server has answered that
    // there is no such package.
    if (data?.delivery) return <EditForm delivery={data.delivery} />;
    if (error) return <QueryErrorView refetch={refetch} />;
    return (
      <ErrorView
        title={t("DeliveryScreen.NotFound.Title")}
        description={t("DeliveryScreen.NotFound.Description")}
      />
    );
  };
  return (
    <KeyboardAvoidingView offset={HEADER_HEIGHT_WITH_STATUSBAR}>
      <ScrollableLayout
        screenName={PageType.Delivery}
        headerOptions={headerOptions}
        loading={!data && !error}
        LoadingComponent={<FullscreenSpinner />}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ flexGrow: 1, paddingTop: Spacing["space-16"] }}
      >
        {contents()}
      </ScrollableLayout>
    </KeyboardAvoidingView>
  );
}

function EditForm({ delivery }: { delivery: DeliveryDetailsFragment }) {
  const client = useApolloClient();
  const navigation = useTovoNavigation();
  const { showInfo, showError, showErrorWithNetworkCheck } = useToast();
  // Taken once, when the form mounts. A later change of the delivery in the cache makes no new
  // starting values, which could otherwise disturb what the user is typing. Missing values become
  // an empty text or no carrier.
  const [known] = useState(() => ({
    trackingNumber: delivery.tracker?.trackingCode ?? "",
    carrier: delivery.carrierInfo ?? undefined,
    deliveryName: delivery.customName ?? "",
  }));
  const form = useDeliveryForm(known);
  const { input } = form;
  const [isSaving, setSaving] = useState(false);

  const save = async () => {
    Keyboard.dismiss();
    if (!input) return;
    setSaving(true);
    try {
      // The name comes after the spread and so overrides it: an input without a name sends null,
      // one with "Boots" sends "Boots".
      const { data } = await client.mutate({
        mutation: DeliveryUpdateTrackingDetailsDocument,
        // An emptied name goes; one that is left out would stay.
        variables: { input: { ...input, name: input.name ?? null, deliveryId: delivery.id } },
      });
      // The empty object stands in for a missing answer. Both values are then undefined, which
      // ends in the network error below.
      const { delivery: saved, userErrors } = data?.deliveryUpdateTrackingDetails ?? {};
      const refusal = userErrors?.[0]?.message;
      // Only the first refusal is shown. It is checked before the delivery, so it counts even if a
      // delivery came along. The return still passes through finally, which frees the button.
      if (refusal) return showError({ text: refusal, duration: LONG_TOAST_DURATION });
      if (!saved) return showErrorWithNetworkCheck();
      // Another number has another way behind it.
      refetchShown(client, "DeliveryScreen");
      showInfo(t("Packages.EditPackage.Saved"));
      // The user may have left while the request ran. Going back then would close a screen other
      // than this one.
      if (navigation.isFocused()) navigation.goBack();
    } catch {
      showErrorWithNetworkCheck();
    } finally {
      setSaving(false);
    }
  };

  return (
    <VStack gap="space-24">
      <DeliveryForm form={form} />
      <Button
        size="l"
        text={t("Packages.EditPackage.Save")}
        disabled={!input}
        loading={isSaving}
        onPress={save}
      />
    </VStack>
  );
}
