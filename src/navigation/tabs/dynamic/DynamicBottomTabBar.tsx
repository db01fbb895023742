import { BottomTabBar, type BottomTabBarProps } from "@react-navigation/bottom-tabs";

export interface DynamicBottomTabBarProps extends BottomTabBarProps {
  onPressCart: () => void;
}

// TODO(navigation): this is the library's plain bar.
export const DynamicBottomTabBar = (props: DynamicBottomTabBarProps) => <BottomTabBar {...props} />;
