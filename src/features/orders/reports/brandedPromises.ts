import { BrandedPromiseEnum } from "@app/schema";

/** By when an order arrives: the app's own word, or without a handle a mere estimate. */
export interface Promised {
  handle: BrandedPromiseEnum | null;
  maximumEstimatedDeliveryTime?: string | null;
}

type Maybe<Value> = Value | null | undefined;

export const isTovoPromisePrediction = (promise: Maybe<Promised>) =>
  promise?.handle === BrandedPromiseEnum.TOVO_PROMISE;

export const isUnbrandedPrediction = (promise: Maybe<Promised>) => !!promise && !promise.handle;

export const getTovoPromisePrediction = <Promise extends Promised>(promises: Maybe<readonly Promise[]>) =>
  promises?.find(isTovoPromisePrediction);

export const hasDeliveryPrediction = (promises: Maybe<readonly Promised[]>) =>
  !!promises?.some(
    (promise) =>
      (isTovoPromisePrediction(promise) || isUnbrandedPrediction(promise)) &&
      promise.maximumEstimatedDeliveryTime !== null,
  );
