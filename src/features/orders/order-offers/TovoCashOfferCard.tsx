import { Avatar } from "@/shared/components/avatar/Avatar";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import type { ImageRecord } from "@/shared/components/images/imageRecord";
import { Text } from "@/shared/components/text/Text";
import { useTheme } from "@/shared/components/theme/theme";

interface Props {
  title: string;
  caption?: string | null;
  ctaText?: string | null;
  rezeLogos: readonly ImageRecord[];
  isBusy?: boolean;
  onPress: () => void;
}

/** By how much each logo lies over the one before. */
const OVERLAP = 20;
/** Fewer logos look like an accident. */
const MIN_LOGOS = 3;

export function TovoCashOfferCard({ title, caption, ctaText, rezeLogos, isBusy, onPress }: Props) {
  const { colors } = useTheme();
  return (
    <Box
      alignItems="center"
      borderRadius="radius-20"
      backgroundColor="bg-fill-success"
      paddingTop="space-32"
      paddingBottom="space-24"
      paddingHorizontal="space-24"
    >
      <Text variant="label" color="text-fixed-light" textAlign="center">
        {title}
      </Text>
      {rezeLogos.length >= MIN_LOGOS && (
        <Box flexDirection="row" justifyContent="center" paddingTop="space-16">
          {rezeLogos.map((logo, index) => (
            <Box
              key={logo.url}
              padding="space-4"
              borderRadius="radius-max"
              backgroundColor="bg-fill-success"
              style={{ marginLeft: index > 0 ? -OVERLAP : 0 }}
            >
              <Avatar image={logo} size="l" shape="circle" />
            </Box>
          ))}
        </Box>
      )}
      {!!caption && (
        <Text variant="headerNormal" color="text-fixed-light" textAlign="center" paddingTop="space-16">
          {caption}
        </Text>
      )}
      {!!ctaText && (
        <Box paddingTop="space-24">
          <Button
            variant="tertiary"
            text={ctaText}
            loading={isBusy}
            color="text-fixed-dark"
            style={{ backgroundColor: colors["bg-fill-fixed-light"] }}
            onPress={onPress}
          />
        </Box>
      )}
    </Box>
  );
}
