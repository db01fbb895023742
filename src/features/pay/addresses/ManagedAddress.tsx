import { t } from "@/core/i18n/translator";
import { useAlert } from "@/shared/components/alert/useAlert";
import { useListSheet } from "@/shared/components/sheets/useListSheet";
import { useToast } from "@/shared/components/toast/useToast";
import { formatAddress } from "./formatAddress";
import { useUserPayAddresses } from "./payAddresses";
import type { PayAddressFragment } from "./payAddresses.generated";
import { ShippingAddressItem } from "./ShippingAddressItem";

/** One of the wallet's addresses; a press offers what can be done with it. */
export function ManagedAddress({ payAddress }: { payAddress: PayAddressFragment }) {
  const { updatePreferredAddress, deletePayAddress } = useUserPayAddresses();
  const { showErrorWithNetworkCheck } = useToast();
  const { showAlert } = useAlert();
  const showListSheet = useListSheet();
  const { id, address, userPreferred } = payAddress;
  const { addressLine1 } = formatAddress(address ?? {});

  const makeDefault = () => void updatePreferredAddress(id).catch(() => showErrorWithNetworkCheck());
  const askToDelete = () =>
    showAlert({
      title: t("Pay.Settings.DeleteTitle"),
      message: addressLine1,
      cancelText: t("Pay.Settings.Cancel"),
      destructiveText: t("Pay.Settings.Delete"),
      onDestructive: () => void deletePayAddress(id).catch(() => showErrorWithNetworkCheck()),
    });
  const openActions = () =>
    showListSheet(
      [
        ...(userPreferred
          ? []
          : [
              {
                text: t("Pay.ManageShippingAddress.MakeDefault"),
                iconName: "map-pin" as const,
                onPress: makeDefault,
              },
            ]),
        {
          text: t("Pay.ManageShippingAddress.Delete"),
          iconName: "delete",
          iconColor: "text-critical",
          color: "text-critical",
          onPress: askToDelete,
        },
      ],
      { header: { title: addressLine1 } },
    );
  return <ShippingAddressItem payAddress={payAddress} onPress={openActions} />;
}
