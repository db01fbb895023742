import { useOnMiniAppClosed, useTovoActions } from "@app/minis-legacy-sdk";
import { Button } from "@app/minis-legacy-sdk/blocks";

interface Props {
  /** The ids of the order's returns, with commas between them. */
  extensionData?: { order?: { returns?: { value?: string | null } | null } | null } | null;
}

/** The button on the order's page. */
export function Render({ extensionData }: Props) {
  const { openMiniViewer, refetchExtensionData } = useTovoActions();
  // There may be a return now.
  useOnMiniAppClosed(() => void refetchExtensionData());
  const returnIds = extensionData?.order?.returns?.value;
  return returnIds ? (
    <Button
      text="Manage returns"
      onPress={() => void openMiniViewer({ returnIds: returnIds.split(","), fromButton: true })}
    />
  ) : (
    <Button text="Start a return" onPress={() => void openMiniViewer({ fromButton: true })} />
  );
}
