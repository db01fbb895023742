import { StackActions } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { ScrollView } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { bugsnag } from "@/core/crash/bugsnag";
import { useActions, useMountedRef } from "@/core/state/hooks";
import { ClosableHeader } from "@/features/pay/ClosableHeader";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { PerformanceMeasureView } from "@/observability/screens/PerformanceMeasureView";
import { Box } from "@/shared/components/box/Box";
import { AuthenticatePayView } from "./AuthenticatePayView";
import { useSendAuthentication } from "./useSendAuthentication";
import { saveVerificationToken } from "./verificationToken";

interface PurchaseRequest {
  orderPayload?: { rezeName?: string; purchaseAmount?: string };
  location?: string;
  /** The request is known by it. */
  token?: string;
  analyticsTraceId?: string;
  expiresAt?: string;
}

/** Milliseconds after which nobody waits for the answer any more. */
const TIME_TO_ANSWER = 600_000;

/** Asks the user to approve a purchase that is made with their wallet elsewhere. */
export const AuthenticatePayScreen = ({
  route: { params = {} },
}: {
  route: { params?: PurchaseRequest };
}) => (
  // The root holds the screen once: another request takes the place of the one before.
  <Request key={params.token} {...params} />
);

function Request({ orderPayload, location, token, analyticsTraceId = "", expiresAt = "" }: PurchaseRequest) {
  const navigation = useTovoNavigation();
  const { bottom } = useSafeAreaInsets();
  const isMounted = useMountedRef();
  const isDismissed = useRef(false);

  const { send } = useActions(() => ({
    async dismiss() {
      // The user may have left, and an answer can come when the time is over: only this screen is to close.
      if (isDismissed.current || !isMounted.current) return;
      isDismissed.current = true;
      if (token) await saveVerificationToken(token, expiresAt).catch(bugsnag.error);
      if (isMounted.current) send.leave();
    },

    leave() {
      // By its key, as another screen may have come over this one.
      const { key } = navigation.getState();
      if (navigation.canGoBack()) navigation.dispatch({ ...StackActions.pop(), target: key });
      else navigation.navigate("App", { screen: "Home" });
    },
  }));
  const { onConfirm, onDeny, sending } = useSendAuthentication({
    token,
    rezeName: orderPayload?.rezeName,
    analyticsTraceId,
    onDismiss: send.dismiss,
  });
  useEffect(() => {
    const timer = setTimeout(send.dismiss, TIME_TO_ANSWER);
    return () => clearTimeout(timer);
  }, [send]);

  return (
    <PerformanceMeasureView>
      <Box flex={1} backgroundColor="bg-fill" style={{ paddingBottom: bottom }}>
        <ClosableHeader onClose={send.leave} />
        <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
          <AuthenticatePayView
            {...orderPayload}
            location={location}
            sending={sending}
            onConfirm={onConfirm}
            onDeny={onDeny}
          />
        </ScrollView>
      </Box>
    </PerformanceMeasureView>
  );
}
