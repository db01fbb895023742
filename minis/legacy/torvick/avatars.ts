import { PARTNERS } from "@app/minis-platform/partners";

export interface Avatar {
  label: string;
  /** What they look like, for those who can't see it. */
  value: string;
  /** Small. */
  thumbUrl: string;
  imageUrl: string;
}

function avatar(label: string, value: string): Avatar {
  const imageUrl = `${PARTNERS.torvick}/avatars/${label.toLowerCase()}`;
  return { label, value, thumbUrl: `${imageUrl}?width=360`, imageUrl };
}

/** People whom the partner has photos of. */
export const AVATARS: readonly Avatar[] = [
  avatar("Amara", "woman with dark curls"),
  avatar("Ben", "man with red hair"),
  avatar("Clara", "woman with long dark hair"),
  avatar("Dan", "man with blond hair"),
  avatar("Emma", "woman with blond hair"),
  avatar("Femi", "man with short dark hair"),
  avatar("Grace", "woman with white hair"),
  avatar("Hiro", "man with curls"),
];
