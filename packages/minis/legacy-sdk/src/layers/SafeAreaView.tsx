import { SafeAreaView as PlatformView } from "@app/minis-sdk";
import type { ComponentProps } from "react";

/** Keeps clear of notches and the status bar. Lists reach the screen's lower end. */
export const SafeAreaView = (props: ComponentProps<typeof PlatformView>) => (
  <PlatformView edges={["left", "top", "right"]} {...props} />
);
