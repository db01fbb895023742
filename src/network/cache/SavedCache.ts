import {
  type ApolloCache,
  InMemoryCache,
  type InMemoryCacheConfig,
  type NormalizedCacheObject,
} from "@apollo/client";
import isPlainObject from "es-toolkit/compat/isPlainObject";
import { bugsnag, safeFireAndForget } from "@/core/crash/bugsnag";
import { inTurn } from "@/core/lib/inTurn";
import { longTexts } from "@/core/storage/longTexts";
import { observeAppActivity } from "@/platform/appState";
import { keyValueStore } from "@/platform/keyValueStore";

const KEY = "graphqlCache";
// Android reads back no entry above about 2 MB, and gives all of them together 6 MB.
const PIECE_LENGTH = 500_000;
const MAX_LENGTH = 2_000_000;

const store = longTexts(keyValueStore, PIECE_LENGTH);

/**
 * The normalised cache, with a copy in the key-value store: taken when the app goes to the background, and
 * brought back at the next start without anybody waiting for it.
 */
export class SavedCache extends InMemoryCache {
  private readonly runInTurn = inTurn();
  private isCopyWanted = true;

  constructor(config: InMemoryCacheConfig) {
    super(config);
    safeFireAndForget(() => this.runInTurn(() => this.bringBack()));
    observeAppActivity((state) => {
      if (state === "background") safeFireAndForget(() => this.save());
    });
  }

  save() {
    return this.runInTurn(() => store.setItem(KEY, toText(this.extract())));
  }

  /** Deletes the saved copy. */
  purge() {
    return this.runInTurn(() => store.removeItem(KEY));
  }

  /** A copy that is still being read must not come back after this. */
  override reset(options?: Parameters<ApolloCache["reset"]>[0]) {
    this.isCopyWanted = false;
    return super.reset(options);
  }

  private async bringBack() {
    const saved = fromText(await store.getItem(KEY));
    if (!saved || !this.isCopyWanted) return;
    // What the server has answered since the start is newer.
    for (const [id, fields] of Object.entries(this.extract())) saved[id] = { ...saved[id], ...fields };
    this.restore(saved);
  }
}

/** As much as fits, from the root on: what is left out is asked for again. */
function toText(entries: NormalizedCacheObject) {
  const parts: string[] = [];
  let length = 0;
  for (const [id, fields] of Object.entries({ ROOT_QUERY: {}, ...entries })) {
    const part = `${JSON.stringify(id)}:${JSON.stringify(fields)}`;
    if (length + part.length > MAX_LENGTH) continue;
    length += part.length;
    parts.push(part);
  }
  return `{${parts.join(",")}}`;
}

function fromText(text: string | null): NormalizedCacheObject | undefined {
  if (!text) return;
  try {
    const saved = JSON.parse(text);
    if (isPlainObject(saved) && Object.values(saved).every(isPlainObject)) return saved;
  } catch (error) {
    bugsnag.warn(error);
  }
}
