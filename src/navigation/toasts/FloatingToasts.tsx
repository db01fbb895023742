import { useEffect, useMemo } from "react";
import { useActions } from "@/core/state/hooks";
import { useSharedState } from "@/core/state/sharedState";
import { useBottomTabBarContext } from "@/navigation/tabs/BottomTabBarContext";
import { useAppState } from "@/navigation/underCart/appState";
import { Box } from "@/shared/components/box/Box";
import { SnackBarContainer } from "@/shared/components/snack-bar/SnackBarContainer";

/** True also while a toast is on its way out. */
export const useHasToast = () => useSharedState("toastDescription", null).value !== null;

function useSnackBarNotification() {
  const { value: payload, setValue } = useSharedState("snackBarDescription", undefined);
  // What was said of the page that the cart takes the place of would cover the cart's own buttons.
  const { underCartState } = useAppState();
  const isCartOpen = underCartState.value.open;
  useEffect(() => {
    if (isCartOpen) setValue(undefined);
  }, [isCartOpen, setValue]);
  return useMemo(() => payload && { payload, onHide: () => setValue(undefined) }, [payload, setValue]);
}

interface Props {
  /** Hears on mount, and then of each change, whether a toast or a snack bar shows. */
  onShowingToast?: (isShowing: boolean) => void;
}

/** The snack bars above the tab bar. They wait while a toast shows. */
export function FloatingToasts({ onShowingToast }: Props) {
  const { tabBarHeight } = useBottomTabBarContext();
  const hasToast = useHasToast();
  const snackBar = useSnackBarNotification();
  const isShowing = hasToast || Boolean(snackBar);

  const { send } = useActions(() => ({ report: (showing: boolean) => onShowingToast?.(showing) }));
  useEffect(() => {
    send.report(isShowing);
  }, [isShowing, send]);

  if (!snackBar || hasToast) return null;
  return (
    <Box
      position="absolute"
      left={0}
      right={0}
      bottom={tabBarHeight + 16}
      zIndex={1}
      pointerEvents="box-none"
    >
      <SnackBarContainer {...snackBar} />
    </Box>
  );
}
