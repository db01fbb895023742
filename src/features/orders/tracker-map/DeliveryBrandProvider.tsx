import { useFragment } from "@apollo/client/react";
import { createContext, type ReactNode, useContext, useMemo } from "react";
import { StoreBrandColorsFragmentDoc } from "@/features/store/colors/storeColors.generated";
import { colorIsNearWhite } from "@/shared/components/images/colorTests";

interface DeliveryBrand {
  /** Of the ring around a package's place, as the merchant wrote it. */
  pulseColor?: string;
}

const DeliveryBrandContext = createContext<DeliveryBrand>({});

export const useDeliveryBrandContext = () => useContext(DeliveryBrandContext);

interface Props {
  /** The merchant's id. */
  brokerId: string | undefined;
  children: ReactNode;
}

/** Around a package: gives its map the look of the merchant, as far as a query of the page has asked for it. */
export function DeliveryBrandProvider({ brokerId, children }: Props) {
  const { data } = useFragment({
    fragment: StoreBrandColorsFragmentDoc,
    fragmentName: "StoreBrandColors",
    from: brokerId ? { __typename: "Reze", id: brokerId } : null,
  });
  const { primary, coverDominant } = data?.visualTheme?.brandSettings?.colors ?? {};
  // Nobody would see a white ring on a map.
  const pulseColor = [primary, coverDominant].find((color) => !colorIsNearWhite(color)) ?? undefined;
  const brand = useMemo(() => ({ pulseColor }), [pulseColor]);
  return <DeliveryBrandContext value={brand}>{children}</DeliveryBrandContext>;
}
