import {
  MiniStage as LegacyStage,
  type MiniStageProps as LegacyStageProps,
} from "@app/minis-legacy-sdk/stage";
import { type ActionCall, MiniStage, type MiniStageProps } from "@app/minis-sdk/stage";
import { render } from "@testing-library/react-native";
import type { ComponentType, ReactElement, ReactNode } from "react";
import { StyleSheet } from "react-native";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { type Answers, fakeNetwork } from "./fakeNetwork";
import { phone } from "./phone";

type Options<StageProps> = Omit<StageProps, "children" | "onAction"> & {
  /** What the server answers, by the operation's name or the address's path. */
  network?: Answers;
};

/**
 * Draws a mini, or a view that minis are made of, on its stage. Gives what it asked the network for and the actions
 * that it called; both lists grow as they come. Find what it shows with `screen`.
 */
export const renderMini = (element: ReactElement, options: Options<MiniStageProps> = {}) =>
  renderOnStage(MiniStage, element, options);

/** The same for minis that are written with the legacy SDK. */
export const renderLegacyMini = (element: ReactElement, options: Options<LegacyStageProps> = {}) =>
  renderOnStage(LegacyStage, element, options);

async function renderOnStage<StageProps extends Pick<MiniStageProps, "onAction" | "children">>(
  Stage: ComponentType<StageProps>,
  element: ReactElement,
  { network = {}, ...stage }: Options<StageProps>,
) {
  const requests = fakeNetwork(network);
  const calls: ActionCall[] = [];
  const wrapper = ({ children }: { children: ReactNode }) => (
    <GestureHandlerRootView style={styles.root}>
      <SafeAreaProvider initialMetrics={phone}>
        <Stage {...(stage as StageProps)} onAction={(call) => calls.push(call)}>
          {children}
        </Stage>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
  const { rerender, unmount } = await render(element, { wrapper });
  return { requests, calls, rerender, unmount };
}

const styles = StyleSheet.create({ root: { flex: 1 } });
