import { useQuillet } from "@/analytics/useQuillet";
import { EntityType, InteractionType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { i18nWithReact } from "@/core/i18n/i18nWithReact";
import { extractIdFromGID } from "@/core/lib/globalIds";
import { formatAddress } from "@/features/pay/addresses/formatAddress";
import { useMapsAppSelectionSheet } from "@/shared/components/maps-app/useMapsAppSelectionSheet";
import { PressableText } from "@/shared/components/text/PressableText";
import { Text } from "@/shared/components/text/Text";
import type { ShippingPlaceFragment } from "./shippingFacts.generated";

interface Props {
  pickupAddress: NonNullable<ShippingPlaceFragment["address"]>;
  productId: string;
  brokerId?: string;
}

/** The city of the store where the buyer can fetch the product. It leads there. */
export function LocalPickup({ pickupAddress, productId, brokerId }: Props) {
  const { reportEvent } = useQuillet();
  const { show } = useMapsAppSelectionSheet();
  return (
    <Text variant="bodySmall" testID="FREE_IN_STORE_PICKUP_LABEL">
      {i18nWithReact("Store.ShippingFacts.Trust.FreeInStorePickupLabel", {
        location: (
          <PressableText
            variant="bodySmall"
            color="text-brand"
            onPress={() => {
              if (brokerId) {
                reportEvent({
                  type: "entity_interaction",
                  brokerId: extractIdFromGID(brokerId),
                  entityId: productId,
                  entityType: EntityType.Product,
                  pageType: PageType.Product,
                  interactionType: InteractionType.PickupAddressPressed,
                });
              }
              void show({ address: Object.values(formatAddress(pickupAddress)).join(", ") });
            }}
          >
            {pickupAddress.city}
          </PressableText>
        ),
      })}
    </Text>
  );
}
