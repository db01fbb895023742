import type { ExtensionTarget } from "@app/minis-legacy-sdk/targets";
import { useEffect, useMemo } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { useMiniAppContext } from "../useMiniAppContext";
import {
  blockViews,
  type DevelopmentTargetProps,
  type ExtensionInstance,
  type PollingOptions,
  prepareBlocks,
} from "./blocks";
import { UnseenPlace } from "./UnseenPlace";
import { useDevelopedBuild } from "./useDevelopedBuild";

interface Props extends PollingOptions, Pick<DevelopmentTargetProps, "hostPageActions"> {
  /** Those of the whole page. */
  extensionInstances: readonly ExtensionInstance[];
  extensionTarget: ExtensionTarget;
  orderId?: string;
  productId?: string;
  rezeId?: string;
}

/** The place for blocks of minis in a page. It takes no room without any. */
export function ExtensionTargetBox({
  extensionInstances,
  extensionTarget,
  orderId,
  productId,
  rezeId,
  hostPageActions,
  ...polling
}: Props) {
  const { isRenderedInMini } = useMiniAppContext();
  const build = useDevelopedBuild(extensionTarget);
  const isDeveloped = build !== undefined;
  const extensionContext = useMemo(
    () => ({ extensionTarget, orderId, productId, rezeId }),
    [extensionTarget, orderId, productId, rezeId],
  );
  // The developer's build stands in the place of the published mini.
  const published = extensionInstances.filter(
    ({ mini, target }) => target === extensionTarget && !(build && mini?.handle === build.handle),
  );
  useEffect(() => {
    if (isDeveloped) prepareBlocks([]).catch(bugsnag.error);
  }, [isDeveloped]);

  const views = blockViews.value;
  const place = { hostPageActions, extensionContext };
  return (
    <>
      {isDeveloped && views && <views.DevelopmentExtensionTarget {...place} {...polling} />}
      {!isRenderedInMini && (
        <UnseenPlace isFilled={published.length > 0}>
          {views && <views.ProductionExtensionTarget {...place} extensionInstances={published} />}
        </UnseenPlace>
      )}
    </>
  );
}
