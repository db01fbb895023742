// TODO(minis): nobody runs a mini from their own computer yet.

export type MinisDevMode =
  /** What the user has chosen is still being read. */
  "loading" | "device_disabled" | "feature_flag_disabled" | "user_disabled" | "enabled";

export const useMinisDevModeStatus = (): MinisDevMode => "device_disabled";

/** For a press: cards that can open a mini are many, and need not follow the status. */
export const readMinisDevModeStatus = async (): Promise<MinisDevMode> => "device_disabled";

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
