import { useSharedState } from "@/core/state/sharedState";
import { SplashLogo } from "./SplashLogo";
import { StartLayout } from "./StartLayout";

interface Props {
  isPlaying: boolean;
  onCompleteAnimation?: () => void;
}

/** What the user sees while the app starts, unless the server has a picture or a video for it. */
export function SmartSplashView(props: Props) {
  const { value: asset } = useSharedState("bootAsset", undefined);
  if (asset?.image?.url || asset?.videoUrl) return null;
  return (
    <StartLayout>
      <SplashLogo {...props} />
    </StartLayout>
  );
}
