import { useCallback } from "react";
import { t } from "@/core/i18n/translator";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { useToast } from "@/shared/components/toast/useToast";
import { AddressListView } from "./AddressListView";
import { useUserPayAddresses } from "./payAddresses";

/** Gives the function that opens the choice of where the user's parcels go. */
export function useAddressSelectionSheet() {
  const showSheet = useSheet();
  const { navigate } = useTovoNavigation();
  return useCallback(
    () =>
      void showSheet(
        (dismiss) => (
          <AddressSelection
            dismiss={dismiss}
            onAddAddress={() => {
              dismiss();
              navigate("AddShippingAddress");
            }}
          />
        ),
        { header: { title: t("BuyerAddress.ShippingLocationCta.Title") } },
      ),
    [showSheet, navigate],
  );
}

function AddressSelection({ dismiss, onAddAddress }: { dismiss: () => void; onAddAddress: () => void }) {
  const { payAddresses, preferredAddress, updatePreferredAddress, userHasPayAccount } = useUserPayAddresses();
  const { showErrorWithNetworkCheck } = useToast();
  return (
    <AddressListView
      addresses={userHasPayAccount ? payAddresses : []}
      selectedAddressId={preferredAddress?.id}
      onAddressChange={(id) => {
        dismiss();
        updatePreferredAddress(id).catch(() => showErrorWithNetworkCheck());
      }}
      onNavigate={onAddAddress}
    />
  );
}
