import { toSentence } from "@/core/i18n/toSentence";
import { t } from "@/core/i18n/translator";
import type { Members } from "./CollaboratorAvatars";

const MOST_NAMES = 3;
const NAMES_BEFORE_OTHERS = 2;

export const getCollaboratorName = (member: Members[number] | undefined) =>
  member?.userProfile?.displayName ?? undefined;

/** "Ada, Ben and 2 others". Who has no name yet is counted among the others. */
export function formatCollaboratorList(names: readonly (string | undefined)[]) {
  const present = names.filter((name) => !!name) as string[];
  if (!present.length) return t("ProductLists.CollaboratorText.Contributors", { count: names.length });
  if (present.length === names.length && names.length <= MOST_NAMES) return toSentence(present);
  const shown = present.slice(0, NAMES_BEFORE_OTHERS);
  const count = names.length - shown.length;
  return t("ProductLists.CollaboratorText.Others", {
    count,
    collaboratorSentence: toSentence([...shown, count]),
  });
}

/** Who shares a list, the owner first. */
export function collaboratorText({ members, ownedByMe }: { members: Members; ownedByMe: boolean }) {
  if (members.length > 1) return formatCollaboratorList(members.map(getCollaboratorName));
  return ownedByMe ? t("ProductLists.CollaboratorText.InviteCollaborators") : getCollaboratorName(members[0]);
}
