import { ApolloLink } from "@apollo/client";
import { throwError } from "rxjs";

let errorRate = 0;

export const getErrorRate = () => errorRate;

/** For developers: the share of requests, from 0 to 1, that fail as if the network had. */
export function setConditionerErrorRate(rate: number) {
  errorRate = rate;
}

export const conditionerLink = new ApolloLink((operation, forward) =>
  Math.random() < errorRate
    ? throwError(() => new TypeError("The network conditioner failed this request"))
    : forward(operation),
);
