import { Box, type BoxProps } from "@/shared/components/box/Box";
import { Text } from "@/shared/components/text/Text";
import type { ColorToken, TextVariant } from "@/shared/components/theme/theme";

type Look = Pick<BoxProps, "backgroundColor" | "paddingHorizontal" | "paddingVertical"> & {
  radius: number;
  color: ColorToken;
  variant: TextVariant;
};

const chip = {
  radius: 13,
  paddingHorizontal: "space-8",
  paddingVertical: "space-4",
  variant: "caption",
} as const;

const looks = {
  chipWarning: { ...chip, backgroundColor: "bg-fill-critical-secondary", color: "text-caution" },
  chipNotification: { ...chip, backgroundColor: "bg-fill-brand-secondary", color: "text-brand" },
  textBodyLarge: {
    radius: 0,
    paddingHorizontal: "space-4",
    paddingVertical: "space-0",
    backgroundColor: "transparent",
    color: "text-tertiary",
    variant: "bodyLarge",
  },
  chipNew: {
    radius: 4,
    paddingHorizontal: "space-4",
    paddingVertical: "space-4",
    backgroundColor: "bg-fill-secondary",
    color: "text-brand",
    variant: "badgeBold",
  },
} as const satisfies Record<string, Look>;

interface Props {
  label: string;
  type?: keyof typeof looks;
}

/** What a row of the account's lists says at its end. */
export function AccountActionLabelView({ label, type = "chipWarning" }: Props) {
  const { radius, color, variant, ...box } = looks[type];
  return (
    <Box {...box} style={{ borderRadius: radius }}>
      <Text variant={variant} color={color}>
        {label}
      </Text>
    </Box>
  );
}
