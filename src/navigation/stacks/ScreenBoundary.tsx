import { NavigationContext } from "@react-navigation/native";
import { type ReactNode, useContext, useLayoutEffect } from "react";
import { useConst } from "@/core/state/hooks";
import { Box } from "@/shared/components/box/Box";
import { ErrorBoundary } from "@/shared/components/error-views/ErrorBoundary";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { NavigationHeader } from "@/shared/components/header/NavigationHeader";

interface Props {
  /** The stack draws a header above the screen. */
  hasHeader?: boolean;
  children: ReactNode;
}

/** Keeps a screen that fails to itself: the rest of the app stays, and the user can try again or go back. */
export const ScreenBoundary = ({ hasHeader = false, children }: Props) => (
  <ErrorBoundary fallback={(retry) => <FailedScreen hasHeader={hasHeader} retry={retry} />}>
    {children}
  </ErrorBoundary>
);

function FailedScreen({ hasHeader, retry }: { hasHeader: boolean; retry: () => void }) {
  const navigation = useContext(NavigationContext);
  const hadHeader = useConst(hasHeader);
  // The stack's header has its back button from the screen, which may not have come so far.
  useLayoutEffect(() => {
    if (!hadHeader) return;
    navigation?.setOptions({ headerShown: false });
    return () => navigation?.setOptions({ headerShown: true });
  }, [navigation, hadHeader]);

  return (
    <Box flex={1} backgroundColor="bg-fill">
      <NavigationHeader />
      <QueryErrorView refetch={retry} />
    </Box>
  );
}
