import type { ReactNode } from "react";
import { t } from "@/core/i18n/translator";
import { IconButton } from "@/shared/components/buttons/IconButton";
import { Icon } from "@/shared/components/icons/Icon";
import { HIT_SLOP_16 } from "@/shared/components/layout/metrics";

export type ClearButtonMode = "auto" | "always" | "never";

interface TextFieldTrailingProps {
  clearButton: ClearButtonMode;
  isFocused: boolean;
  isEmpty: boolean;
  hasError: boolean;
  icon: ReactNode;
  /** Of the field, for screen readers. */
  label: string | undefined;
  testID: string | undefined;
  onClear: () => void;
}

/** The one thing at the end of a text field: the clear button, the sign of an error, or the field's icon. */
export function TextFieldTrailing(field: TextFieldTrailingProps) {
  const { clearButton, isFocused, isEmpty, hasError, icon, label, testID, onClear } = field;
  if (clearButton === "always" || (clearButton === "auto" && isFocused && !isEmpty)) {
    return (
      <IconButton
        name="cross-circle-filled"
        size="l"
        variant="text"
        color="text-placeholder"
        inline
        hitSlop={HIT_SLOP_16}
        // It goes with the field's focus: the tab key would land on nothing.
        tabIndex={clearButton === "auto" ? -1 : undefined}
        accessibilityLabel={t("TextField.ClearA11yLabel", { label })}
        testID={testID ? `${testID}-clear-button` : "clear-button"}
        onPress={onClear}
      />
    );
  }
  return hasError ? <Icon name="exclamation-circle-filled" size="xl" color="text-critical" /> : icon;
}
