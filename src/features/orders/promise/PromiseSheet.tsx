import { Box } from "@/shared/components/box/Box";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { ActionableSheet } from "@/shared/components/sheets/ActionableSheet";
import { Text } from "@/shared/components/text/Text";
import type { ButtonVariant } from "@/shared/components/theme/theme";
import { TovoPromiseLogo } from "./TovoPromiseLogo";

interface Props {
  /** Absent while it isn't known what to say. */
  body?: string;
  ctaText?: string;
  ctaVariant?: ButtonVariant;
  ctaLoading?: boolean;
  onCTAPress?: () => void;
  /** Stands before the logo. */
  promiseHeading?: string;
  logoSrc?: string | null;
}

/** What a sheet on a delivery promise looks like, whatever it has to say. */
export function PromiseSheet({
  body,
  ctaText,
  ctaVariant = "outlined",
  ctaLoading = false,
  onCTAPress,
  promiseHeading,
  logoSrc,
}: Props) {
  const cta = onCTAPress &&
    ctaText && { text: ctaText, variant: ctaVariant, loading: ctaLoading, onPress: onCTAPress };
  return (
    <ActionableSheet testID="PromiseSheet" paddingTop="space-0" cta={cta || undefined}>
      <Box paddingBottom={cta ? "space-32" : "space-0"}>
        <VStack gap="space-8">
          <HStack gap="space-8" alignItems="center" flexWrap="wrap">
            {!!promiseHeading && <Text variant="bodyTitleLarge">{promiseHeading}</Text>}
            <TovoPromiseLogo src={logoSrc} size="large" />
          </HStack>
          {ctaLoading && !body ? (
            <>
              <PlaceholderBox isText height={16} />
              <PlaceholderBox isText height={16} width="80%" />
            </>
          ) : (
            !!body && <Text variant="bodySmall">{body}</Text>
          )}
        </VStack>
      </Box>
    </ActionableSheet>
  );
}
