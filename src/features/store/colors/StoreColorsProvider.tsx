import { useFragment } from "@apollo/client/react";
import { signal } from "@preact/signals-react";
import { type ReactNode, useLayoutEffect, useMemo } from "react";
import { useConst } from "@/core/state/hooks";
import { useStoreScreenContext } from "@/features/store/page/context";
import { StoreChipLookContext } from "@/shared/components/forms/Chip";
import { colorIsNearWhite } from "@/shared/components/images/colorTests";
import { useTheme } from "@/shared/components/theme/theme";
import { StoreColorsContext } from "./context";
import { overlayTokenOf, pageColorOf } from "./storeColors";
import { StoreBrandColorsFragmentDoc, StoreColorThemeFragmentDoc } from "./storeColors.generated";

interface Props {
  /** Default: the store whose page this is. */
  rezeId?: string;
  children: ReactNode;
}

/** Gives the merchant's colours to what it holds, as soon as anything in the app has brought them. */
export function StoreColorsProvider({ rezeId, children }: Props) {
  const page = useStoreScreenContext();
  const { colors: themeColors } = useTheme();
  const base = useBaseColor(rezeId ?? page.rezeId);
  const adjusted = base ? pageColorOf(base) : themeColors.bg;
  const border = colorIsNearWhite(base) ? themeColors.border : undefined;
  // Chips stand on the page: in its own colour nobody would see them.
  const chip = themeColors[overlayTokenOf(base)];

  const look = useMemo(
    () => ({
      backgroundColor: chip,
      borderStyle: border ? { borderWidth: 1, borderColor: border } : {},
    }),
    [chip, border],
  );
  const colors = useConst(() => ({
    backgroundColor: signal(base),
    adjustedBackgroundColor: signal<string | undefined>(adjusted),
    overlayBackgroundColor: signal<ReturnType<typeof overlayTokenOf> | undefined>(overlayTokenOf(base)),
    borderStyle: signal<typeof look.borderStyle | undefined>(look.borderStyle),
  }));
  useLayoutEffect(() => {
    colors.backgroundColor.value = base;
    colors.adjustedBackgroundColor.value = adjusted;
    colors.overlayBackgroundColor.value = overlayTokenOf(base);
    colors.borderStyle.value = look.borderStyle;
  }, [colors, base, adjusted, look]);

  return (
    <StoreColorsContext value={colors}>
      <StoreChipLookContext value={look}>{children}</StoreChipLookContext>
    </StoreColorsContext>
  );
}

/** As the merchant's pictures have it, or else as the merchant chose it. Asks nobody but the cache. */
function useBaseColor(rezeId: string): string | undefined {
  const theme = useFragment({
    fragment: StoreColorThemeFragmentDoc,
    fragmentName: "StoreColorTheme",
    from: `ColorTheme:color-${rezeId}`,
  }).data;
  const store = useFragment({
    fragment: StoreBrandColorsFragmentDoc,
    fragmentName: "StoreBrandColors",
    from: `Reze:${rezeId}`,
  }).data;
  const ofStore = store?.visualTheme?.brandSettings?.colors;
  return theme?.coverDominant || theme?.primary || ofStore?.coverDominant || ofStore?.primary || undefined;
}
