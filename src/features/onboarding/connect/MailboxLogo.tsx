import { AutomationProvider } from "@/core/lib/accounts";
import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";

const SIZE = 28;
/** Each with its share of the circle. */
const logos = {
  [AutomationProvider.google]: ["google-logo-colored", 0.72],
  [AutomationProvider.outlook]: ["outlook-logo", 0.54],
} as const;

/** For a button: can be seen on any colour. */
export function MailboxLogo({ of }: { of: AutomationProvider }) {
  const size = useTextScaleSettings().scaledDimension(SIZE);
  const [name, share] = logos[of];
  return (
    <Box
      width={size}
      height={size}
      alignItems="center"
      justifyContent="center"
      borderRadius="radius-max"
      backgroundColor="bg-fill-fixed-light"
    >
      <Icon name={name} sizeInPixels={Math.round(size * share)} />
    </Box>
  );
}
