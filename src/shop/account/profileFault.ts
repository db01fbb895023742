import { UserProfileInfoSetUserErrorErrorCode as Refusal } from "@app/schema";
import { t } from "@/core/i18n/translator";

export const MAX_DISPLAY_NAME_LENGTH = 65;
export const MAX_BIO_LENGTH = 150;

export type ProfileField = "display_name" | "bio";

const faults: { [Code in Refusal]?: [ProfileField, text: string] } = {
  [Refusal.INVALID_NAME]: ["display_name", "NameEdit.Errors.NameLengthExceeded"],
  [Refusal.NAME_NOT_ACCEPTABLE]: ["display_name", "NameEdit.Errors.NameNotAcceptable"],
  [Refusal.BIO_LENGTH_EXCEEDED]: ["bio", "BioEdit.Errors.BioLengthExceeded"],
  [Refusal.BIO_NOT_ACCEPTABLE]: ["bio", "BioEdit.Errors.BioNotAcceptable"],
};

/** What is wrong with which field, where the server's refusal is about one. */
export function profileFaultOf({ code }: { code?: string | null }) {
  const [field, text] = faults[code as Refusal] ?? [];
  return field && { field, text: t(`AccountV2.BuyerProfileEdit.${text}`) };
}
