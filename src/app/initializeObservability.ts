import { DebugProtoInterceptor } from "@/analytics/buyerEvents/DebugProtoInterceptor";
import { getUserAgent } from "@/analytics/payload/userAgent";
import { DebugProtoLogger } from "@/analytics/proto/DebugProtoLogger";
import { ProtoAnalyticHandler } from "@/analytics/proto/ProtoAnalyticHandler";
import {
  APP_NAME,
  APP_VERSION,
  BUILD_FLAVOUR,
  BUILD_IDENTIFIER,
  BUILD_NUMBER,
  BUNDLE_IDENTIFIER,
  DEVICE_MANUFACTURER,
  DEVICE_MODEL,
  isGrayApp,
  OS_VERSION,
} from "@/core/build";
import { currentLanguageTag } from "@/core/i18n/translator";
import { Observability } from "@/observability/client";
import { BugsnagLogHandler } from "@/observability/crash/BugsnagLogHandler";
import { NotifiableErrorInterceptor } from "@/observability/crash/NotifiableErrorInterceptor";
import { InternalAnalytics } from "@/observability/facets/InternalAnalytics";
import { ConsoleLogHandler } from "@/observability/logging/ConsoleLogHandler";
import { FLAG_LEVEL_ALL, FLAG_SOURCE_ALL } from "@/observability/logging/footprint";
import { InternalLogger } from "@/observability/logging/InternalLogger";
import { type ObservabilityApplication, ObservabilityEnvironment } from "@/observability/types";
import { platform } from "@/platform/device";

/** Starts the logger and the analytics client. Called once, by the entry. */
export function initializeObservability() {
  const environment = isGrayApp()
    ? ObservabilityEnvironment.Development
    : ObservabilityEnvironment.Production;
  const application = describeApplication();

  Observability.bindLogger(
    new InternalLogger({
      environment,
      application,
      devOptions: { handlersDisabled: false, tags: [] },
      rnHandlersFootprint: FLAG_LEVEL_ALL | FLAG_SOURCE_ALL,
      handlers: [
        new ConsoleLogHandler({ environment }),
        new BugsnagLogHandler({ application, interceptors: [NotifiableErrorInterceptor.Instance] }),
      ],
    }),
  );

  const events = new ProtoAnalyticHandler({
    environment,
    application,
    interceptors: [new DebugProtoInterceptor()],
    logOptions: { logger: DebugProtoLogger, verbose: true },
    httpOptions: { headers: () => ({ "User-Agent": application.useragent }) },
  });
  Observability.bindAnalytics(
    new InternalAnalytics(
      { environment, application, devOptions: { handlersDisabled: false }, handlers: [events] },
      Observability.logger,
    ),
  );
  Observability.start();
}

const describeApplication = (): ObservabilityApplication => ({
  name: APP_NAME,
  version: APP_VERSION,
  useragent: getUserAgent(),
  os: platform,
  osVersion: OS_VERSION,
  buildType: BUILD_FLAVOUR,
  buildVersion: APP_VERSION,
  buildNumber: Number.parseInt(BUILD_NUMBER, 10),
  buildIdentifier: BUILD_IDENTIFIER,
  bundleIdentifier: BUNDLE_IDENTIFIER,
  deviceManufacturer: DEVICE_MANUFACTURER,
  deviceModel: DEVICE_MODEL,
  deviceLocale: currentLanguageTag,
  jsCommitHash: "N/A",
  nativeCommitHash: "N/A",
  extras: {},
});
