/*
 * Lays out the fields for a package's number, carrier, postal code and name, for adding as well as
 * for editing. Values and changes go through the form state that the caller owns, so this
 * component stores none of them itself. Typing a number also starts the search for carriers that
 * it could belong to.
 */
import type { ReactNode } from "react";
import { t } from "@/core/i18n/translator";
import { TextField } from "@/shared/components/forms/TextField";
import { VStack } from "@/shared/components/layout/Stack";
import { CarrierField } from "./CarrierField";
import { useCarriers } from "./useCarriers";
import type { DeliveryFormState } from "./useDeliveryForm";

interface Props {
  form: DeliveryFormState;
  /** For who doesn't have the number at hand. */
  belowNumber?: ReactNode;
}

/** The fields of a package that the user follows by its number. */
export function DeliveryForm({ form: { draft, change, needsPostalCode }, belowNumber }: Props) {
  // Held here because two fields share it: the number field asks for suggestions, and the carrier
  // field lists them and searches by name.
  const carriers = useCarriers();
  const { trackingNumber, carrier, destinationPostalCode, deliveryName } = draft;
  return (
    <VStack gap="space-16">
      <VStack gap="space-4">
        <TextField
          testID="tracking-number"
          label={t("Packages.AddPackage.TrackingNumber")}
          value={trackingNumber}
          onChangeText={(text) => {
            // The draft keeps the text exactly as typed, so that the field doesn't fight the
            // keyboard. Only the lookup gets it trimmed: " NW4402177 " is looked up as
            // "NW4402177".
            change({ trackingNumber: text });
            carriers.suggestCarriers(text.trim());
          }}
          autoCapitalize="characters"
          autoComplete="off"
          autoCorrect={false}
        />
        {belowNumber}
      </VStack>
      <CarrierField
        carriers={carriers}
        trackingNumber={trackingNumber.trim()}
        carrier={carrier}
        onChange={(chosen) => change({ carrier: chosen })}
      />
      {needsPostalCode && (
        <TextField
          testID="postal-code"
          label={t("Packages.AddPackage.PostalCode")}
          value={destinationPostalCode}
          onChangeText={(text) => change({ destinationPostalCode: text })}
          autoCapitalize="characters"
          autoComplete="postal-code"
          autoCorrect={false}
        />
      )}
      <TextField
        testID="delivery-name"
        label={t("Packages.AddPackage.Name")}
        value={deliveryName}
        onChangeText={(text) => change({ deliveryName: text })}
        autoComplete="off"
      />
    </VStack>
  );
}
