import { useState } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { ScrollableLayout } from "@/navigation/chrome/ScrollableLayout";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { FullscreenSpinner } from "@/shared/components/small-views/FullscreenSpinner";
import { AccountDeletionInstallmentsView } from "./AccountDeletionInstallmentsView";
import { DeleteAccountInitiateView } from "./DeleteAccountInitiateView";
import { useAccountDeletionStatus } from "./useAccountDeletionStatus";
import { useDeleteAccountWithVerification } from "./useDeleteAccountWithVerification";

interface Props {
  /** With `hasInstallments` the server has refused: it knows of payments that the app couldn't load. */
  route: { params?: { hasInstallments?: boolean } };
}

/** Offers to delete the account, unless the user still pays something in instalments. */
export function DeleteAccountInitiateScreen({ route: { params } }: Props) {
  const navigation = useTovoNavigation();
  const { hasInstallments, loading } = useAccountDeletionStatus();
  const { handleDeleteAccountInitiate } = useDeleteAccountWithVerification();
  const [isSubmitting, setSubmitting] = useState(false);

  const deleteUser = async () => {
    setSubmitting(true);
    const isCodeSent = await handleDeleteAccountInitiate();
    setSubmitting(false);
    if (isCodeSent && navigation.isFocused()) navigation.navigate("Account.DeleteVerification");
  };

  return (
    <ScrollableLayout
      screenName={PageType.AccountSettings}
      headerOptions={{}}
      contentContainerStyle={{ flexGrow: 1, justifyContent: "center" }}
      loading={loading || isSubmitting}
      LoadingComponent={<FullscreenSpinner />}
    >
      {hasInstallments || params?.hasInstallments ? (
        <AccountDeletionInstallmentsView onViewInstallments={() => navigation.navigate("UpcomingPayments")} />
      ) : (
        <DeleteAccountInitiateView onDeleteUser={() => void deleteUser()} onCancel={navigation.goBack} />
      )}
    </ScrollableLayout>
  );
}
