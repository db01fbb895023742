import { BuyerAttributeKey } from "@app/schema";
import { isFuture } from "date-fns/isFuture";
import { t } from "@/core/i18n/translator";
import type { DisplayAttribute } from "./attributeGroups";
import { convertServerDateStringToDate } from "./birthDates";

/** What is wrong with the date of birth, if there is one among them. None at all is right: it clears the date. */
export function validateIfDateOfBirth(attributes: readonly DisplayAttribute[]) {
  const [dateOfBirth] = attributes.find(({ key }) => key === BuyerAttributeKey.DATE_OF_BIRTH)?.values ?? [];
  if (!dateOfBirth) return undefined;
  const date = convertServerDateStringToDate(dateOfBirth.value);
  if (date && !isFuture(date)) return undefined;
  return t(
    `AccountV2.BuyerProfilePersonalization.ProfilePersonalizationSheet.Errors.${date ? "DateOfBirthInFuture" : "InvalidDateOfBirth"}`,
  );
}
