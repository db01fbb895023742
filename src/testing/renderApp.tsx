import { configure, render } from "@testing-library/react-native";
import type { ReactElement, ReactNode } from "react";
import { type Answers, fakeNetwork } from "./fakeNetwork";

// A busy machine draws slowly. Only a test that fails waits this long.
configure({ asyncUtilTimeout: 5000 });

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
  return children;
}
