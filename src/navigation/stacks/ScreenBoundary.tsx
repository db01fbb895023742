import { NavigationContext } from "@react-navigation/native";
import { Component, type ReactNode, useContext, useLayoutEffect } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { useConst } from "@/core/state/hooks";
import { Box } from "@/shared/components/box/Box";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { NavigationHeader } from "@/shared/components/header/NavigationHeader";

interface Props {
  /** The stack draws a header above the screen. */
  hasHeader?: boolean;
  children: ReactNode;
}

/**
 * Keeps a screen that fails to itself: the rest of the app stays, and the user can try again or go back.
 *
 * @noUseSignals
 */
export class ScreenBoundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    bugsnag.error(error);
  }

  override render() {
    const { hasHeader = false, children } = this.props;
    if (!this.state.hasFailed) return children;
    return <FailedScreen hasHeader={hasHeader} retry={() => this.setState({ hasFailed: false })} />;
  }
}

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
