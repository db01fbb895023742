import type { BrokerContactMethod } from "@app/schema";
import { uniqBy } from "es-toolkit/array/uniqBy";
import { t } from "@/core/i18n/translator";
import { addProtocol } from "@/core/url";
import type { IconName } from "@/shared/components/icons/types";
import type { StoreContactFragment } from "./contact.generated";
import { profileOf, type SocialNetwork } from "./socialProfiles";
import type { useOpenSocialLink } from "./useOpenSocialLink";

interface Openers {
  openInAppLink: (url: string) => Promise<void>;
  openSocialLink: ReturnType<typeof useOpenSocialLink>;
}

interface ContactEntry {
  icon: IconName;
  text: () => string;
  onPress: (target: string, openers: Openers) => Promise<void>;
}

const openPage = (target: string, { openInAppLink }: Openers) => openInAppLink(addProtocol(target));
const openProfile =
  (network: SocialNetwork): ContactEntry["onPress"] =>
  (target, { openInAppLink }) =>
    openInAppLink(profileOf(network, target));

/** The ways to reach a merchant that the app knows, in the order of their rows. */
const contactsModel: { [Method in BrokerContactMethod]?: ContactEntry } = {
  email: {
    icon: "email",
    text: () => t("Store.Contact.Email"),
    onPress: (target, { openInAppLink }) => openInAppLink(`mailto:${target}`),
  },
  phone: {
    icon: "phone",
    text: () => t("Store.Contact.Phone"),
    onPress: (target, { openInAppLink }) => openInAppLink(`tel:${target.replace(/\s/g, "")}`),
  },
  chat: { icon: "reze-chat", text: () => t("Store.Contact.Chat"), onPress: openPage },
  contact_url: { icon: "link", text: () => t("Store.Contact.ContactUrl"), onPress: openPage },
  website: { icon: "globe", text: () => t("Store.Contact.Website"), onPress: openPage },
  instagram: {
    icon: "tovo-instagram",
    text: () => t("Store.Contact.Instagram"),
    onPress: (target, { openSocialLink }) => openSocialLink("instagram", target),
  },
  facebook: {
    icon: "tovo-facebook",
    text: () => t("Store.Contact.Facebook"),
    onPress: openProfile("facebook"),
  },
  twitter: {
    icon: "tovo-twitter",
    text: () => t("Store.Contact.Twitter"),
    onPress: (target, { openSocialLink }) => openSocialLink("twitter", target),
  },
  pinterest: { icon: "link", text: () => t("Store.Contact.Pinterest"), onPress: openProfile("pinterest") },
  youtube: { icon: "link", text: () => t("Store.Contact.Youtube"), onPress: openProfile("youtube") },
};

const order = Object.keys(contactsModel);

export const allExcept = <Contact extends Pick<StoreContactFragment, "method">>(
  methods: readonly BrokerContactMethod[],
  contacts: readonly Contact[],
) => contacts.filter(({ method }) => !method || !methods.includes(method));

interface Settings extends Openers {
  /** In place of the word for it. */
  showEmailAddress?: boolean;
}

/** A row for each way to reach a merchant. Of several addresses of one kind the first counts. */
export const buildContactData = (contacts: readonly StoreContactFragment[], settings: Settings) =>
  uniqBy(
    contacts.filter(({ methodTarget }) => methodTarget),
    ({ method }) => method,
  )
    .flatMap(({ method, methodTarget }) => {
      const entry = method && contactsModel[method];
      if (!entry || !methodTarget) return [];
      const showsTarget = method === "email" && settings.showEmailAddress;
      return {
        key: method,
        iconName: entry.icon,
        text: showsTarget ? methodTarget : entry.text(),
        onPress: () => entry.onPress(methodTarget, settings),
      };
    })
    .sort((a, b) => order.indexOf(a.key) - order.indexOf(b.key));

/** Whether there is a way to reach the merchant that the app knows. */
export const canContact = (contacts: readonly StoreContactFragment[] | null | undefined) =>
  allExcept(["web"], contacts ?? []).some(
    ({ method, methodTarget }) => !!method && !!contactsModel[method] && !!methodTarget,
  );
