import { effect, type ReadonlySignal, signal, untracked } from "@preact/signals-react";
import { createContext, type ReactNode, useContext, useEffect, useRef } from "react";
import { type HostInstance, type StyleProp, View, type ViewStyle } from "react-native";
import { useActions } from "@/core/state/hooks";
import { watchVisibility } from "./watchVisibility";

const BottomScreenInset = createContext(0);

interface OverridesProps {
  /** Points at the end of the screen that something covers, such as a tab bar. */
  bottomScreenInset: number;
  children: ReactNode;
}

/** For the observers inside: what does not count as seen though it is on the screen. */
export const IntersectionOverridesProvider = ({ bottomScreenInset, children }: OverridesProps) => (
  <BottomScreenInset value={bottomScreenInset}>{children}</BottomScreenInset>
);

/** For the observers inside: whether the user can see anything there, wherever on the screen it lies. */
export const InSightContext = createContext<ReadonlySignal<boolean>>(signal(true));

interface Props {
  /** As a signal, it draws nothing anew when it changes. */
  active?: boolean | ReadonlySignal<boolean>;
  /** Called with the time in milliseconds. */
  onEnter?: (event: { occurredAt: number }) => void;
  onLeave?: (event: { occurredAt: number }) => void;
  /** The fraction of the view that must be on the screen; any part of it when none is given. */
  visibleThreshold?: number;
  /** What the view shows. When a list reuses its row for another subject, that one enters anew. */
  subject?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Tells when its content comes on the screen, and when it leaves it, is no longer watched or is removed. */
export function IntersectionObserver({
  active = true,
  onEnter,
  onLeave,
  visibleThreshold = 0,
  subject,
  style,
  children,
}: Props) {
  const view = useRef<HostInstance>(null);
  const { send } = useActions(() => ({
    enter: () => onEnter?.({ occurredAt: Date.now() }),
    leave: () => onLeave?.({ occurredAt: Date.now() }),
  }));
  const bottomInset = useContext(BottomScreenInset);
  const isInSight = useContext(InSightContext);
  const threshold = Math.min(Math.max(visibleThreshold, 0), 1);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another subject in the same view enters anew.
  useEffect(() => {
    const watch = () => {
      if (!view.current) return;
      let isInside = false;
      const change = (isVisible: boolean) => {
        if (isVisible === isInside) return;
        isInside = isVisible;
        if (isVisible) send.enter();
        else send.leave();
      };
      const stop = watchVisibility(view.current, threshold, change, bottomInset);
      return () => {
        stop();
        change(false);
      };
    };
    return effect(() => {
      const isActive = typeof active === "boolean" ? active : active.value;
      return isActive && isInSight.value ? untracked(watch) : undefined;
    });
  }, [active, isInSight, threshold, bottomInset, subject, send]);

  // Android leaves out of the native tree, and cannot measure, a view that draws nothing.
  return (
    <View ref={view} style={style} collapsable={false}>
      {children}
    </View>
  );
}
