import { crashReporter } from "@/platform/crashReporter";
import { EmptyUpdateGlobals } from "../globals";
import type { IdType, ObservabilityApplication, ObservabilityScreen } from "../types";

const BUGSNAG_BUILD_TAB_NAME = "build";
const BUGSNAG_CUSTOM_TAB_NAME = "custom";

/**
 * Shows in every crash report which build it comes from, whose it is and on which screen. Tokens stay out of
 * reports; active flags are named through `bugsnag.addFeatureFlag`.
 */
export class BugsnagUpdateGlobals extends EmptyUpdateGlobals {
  setBuildInfo({ extras, ...application }: ObservabilityApplication) {
    crashReporter.addMetadata(BUGSNAG_BUILD_TAB_NAME, { ...application, ...extras });
  }

  override setId({ type, value }: { type: IdType; value?: string | number }) {
    show(`${type}_id`, value);
  }

  override setCurrentScreen(screen?: ObservabilityScreen) {
    show("screen", screen?.name);
  }
}

function show(name: string, value?: string | number) {
  if (value) crashReporter.addMetadata(BUGSNAG_CUSTOM_TAB_NAME, name, value);
  else crashReporter.clearMetadata(BUGSNAG_CUSTOM_TAB_NAME, name);
}
