import type { LegacyTovoActions, TovoActions } from "@app/minis-platform";
import { ThemeProvider } from "@app/theme-kit";
import type { ComponentProps, ReactNode } from "react";
import { MinisApolloClientProvider } from "../api/MinisApolloClientProvider";
import { addEventListener } from "../events/appEvents";
import { MinisDimensionsProvider } from "../events/MinisDimensionsProvider";
import { TovoAppEventsProvider } from "../events/TovoAppEventsProvider";
import { MinisParamsProvider } from "../host/MinisParamsProvider";
import { TovoActionsProvider } from "../host/TovoActionsProvider";
import { TrackingProvider } from "../impressions/TrackingProvider";
import { ModalProvider } from "../modal/ModalProvider";
import { theme as lightTheme, type MinisTheme } from "../theme/theme";
import { AccessibilityProvider } from "../views/AccessibilityProvider";

type Actions = TovoActions | LegacyTovoActions;

type Props = Omit<ComponentProps<typeof MinisApolloClientProvider>, "children"> &
  Omit<ComponentProps<typeof MinisParamsProvider>, "children"> & {
    /** A hook is called where the mini's client can be reached. */
    actions: Actions | (() => Actions);
    /** Default light. */
    theme?: MinisTheme;
    children: ReactNode;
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
  theme = lightTheme,
  children,
  ...params
}: Props) => (
  <MinisApolloClientProvider
    {...{ initialApiKeys, apiHeaders, onRefreshAccessToken, onSignOut, middlewares }}
  >
    <ActionsProvider actions={actions}>
      <MinisParamsProvider {...params}>
        <TovoAppEventsProvider addEventListener={addEventListener}>
          <AccessibilityProvider>
            <MinisDimensionsProvider>
              <TrackingProvider>
                <ThemeProvider theme={theme}>
                  <ModalProvider>{children}</ModalProvider>
                </ThemeProvider>
              </TrackingProvider>
            </MinisDimensionsProvider>
          </AccessibilityProvider>
        </TovoAppEventsProvider>
      </MinisParamsProvider>
    </ActionsProvider>
  </MinisApolloClientProvider>
);

function ActionsProvider({ actions, children }: Pick<Props, "actions" | "children">) {
  // Each caller gives the same of the two for good.
  const value = typeof actions === "function" ? actions() : actions;
  return <TovoActionsProvider value={value}>{children}</TovoActionsProvider>;
}
