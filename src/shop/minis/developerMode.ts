// TODO(minis): nobody runs a mini from their own computer yet.

export type MinisDevMode =
  /** What the user has chosen is still being read. */
  "loading" | "device_disabled" | "feature_flag_disabled" | "user_disabled" | "enabled";

export const useMinisDevModeStatus = (): MinisDevMode => "device_disabled";

interface UserSwitch {
  /** Null until it is ready. */
  minisDevModeUserSwitchValue: boolean | null;
  minisDevModeUserSwitchValueReady: boolean;
  setMinisDevModeUserSwitchValue: (isOn: boolean) => void;
}

const off: UserSwitch = {
  minisDevModeUserSwitchValue: false,
  minisDevModeUserSwitchValueReady: true,
  setMinisDevModeUserSwitchValue: () => undefined,
};
export const useMinisDevModeUserSwitch = () => off;

interface RemoteMini {
  canOpenRemoteMini: boolean;
  openRemoteMini: (params?: object) => void;
}

const none: RemoteMini = { canOpenRemoteMini: false, openRemoteMini: () => undefined };

/** The mini that was last run from a computer. */
export const useOpenRemoteMiniFromCache = () => none;

/** Without parameters there is none any more. */
export const setRemoteMiniAppParamsCache = (_params?: object): void => undefined;
