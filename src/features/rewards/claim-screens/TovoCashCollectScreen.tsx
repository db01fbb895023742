import { useState } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { openUrl } from "@/navigation/links/openUrl";
import { useWebSignIn } from "@/navigation/links/router/useWebSignIn";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useAuthentication } from "@/network/session/authentication";
import { PerformanceMeasureView } from "@/observability/screens/PerformanceMeasureView";
import { useAlert } from "@/shared/components/alert/useAlert";
import { useOpenInAppLink } from "@/shared/components/in-app-link/useOpenInAppLink";
import { UNANSWERED } from "@/shop/rewards/claimErrors";
import { TOVO_CASH_LINK } from "@/shop/rewards/tovoCashLinks";
import {
  ClaimedErrorAlert,
  ExpiredErrorAlert,
  GenericErrorAlert,
  UnansweredAlert,
} from "../claim-sheets/collectErrorAlerts";
import { TovoCashCollectView } from "./TovoCashCollectView";
import { useCollectTovoCash } from "./useCollectTovoCash";

interface Props {
  route: {
    params: {
      voucherCode: string;
      /** Formatted, where it is known. */
      amount?: string;
    };
  };
}

/** So long the user sees that their voucher is being collected, in milliseconds. */
const LEAST_DURATION = 1000;

/** Collects the voucher that a link has brought. */
export function TovoCashCollectScreen({ route: { params } }: Props) {
  const { voucherCode, amount } = params;
  const { goBack, navigate } = useTovoNavigation();
  const { isVerifiedUser } = useAuthentication();
  const { collectTovoCash, collectionStatus } = useCollectTovoCash();
  const { showAlert } = useAlert();
  const openInAppLink = useOpenInAppLink();
  const signIn = useWebSignIn();
  const [isSigningIn, setSigningIn] = useState(false);

  const collect = async () => {
    const error = await collectTovoCash({ voucherCode, delay: LEAST_DURATION });
    if (error === undefined) return;
    const actions = {
      onPositive: () => void openInAppLink(TOVO_CASH_LINK.helpCenter),
      onCancel: () => undefined,
    };
    if (error === "EXPIRED_STATUS_ERROR") showAlert(ExpiredErrorAlert(actions));
    else if (error === "CLAIMS_EXCEEDED") showAlert(ClaimedErrorAlert(actions));
    else if (error === UNANSWERED)
      showAlert(UnansweredAlert({ ...actions, onPositive: () => void collect() }));
    else showAlert(GenericErrorAlert(actions));
  };
  const signInFirst = async () => {
    setSigningIn(true);
    // It tells of its failures itself.
    await signIn({ pageType: PageType.TovoCashCollect }).finally(() => setSigningIn(false));
  };
  const startShopping = () => {
    navigate("App", { screen: "Home" });
    requestAnimationFrame(() => void openUrl({ url: "tovoapp://offers" }));
  };
  return (
    <PerformanceMeasureView>
      <TovoCashCollectView
        amount={amount}
        collectionStatus={collectionStatus}
        onCollectPress={() => void collect()}
        onSignInPress={isVerifiedUser.value ? undefined : () => void signInFirst()}
        isSigningIn={isSigningIn}
        onStartShopping={startShopping}
        onClose={goBack}
      />
    </PerformanceMeasureView>
  );
}
