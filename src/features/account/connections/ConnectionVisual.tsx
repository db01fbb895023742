import type { ReactNode } from "react";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack } from "@/shared/components/layout/Stack";
import { AccountConnectionLink } from "./AccountConnectionLink";
import { IntegrationLogoDecorator } from "./IntegrationLogoDecorator";

interface Props {
  /** The other side's logo. */
  children: ReactNode;
  disconnected?: boolean;
  isTovoFirst?: boolean;
  /** The logos lean towards each other. */
  arc?: boolean;
  /** Of the logos, in points. */
  size?: number;
}

/** The drawing leaves a margin around the box. */
const BOXED_LOGO_SCALE = 1.2;

const leaning = (degrees: number) => ({ transform: [{ rotate: `${degrees}deg` }] });

/** Two logos with what links them. */
export function ConnectionVisual({ children, disconnected, isTovoFirst, arc, size = 44 }: Props) {
  return (
    <HStack
      flexDirection={isTovoFirst ? "row-reverse" : "row"}
      alignItems="center"
      justifyContent="center"
      gap="space-12"
    >
      <IntegrationLogoDecorator width={size} height={size} style={arc && leaning(-2)}>
        {children}
      </IntegrationLogoDecorator>
      <AccountConnectionLink disconnected={disconnected} />
      <Icon
        name="tovo-boxed-logo"
        sizeInPixels={size * BOXED_LOGO_SCALE}
        color="text-brand"
        style={arc && leaning(2)}
      />
    </HStack>
  );
}
