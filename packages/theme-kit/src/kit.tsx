import { createContext, type ReactNode, useCallback, useContext, useSyncExternalStore } from "react";
import { Dimensions } from "react-native";
import { Resolver } from "./resolve";
import type { KitTheme, Responsive } from "./theme";

const ThemeContext = createContext<Resolver | undefined>(undefined);

const resolvers = new WeakMap<KitTheme, Map<string, Resolver>>();

function resolverOf(theme: KitTheme, breakpoint: string) {
  const known = resolvers.get(theme) ?? new Map<string, Resolver>();
  resolvers.set(theme, known);
  const resolver = known.get(breakpoint) ?? new Resolver(theme, breakpoint);
  known.set(breakpoint, resolver);
  return resolver;
}

function currentBreakpoint({ breakpoints }: KitTheme) {
  const { width } = Dimensions.get("window");
  const names = Object.keys(breakpoints);
  return names.findLast((name) => width >= (breakpoints[name] ?? 0)) ?? names[0] ?? "";
}

function subscribeToWindow(changed: () => void) {
  const subscription = Dimensions.addEventListener("change", changed);
  return () => subscription.remove();
}

/**
 * Gives the subtree a theme. It draws its children again only when the theme or the breakpoint changes.
 *
 * @noUseSignals
 */
export function ThemeProvider({ theme, children }: { theme: KitTheme; children?: ReactNode }) {
  const breakpoint = useSyncExternalStore(
    subscribeToWindow,
    useCallback(() => currentBreakpoint(theme), [theme]),
    useCallback(() => currentBreakpoint(theme), [theme]),
  );
  return <ThemeContext value={resolverOf(theme, breakpoint)}>{children}</ThemeContext>;
}

/**
 * The hooks that components are built with, typed for one family of themes. All families share one context:
 * a mini's components find the theme that the app provides around the mini. `standard` holds where nobody
 * provides any.
 */
export function createThemeKit<Theme extends KitTheme>(standard: Theme) {
  const useResolver = () => useContext(ThemeContext) ?? resolverOf(standard, currentBreakpoint(standard));

  return {
    useResolver,

    useTheme: () => useResolver().theme as Theme,

    /** The value for the current window width of a prop that may be given per breakpoint. */
    useResponsiveProp<Value>(value: Responsive<Theme, Value>) {
      return useResolver().pick(value) as Value | undefined;
    },
  };
}
