// What the services in `outside/` have made for minis. No part of the run's state, which is read as text.
import { randomUUID } from "node:crypto";

type OutsideFile = { type: string; content: string | Buffer };

const files = new Map<string, OutsideFile>();

/** Gives the file's path on this server. */
export function keepFile(file: OutsideFile, ending: string) {
  const name = `${randomUUID()}.${ending}`;
  files.set(name, file);
  return `/fal-files/${name}`;
}

export const fileAt = (name: string) => files.get(name);
