import type { ComponentProps, ReactNode } from "react";
import { BrandedHeader } from "@/features/feed/cards/merchant/BrandedHeader";
import { Box } from "@/shared/components/box/Box";
import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { Text, type TextProps } from "@/shared/components/text/Text";
import { AppThemeProvider, tovoAppLightTheme } from "@/shared/components/theme/theme";
import { MerchantLockup } from "@/shop/store/MerchantLockup";
import type { PresentedStoreFragment } from "@/shop/store/stores.generated";
import { OrderLinks } from "./OrderLinks";
import { useBrandedHeader } from "./useBrandedHeader";

interface Props {
  reze: PresentedStoreFragment | null | undefined;
  /** Below the store's name or lettering. */
  caption?: string;
  /** Of the page's other cards. */
  look: ComponentProps<typeof ElevatedBox>;
  links: Omit<ComponentProps<typeof OrderLinks>, "rezeId" | "backgroundColor">;
  testID?: string;
  /** What of the order it is about. */
  children: ReactNode;
  /** Below the links. */
  footer?: ReactNode;
}

/** Of the largest wordmark, in points. */
const WORDMARK_SIZE = 180;

/** A card about an order, in the store's own colours where it has some. */
export function StoreLookCard({ reze, caption, look, links, testID, children, footer }: Props) {
  const brand = useBrandedHeader(reze?.visualTheme?.brandSettings ?? null);
  const overlay = brand?.forceTheme === "dark" ? "bg-overlay-fixed-light-20" : "bg-overlay-fixed-dark-10";
  const contents = (
    <>
      {children}
      <OrderLinks {...links} rezeId={reze?.id} backgroundColor={brand && tovoAppLightTheme.colors[overlay]} />
      {footer}
    </>
  );
  if (!reze || !brand) {
    return (
      <ElevatedBox {...look} padding="space-16" gap="space-16" testID={testID}>
        {reze && (
          <MerchantLockup
            rezeName={reze.name ?? ""}
            image={reze.visualTheme?.logoImage}
            secondaryLabel={caption && <Caption text={caption} />}
          />
        )}
        {contents}
      </ElevatedBox>
    );
  }
  const { cardTheme, backgroundColor, forceTheme } = brand;
  return (
    <AppThemeProvider forceTheme={forceTheme}>
      <ElevatedBox {...look} overflow="hidden" testID={testID} style={{ backgroundColor }}>
        <Box
          aspectRatio={2.5}
          overflow="hidden"
          justifyContent="flex-end"
          alignItems="center"
          accessible
          accessibilityLabel={[reze.name, caption].filter(Boolean).join(", ")}
        >
          <BrandedHeader reze={reze} cardTheme={cardTheme} maxPixelSize={WORDMARK_SIZE} />
          {caption && <Caption text={caption} />}
        </Box>
        <Box padding="space-16" paddingTop="space-8" gap="space-16">
          {contents}
        </Box>
      </ElevatedBox>
    </AppThemeProvider>
  );
}

/** Grey could not be read on every store's colour. */
export const Caption = ({
  text,
  ...props
}: { text: string } & Pick<TextProps, "numberOfLines" | "testID" | "textAlign">) => (
  <Text variant="caption" color="text" opacity={0.8} {...props}>
    {text}
  </Text>
);
