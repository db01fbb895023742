import { useMemo } from "react";
import { useStoreScreenColors } from "@/features/store/colors/context";
import { makeHeaderSection } from "@/features/store/media/headerSection";
import { useStoreScreenContext } from "@/features/store/page/context";
import { isLightTextClearerOn } from "@/shared/components/images/colorTests";
import type { ColorToken } from "@/shared/components/theme/theme";

/** The header of the store around the caller, and the colour of texts that can be read on it. */
export function useHeaderSection() {
  const reze = useStoreScreenContext().presentedReze.value;
  const pageColor = useStoreScreenColors().adjustedBackgroundColor.value;
  return useMemo(() => {
    const header = makeHeaderSection(reze);
    if (!header) return undefined;
    const backgroundColor = header.style.backgroundColor ?? pageColor;
    const textColor: ColorToken =
      backgroundColor && isLightTextClearerOn(backgroundColor) ? "text-fixed-light" : "text-fixed-dark";
    return { ...header, backgroundColor, textColor };
  }, [reze, pageColor]);
}
