import { type ReactNode, useMemo, useState } from "react";
import { safeFireAndForget } from "@/core/crash/bugsnag";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { RecommendationBlurOverlay } from "@/features/feed/cards/merchant/RecommendationBlurOverlay";
import { SpotlightTouchable } from "@/features/feed/cards/spotlight/SpotlightTouchable";
import type { SpotlightAction } from "@/features/feed/cards/spotlight/spotlightContext";
import { useEntryPointContext } from "@/features/mini-entry-points/context";
import { useMutation } from "@/network/hooks/useMutation";
import { Touchable } from "@/shared/components/touchable/Touchable";
import type { TouchableProps } from "@/shared/components/touchable/types";
import {
  MiniItemHideDocument,
  MiniItemReportDocument,
  MiniItemUnhideDocument,
} from "./recommendation.generated";

interface Props extends Pick<TouchableProps, "onPressIn" | "onPressOut" | "accessibilityLabel" | "testID"> {
  /** The mini's own id of the item. */
  externalId: string | null | undefined;
  /** A long press offers to hide or report the item, as far as it has an id. */
  enableSpotlight: boolean;
  onPress: () => void;
  children: ReactNode;
}

/** Around an item of a collection. */
export const ItemTouchable = ({ externalId, enableSpotlight, ...props }: Props) =>
  enableSpotlight && externalId ? (
    <SpotlitItem {...props} externalId={externalId} />
  ) : (
    <Touchable {...props} isListItem accessibilityRole="imagebutton" feedback="opacity" />
  );

type SpotlitProps = Omit<Props, "enableSpotlight"> & { externalId: string };

function SpotlitItem({ externalId, onPress, ...props }: SpotlitProps) {
  const [isBlurred, setBlurred] = useState(false);
  const send = useItemFeedback(externalId);
  const actions = useMemo(
    (): SpotlightAction[] => [
      {
        icon: "thumbs-down",
        text: t("MinisPlatform.EntryPoints.Item.NotInterested"),
        onPress() {
          setBlurred(true);
          send.hide();
        },
      },
      {
        icon: "exclamation-circle",
        text: t("MinisPlatform.EntryPoints.Item.Report"),
        color: "text-critical",
        onPress() {
          setBlurred(true);
          send.report();
        },
      },
    ],
    [send],
  );
  const unblur = () => {
    setBlurred(false);
    send.unhide();
  };
  return (
    <RecommendationBlurOverlay isBlurred={isBlurred}>
      <SpotlightTouchable
        {...props}
        id={externalId}
        componentType="MERCHANT"
        isListItem
        feedback="opacity"
        actions={actions}
        triggerSpotlight={!isBlurred}
        onPress={isBlurred ? unblur : onPress}
        onLongPress={isBlurred ? unblur : undefined}
        onCardPress={onPress}
      />
    </RecommendationBlurOverlay>
  );
}

/** What the user thinks of an item. It shows at once, whether the server hears of it or not. */
function useItemFeedback(externalId: string) {
  const miniHandle = useEntryPointContext().entryPoint.mini?.handle ?? "";
  const [hide] = useMutation(MiniItemHideDocument);
  const [unhide] = useMutation(MiniItemUnhideDocument);
  const [report] = useMutation(MiniItemReportDocument);
  const variables = { miniHandle, externalId };
  return useActions(() => ({
    hide: () => safeFireAndForget(() => hide({ variables })),
    unhide: () => safeFireAndForget(() => unhide({ variables })),
    report: () => safeFireAndForget(() => report({ variables })),
  })).send;
}
