// What the reports say of the suggestions. What a user has typed goes there only as far as it tells nothing private.
import { redactQueryString } from "@/core/redactQueryString";
import type { PredictionFragment } from "./suggestions.generated";
import type { RecentSearch } from "./useRecentSearches";

export const toRecentRecords = (searches: readonly RecentSearch[]) =>
  searches.map((search) => ({
    type: "query",
    title: search.type === "query" ? redactQueryString(search.query) : search.reze.id,
  }));

export const toPredictionRecords = (predictions: readonly PredictionFragment[]) =>
  predictions.map((prediction) => {
    switch (prediction.__typename) {
      case "SearchQueryPredictionReze": {
        const { id, name, followedByMe } = prediction.reze ?? {};
        return { type: "reze", title: name, broker_id: id, followed_by_searcher: followedByMe };
      }
      case "SearchQueryPredictionOrder":
        return { type: "order", title: redactQueryString(prediction.query) };
      default:
        return { type: "query", title: redactQueryString(prediction.query) };
    }
  });
