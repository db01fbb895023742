import type { CardDecoration } from "@app/schema";
import { DecorationContainer } from "./DecorationContainer";
import { bottomDecorations } from "./decorations";
import { useDecorationData } from "./useDecorationData";

export function BottomDecoration({ decorationType }: { decorationType?: CardDecoration }) {
  const { decorationData, handleLayoutChange } = useDecorationData({
    supportedDecorations: bottomDecorations,
    decorationType,
  });
  if (!decorationData) return null;
  return (
    <DecorationContainer
      decorationData={decorationData}
      handleLayoutChange={handleLayoutChange}
      alignTo="bottom"
      testID="feed-card-bottom-decoration"
    />
  );
}
