import { ApolloProvider } from "@apollo/client/react";
import { NavigationContainer } from "@react-navigation/native";
import { configure, render } from "@testing-library/react-native";
import type { ReactElement, ReactNode } from "react";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { BlockingOverlayProvider } from "@/shared/components/blocking-overlay/BlockingOverlayProvider";
import { ModalHostProvider } from "@/shared/components/modal/ModalHost";
import { settings, TextScaleContext } from "@/shared/components/text-scale/textScale";
import { AppThemeProvider } from "@/shared/components/theme/theme";
import "@/app/texts";
import { useConst } from "@/core/state/hooks";
import { AppStateProvider } from "@/navigation/underCart/appState";
import { cache } from "@/network/cache/cache";
import { buildApolloClient } from "@/network/client/buildApolloClient";
import { appBootPriorityLink } from "@/network/links/appBootPriorityLink";
import { EphemeralMessagesProvider } from "@/network/session/EphemeralMessagesProvider";
import { type Answers, fakeNetwork } from "./fakeNetwork";

// A busy machine draws slowly. Only a test that fails waits this long.
configure({ asyncUtilTimeout: 5000 });

const phone = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 47, right: 0, bottom: 34, left: 0 },
};
const normalText = settings({ scale: "standard", fontScale: 1 });

interface Options {
  /** What the server answers, by the operation's name or the address's path. */
  network?: Answers;
}

/**
 * Draws a component as it stands in the running app, in the app's own providers. Only the network is not real.
 * Gives what the component asked the network for; find what it shows with `screen`.
 */
export async function renderApp(element: ReactElement, { network = {} }: Options = {}) {
  const requests = fakeNetwork(network);
  const { rerender, unmount } = await render(element, { wrapper: Providers });
  return { requests, rerender, unmount };
}

/** The app's providers, the outermost first. A new one is added here. */
function Providers({ children }: { children: ReactNode }) {
  const client = useConst(startClient);
  return (
    <GestureHandlerRootView>
      <SafeAreaProvider initialMetrics={phone}>
        <ApolloProvider client={client}>
          <NavigationContainer>
            <AppThemeProvider>
              <TextScaleContext value={normalText}>
                <AppStateProvider>
                  <EphemeralMessagesProvider>
                    <BlockingOverlayProvider>
                      <ModalHostProvider>{children}</ModalHostProvider>
                    </BlockingOverlayProvider>
                  </EphemeralMessagesProvider>
                </AppStateProvider>
              </TextScaleContext>
            </AppThemeProvider>
          </NavigationContainer>
        </ApolloProvider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}

/** Nothing is cached yet, and nothing waits for the home feed. */
function startClient() {
  void cache.reset();
  appBootPriorityLink.ungateImmediately();
  return buildApolloClient();
}
