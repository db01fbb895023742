import { NativeModules } from "react-native";

export interface HandoffActivity {
  activityType: string;
  title: string;
  userInfo: Record<string, unknown>;
  /** Where the other device goes on without the app. */
  webpageURL?: string;
}

interface HandoffManager {
  startActivity: (
    activityType: string,
    title: string,
    userInfo: Record<string, unknown>,
    webpageURL?: string,
  ) => void;
  stopCurrentActivity: () => void;
}

/** Only iOS builds with its native half have one. */
const manager: HandoffManager | undefined = NativeModules.HandoffManager;

/** What the user can go on with on their other devices. */
export const handoff = manager?.startActivity && {
  start: ({ activityType, title, userInfo, webpageURL }: HandoffActivity) =>
    manager.startActivity(activityType, title, userInfo, webpageURL),
  stop: () => manager.stopCurrentActivity(),
};
