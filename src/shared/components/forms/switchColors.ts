import { Platform } from "react-native";

const thumb = { inactive: "bg-fill-fixed-light", active: "bg-fill-fixed-light" } as const;

/** The colours of the platform's switch. */
export const platformSpecificColorMap = Platform.select({
  android: {
    track: { inactive: "bg-fill-tertiary", active: "bg-fill-brand-secondary" },
    thumb: { ...thumb, active: "bg-fill-brand" },
  },
  default: { track: { inactive: "bg-fill-tertiary", active: "bg-fill-brand" }, thumb },
} as const);
