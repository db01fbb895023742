import { PayConfirmStatus } from "@app/schema";
import type { NativeStackScreenProps } from "@react-navigation/native-stack";
import { PageType } from "@/core/currentPage/pageType";
import { WalletFormLayout } from "@/features/pay/WalletFormLayout";
import { useReportPageViewOnLoad } from "@/navigation/pageViews/useReportPageViewOnLoad";
import { useDataOnError } from "@/network/hooks/useDataOnError";
import { usePayStatus } from "@/shop/pay/usePayStatus";
import { PaySignupView } from "./PaySignupView";
import type { PayScreens } from "./payScreens";

type Props = NativeStackScreenProps<PayScreens, "PaySignupStart">;

/** Tells what the wallet is good for, and begins with what the user still has to give. */
export function PaySignupStartScreen({ navigation, route: { params } }: Props) {
  useReportPageViewOnLoad(PageType.PaySignupStart);
  const wallet = usePayStatus();
  // What the opener knew holds until the server has answered, and that answer until the next.
  const status = useDataOnError(wallet.status, wallet.error) ?? params?.status;
  // The wallet is offered only to users with an address of their own.
  const next =
    status === PayConfirmStatus.unavailable
      ? ("PayEnterEmailAddress" as const)
      : ("PayEnterPhoneNumber" as const);
  return (
    <WalletFormLayout screenName={PageType.PaySignupStart} onClose={() => navigation.getParent()?.goBack()}>
      <PaySignupView loading={false} onPressCTA={() => navigation.navigate(next, { status })} />
    </WalletFormLayout>
  );
}
