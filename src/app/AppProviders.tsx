import type { ApolloClient } from "@apollo/client";
import { ApolloProvider } from "@apollo/client/react";
import { DefaultTheme, NavigationContainer, type NavigationContainerProps } from "@react-navigation/native";
import { type ComponentProps, type ComponentType, type ReactNode, useMemo } from "react";
import { StyleSheet } from "react-native";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { CurrentPageProvider } from "@/core/currentPage/CurrentPageProvider";
import { PrivacyProvider } from "@/features/account/privacy/PrivacyProvider";
import { AgentProvider } from "@/features/agent/AgentProvider";
import { CartsProvider } from "@/features/cart/data/CartsProvider";
import { SpotlightProvider } from "@/features/feed/cards/spotlight/SpotlightProvider";
import { RecommendationFeedbackProvider } from "@/features/feedback/RecommendationFeedbackProvider";
import { FavoritesProvider } from "@/features/lists/FavoritesProvider";
import { ProductListsProvider } from "@/features/lists/ProductListsProvider";
import { PayAddressProvider } from "@/features/pay/addresses/PayAddressProvider";
import { ShoppingEventProvider } from "@/features/shopping-event/ShoppingEventProvider";
import { StorefrontWebViewProvider } from "@/features/store/storefront/StorefrontWebViewProvider";
import { AppStateProvider } from "@/navigation/underCart/appState";
import { EphemeralMessagesProvider } from "@/network/session/EphemeralMessagesProvider";
import { BlockingOverlayProvider } from "@/shared/components/blocking-overlay/BlockingOverlayProvider";
import { KeyboardProvider } from "@/shared/components/keyboard/KeyboardProvider";
import { ModalHostProvider } from "@/shared/components/modal/ModalHostProvider";
import { TextScaleContext, useTextScaleSetup } from "@/shared/components/text-scale/textScale";
import { AppThemeProvider, useTheme } from "@/shared/components/theme/theme";
import { TovoCashProvider } from "@/shop/rewards/TovoCashProvider";

interface Props {
  client: ApolloClient;
  navigation?: Pick<ComponentProps<typeof NavigationContainer>, "ref" | "onReady">;
  initialMetrics?: ComponentProps<typeof SafeAreaProvider>["initialMetrics"];
  /** What lies over the screens and over open modals. */
  overlays?: ReactNode;
  children: ReactNode;
}

/**
 * What features keep for the whole app, the outermost first. A value that is the same everywhere needs no provider:
 * a signal in the feature's own module will do.
 */
const featureProviders: readonly ComponentType<{ children: ReactNode }>[] = [
  PrivacyProvider,
  AppStateProvider,
  AgentProvider,
  EphemeralMessagesProvider,
  ShoppingEventProvider,
  TovoCashProvider,
  BlockingOverlayProvider,
  RecommendationFeedbackProvider,
  FavoritesProvider,
  ProductListsProvider,
  PayAddressProvider,
  CartsProvider,
  StorefrontWebViewProvider,
];

/** What every view of the app can rely on, in the running app and in tests. */
export const AppProviders = ({ client, navigation, initialMetrics, overlays, children }: Props) => (
  <GestureHandlerRootView style={styles.root}>
    <SafeAreaProvider initialMetrics={initialMetrics}>
      <KeyboardProvider>
        <ApolloProvider client={client}>
          <AppThemeProvider>
            <TextScaleContext value={useTextScaleSetup()}>
              <CurrentPageProvider>
                <Navigation {...navigation}>
                  <FeatureProviders>
                    <SpotlightProvider>
                      <ModalHostProvider>{children}</ModalHostProvider>
                    </SpotlightProvider>
                    {overlays}
                  </FeatureProviders>
                </Navigation>
              </CurrentPageProvider>
            </TextScaleContext>
          </AppThemeProvider>
        </ApolloProvider>
      </KeyboardProvider>
    </SafeAreaProvider>
  </GestureHandlerRootView>
);

function FeatureProviders({ children }: { children: ReactNode }) {
  let tree = children;
  for (const Provider of [...featureProviders].reverse()) tree = <Provider>{tree}</Provider>;
  return tree;
}

function Navigation(props: NonNullable<Props["navigation"]> & { children: ReactNode }) {
  const { colors } = useTheme();
  const theme = useMemo<NavigationContainerProps["theme"]>(
    () => ({
      ...DefaultTheme,
      colors: {
        ...DefaultTheme.colors,
        background: colors["bg-fill"],
        card: colors["bg-fill"],
        text: colors.text,
        primary: colors["text-brand"],
        border: colors.border,
      },
    }),
    [colors],
  );
  // The browser's tab is named after the app, not after routes.
  return <NavigationContainer {...props} theme={theme} documentTitle={{ enabled: false }} />;
}

const styles = StyleSheet.create({ root: { flex: 1 } });
