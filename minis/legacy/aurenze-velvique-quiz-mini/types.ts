/**
 * Names the quiz's pages, none of which takes any parameters.
 */
export type Routes = {
  Start: undefined;
  Question1: undefined;
  Question2: undefined;
  Question3: undefined;
  MarketingConsent: undefined;
  ResultsShowcase: undefined;
  FinalResults: undefined;
};
