import { useWindowDimensions } from "react-native";
import { interpolate, useAnimatedStyle } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { floatingTabBarHeight } from "@/navigation/tabs/BottomTabBarContext";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { ModalSpotlightOverlay } from "@/shared/components/sheets/ModalSpotlightOverlay";
import { FADE_THRESHOLD } from "@/shared/components/sheets/spotlightMetrics";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { ActionPills } from "./ActionPills";
import type { LiftedCard, SpotlightRequest } from "./spotlightContext";
import { spotlightPlacement } from "./spotlightPlacement";
import { useSpotlightMotion } from "./useSpotlightMotion";

interface Props extends SpotlightRequest {
  lifted: LiftedCard;
  dismiss: () => void;
}

/** The card above the blurred screen, with its actions beside or below it. */
export function Spotlight({ lifted, actions, componentType, onCardPress, dismiss }: Props) {
  const { layout, component } = lifted;
  const { width, height, pageX, pageY } = layout;
  const { x, y, scale, ...pills } = spotlightPlacement({
    layout,
    componentType,
    actionsCount: actions.length,
    screen: useWindowDimensions(),
    insets: useSafeAreaInsets(),
    tabBarHeight: floatingTabBarHeight.value,
  });
  const { progress, blur, close } = useSpotlightMotion(dismiss);

  const placeStyle = useAnimatedStyle(() => ({
    left: interpolate(progress.get(), [0, 1], [pageX, x]),
    top: interpolate(progress.get(), [0, 1], [pageY, y]),
  }));
  const leavesHeader = y < FADE_THRESHOLD;
  const cardStyle = useAnimatedStyle(() => ({
    opacity: leavesHeader ? interpolate(progress.get(), [0, 0.25, 1], [0, 1, 1]) : 1,
    transform: [{ scale: interpolate(progress.get(), [0, 1], [1, scale]) }],
  }));

  return (
    <ModalSpotlightOverlay blur={blur} onClose={close}>
      <ReanimatedBox
        position="absolute"
        width={width}
        height={height}
        pointerEvents="box-none"
        style={placeStyle}
      >
        <ReanimatedBox style={cardStyle}>
          <Touchable
            testID="SPOTLIGHT_CARD"
            feedback="none"
            accessibilityRole="imagebutton"
            onPress={() => close(onCardPress)}
          >
            {component}
          </Touchable>
        </ReanimatedBox>
        <ActionPills
          {...pills}
          actions={actions}
          cardWidth={width}
          cardHeight={height}
          scale={scale}
          progress={progress}
          dismiss={close}
        />
      </ReanimatedBox>
    </ModalSpotlightOverlay>
  );
}
