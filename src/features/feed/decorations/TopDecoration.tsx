import type { CardDecoration } from "@app/schema";
import { DecorationContainer } from "./DecorationContainer";
import { topDecorations } from "./decorations";
import { useDecorationData } from "./useDecorationData";

export function TopDecoration({ decorationType }: { decorationType?: CardDecoration }) {
  const { decorationData, handleLayoutChange } = useDecorationData({
    supportedDecorations: topDecorations,
    decorationType,
  });
  if (!decorationData) return null;
  return (
    <DecorationContainer
      decorationData={decorationData}
      handleLayoutChange={handleLayoutChange}
      alignTo="top"
      testID="feed-card-top-decoration"
    />
  );
}
