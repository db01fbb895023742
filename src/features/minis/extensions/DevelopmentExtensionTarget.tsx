import { useState } from "react";
import { Box } from "@/shared/components/box/Box";
import { TovoSpinner } from "@/shared/components/buttons/Spinner";
import { Text } from "@/shared/components/text/Text";
import type { DevelopmentTargetProps } from "@/shop/minis/extensions/blocks";
import { DevelopmentExtensionAndroidWarning } from "./DevelopmentExtensionAndroidWarning";
import { useExtensionDevelopmentQueryData } from "./useExtensionDevelopmentQueryData";

/** The block that a developer works on, from their own computer. */
export function DevelopmentExtensionTarget({
  extensionContext,
  pollInterval,
  pollTimeout,
}: DevelopmentTargetProps) {
  const { error, loading } = useExtensionDevelopmentQueryData({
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
      {/* TODO(minis): the developer's bundle, which gets the data and `hostPageActions`. */}
      <Box height={height} />
    </>
  );
}
