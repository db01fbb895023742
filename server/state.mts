// What users did, for as long as the server runs.

const slots = new Map<string, unknown>();

/** One object a run: change it in place. `POST /control {"reset":true}` starts it anew. */
export function runState<T extends object>(name: string, initial: () => T): () => T {
  return () => {
    if (!slots.has(name)) slots.set(name, initial());
    return slots.get(name) as T;
  };
}

/** One object a user, such as their cart. */
export function userState<T extends object, U extends { id: string }>(
  name: string,
  initial: (user: U) => T,
): (user: U) => T {
  const perUser = runState(name, () => new Map<string, T>());
  return (user) => {
    const found = perUser().get(user.id) ?? initial(user);
    perUser().set(user.id, found);
    return found;
  };
}

/**
 * A list a user that begins with samples. Those of a guest give way to their own once they sign in; what they added
 * themselves stays.
 */
export function userHistory<Entry extends { id: string }, U extends { id: string; email: string | null }>(
  name: string,
  samples: (user: U) => Entry[],
): (user: U) => Entry[] {
  const histories = userState(name, (user: U) => {
    const entries = samples(user);
    return { isKnown: !!user.email, sampleIds: entries.map(({ id }) => id), entries };
  });
  return (user) => {
    const history = histories(user);
    if (user.email && !history.isKnown) {
      const own = history.entries.filter(({ id }) => !history.sampleIds.includes(id));
      const ids = new Set(own.map(({ id }) => id));
      history.entries = [...own, ...samples(user).filter(({ id }) => !ids.has(id))];
      history.isKnown = true;
    }
    return history.entries;
  };
}

export function resetState() {
  slots.clear();
}

export function wholeState() {
  return Object.fromEntries(slots);
}
