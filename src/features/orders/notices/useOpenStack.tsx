import { useSignal } from "@preact/signals-react";
import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect, useRef, useState } from "react";
import { type HostInstance, useWindowDimensions } from "react-native";
import { useSharedValue, withTiming } from "react-native-reanimated";
import { useSharedTrackedIds } from "@/analytics/impressions/VirtualizedTrackingProvider";
import { useActions } from "@/core/state/hooks";
import { FADE_ANIMATION } from "@/core/theme/motion";
import type { DismissModal } from "@/shared/components/modal/types";
import { useModal } from "@/shared/components/modal/useModal";
import type { StackNotification } from "./NotificationStack";
import { OpenNotificationStack } from "./OpenNotificationStack";

interface Options {
  shown: readonly StackNotification[];
  onCleared: (id: string) => void;
  onClearAll: () => void;
  onStackOpenStart?: () => Promise<void>;
}

const notYetOpen: DismissModal = () => false;

/** Opens a stack of notices over the page, from where it stands: `placeRef` is its place. */
export function useOpenStack({ shown, onCleared, onClearAll, onStackOpenStart }: Options) {
  const showModal = useModal();
  const withTrackedIds = useSharedTrackedIds();
  const window = useWindowDimensions();
  const placeRef = useRef<HostInstance>(null);
  const dismiss = useRef<DismissModal>(undefined);
  const [isOpen, setOpen] = useState(false);
  /** 0 while all cards lie in the place of the first one, 1 when each has its own. */
  const progress = useSharedValue(0);
  const notifications = useSignal(shown);
  useEffect(() => {
    notifications.value = shown;
  }, [notifications, shown]);

  const { send } = useActions(() => ({
    onCleared,
    onClearAll() {
      send.close();
      onClearAll();
    },
    /** As the modal begins to close. */
    collapse() {
      setOpen(false);
      progress.set(withTiming(0, FADE_ANIMATION));
    },
    close() {
      dismiss.current?.();
      dismiss.current = undefined;
      send.collapse();
    },
    async open() {
      if (dismiss.current) return;
      // Holds off a second press, until the user has left the page.
      dismiss.current = notYetOpen;
      await onStackOpenStart?.();
      if (!dismiss.current) return;
      // Where it can't be measured, the stack opens at the top.
      const place = placeRef.current?.getBoundingClientRect?.();
      setOpen(true);
      dismiss.current = showModal(
        () =>
          withTrackedIds(
            <OpenNotificationStack
              notifications={notifications}
              progress={progress}
              onCleared={send.onCleared}
              onClearAll={send.onClearAll}
              close={send.close}
            />,
          ),
        {
          animationType: "fade",
          containerStyle: place && {
            justifyContent: "flex-start",
            paddingTop: place.top,
            paddingLeft: place.left,
            paddingRight: window.width - place.right,
          },
          onBackdropPress: send.collapse,
          onBackButtonPress: send.collapse,
          onSwipeDismiss: send.collapse,
          onDismiss() {
            dismiss.current = undefined;
          },
        },
      );
    },
  }));
  // Another page comes, or the stack's own page has gone.
  useFocusEffect(useCallback(() => () => dismiss.current && send.close(), [send]));
  return { placeRef, isOpen, open: send.open };
}
