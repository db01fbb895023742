import { upperFirst } from "es-toolkit/string/upperFirst";
import { t } from "@/core/i18n/translator";

const textsOf = (client: string) => (name: string) =>
  t(`Account.AccountConnections.Clients.${client}.${name}`);

/** What the app says of a partner. Of most it knows only what the server tells. */
export function getClientCopy(handle: string) {
  if (handle !== "amazon") return;
  const text = textsOf("Amazon");
  return {
    clientName: upperFirst(handle),
    description: text("Description"),
    descriptionFull: text("DescriptionFull"),
    disconnectDescription: text("DisconnectDescription"),
    /** What is shared. */
    scope: text("Scope"),
    scopeLogo: "amazon-prime-logo" as const,
  };
}

/** Also of a partner that is newer than the app. */
export const clientNameOf = (handle: string) => getClientCopy(handle)?.clientName ?? upperFirst(handle);

const mailboxes = { GmailAccount: "Gmail", OutlookAccount: "Outlook" };

export type MailboxKind = keyof typeof mailboxes;
/** Those that can be connected. */
export const mailboxKinds: readonly MailboxKind[] = ["GmailAccount", "OutlookAccount"];

const isMailboxKind = (typename: string): typename is MailboxKind => Object.hasOwn(mailboxes, typename);

/** What the app says of a kind of mailbox; nothing for other accounts. */
export function getClientTrackingSourceCopy(typename = "") {
  if (!isMailboxKind(typename)) return;
  const text = textsOf(mailboxes[typename]);
  return {
    clientName: text("Name"),
    description: text("Description"),
    tovoCan: { capabilityOne: text("TovoCan.CapabilityOne") },
    howItWorks: { description: text("HowItWorks.Description") },
    consent: {
      title: text("Consent.Title"),
      description: text("Consent.Description"),
      benefitOne: text("Consent.BenefitOne"),
      benefitTwo: text("Consent.BenefitTwo"),
      benefitThree: text("Consent.BenefitThree"),
      cta: text("Consent.CTA"),
    },
  };
}
