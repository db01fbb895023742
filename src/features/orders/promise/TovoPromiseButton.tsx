import { HIT_SLOP_10 } from "@/shared/components/layout/metrics";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";
import type { OrderPromiseFragment } from "./promise.generated";
import { TovoPromiseLogo, type TovoPromiseLogoProps } from "./TovoPromiseLogo";
import { useTovoPromiseInfoSheet } from "./useTovoPromiseInfoSheet";

interface Props extends TovoPromiseLogoProps {
  /** Of an order. Products only have a logo to show. */
  brandedPromise?: OrderPromiseFragment;
  text?: string;
  orderId?: string;
  brokerId?: string;
}

/** The promise's logo, which tells what it means, or lets the buyer claim what a late order is worth. */
export function TovoPromiseButton({ brandedPromise, text, orderId, brokerId, src, ...logo }: Props) {
  const { showTovoPromiseInfoSheet, showClaimSheet } = useTovoPromiseInfoSheet();
  const logoSrc = src ?? brandedPromise?.logoUrl;
  return (
    <Touchable
      accessibilityRole="button"
      hitSlop={HIT_SLOP_10}
      onPress={() => {
        if (orderId && brokerId && brandedPromise?.status === "ELIGIBLE") {
          showClaimSheet({ brandedPromise, orderId, brokerId });
        } else {
          showTovoPromiseInfoSheet({ brandedPromise, logoSrc });
        }
      }}
    >
      <HStack alignItems="center" columnGap="space-8" rowGap="space-4" flexWrap="wrap">
        {!!text && (
          <Text variant="bodyTitleSmall" color="text-secondary">
            {text}
          </Text>
        )}
        <TovoPromiseLogo {...logo} src={logoSrc} />
      </HStack>
    </Touchable>
  );
}
