import { signal } from "@preact/signals-react";
import { NavigationRouteContext } from "@react-navigation/native";
import { useContext } from "react";
import { t } from "@/core/i18n/translator";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { Text } from "@/shared/components/text/Text";
import { useModularSearch } from "../modular/modularSearch";
import { useModularSearchAnalytics } from "../modular/searchAnalytics";
import type { SearchModule } from "../modular/searchModules";
import { FeedbackSurveyCard } from "./FeedbackSurveyCard";
import { NegativeSurveyFeedbackFollowup, type SurveyFeedback } from "./NegativeSurveyFeedbackFollowup";

const CSAT_SURVEY_ID = "SEARCH_QUALITY_SURVEY";

/** The searches whose survey has had its answer. A row forgets it when it scrolls away. */
const answered = signal<ReadonlySet<string>>(new Set());

/** Asks once for each search whether its results were good. */
export function QualitySurveyModule({ module }: { module: SearchModule<"QualitySurvey"> }) {
  const { title, options } = module;
  const { query } = useModularSearch().selectedFilters;
  // Not the module's id, which comes again with other searches.
  const search = JSON.stringify([useContext(NavigationRouteContext)?.key, query]);
  const { eventLogger } = useModularSearchAnalytics();
  const openSheet = useSheet({ dismissOnNavigation: true });

  const answer = (rating: 1 | -1, feedback?: SurveyFeedback) => {
    if (answered.peek().has(search)) return;
    answered.value = new Set([...answered.peek(), search]);
    eventLogger.onSurveyRatingTapped({ surveyId: CSAT_SURVEY_ID, rating });
    if (rating === -1) {
      const { categories = [], otherText } = feedback ?? {};
      eventLogger.onSurveyFeedbackSubmitted({ surveyId: CSAT_SURVEY_ID, categories, body: otherText });
    }
  };

  const askMore = () => {
    // Who closes the sheet has still said that the results were not good.
    let feedback: SurveyFeedback | undefined;
    openSheet(
      (dismiss) => (
        <NegativeSurveyFeedbackFollowup
          feedbackCategories={options}
          onSubmit={(given) => {
            feedback = given;
            dismiss();
          }}
        />
      ),
      {
        header: { title: t("DiscoverySearch.QualitySurvey.FollowupTitle") },
        onDismiss: () => answer(-1, feedback),
      },
    );
  };

  if (answered.value.has(search)) {
    return (
      <Text variant="bodyTitleLarge" textAlign="center">
        {t("DiscoverySearch.QualitySurvey.Thanks")}
      </Text>
    );
  }
  return (
    <FeedbackSurveyCard
      title={title || t("DiscoverySearch.QualitySurvey.Title")}
      onThumbsUp={() => answer(1)}
      onThumbsDown={askMore}
    />
  );
}
