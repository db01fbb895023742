import { useState } from "react";
import { TovoSpinner } from "@/shared/components/buttons/Spinner";
import { Text } from "@/shared/components/text/Text";
import type { DevelopmentTargetProps } from "@/shop/minis/extensions/blocks";
import { useRemoteMiniAppParamsCache } from "@/shop/minis/remoteMini";
import { RemoteBlock } from "../remote/RemoteBlock";
import { DevelopmentExtensionAndroidWarning } from "./DevelopmentExtensionAndroidWarning";
import { useExtensionDevelopmentQueryData } from "./useExtensionDevelopmentQueryData";

/** The block that a developer works on, from their own computer. */
export function DevelopmentExtensionTarget({
  extensionContext,
  hostPageActions,
  pollInterval,
  pollTimeout,
}: DevelopmentTargetProps) {
  const build = useRemoteMiniAppParamsCache();
  const { data, error, loading } = useExtensionDevelopmentQueryData({
    extensionContext,
    pollInterval,
    pollTimeout,
  });
  const [height, setHeight] = useState(200);
  if (loading) return <TovoSpinner />;
  if (error) return <Text color="text-critical">{error}</Text>;
  return (
    <>
      <DevelopmentExtensionAndroidWarning extensionHeight={height} onExtensionHeightChange={setHeight} />
      {build && (
        <RemoteBlock
          {...extensionContext}
          bundleUrl={build.bundleUrl}
          miniHandle={build.handle}
          extensionData={data}
          hostPageActions={hostPageActions}
          height={height}
        />
      )}
    </>
  );
}
