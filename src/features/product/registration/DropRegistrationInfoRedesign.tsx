import { type ReactNode, useEffect } from "react";
import {
  interpolate,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { safeFireAndForget } from "@/core/crash/bugsnag";
import { INCOMING_EASING, STANDARD_EASING } from "@/core/theme/motion";
import type { ProductDropFragment } from "@/features/product/drops/productDrop.generated";
import { useIdentityWithAvatar } from "@/network/session/useIdentityWithAvatar";
import { openNotificationSettings } from "@/platform/notifications";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { LinearGradient } from "@/shared/components/gradient/LinearGradient";
import { BorderRadii } from "@/shared/components/theme/sizes";
import { useTheme } from "@/shared/components/theme/theme";
import { useAvatarUrl } from "@/shop/account/useAvatarUrl";
import { useNotificationsPermission } from "@/shop/notifications/useNotificationsPermission";
import { useRequestPermissionAndDeviceRegister } from "@/shop/notifications/useRequestPermissionAndDeviceRegister";
import { InfoChecking } from "./InfoChecking";
import { InfoPending } from "./InfoPending";
import { InfoRegistered } from "./InfoRegistered";

interface Props {
  productDrop: ProductDropFragment;
  state: "checking" | "pending" | "registered";
}

const ENTRANCE = { duration: 320, easing: INCOMING_EASING };
const CHANGE = { duration: 280, easing: STANDARD_EASING };
const CORNERS = BorderRadii["radius-16"];

/** How the buyer's registration stands. The card takes on colour once they are in. */
export function DropRegistrationInfoRedesign({ productDrop, state }: Props) {
  const { colors } = useTheme();
  const isRegistered = state === "registered";
  const family = isRegistered ? "purple" : "gray";
  const entrance = useSharedValue(0);
  const acceptance = useSharedValue(isRegistered ? 1 : 0);
  useEffect(() => entrance.set(withTiming(1, ENTRANCE)), [entrance]);
  useEffect(() => acceptance.set(withTiming(isRegistered ? 1 : 0, CHANGE)), [acceptance, isRegistered]);

  const card = useAnimatedStyle(() => ({
    opacity: entrance.get(),
    transform: [{ translateY: interpolate(entrance.get(), [0, 1], [12, 0], "clamp") }],
  }));
  const from = colors["drops-info-redesign-background-gray"];
  const to = colors["drops-countdown-badge-purple"];
  const fill = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(acceptance.get(), [0, 1], [from, to]),
  }));
  return (
    <ReanimatedBox style={card}>
      <LinearGradient
        colors={[
          colors[`drops-info-redesign-background-${family}-border-start`],
          colors[`drops-info-redesign-background-${family}-border-end`],
        ]}
        style={{ padding: 1, borderRadius: CORNERS }}
      >
        <ReanimatedBox style={[{ borderRadius: CORNERS - 1, overflow: "hidden" }, fill]}>
          <Opening>
            <FadingIn key={state}>
              <Info productDrop={productDrop} state={state} />
            </FadingIn>
          </Opening>
        </ReanimatedBox>
      </LinearGradient>
    </ReanimatedBox>
  );
}

/** Opens up to the height of its contents, and from there to that of the next ones. */
function Opening({ children }: { children: ReactNode }) {
  const height = useSharedValue(0);
  const style = useAnimatedStyle(() => ({ height: height.get() }));
  return (
    <ReanimatedBox style={style}>
      <Box
        padding="space-24"
        onLayout={({ nativeEvent }) => height.set(withTiming(nativeEvent.layout.height, CHANGE))}
      >
        {children}
      </Box>
    </ReanimatedBox>
  );
}

function FadingIn({ children }: { children: ReactNode }) {
  const opacity = useSharedValue(0);
  const style = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  useEffect(() => opacity.set(withTiming(1, CHANGE)), [opacity]);
  return <ReanimatedBox style={style}>{children}</ReanimatedBox>;
}

function Info({ productDrop, state }: Props) {
  const { identity, currentUser } = useIdentityWithAvatar({ fetchPolicy: "cache-first" });
  const { permission } = useNotificationsPermission();
  const requestPermission = useRequestPermissionAndDeviceRegister();
  const picture = { avatarUrl: useAvatarUrl({ currentUser }), nameInitial: identity?.initial };
  switch (state) {
    case "checking":
      return <InfoChecking />;
    case "pending":
      return <InfoPending {...picture} />;
    case "registered":
      return (
        <InfoRegistered
          {...picture}
          productDrop={productDrop}
          permission={permission}
          onDeviceSettings={() => safeFireAndForget(openNotificationSettings)}
          onEnablePushNotification={() => safeFireAndForget(requestPermission)}
        />
      );
  }
}
