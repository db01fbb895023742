import { allMinis, answerMini, miniByHandle } from "../../minis/places.mts";
import { miniCard } from "./parts.mts";

/** Of those that open by themselves. */
export const miniCards = () =>
  allMinis()
    .filter(({ isListed }) => isListed)
    .map((mini) => miniCard(answerMini(mini)));

/** What the films' button of a section opens. */
export function filmsOfMini(handle: string) {
  const mini = miniByHandle(handle);
  return { mini: mini ? answerMini(mini) : null, items: mini?.filmsOnHome?.() ?? [] };
}
