import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { useGetCountries } from "@/features/pay/address-form/useGetCountries";
import { AddressListView } from "@/features/pay/addresses/AddressListView";
import { formatSelectedAddressLabel } from "@/features/pay/addresses/formatAddress";
import { useUserPayAddresses } from "@/features/pay/addresses/payAddresses";
import { SelectorRowButton } from "@/shared/components/forms/SelectorRowButton";
import { FloatingSheetFooterSpacer } from "@/shared/components/sheets/FloatingSheetFooter";
import { useOptionRowStyles } from "@/shared/components/sheets/useOptionRowStyles";
import { useSetSheetHeight } from "@/shared/components/sheets/useSetSheetHeight";
import { FilterListView } from "../filter-sheet/FilterListView";
import { type FilterRowProps, useFilterNavigation, useScreenParams } from "../filter-sheet/routes";
import { useFilters } from "../filter-sheet/useFilters";
import { useShipsToListVariant } from "../filter-sheet/useShipsToListVariant";
import type { Country } from "../filters/filtersState";
import { getCountryLabel, useCountryByLocation } from "./countries";

/** The address that the user chose in the sheet, else the wallet's preferred one. */
function useSelectedAddress() {
  const { payAddresses, preferredAddress } = useUserPayAddresses();
  const { selectedAddressId } = useFilters().filters;
  return payAddresses?.find(({ id }) => id === selectedAddressId) ?? preferredAddress;
}

/** Where products are to be sent: one of the wallet's addresses, or a country. */
export function ShipsToRow({ config, keyPath, options }: FilterRowProps) {
  const { navigate } = useFilterNavigation();
  const { reportEvent } = useQuillet();
  const hasAddresses = useShipsToListVariant() === "address";
  const selected = useSelectedAddress()?.address;
  const country = useFilters().getValue<Country | null>(keyPath);
  const { data: here, loading } = useCountryByLocation({ skip: Boolean(country) });
  const address = hasAddresses && selected ? formatSelectedAddressLabel(selected) : "";

  const open = () => {
    if (hasAddresses) {
      reportEvent({
        type: "interaction",
        interactionType: InteractionType.BuyerLocationSheetOpened,
        pageType: PageType.DiscoverySearchScreen,
      });
    }
    navigate("ShipsToScreen", { config, keyPath, options });
  };
  return (
    <SelectorRowButton
      testID={`filter-${keyPath}`}
      label={t("Filters.ShipsTo.Title")}
      selectedValue={address || (loading ? undefined : getCountryLabel(country ?? here))}
      onPress={open}
    />
  );
}

export const ShipsToScreen = () =>
  useShipsToListVariant() === "address" ? <ShipsToAddresses /> : <ShipsToCountries />;

function ShipsToAddresses() {
  const { keyPath } = useScreenParams();
  const { setValue, sharedConfig } = useFilters();
  const { payAddresses } = useUserPayAddresses();
  useSetSheetHeight();

  const choose = (id: string) => {
    const code = payAddresses?.find((each) => each.id === id)?.address?.country;
    setValue("selectedAddressId", id);
    if (code) setValue(keyPath, { code, name: code });
  };
  return (
    <AddressListView
      addresses={payAddresses}
      selectedAddressId={useSelectedAddress()?.id}
      onAddressChange={choose}
      onNavigate={sharedConfig.addAddress}
      footer={<FloatingSheetFooterSpacer />}
    />
  );
}

function ShipsToCountries() {
  const { keyPath } = useScreenParams();
  const { getValue, setValue } = useFilters();
  const { getModalHeightEstimate } = useOptionRowStyles();
  const chosen = getValue<Country | null>(keyPath);
  const { data: here } = useCountryByLocation();
  const { data } = useGetCountries();
  const rows = [
    {
      title: getCountryLabel(here, true) || t("Filters.ShipsTo.CurrentLocation"),
      active: !chosen,
      rowType: "Radio" as const,
      onPress: () => setValue(keyPath, null),
    },
    ...(data?.countries ?? []).map(({ code, name }) => ({
      title: getCountryLabel({ code, name }),
      active: chosen?.code === code,
      rowType: "Radio" as const,
      onPress: () => setValue(keyPath, { code, name }),
    })),
  ];
  useSetSheetHeight(getModalHeightEstimate({ dataLength: rows.length }));
  return <FilterListView data={rows} />;
}
