// TODO(dynamic tab bar): always off.
export const useDynamicBottomTabBar = () => ({ isEnabled: false });
