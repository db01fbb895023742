import { signal } from "@preact/signals-react";
import { Platform } from "react-native";
import { BUILD_FLAVOUR, DEVICE_MODEL, OS_VERSION } from "@/core/build";

type Attributes = Record<string, unknown>;

interface Reporters {
  distribution: (name: string, value: number, attributes?: Attributes) => unknown;
  increment: (name: never, attributes?: Attributes) => unknown;
}

/** What is true of the app right now; the metrics facade adds it to every metric. */
export const state = {
  attributes: signal<Attributes>({
    screen: undefined,
    interactive: false,
    os: Platform.OS,
    app_environment: BUILD_FLAVOUR,
  }),
};

/** A timer that ran while the phone slept says nothing about the app. */
const LONGEST_TIMING_MILLIS = 60 * 60 * 1000;

let reporters: Reporters | undefined;
let isEnabled = false;
let isVerbose = false;

/** The app's own measurements: screens, renders and GraphQL operations. */
export const observability = {
  enable() {
    isEnabled = true;
  },

  /** Also writes each measurement to the developer console. */
  verbose() {
    isVerbose = true;
  },

  /** The metrics facade hands itself over, since it asks this object before it records. */
  assign(given: Reporters) {
    reporters = given;
  },

  report(name: string, value: number, attributes: Attributes) {
    if (!isEnabled) return;
    if (isVerbose) console.log(`[performance] ${name}`, value, attributes);
    reporters?.distribution(name, value, attributes);
  },

  /** True for a value that must not be recorded. */
  onMetricOutOfBound: (_name: string, value: number, _attributes?: Attributes) =>
    !(value >= 0 && value <= LONGEST_TIMING_MILLIS),

  /** Times a GraphQL operation until its first result. */
  timingGraphQL({ operationName }: { operationName?: string }) {
    const startTime = performance.now();
    let hasEnded = false;
    return {
      end(result: { errors?: unknown }) {
        if (hasEnded) return;
        hasEnded = true;
        observability.report("GraphqlOperationTime", performance.now() - startTime, {
          operation_name: operationName ?? "unnamed",
          status: result.errors ? "failure" : "success",
        });
      },
    };
  },

  getBootAttributes: (): Record<string, string> => ({ os_version: OS_VERSION, device_model: DEVICE_MODEL }),

  /** A screen that renders for the first time is not the current one yet, so it gives its own name. */
  getTTIAttributes: (screen = state.attributes.peek().screen): Attributes => ({
    screen: screen ?? "unknown",
  }),
};
