import { ApolloProvider } from "@apollo/client/react";
import { NavigationContainer } from "@react-navigation/native";
import { configure, render } from "@testing-library/react-native";
import type { ReactElement, ReactNode } from "react";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { BlockingOverlayProvider } from "@/shared/components/blocking-overlay/BlockingOverlayProvider";
import { ModalHostProvider } from "@/shared/components/modal/ModalHost";
import { AppThemeProvider } from "@/shared/components/theme/theme";
import "@/app/texts";
import { useConst } from "@/core/state/hooks";
import { cache } from "@/network/cache/cache";
import { buildApolloClient } from "@/network/client/buildApolloClient";
import { appBootPriorityLink } from "@/network/links/appBootPriorityLink";
import { type Answers, fakeNetwork } from "./fakeNetwork";

// A busy machine draws slowly. Only a test that fails waits this long.
configure({ asyncUtilTimeout: 5000 });

const phone = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 47, right: 0, bottom: 34, left: 0 },
};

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
    <SafeAreaProvider initialMetrics={phone}>
      <ApolloProvider client={client}>
        <NavigationContainer>
          <AppThemeProvider>
            <BlockingOverlayProvider>
              <ModalHostProvider>{children}</ModalHostProvider>
            </BlockingOverlayProvider>
          </AppThemeProvider>
        </NavigationContainer>
      </ApolloProvider>
    </SafeAreaProvider>
  );
}

/** Nothing is cached yet, and nothing waits for the home feed. */
function startClient() {
  void cache.reset();
  appBootPriorityLink.ungateImmediately();
  return buildApolloClient();
}
