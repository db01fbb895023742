import { BuyerAttributeSource } from "@app/schema";
import type { Signal } from "@preact/signals-react";
import { useEffect } from "react";
import { useToast } from "@/shared/components/toast/useToast";
import type { DisplayAttribute } from "./attributeGroups";

export interface AttributeEditorProps {
  attribute: DisplayAttribute;
  onValuesInSheetChanged: (changed: readonly DisplayAttribute[]) => void;
  /** What is wrong with what was to be saved. The editor shows it and unsets it. */
  saveErrorMessage: Signal<string | undefined>;
}

/** The attribute as the user wants it now. */
export const withValues = (attribute: DisplayAttribute, values: readonly string[]): DisplayAttribute => ({
  ...attribute,
  values: values.map((value) => ({ value, source: BuyerAttributeSource.PROFILE_PAGE })),
});

/** For editors without a place of their own for it. Of several in a sheet one shows it. */
export function useSaveErrorToast(saveErrorMessage: Signal<string | undefined>) {
  const { showError } = useToast();
  useEffect(
    () =>
      saveErrorMessage.subscribe(() => {
        const message = saveErrorMessage.peek();
        if (!message) return;
        saveErrorMessage.value = undefined;
        showError(message);
      }),
    [saveErrorMessage, showError],
  );
}
