import { useRef, useState } from "react";
import { useTovoActions } from "../host/TovoActionsProvider";
import { IconButton } from "../views/IconButton";

export interface HeartProps {
  /** Of what it saves. Another one begins with its own state. */
  variantId: string;
  /** Of the product. Screen readers tell the hearts of a page apart by it. */
  title?: string | null;
  /** At first: from then on the heart knows by itself. */
  isFavorited: boolean;
  /** Puts it among the favourites, or takes it out again. Rejects if that failed. */
  save: (isFavorited: boolean) => Promise<unknown>;
  /** Called once it has happened. */
  onFavoriteToggled?: (isFavorited: boolean) => void;
  /** "default" is for pictures. */
  variant?: "default" | "inline";
}

/** After so many milliseconds without an answer, a press counts again. */
const PATIENCE = 5000;

const looks = {
  default: {
    saved: {
      variant: "filled",
      backgroundColor: "bg-fill-brand",
      name: "heart",
      testID: "FAVORITE_ICON_BUTTON_FILLED",
    },
    unsaved: { variant: "overlay", name: "favorites-heart", testID: "FAVORITE_ICON_BUTTON" },
  },
  inline: {
    saved: { variant: "default", name: "heart", testID: "FAVORITE_ICON_INLINE_FILLED" },
    unsaved: { variant: "default", name: "favorites-heart", testID: "FAVORITE_ICON_INLINE" },
  },
} as const;

/** The heart of every product that minis show, whichever way its variant is saved. */
export const Heart = (props: HeartProps) => <VariantHeart key={props.variantId} {...props} />;

function VariantHeart({ title, isFavorited, save, onFavoriteToggled, variant = "default" }: HeartProps) {
  const { showErrorToast } = useTovoActions();
  const [isSaved, setSaved] = useState(isFavorited);
  const running = useRef<{ since: number }>(undefined);

  async function toggle() {
    if (running.current && Date.now() - running.current.since < PATIENCE) return;
    const call = { since: Date.now() };
    running.current = call;
    const isWanted = !isSaved;
    const isDone = await save(isWanted).then(
      () => true,
      () => false,
    );
    // The answer came too late: the shopper has pressed again.
    if (running.current !== call) return;
    running.current = undefined;
    if (!isDone) return void showErrorToast({ message: "An error occurred" });
    setSaved(isWanted);
    onFavoriteToggled?.(isWanted);
  }

  return (
    <IconButton
      {...looks[variant === "inline" ? "inline" : "default"][isSaved ? "saved" : "unsaved"]}
      size="xs"
      accessibilityLabel={title ? `Favorite ${title}` : "Favorite"}
      aria-selected={isSaved}
      onPress={() => void toggle()}
    />
  );
}
