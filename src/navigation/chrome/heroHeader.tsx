import type { NativeStackNavigationOptions } from "@react-navigation/native-stack";
import { createContext, type ReactNode, useContext, useMemo, useState } from "react";
import type { ColorToken } from "@/shared/components/theme/theme";

/** How the header lies over a screen that begins with a large picture. */
export const HeaderStateEnum = {
  default: "default",
  /** The picture shows through. */
  transparent: "transparent",
  visible: "visible",
} as const;
type HeaderState = (typeof HeaderStateEnum)[keyof typeof HeaderStateEnum];

interface HeroHeader {
  headerState: HeaderState;
  setHeaderState: (state: HeaderState) => void;
}

const HeroHeaderContext = createContext<HeroHeader>({
  headerState: "default",
  setHeaderState: () => undefined,
});

/** Around one screen, which says by `setHeaderState` what lies under its header. */
export function HeroHeaderProvider({ children }: { children: ReactNode }) {
  const [headerState, setHeaderState] = useState<HeaderState>("default");
  const header = useMemo(() => ({ headerState, setHeaderState }), [headerState]);
  return <HeroHeaderContext value={header}>{children}</HeroHeaderContext>;
}

export const useHeroHeaderContext = () => useContext(HeroHeaderContext);

const tints: Record<HeaderState, ColorToken> = {
  default: "text",
  visible: "text",
  transparent: "text-fixed-light",
};

export const getButtonTintColor = (state: HeaderState): ColorToken | undefined => tints[state];

export const HEADER_TRANSPARENT_OPTIONS: NativeStackNavigationOptions = {
  headerShown: true,
  headerTransparent: true,
  headerBackground: () => null,
  title: "",
};
