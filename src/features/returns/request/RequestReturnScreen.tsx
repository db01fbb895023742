import { NetworkStatus } from "@apollo/client";
import { useEffect, useRef } from "react";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { useConst } from "@/core/state/hooks";
import { ScrollableLayout } from "@/navigation/chrome/ScrollableLayout";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useQuery } from "@/network/hooks/useQuery";
import { usePerformanceMeasureProps } from "@/observability/screens/usePerformanceMeasureProps";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { KeyboardAvoidingView } from "@/shared/components/keyboard/KeyboardAvoidingView";
import { useToast } from "@/shared/components/toast/useToast";
import { RequestReturn } from "./RequestReturn";
import { RequestReturnPlaceholder } from "./RequestReturnPlaceholder";
import { returnInformationOf } from "./useRequestReturn";

interface Props {
  route: { params: { orderId: string } };
}

/** Asks the store to take something back. */
export function RequestReturnScreen({ route: { params } }: Props) {
  const { orderId } = params;
  const navigation = useTovoNavigation();
  const { reportEvent } = useQuillet();
  const { showError } = useToast();
  const { query, variables } = returnInformationOf(orderId);
  const { data, error, networkStatus, refetch } = useQuery(query, {
    variables,
    fetchPolicy: "cache-and-network",
  });
  const isLoading = networkStatus === NetworkStatus.loading || (!data && !error);
  const measured = usePerformanceMeasureProps({ interactiveData: !isLoading, networkStatus, error });
  const order = data?.order;
  const { reze, returnInformation, orderManagementFeed } = order ?? {};
  const returnable = returnInformation?.returnableLineItems?.nodes ?? [];
  const nonReturnable = returnInformation?.nonReturnableLineItems?.nodes ?? [];
  const startReturn = orderManagementFeed?.nodes.find(
    (section) => section.__typename === "StartReturnSection",
  );

  const hasLeft = useRef(false);
  const isEmpty = networkStatus === NetworkStatus.ready && !returnable.length && !nonReturnable.length;
  const hasOrder = !!order;
  useEffect(() => {
    if (!isEmpty || hasLeft.current) return;
    hasLeft.current = true;
    showError(t("RequestReturn.OrderNotFound"));
    // Below lies the page of the order, if there is such an order.
    if (hasOrder && navigation.canGoBack()) navigation.goBack();
    else navigation.navigate("Orders", { screen: "Orders.Index" });
  }, [isEmpty, hasOrder, navigation, showError]);

  const headerOptions = useConst(() => ({
    title: t("RequestReturn.Title"),
    leftButtonProps: [
      {
        icon: "cross" as const,
        accessibilityLabel: t("Header.CloseA11yLabel"),
        onPress: () => {
          reportEvent({
            type: "interaction",
            pageType: PageType.RequestReturn,
            interactionType: InteractionType.ReturnScreenDismissed,
          });
          navigation.goBack();
        },
      },
    ],
  }));
  const askAgain = () => void refetch().catch(() => undefined);
  return (
    <KeyboardAvoidingView offset={100}>
      <ScrollableLayout
        screenName={PageType.RequestReturn}
        performanceMeasureProps={measured}
        headerOptions={headerOptions}
        // What was returned since the last time can't go back again.
        loading={isLoading}
        LoadingComponent={<RequestReturnPlaceholder />}
        keyboardShouldPersistTaps="handled"
      >
        {error && !data ? (
          <QueryErrorView refetch={askAgain} />
        ) : (
          <RequestReturn
            orderId={orderId}
            rezeName={reze?.name}
            returnableLineItems={returnable}
            nonReturnableLineItems={nonReturnable}
            returnPolicyUrl={startReturn?.returnPolicy?.embedUrl}
            showFinancialSummary={returnInformation?.hasReturnPromise === true}
            onFailed={askAgain}
          />
        )}
      </ScrollableLayout>
    </KeyboardAvoidingView>
  );
}
