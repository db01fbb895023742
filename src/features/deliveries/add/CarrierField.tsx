/*
 * Combines a text field with a list of carriers to pick from. The chosen carrier lives with the
 * parent, while the text typed in search of one lives here. Typing clears the choice and searches
 * by name; picking a row sets the choice and clears the search. The list and the hint appear only
 * while no carrier is chosen.
 */
import { useState } from "react";
import { Keyboard } from "react-native";
import { t } from "@/core/i18n/translator";
import { TextField } from "@/shared/components/forms/TextField";
import { VStack } from "@/shared/components/layout/Stack";
import { Card } from "@/shared/components/small-views/Card";
import { Text } from "@/shared/components/text/Text";
import { CarrierView } from "./CarrierView";
import type { CarrierToChooseFragment } from "./carriers.generated";
import type { useCarriers } from "./useCarriers";

interface Props {
  carriers: ReturnType<typeof useCarriers>;
  trackingNumber: string;
  carrier: CarrierToChooseFragment | undefined;
  onChange: (carrier: CarrierToChooseFragment | undefined) => void;
}

/** Who has the package: chosen among those that its number or a typed name could mean. */
export function CarrierField({ carriers: found, trackingNumber, carrier, onChange }: Props) {
  const { carriers, isUnknown, suggestCarriers, searchCarriers } = found;
  const [searchText, setSearchText] = useState("");

  const search = (text: string) => {
    // The field prefers the chosen carrier's name to the typed text, so a choice that stayed would
    // hide the typing. Deleting the last letter of a chosen "Northwind" drops the choice and
    // leaves "Northwin" as the search.
    onChange(undefined);
    setSearchText(text);
    // Keyboards put a space after a word that they complete.
    const name = text.trim();
    searchCarriers(name);
    // An empty field shows again whose number it could be.
    if (!name) suggestCarriers(trackingNumber);
  };
  const choose = (chosen: CarrierToChooseFragment) => {
    Keyboard.dismiss();
    onChange(chosen);
    // The field now shows the carrier's name. The old search must not come back when that choice
    // is cleared later.
    setSearchText("");
    searchCarriers("");
  };

  return (
    <VStack gap="space-8">
      <TextField
        testID="carrier"
        label={t("Packages.AddPackage.Carrier")}
        value={carrier?.name ?? searchText}
        onChangeText={search}
        autoComplete="off"
        autoCorrect={false}
      />
      {!carrier && isUnknown && (
        <Text variant="bodySmall" color="text-secondary" accessibilityLiveRegion="polite">
          {t(searchText ? "Packages.AddPackage.NoSuchCarrier" : "Packages.AddPackage.UnknownNumber")}
        </Text>
      )}
      {!carrier && carriers.length > 0 && (
        <Card padding="space-0" overflow="hidden">
          {carriers.map((each) => (
            <CarrierView key={each.id} carrier={each} selectCarrier={() => choose(each)} />
          ))}
        </Card>
      )}
    </VStack>
  );
}
