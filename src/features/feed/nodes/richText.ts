import { BackgroundStyle } from "@app/schema";
import type { ServerContentNode } from "@/features/feed/serverTypes";

export const toRichText = ({ node }: { node: ServerContentNode<"RichText"> }) => ({
  ...node,
  elevated: getIsElevated(node.blockHints?.backgroundStyle),
});

export const getIsElevated = (style: BackgroundStyle | null | undefined) =>
  style === BackgroundStyle.ELEVATED;
