import { useEffect, useRef } from "react";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { useConst } from "@/core/state/hooks";
import { FeedPlaceholder } from "@/features/feed/placeholders/FeedPlaceholder";
import { ScrollableLayout } from "@/navigation/chrome/ScrollableLayout";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useQuery } from "@/network/hooks/useQuery";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { KeyboardAvoidingView } from "@/shared/components/keyboard/KeyboardAvoidingView";
import { useToast } from "@/shared/components/toast/useToast";
import { RequestReturn } from "./RequestReturn";
import { OrderReturnInformationDocument } from "./requestReturn.generated";

interface Props {
  route: { params: { orderId: string } };
}

/** Asks the store to take something back. */
export function RequestReturnScreen({ route: { params } }: Props) {
  const { orderId } = params;
  const navigation = useTovoNavigation();
  const { reportEvent } = useQuillet();
  const { showError } = useToast();
  const { data, error, loading, refetch } = useQuery(OrderReturnInformationDocument, {
    variables: { orderId },
    fetchPolicy: "cache-and-network",
  });
  const { reze, returnInformation } = data?.order ?? {};
  const returnable = returnInformation?.returnableLineItems?.nodes ?? [];
  const nonReturnable = returnInformation?.nonReturnableLineItems?.nodes ?? [];

  const hasLeft = useRef(false);
  const isEmpty = !loading && !error && !returnable.length && !nonReturnable.length;
  useEffect(() => {
    if (!isEmpty || hasLeft.current) return;
    hasLeft.current = true;
    showError(t("RequestReturn.OrderNotFound"));
    navigation.goBack();
  }, [isEmpty, navigation, showError]);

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
  return (
    <KeyboardAvoidingView offset={100}>
      <ScrollableLayout
        screenName={PageType.RequestReturn}
        headerOptions={headerOptions}
        loading={!data && !error}
        LoadingComponent={<FeedPlaceholder />}
        keyboardShouldPersistTaps="handled"
      >
        {error && !data ? (
          <QueryErrorView refetch={() => void refetch().catch(() => undefined)} />
        ) : (
          <RequestReturn
            orderId={orderId}
            rezeName={reze?.name}
            returnableLineItems={returnable}
            nonReturnableLineItems={nonReturnable}
            showFinancialSummary={returnInformation?.hasReturnPromise === true}
          />
        )}
      </ScrollableLayout>
    </KeyboardAvoidingView>
  );
}
