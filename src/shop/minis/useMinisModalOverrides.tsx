import { useMemo } from "react";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { ICON_SIZES } from "@/shared/components/icons/sizes";
import { SheetCloseButton } from "@/shared/components/sheets/SheetCloseButton";
import { useMiniAppContext } from "./useMiniAppContext";

/** For pages of the app that can lie above a mini: there they close instead of leading back. */
export function useMinisModalOverrides() {
  const { goBack } = useTovoNavigation();
  const { isRenderedInMini } = useMiniAppContext();
  const closeButton = useMemo(
    () => <SheetCloseButton key="close" touchDiameter={ICON_SIZES.xl} onClose={goBack} />,
    [goBack],
  );
  return { closeButton, isRenderedInMini };
}
