import { requireNativeView } from "expo";
import type { ViewProps } from "react-native";
import type { MiniWrapperProps } from "./types";

export type { MiniWrapperProps } from "./types";

type Given = Omit<MiniWrapperProps, keyof ViewProps | "bundleUrl">;

/** Its native half is in `modules/mini-container`. */
const NativeContainer = requireNativeView<ViewProps & { bundleUrl: string; mini: Given }>("MiniContainer");

/** Runs a mini's bundle in a runtime of its own. They talk over the minis' channel. */
export const MiniWrapper = ({ style, testID, bundleUrl, ...mini }: MiniWrapperProps) => (
  <NativeContainer style={style} testID={testID} bundleUrl={bundleUrl} mini={mini} />
);
