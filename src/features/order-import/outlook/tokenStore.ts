import { format } from "date-fns/format";
import { inTurn } from "@/core/lib/inTurn";
import { ASYNC_STORAGE_KEYS } from "@/core/storage/keys";
import type { TextStore } from "@/core/storage/longTexts";
import { keyValueStore } from "@/platform/keyValueStore";
import { secureStore } from "@/platform/secureStore";

/** A text for each mailbox, by its address, in one entry of a store. */
class TextsByEmail {
  /** The whole entry is read and written: two writers at a time would lose one mailbox. */
  private readonly inTurn = inTurn();

  constructor(
    private readonly store: TextStore,
    private readonly key: string,
  ) {}

  async get(email: string): Promise<string | undefined> {
    return (await this.read()).get(email);
  }

  /** Without a value the mailbox leaves the entry. Never fails: null when the store didn't take it. */
  set(email: string, value: string | undefined): Promise<true | null> {
    const write = async () => {
      const texts = await this.read();
      if (value === undefined) texts.delete(email);
      else texts.set(email, value);
      await this.store.setItem(this.key, JSON.stringify(Object.fromEntries(texts)));
      return true as const;
    };
    return this.inTurn(write).catch(() => null);
  }

  clear() {
    return this.inTurn(() => this.store.removeItem(this.key));
  }

  private async read(): Promise<Map<string, string>> {
    const text = await this.store.getItem(this.key);
    try {
      return new Map(Object.entries(JSON.parse(text ?? "{}")));
    } catch {
      return new Map();
    }
  }
}

export const outlookAccessTokens = new TextsByEmail(secureStore, "outlookAccessTokens");
export const outlookRefreshTokens = new TextsByEmail(secureStore, "outlookRefreshTokens");
const expiryDates = new TextsByEmail(keyValueStore, ASYNC_STORAGE_KEYS.outlookAccessTokenExpirationData);

/** When the access token ends, if the user has ever signed in to the mailbox on this phone. */
export async function getOutlookTokenExpiry(email: string): Promise<Date | undefined> {
  const text = await expiryDates.get(email);
  return text === undefined ? undefined : new Date(text);
}

export const storeOutlookTokenExpiry = (email: string, secondsLeft: number) =>
  expiryDates.set(email, format(Date.now() + secondsLeft * 1000, "EEE MMM dd yyyy HH:mm:ss 'GMT'xx"));

const stores = [outlookAccessTokens, outlookRefreshTokens, expiryDates];

/** A mailbox that is no longer connected isn't read on this phone either. */
export const forgetOutlookMailbox = (email: string) =>
  Promise.all(stores.map((texts) => texts.set(email, undefined)));

/** The next user of the phone must not read the mailboxes. */
export const forgetOutlookTokens = () => Promise.all(stores.map((texts) => texts.clear()));
