import { useApolloClient } from "@apollo/client/react";
import { useActions } from "@/core/state/hooks";
import { useShowRoot } from "@/navigation/useShowRoot";
import { useBlockingOverlay } from "@/shared/components/blocking-overlay/useBlockingOverlay";

/** Gives the function that drops all that the server has told, and starts the app anew. Fails when that can't be dropped. */
export function useResetApp() {
  const client = useApolloClient();
  const showRoot = useShowRoot();
  const { showBlockingOverlay, hideBlockingOverlay } = useBlockingOverlay();
  const { send } = useActions(() => ({
    async resetApp() {
      showBlockingOverlay({ loadingSpinner: true });
      try {
        await client.clearStore();
      } finally {
        hideBlockingOverlay();
      }
      showRoot({ name: "AppBoot" });
    },
  }));
  return send.resetApp;
}
