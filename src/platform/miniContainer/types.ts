import type { ViewProps } from "react-native";

export interface MiniWrapperProps extends Pick<ViewProps, "style" | "testID"> {
  /** Names this mini on the channel: -1 for the one that fills the screen. */
  remoteInstanceId: number;
  bundleUrl: string;
  initialApiKeys: { accessToken: string; refreshToken: string };
  apiHeaders: Record<string, string>;
  entryPoint: unknown;
  entryPointParams: unknown;
  extensionData: unknown;
  extensionContext: unknown;
  darkMode: boolean;
  initialUrl?: string;
  miniHandle: string;
  isStandalone: boolean;
  isDevMode: boolean;
}
