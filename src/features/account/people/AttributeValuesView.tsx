import { BuyerAttributeKey } from "@app/schema";
import { differenceInYears } from "date-fns/differenceInYears";
import { sortBy } from "es-toolkit/array/sortBy";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import type { ColorToken } from "@/shared/components/theme/theme";
import type { DisplayAttribute } from "./attributeGroups";
import { convertServerDateStringToDate } from "./birthDates";

export const attributeLabel = (key: BuyerAttributeKey) =>
  t(`AccountV2.BuyerProfilePersonalization.ProfilePersonalizationAttributes.${key}`);

/** What is known, in the order in which it is offered. */
function shownValuesOf({ key, possibleValues, values }: DisplayAttribute) {
  const possible = new Map(possibleValues.map((one) => [one.value, one]));
  return sortBy([...values], [({ value }) => possible.get(value)?.position ?? 0]).map(({ value }) => ({
    value,
    text: key === BuyerAttributeKey.DATE_OF_BIRTH ? ageOf(value) : possible.get(value)?.displayValue,
    color: possible.get(value)?.colorHex,
  }));
}

/** For a touchable around the view, whose own label hides it from screen readers. */
export const spokenValuesOf = (attribute: DisplayAttribute) => ({
  text: shownValuesOf(attribute)
    .map(({ text }) => text)
    .join(", "),
});

/** What is known, under its label. */
export function AttributeValuesView({ attribute }: { attribute: DisplayAttribute }) {
  const hasSwatches = attribute.possibleValues.some(({ colorHex }) => colorHex);
  const shown = shownValuesOf(attribute);
  return (
    <VStack alignItems="flex-start" flexShrink={1}>
      <Text variant="captionBold" color="text-tertiary" marginBottom="space-4">
        {attribute.key === BuyerAttributeKey.DATE_OF_BIRTH
          ? t("AccountV2.BuyerProfilePersonalization.Age")
          : attributeLabel(attribute.key)}
      </Text>
      <HStack flexWrap="wrap" gap="space-8">
        {shown.map(({ value, text, color }, place) => (
          <HStack key={value} alignItems="center" gap="space-2">
            <Text variant="bodyTitleSmall">{text}</Text>
            {hasSwatches && <Swatch color={color} />}
            {place < shown.length - 1 && (
              <Text variant="bodyTitleSmall" marginLeft="-space-2">
                ,
              </Text>
            )}
          </HStack>
        ))}
      </HStack>
    </VStack>
  );
}

interface SwatchProps {
  color: string | null | undefined;
  /** Sets off a colour that is nearly the background's. */
  borderColor?: ColorToken;
}

export const Swatch = ({ color, borderColor = "border-image" }: SwatchProps) => (
  <Box
    width={16}
    height={16}
    borderRadius="radius-max"
    borderWidth={1}
    borderColor={borderColor}
    style={{ backgroundColor: color ?? undefined }}
  />
);

function ageOf(dateOfBirth: string) {
  const date = convertServerDateStringToDate(dateOfBirth);
  return date && String(differenceInYears(new Date(), date));
}
