import type { TovoActions } from "@app/minis-platform";
import { type KitTheme, ThemeProvider } from "@app/theme-kit";
import type { ComponentProps, ReactNode } from "react";
import { breakpoints } from "@/core/breakpoints";
import { colorsOf } from "@/core/theme/colors";
import { fontOfWeight } from "@/core/theme/fontOfWeight";
import { TextVariants } from "@/core/theme/textVariants";
import { MinisApolloClientProvider } from "../api/MinisApolloClientProvider";
import { MinisParamsProvider } from "../host/MinisParamsProvider";
import { TovoActionsProvider } from "../host/TovoActionsProvider";

type Props = Omit<ComponentProps<typeof MinisApolloClientProvider>, "children"> &
  Omit<ComponentProps<typeof MinisParamsProvider>, "children"> & {
    actions: TovoActions;
    children: ReactNode;
  };

// TODO(sdk): its own theme.
const theme: KitTheme = {
  type: "light",
  colors: colorsOf("light", {}),
  spacing: {},
  borderRadii: {},
  textVariants: TextVariants,
  breakpoints,
  fontOfWeight,
};

/**
 * All that a mini finds above it, whether in the app or on a stage. Safe area and error boundary belong outside:
 * a mini's sheets lie in here, and its errors must not break the screen around it.
 */
export const MiniProviders = ({
  initialApiKeys,
  apiHeaders,
  onRefreshAccessToken,
  onSignOut,
  middlewares,
  actions,
  children,
  ...params
}: Props) => (
  <MinisApolloClientProvider
    {...{ initialApiKeys, apiHeaders, onRefreshAccessToken, onSignOut, middlewares }}
  >
    <TovoActionsProvider value={actions}>
      <MinisParamsProvider {...params}>
        {/* TODO(sdk): app events, accessibility, dimensions and tracking, in this order */}
        <ThemeProvider theme={theme}>
          {/* TODO(sdk): the modal stack */}
          {children}
        </ThemeProvider>
      </MinisParamsProvider>
    </TovoActionsProvider>
  </MinisApolloClientProvider>
);
