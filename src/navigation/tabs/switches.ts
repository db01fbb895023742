// TODO(flags): all off, as before the flags are fetched.
export const useDynamicHeightsEnabled = () => ({ dynamicHeightsEnabled: false });

export const useNativeAgent = () => false;

export function useDynamicBottomTabBar() {
  const { dynamicHeightsEnabled } = useDynamicHeightsEnabled();
  const isNativeAgentEnabled = useNativeAgent();
  return { isEnabled: isNativeAgentEnabled || dynamicHeightsEnabled };
}
