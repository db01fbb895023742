import {
  InMemoryCache,
  type InMemoryCacheConfig,
  type NormalizedCacheObject,
  type StoreObject,
} from "@apollo/client";
import isPlainObject from "es-toolkit/compat/isPlainObject";
import { bugsnag, safeFireAndForget } from "@/core/crash/bugsnag";
import { inTurn } from "@/core/lib/inTurn";
import { longTexts } from "@/core/storage/longTexts";
import { observeAppActivity } from "@/platform/appState";
import { keyValueStore } from "@/platform/keyValueStore";
import { toFirstPage } from "./firstPages";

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

  /**
   * A copy that is still being read must not come back after this. All who watch the cache go on, whatever the client
   * wants: it never asks again for queries that only read the cache, and those would hear nothing of the next user.
   */
  override reset() {
    this.isCopyWanted = false;
    return super.reset();
  }

  private async bringBack() {
    const saved = fromText(await store.getItem(KEY));
    if (!saved || !this.isCopyWanted) return;
    // What the server has answered since the start is newer.
    for (const [id, fields] of Object.entries(this.extract())) saved[id] = { ...saved[id], ...fields };
    this.restore(saved);
  }
}

/**
 * As much as fits: whole answers, each with every object that it refers to. A list whose objects were left out
 * would pass for a complete one that is shorter; an answer that is left out is asked for again.
 */
function toText(entries: NormalizedCacheObject) {
  const answers: StoreObject = {};
  const objects: NormalizedCacheObject = {};
  let room = MAX_LENGTH;
  for (const [name, whole] of Object.entries(entries.ROOT_QUERY ?? {})) {
    if (whole === undefined) continue; // It was evicted.
    const answer = toFirstPage(whole);
    const ids = new Set<string>();
    const lengthOf = (value: unknown) =>
      JSON.stringify(value, (key, inner) => {
        if (key === "__ref") ids.add(inner);
        return inner;
      }).length;

    let length = name.length + lengthOf(answer);
    const added: NormalizedCacheObject = {};
    // Grows while it is walked, by what the objects refer to themselves.
    for (const id of ids) {
      if (length > room) break;
      const object = entries[id];
      if (!object || id in objects) continue;
      added[id] = object;
      length += id.length + lengthOf(object);
    }
    if (length > room) continue;
    room -= length;
    answers[name] = answer;
    Object.assign(objects, added);
  }
  return JSON.stringify({ ROOT_QUERY: answers, ...objects });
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
