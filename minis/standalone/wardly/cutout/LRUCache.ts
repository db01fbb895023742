/** Keeps the entries that were used last. */
export class LRUCache<Key, Value> {
  /** The least recently used first. */
  private readonly entries = new Map<Key, Value>();

  constructor(private readonly capacity: number) {}

  get(key: Key): Value | undefined {
    const value = this.entries.get(key);
    if (value !== undefined) this.set(key, value);
    return value;
  }

  set(key: Key, value: Value) {
    this.entries.delete(key);
    const [oldest] = this.entries.keys();
    if (this.entries.size >= this.capacity && oldest !== undefined) this.entries.delete(oldest);
    this.entries.set(key, value);
  }

  size = () => this.entries.size;

  clear = () => this.entries.clear();
}
