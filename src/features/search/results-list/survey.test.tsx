import { fireEvent, screen } from "@testing-library/react-native";
import { renderApp } from "@/testing/renderApp";
import { NegativeSurveyFeedbackFollowup } from "./NegativeSurveyFeedbackFollowup";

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
