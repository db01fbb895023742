import type { Answers } from "../schema.mts";
import type { User } from "../sessions.mts";
import { userState } from "../state.mts";

type Content = { id: string; type: string };

const feedback = userState("feedback", (_: User) => ({ hidden: [] as Content[], reports: [] as Content[] }));

export const hiddenBy = (user: User): readonly Content[] => feedback(user).hidden;

/** Whether the user wants to see no more of it. Feeds leave it out. */
export const isHidden = (user: User, { id, type }: Content) =>
  feedback(user).hidden.some((content) => content.id === id && content.type === type);

export function unhide(user: User, contents: readonly Content[]) {
  const state = feedback(user);
  state.hidden = state.hidden.filter(
    ({ id, type }) => !contents.some((content) => content.id === id && content.type === type),
  );
}

const answers: Answers = {
  Mutation: {
    recommendationHide: (_, content: Content, { user }) => {
      if (!isHidden(user, content)) feedback(user).hidden.push(content);
      return {};
    },
    recommendationUnhide: (_, { id, type }: Content, { user }) => {
      unhide(user, [{ id, type }]);
      return {};
    },
    userContentReport: (_, report: Content, { user }) => {
      feedback(user).reports.push(report);
      return {};
    },
  },
};
export default answers;
