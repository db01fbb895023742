import { randomUUID } from "@/platform/random";

export type GlobalIdSource = string | number | null | undefined;

export class ProtoGlobalIdProvider {
  constructor(private readonly newUUID: () => string) {}

  /** A number or a UUID, as text. */
  createGlobalId(value: GlobalIdSource) {
    return value === undefined || value === null || value === "" ? null : String(value);
  }

  createNewGlobalId() {
    return this.newUUID();
  }
}

const provider = new ProtoGlobalIdProvider(randomUUID);

export const createGlobalId = (value: GlobalIdSource) => provider.createGlobalId(value);
export const createNewGlobalId = () => provider.createNewGlobalId();
