import { computed, effect } from "@preact/signals-react";
import { crashReporter } from "@/platform/crashReporter";
import { EmptyUpdateGlobals } from "../globals";
import { state } from "../instrumentation/observability";
import type { IdType, ObservabilityApplication } from "../types";

const BUGSNAG_BUILD_TAB_NAME = "build";
const BUGSNAG_CUSTOM_TAB_NAME = "custom";

/** The screen among the globals is the last buyer event's, and may have been left since. */
const shownScreen = computed(() => state.attributes.value.screen as string | undefined);

/**
 * Shows in every crash report which build it comes from, whose it is and on which screen. Tokens stay out of
 * reports; active flags are named through `bugsnag.addFeatureFlag`.
 */
export class BugsnagUpdateGlobals extends EmptyUpdateGlobals {
  constructor() {
    super();
    effect(() => show("screen", shownScreen.value));
  }

  setBuildInfo({ extras, ...application }: ObservabilityApplication) {
    crashReporter.addMetadata(BUGSNAG_BUILD_TAB_NAME, { ...application, ...extras });
  }

  override setId({ type, value }: { type: IdType; value?: string | number }) {
    show(`${type}_id`, value);
  }
}

function show(name: string, value?: string | number) {
  if (value) crashReporter.addMetadata(BUGSNAG_CUSTOM_TAB_NAME, name, value);
  else crashReporter.clearMetadata(BUGSNAG_CUSTOM_TAB_NAME, name);
}
