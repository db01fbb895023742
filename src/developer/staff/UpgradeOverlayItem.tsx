import { useState } from "react";
import { Button } from "@/shared/components/buttons/Button";
import { Divider } from "@/shared/components/layout/Divider";
import { ContentMarginContainer } from "@/shared/components/small-views/ContentMarginContainer";
import { Text } from "@/shared/components/text/Text";
import { type UpgradeOverlayKind, useShowAppUpgradeOverlay } from "./useShowAppUpgradeOverlay";

/** Shows what users of an old version get to see. */
export function UpgradeOverlayItem() {
  const [failure, setFailure] = useState<string>();
  const showOverlay = useShowAppUpgradeOverlay(() => setFailure(undefined));
  const show = (kind: UpgradeOverlayKind) =>
    showOverlay(kind).catch((error: unknown) =>
      setFailure(error instanceof Error ? error.message : String(error)),
    );
  return (
    <>
      <ContentMarginContainer gap="space-12" paddingVertical="space-16">
        <Text>
          Ask for an upgrade, as if this version were old. A required one stays until the next start.
        </Text>
        <Button variant="outlined" text="Show required upgrade" onPress={() => void show("required")} />
        <Button variant="outlined" text="Show recommended upgrade" onPress={() => void show("recommended")} />
        {failure && (
          <Text variant="bodySmall" color="text-critical" accessibilityLiveRegion="polite">
            {failure}
          </Text>
        )}
      </ContentMarginContainer>
      <Divider variant="list_divider" />
    </>
  );
}
