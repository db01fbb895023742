import { allMinis, answerMini, miniByHandle } from "../../minis/places.mts";
import { miniCard } from "./parts.mts";

/** Of those that open by themselves. */
export const miniCards = () =>
  allMinis()
    .filter(({ isListed }) => isListed)
    .map((mini) => miniCard(answerMini(mini)));

export function miniOf(handle: string) {
  const mini = miniByHandle(handle);
  return mini ? answerMini(mini) : null;
}
