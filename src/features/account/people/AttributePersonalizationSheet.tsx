import type { BuyerAttributeKey } from "@app/schema";
import { useSignal } from "@preact/signals-react";
import { sortBy } from "es-toolkit/array/sortBy";
import { useState } from "react";
import { ScrollView, useWindowDimensions } from "react-native";
import { bugsnag } from "@/core/crash/bugsnag";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { VStack } from "@/shared/components/layout/Stack";
import type { DismissModal } from "@/shared/components/modal/types";
import { SheetFooter } from "@/shared/components/sheets/SheetFooter";
import { MAX_SHEET_HEIGHT } from "@/shared/components/sheets/useSetSheetHeight";
import { useToast } from "@/shared/components/toast/useToast";
import type { DisplayAttribute } from "./attributeGroups";
import { BuyerPreferenceApiError } from "./BuyerPreferenceApiError";
import { useSaveBuyerAttributes } from "./buyerProfileChanges";
import { renderSheetForAttribute } from "./renderSheetForAttribute";
import { validateIfDateOfBirth } from "./validateIfDateOfBirth";

interface Props {
  attributes: readonly DisplayAttribute[];
  dismissModal: DismissModal;
  profileId: string;
}

/** An editor for each attribute. They are saved together. */
export function AttributePersonalizationSheet({ attributes, dismissModal, profileId }: Props) {
  const { height } = useWindowDimensions();
  const { showErrorWithNetworkCheck } = useToast();
  const saveBuyerAttributes = useSaveBuyerAttributes();
  const saveErrorMessage = useSignal<string | undefined>(undefined);
  const [changed, setChanged] = useState<ReadonlyMap<BuyerAttributeKey, DisplayAttribute>>(new Map());
  const [isSaving, setSaving] = useState(false);

  const takeIn = (values: readonly DisplayAttribute[]) =>
    setChanged((before) => new Map([...before, ...values.map((one) => [one.key, one] as const)]));

  async function save() {
    const changes = [...changed.values()];
    saveErrorMessage.value = validateIfDateOfBirth(changes);
    if (isSaving || saveErrorMessage.value) return;
    setSaving(true);
    try {
      await saveBuyerAttributes(profileId, changes);
      dismissModal();
    } catch (error) {
      if (error instanceof BuyerPreferenceApiError) saveErrorMessage.value = error.errorMessage;
      else showErrorWithNetworkCheck();
      bugsnag.warn(error);
    }
    setSaving(false);
  }

  return (
    <Box flexShrink={1} style={{ maxHeight: MAX_SHEET_HEIGHT * height }}>
      <ScrollView bounces={false} keyboardShouldPersistTaps="handled" style={{ flexGrow: 0, flexShrink: 1 }}>
        <VStack gap="space-24">
          {sortBy([...attributes], ["position"]).map((attribute) =>
            renderSheetForAttribute(attribute, takeIn, saveErrorMessage),
          )}
        </VStack>
      </ScrollView>
      <SheetFooter
        primaryButton={{
          text: t("AccountV2.BuyerProfilePersonalization.ProfilePersonalizationSheet.Save"),
          loading: isSaving,
          inactive: changed.size === 0,
          onPress: () => void save(),
        }}
      />
    </Box>
  );
}
