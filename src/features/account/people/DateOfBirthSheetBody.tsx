/*
 * Turns the digits typed for a date of birth into the attribute's new value and hands each edit to
 * the sheet around it. The text in the field is local state, taken once from the first stored
 * value, so a later change of the attribute doesn't replace what is being typed.
 */
import { useState } from "react";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { TextField } from "@/shared/components/forms/TextField";
import { type AttributeEditorProps, withValues } from "./attributeEditor";
import {
  convertDateToYearMonthDay,
  convertServerDateStringToDate,
  convertYYYYMMDDToDate,
} from "./birthDates";

/**
 * Four for the year and two each for month and day. With the mask's two hyphens that makes the
 * field's maximum length of 10.
 */
const DIGITS = 8;

/** A date that isn't complete, or that there isn't, is told as an empty text, which can't be saved. */
export function DateOfBirthSheetBody({
  attribute,
  onValuesInSheetChanged,
  saveErrorMessage,
}: AttributeEditorProps) {
  const [text, setText] = useState(() =>
    convertDateToYearMonthDay(convertServerDateStringToDate(attribute.values[0]?.value)),
  );

  function change(digits: string) {
    setText(digits);
    saveErrorMessage.value = undefined;
    // Only a full entry is parsed: "19900517" has 8 digits and goes to the converter, "199005" has
    // 6 and leaves the date undefined.
    const date = digits.length === DIGITS ? convertYYYYMMDDToDate(digits) : undefined;
    // An emptied field passes on no values at all, while an unfinished date still passes on one.
    onValuesInSheetChanged([withValues(attribute, digits ? [convertDateToYearMonthDay(date)] : [])]);
  }

  return (
    <Box paddingHorizontal="screen-margin">
      <TextField
        testID="date-of-birth-input"
        label={t("AccountV2.BuyerProfilePersonalization.AgeSheet.Label")}
        accessibilityLabel={t("AccountV2.BuyerProfilePersonalization.AgeSheet.A11yLabel")}
        accessibilityHint={t("AccountV2.BuyerProfilePersonalization.AgeSheet.A11yHint")}
        mask="[0000]-[00]-[00]"
        placeholder={t("AccountV2.BuyerProfilePersonalization.AgeSheet.Placeholder")}
        textContentType="birthdate"
        keyboardType="number-pad"
        maxLength={10}
        value={text}
        onChangeText={change}
        error={saveErrorMessage.value}
      />
    </Box>
  );
}
