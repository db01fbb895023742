/** The metrics that the app counts and times. Add a member for a new one. */
export const AcceptedMetric = {
  AddToCartProcessTime: "AddToCartProcessTime",
  AppOpen: "AppOpen",
  AttestationResult: "AttestationResult",
  AttestationTime: "AttestationTime",
  BuyNowProcessTime: "BuyNowProcessTime",
  DeliveryCardPredictionRendered: "DeliveryCardPredictionRendered",
  ExperimentExposureSyncFailure: "ExperimentExposureSyncFailure",
  FetchVariantByOptionsError: "FetchVariantByOptionsError",
  FirebaseEventFire: "FirebaseEventFire",
  GraphqlRetry: "GraphqlRetry",
  HomeFeedCardImpression: "HomeFeedCardImpression",
  HomeFeedRefetchOnActivityAndFocus: "HomeFeedRefetchOnActivityAndFocus",
  LineItemQuantityUpdateProcessTime: "LineItemQuantityUpdateProcessTime",
  MiniWebViewError: "MiniWebViewError",
  MinisFetch: "MinisFetch",
  OnboardingStepLoadTime: "OnboardingStepLoadTime",
  OrderConfirmationScreenPredictionRendered: "OrderConfirmationScreenPredictionRendered",
  OrdersListPredictionRendered: "OrdersListPredictionRendered",
  PDPCachedImageMismatch: "PDPCachedImageMismatch",
  PerformanceLogicBundle: "PerformanceLogicBundle",
  PerformanceNavigationToComplete: "PerformanceNavigationToComplete",
  PerformanceNavigationToInteractiveInferred: "PerformanceNavigationToInteractiveInferred",
  PerformanceUIBootTime: "PerformanceUIBootTime",
  ProductDetailsOptionsTreeError: "ProductDetailsOptionsTreeError",
  ProductPredictionRendered: "ProductPredictionRendered",
  ProductScreenLoadTime: "ProductScreenLoadTime",
  ReleaseHealthCheck: "ReleaseHealthCheck",
  SetupTrackGCType: "SetupTrackGCType",
  UIHitchRateMsPerSecond: "UIHitchRateMsPerSecond",
} as const;
export type AcceptedMetric = (typeof AcceptedMetric)[keyof typeof AcceptedMetric];

/** The `status` attribute of the timings of slow operations. */
export const Status = {
  success: "success",
  /** The server said no in a way it foresees, such as a sold-out variant. */
  expected_failure: "expected_failure",
  failure: "failure",
} as const;
export type Status = (typeof Status)[keyof typeof Status];
