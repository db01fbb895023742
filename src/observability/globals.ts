/*
 * Holds the flags, ids, tokens, screen and other values that describe the app's current state, for
 * handlers to add to what they send. Setters write to `values` and tell their caller whether
 * something changed, mostly by way of `differs`. One implementation keeps nothing; the other has a
 * shared instance through which writers and readers meet.
 */
import type {
  ObservabilityFlag,
  ObservabilityFlagType,
  ObservabilityScreen,
  ScreenDimensions,
  UpdateGlobals,
  UpdateGlobalsValues,
} from "./types";

/**
 * The first parameter of a setter, taken from the interface so that both classes follow it.
 */
type Arguments<Operation extends keyof UpdateGlobals> = Parameters<UpdateGlobals[Operation]>[0];

/** For handlers that send no globals. */
export class EmptyUpdateGlobals implements UpdateGlobals {
  static readonly Instance = new EmptyUpdateGlobals();

  setFlag(_flag: ObservabilityFlag) {}
  clearFlag(_flag: ObservabilityFlag) {}
  addFlags(_flags: ObservabilityFlag[]) {}
  clearFlags(_type?: ObservabilityFlagType) {}
  setCurrentScreen(_screen?: ObservabilityScreen) {}
  setScreenDimensions(_dimensions?: ScreenDimensions) {}
  setId(_id: Arguments<"setId">) {}
  setToken(_token: Arguments<"setToken">) {}
  setOther(_values: Arguments<"setOther">) {}
}

/**
 * The globals as handlers read them when they build what they send. The maps in `values` are replaced and
 * never changed, so that a handler may keep the ones it read. Every operation answers whether it changed
 * something.
 */
export class InMemoryUpdateGlobals implements UpdateGlobals {
  static readonly Instance = new InMemoryUpdateGlobals();

  /**
   * `readonly` fixes the outer object alone; the setters replace the fields inside it.
   */
  readonly values: UpdateGlobalsValues = {
    flags: {},
    ids: {
      account: undefined,
      organization: undefined,
      reze: undefined,
      user: undefined,
      device_install: undefined,
    },
    currentScreen: undefined,
    screenDimensions: undefined,
    tokens: { foreground: undefined, session: undefined },
    other: {},
  };

  setFlag(flag: ObservabilityFlag) {
    return this.addFlags([flag]);
  }

  clearFlag({ key }: ObservabilityFlag) {
    // Copies all flags but this one, which leaves the old map intact for handlers that hold it.
    const { [key]: stored, ...others } = this.values.flags;
    this.values.flags = others;
    return stored !== undefined;
  }

  addFlags(flags: ObservabilityFlag[]) {
    const stored = this.values.flags;
    // One new or different flag is enough to replace the map. If the list names a key twice, the
    // last one is stored.
    const isChanged = flags.some((flag) => differs(flag, stored[flag.key]));
    if (isChanged) {
      this.values.flags = { ...stored, ...Object.fromEntries(flags.map((flag) => [flag.key, flag])) };
    }
    return isChanged;
  }

  clearFlags(type?: ObservabilityFlagType) {
    // Without a type the condition fails for every flag and all are cleared; with one, just the
    // flags of that type go.
    const kept = Object.entries(this.values.flags).filter(([, flag]) => type && flag.type !== type);
    this.values.flags = Object.fromEntries(kept);
    return true;
  }

  setId({ type, value }: Arguments<"setId">) {
    const { [type]: stored, ...others } = this.values.ids;
    // A falsy value removes the id instead of storing it. Setting user to 42 and then to undefined
    // leaves no `user` key.
    this.values.ids = value ? { ...this.values.ids, [type]: value } : others;
    return stored !== value;
  }

  setToken({ type, value }: Arguments<"setToken">) {
    const { [type]: stored, ...others } = this.values.tokens;
    this.values.tokens = value ? { ...this.values.tokens, [type]: value } : others;
    return stored !== value;
  }

  setCurrentScreen(screen?: ObservabilityScreen) {
    // Fields are compared by identity, so a new `params` object counts as a change even with equal
    // content.
    const isChanged = differs(screen, this.values.currentScreen);
    this.values.currentScreen = screen;
    return isChanged;
  }

  setScreenDimensions(dimensions?: ScreenDimensions) {
    // Rounded before comparing, so a move from 375.2 to 375.4 is no change.
    const rounded = dimensions && {
      width: Math.round(dimensions.width),
      height: Math.round(dimensions.height),
    };
    const isChanged = differs(rounded, this.values.screenDimensions);
    this.values.screenDimensions = rounded;
    return isChanged;
  }

  setOther(values: Arguments<"setOther">) {
    const merged = Object.entries({ ...this.values.other, ...values });
    // Passing undefined removes a value set earlier, while null is kept; keys that aren't
    // mentioned stay as they were.
    const present = Object.fromEntries(merged.filter(([, value]) => value !== undefined));
    const isChanged = differs(present, this.values.other);
    if (isChanged) this.values.other = present;
    return isChanged;
  }
}

/** Compares the fields of two records, one level deep. */
function differs(next: object | undefined, stored: object | undefined) {
  // Also covers the case that both are undefined.
  if (next === stored) return false;
  if (!next || !stored) return true;
  const fields = Object.entries(next);
  // The count catches a field that just the stored record has: `{ a: 1 }` against `{ a: 1, b: 2 }`
  // differs by 1 to 2, though every field of the first matches.
  return (
    fields.length !== Object.keys(stored).length ||
    fields.some(([name, value]) => value !== (stored as Record<string, unknown>)[name])
  );
}
