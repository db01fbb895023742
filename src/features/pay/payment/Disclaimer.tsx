import type { Ref } from "react";
import type { HostInstance } from "react-native";
import { i18nWithReact } from "@/core/i18n/i18nWithReact";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { PressableText } from "@/shared/components/text/PressableText";
import { Text } from "@/shared/components/text/Text";

/** Content that can't be used at the moment. */
export const CONTENT_DISABLED_OPACITY = 0.5;

const countries = ["US", "GB", "CA"] as const;
type Country = (typeof countries)[number];

/** Elsewhere the lender wants nothing said. */
export const hasDisclaimer = (country: string | null | undefined): country is Country =>
  countries.includes(country as Country);

interface Link {
  /** The key of its text. */
  text: string;
  /** In the sentence around it. */
  slot: string;
  testID?: string;
}

interface Props {
  /** What a picture is taken of. */
  ref: Ref<HostInstance>;
  /** The key of the texts by country. */
  texts: string;
  link: Link;
  onLinkPress: () => void;
  country: string | null | undefined;
  disabled: boolean;
  /** The document behind the link is on its way. */
  isLoading?: boolean;
  /** There is nothing that could be agreed to. */
  isHidden?: boolean;
  testID: string;
}

/** What the user agrees to with a payment, or with many. */
export const Disclaimer = ({ ref, country, isLoading = false, isHidden = false, ...props }: Props) => (
  // Painted, and never without a size: the picture would be black, or there would be none.
  <Box ref={ref} collapsable={false} backgroundColor="bg-fill" minHeight={1}>
    {!isHidden &&
      hasDisclaimer(country) &&
      (isLoading ? <DisclosureAgreementTextPlaceholder /> : <DisclaimerText country={country} {...props} />)}
  </Box>
);

type TextProps = Omit<Props, "ref" | "country" | "isLoading" | "isHidden"> & { country: Country };

function DisclaimerText({ country, texts, link, onLinkPress, disabled, testID }: TextProps) {
  const linkText = (
    <PressableText
      variant="caption"
      color="text-brand"
      textDecorationLine="underline"
      testID={link.testID}
      onPress={disabled ? undefined : onLinkPress}
    >
      {t(link.text)}
    </PressableText>
  );
  return (
    <Text
      variant="caption"
      color="text-secondary"
      textAlign="center"
      opacity={disabled ? CONTENT_DISABLED_OPACITY : 1}
      testID={testID}
    >
      {i18nWithReact(`${texts}.${country}`, { [link.slot]: linkText })}
    </Text>
  );
}

const DisclosureAgreementTextPlaceholder = () => (
  <Box testID="DisclosureAgreementTextPlaceholder" alignItems="center" gap="space-4">
    <PlaceholderBox width="80%" height={14} borderRadius="radius-4" />
    <PlaceholderBox width="50%" height={14} borderRadius="radius-4" />
  </Box>
);
