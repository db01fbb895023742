import { NetworkStatus } from "@apollo/client";
import type { ExtensionTarget } from "@app/minis-legacy-sdk/targets";
import { batch, type ReadonlySignal, signal, useSignalEffect } from "@preact/signals-react";
import { useEffect } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { useEventBusConsumer } from "@/core/eventBus";
import { useConst } from "@/core/state/hooks";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import { type ExtensionInstance, type PollingOptions, prepareBlocks } from "./blocks";
import { MinisExtensionsDocument } from "./extensions.generated";
import { useAskAgain } from "./useAskAgain";

/** Of the minis that this app comes with: the server leaves out what they can't draw. */
export const MINIS_SUBMISSIONS_VERSION = "0.2.196";

interface Options extends PollingOptions {
  /** The global id of the product, order or store that the page shows. */
  entityId: string;
  /** The places of the page. */
  targets: readonly ExtensionTarget[];
  skip?: boolean;
}

const none: readonly ExtensionInstance[] = [];

/** What minis draw into a page. Each block is there once it can be drawn at once. */
export function useMiniExtensionsSignal({
  entityId,
  targets,
  skip = false,
  pollInterval = 0,
  pollTimeout,
}: Options) {
  const query = useQuerySignal(MinisExtensionsDocument, {
    variables: { entityId, targets: [...targets], submissionsVersion: MINIS_SUBMISSIONS_VERSION },
    fetchPolicy: "cache-and-network",
    skip,
    pollInterval,
    // The page is whole without them.
    useDefaultErrorHandling: false,
  });
  const state = useConst(() => ({
    minisExtensions: signal(none),
    // A page that has none, as most, is whole in its first frame.
    isKnown: signal(skip || query.data.peek()?.minisExtensions.length === 0),
  }));

  useSignalEffect(() => {
    const found = query.data.value?.minisExtensions;
    const isSkipped = !found && query.networkStatus.value === NetworkStatus.ready;
    if (!found?.length) {
      // The minis of this page have nothing to say, and none will come while it is open.
      if (found) query.stopPolling();
      batch(() => {
        state.minisExtensions.value = none;
        state.isKnown.value = found !== undefined || isSkipped;
      });
      return;
    }
    let isLatest = true;
    const show = (instances: readonly ExtensionInstance[]) => {
      if (!isLatest) return;
      batch(() => {
        state.minisExtensions.value = instances;
        state.isKnown.value = true;
      });
    };
    prepareBlocks(found).then(
      () => show(found),
      (error) => {
        bugsnag.error(error);
        show(none);
      },
    );
    return () => {
      isLatest = false;
    };
  });

  useAskAgain(query);
  useEffect(() => {
    if (skip || pollTimeout === undefined) return;
    const timer = setTimeout(query.stopPolling, pollTimeout);
    return () => clearTimeout(timer);
  }, [query, skip, pollTimeout]);

  useEventBusConsumer({
    eventId: "minis_refetch_extension_data",
    observer({ target }) {
      if (!skip && targets.some((each) => each === target)) void query.refetch().catch(() => undefined);
    },
  });

  return useConst(() => ({
    minisExtensions: state.minisExtensions as ReadonlySignal<readonly ExtensionInstance[]>,
    /** The server has answered. It may never do so: a page waits for it only so long. */
    isKnown: state.isKnown as ReadonlySignal<boolean>,
    refetch: query.refetch,
  }));
}

/** The same as a value. */
export function useMinisExtensions(options: Options) {
  const { minisExtensions, refetch } = useMiniExtensionsSignal(options);
  return { minisExtensions: minisExtensions.value, refetch };
}
