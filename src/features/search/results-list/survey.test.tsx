import { fireEvent, screen } from "@testing-library/react-native";
import { renderApp } from "@/testing/renderApp";
import { FoundModulesProvider } from "../modular/modularSearch";
import { NegativeSurveyFeedbackFollowup } from "./NegativeSurveyFeedbackFollowup";
import { QualitySurveyModule } from "./QualitySurveyModule";

test("feedback names what is chosen in the order of choosing, and keeps a text whose field is gone", async () => {
  const onSubmit = jest.fn();
  const feedbackCategories = ["a", "b", "other"].map((id) => ({ id, label: id }));
  await renderApp(
    <NegativeSurveyFeedbackFollowup feedbackCategories={feedbackCategories} onSubmit={onSubmit} />,
  );
  for (const id of ["a", "other", "b", "a"]) await fireEvent.press(screen.getByText(id));
  await fireEvent.changeText(screen.getByLabelText("Tell us more"), "Too few");
  await fireEvent.press(screen.getByText("Send"));
  expect(onSubmit).toHaveBeenLastCalledWith({ categories: ["other", "b"], otherText: "Too few" });

  await fireEvent.press(screen.getByText("other"));
  expect(screen.queryByLabelText("Tell us more")).toBeNull();
  await fireEvent.press(screen.getByText("Send"));
  expect(onSubmit).toHaveBeenLastCalledWith({ categories: ["b"], otherText: "Too few" });
});

test("each search is asked about once, also when the server names all surveys alike", async () => {
  const place = { key: "survey", moduleId: "survey", ordinalPosition: 0, yPos: 0 };
  const resultsOf = (query: string) => (
    <FoundModulesProvider query={query} isLoading={false}>
      <QualitySurveyModule module={{ ...place, type: "QualitySurvey", title: "Any good?", options: [] }} />
    </FoundModulesProvider>
  );
  const { rerender } = await renderApp(resultsOf("boots"));
  await fireEvent.press(screen.getByTestId("THUMBS_UP"));
  screen.getByText("Thank you for telling us");
  await rerender(resultsOf("hats"));
  screen.getByText("Any good?");
  await rerender(resultsOf("boots"));
  screen.getByText("Thank you for telling us");
});
