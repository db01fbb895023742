import type { ReactElement } from "react";
import { Button } from "@/shared/components/buttons/Button";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";

interface Props {
  image?: ReactElement;
  title?: string;
  description?: string;
  secondaryDescription?: string;
  ctaLabel?: string;
  onCtaPress?: () => void;
  /** In the button's place. */
  customCtaElement?: ReactElement;
}

/** In the place of a list that has nothing to show yet: why that is, and what the user can do. */
export const EmptyState = ({
  image,
  title,
  description,
  secondaryDescription,
  ctaLabel,
  onCtaPress,
  customCtaElement,
}: Props) => (
  <VStack
    flexGrow={1}
    alignItems="center"
    justifyContent="center"
    gap="space-8"
    paddingHorizontal="space-32"
    paddingVertical="space-24"
  >
    {image}
    {!!title && (
      <Text variant="subtitle" textAlign="center" accessibilityRole="header">
        {title}
      </Text>
    )}
    {[description, secondaryDescription].map(
      (text) =>
        !!text && (
          // As wide as the view: browsers would not break a long address of somebody's mail.
          <Text key={text} color="text-secondary" textAlign="center" alignSelf="stretch">
            {text}
          </Text>
        ),
    )}
    {customCtaElement ??
      (!!ctaLabel && (
        <Button
          variant="secondary"
          containerStyle={{ marginTop: 16 }}
          text={ctaLabel}
          onPress={() => onCtaPress?.()}
        />
      ))}
  </VStack>
);
