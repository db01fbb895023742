import { useRoute } from "@react-navigation/native";
import { useEffect } from "react";
import { SplashView } from "@/app/signOut/SplashView";
import { SmartSplashView } from "@/features/onboarding/splash/SmartSplashView";
import { hideSplashScreen } from "@/platform/launchScreen";
import { PausedStart } from "./PausedStart";
import { useBoot } from "./useBoot";
import { usePauseOnLaunch } from "./usePauseOnLaunch";

interface Params {
  hideSpinner?: boolean;
  /** The user has pressed "Try again" after failed starts. */
  isAskedFor?: boolean;
}

/** Stands for as long as the app finds out who uses it. */
export function AppBootScreen() {
  const { hideSpinner = false, isAskedFor = false } = (useRoute().params ?? {}) as Params;
  const pause = usePauseOnLaunch();
  useBoot({ ...pause, isAskedFor });
  useEffect(hideSplashScreen, []);

  if (pause.pauseOnLaunch) return <PausedStart {...pause} />;
  // After a sign-out its picture simply stays.
  return hideSpinner ? <SplashView /> : <SmartSplashView isPlaying />;
}
