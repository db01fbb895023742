import type { ReactNode } from "react";
import { t } from "@/core/i18n/translator";

/** What a server's refusal brings along. */
export interface CodedUserError {
  code?: string | null;
  message?: string | null;
}

/** An error that can tell the user what went wrong. Callers show any other with a text of their own. */
export class LocalizableError extends Error {
  /** For a toast; some have a link. */
  localizedMessage: ReactNode = t("LocalizedErrorMessage.Default");
  /** Where only plain text fits. */
  localizedString: string = t("LocalizedErrorMessage.Default");

  /** What a toast shows and says of it. */
  get toast() {
    return { text: this.localizedMessage, a11yAnnouncementText: this.localizedString };
  }
}
