import { useApolloClient } from "@apollo/client/react";
import { PayConfirmStatus } from "@app/schema";
import type { NativeStackScreenProps } from "@react-navigation/native-stack";
import { useState } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { useEventBusConsumer } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { emailValid } from "@/core/lib/emailValid";
import { useOneAtATime } from "@/core/state/useOneAtATime";
import { useOpenEmailApp } from "@/features/order-import/forwarding/useOpenEmailApp";
import { WalletFormLayout } from "@/features/pay/WalletFormLayout";
import { Button } from "@/shared/components/buttons/Button";
import { Icon } from "@/shared/components/icons/Icon";
import { EmptyState } from "@/shared/components/small-views/EmptyState";
import { PayUserStatusDocument } from "@/shop/pay/payUserStatus.generated";
import { AccountSignInView } from "./AccountSignInView";
import type { PayScreens } from "./payScreens";
import { useEmailSignInWithCheckEmailNavigation } from "./useEmailSignInWithCheckEmailNavigation";

type Props = NativeStackScreenProps<PayScreens, "PayEnterEmailAddress">;

/** Signs a guest in by a link in their mail: the wallet needs an address of the user's own. */
export function PayEnterEmailAddressScreen({ navigation }: Props) {
  const [email, setEmail] = useState("");
  const [error, setError] = useState<string>();
  const { isBusy, run } = useOneAtATime();
  const [sentTo, setSentTo] = useState<string>();
  const client = useApolloClient();
  const signInWithEmail = useEmailSignInWithCheckEmailNavigation();

  const proceed = async () => {
    const address = email.trim();
    if (!emailValid(address)) return setError(t("Account.MainPage.SignInErrors.Incomplete"));
    await run(async () => {
      const isSent = await signInWithEmail({ email: address, page: PageType.PaySignupStart });
      if (isSent) setSentTo(address);
    });
  };
  const goOn = async () => {
    const wallet = client.query({ query: PayUserStatusDocument, fetchPolicy: "network-only" });
    const answer = await wallet.catch(() => undefined);
    const status = answer?.data?.payUserStatus?.status ?? PayConfirmStatus.unset;
    if (status !== PayConfirmStatus.confirmed) return navigation.replace("PayEnterPhoneNumber", { status });
    // The account has its wallet already.
    if (navigation.isFocused()) navigation.getParent()?.goBack();
  };
  useEventBusConsumer({ eventId: "email_verified", observer: () => void goOn() });

  return (
    <WalletFormLayout screenName={PageType.PaySignupStart} title={t("Pay.Signup.EmailTitle")}>
      {sentTo ? (
        <CheckMail email={sentTo} onEnterOther={() => setSentTo(undefined)} />
      ) : (
        <AccountSignInView
          email={email}
          signInError={error}
          emailLoading={isBusy}
          onContinue={proceed}
          onEmailChange={(text) => {
            setEmail(text);
            setError(undefined);
          }}
        />
      )}
    </WalletFormLayout>
  );
}

function CheckMail({ email, onEnterOther }: { email: string; onEnterOther: () => void }) {
  const openEmailApp = useOpenEmailApp();
  return (
    <>
      <EmptyState
        image={<Icon name="email" size="xxl" color="text-brand" />}
        title={t("Pay.Signup.CheckMail.Title")}
        description={t("Pay.Signup.CheckMail.Description", { email })}
        ctaLabel={t("Pay.Signup.CheckMail.Open")}
        onCtaPress={openEmailApp}
      />
      <Button variant="borderless" text={t("Pay.Signup.CheckMail.EnterOther")} onPress={onEnterOther} />
    </>
  );
}
