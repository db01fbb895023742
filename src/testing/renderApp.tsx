import { render } from "@testing-library/react-native";
import type { ReactElement, ReactNode } from "react";
import { AppProviders } from "@/app/AppProviders";
import "@/app/texts";
import { useConst } from "@/core/state/hooks";
import { cache } from "@/network/cache/cache";
import { buildApolloClient } from "@/network/client/buildApolloClient";
import { appBootPriorityLink } from "@/network/links/appBootPriorityLink";
import { upgradeRequiredLink } from "@/network/links/upgradeRequiredLink";
import { type Answers, fakeNetwork } from "./fakeNetwork";
import { phone } from "./phone";

interface Options {
  /** What the server answers, by the operation's name or the address's path. */
  network?: Answers;
}

/** What the providers ask for a signed-in user, and many pages for what they advertise. */
const everywhere: Answers = {
  TovoCashInfo: { tovoCashInfo: null },
  PromotionsInlineContent: { promotions: null },
  PromotionsScreenHeader: { promotions: null },
};

/**
 * Draws a component as it stands in the running app, in the app's own providers. Only the network is not real.
 * Gives what the component asked the network for; find what it shows with `screen`.
 */
export async function renderApp(element: ReactElement, { network = {} }: Options = {}) {
  const requests = fakeNetwork({ ...everywhere, ...network });
  const { rerender, unmount } = await render(element, { wrapper: Providers });
  return { requests, rerender, unmount };
}

function Providers({ children }: { children: ReactNode }) {
  return (
    <AppProviders client={useConst(startClient)} initialMetrics={phone}>
      {children}
    </AppProviders>
  );
}

/** Nothing is cached yet, and nothing waits for the home feed. */
function startClient() {
  void cache.reset();
  appBootPriorityLink.ungateImmediately();
  return buildApolloClient({ upgradeRequiredLink });
}
