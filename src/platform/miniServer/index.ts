import { requireOptionalNativeModule } from "expo";
import { Directory, File, Paths } from "expo-file-system";
import { Platform } from "react-native";
import { bugsnag } from "@/core/crash/bugsnag";
import { ASYNC_STORAGE_KEYS } from "@/core/storage/keys";
import { getPersistedState, setPersistedState } from "@/core/storage/persistedState";
import { observeAppActivity } from "@/platform/appState";
import type { MiniFiles, MiniServer, ServedMini } from "./types";

export type * from "./types";

interface NativeServer {
  /** Answers on 127.0.0.1 alone, with the files of a folder or with what another server has. */
  start: (
    port: number,
    policy: string,
    devices: string,
    source: { folder?: string; origin?: string },
  ) => Promise<void>;
  stop: (port: number) => Promise<void>;
}

/** Its native half is in `modules/mini-server`. */
const server = requireOptionalNativeModule<NativeServer>("MiniServer");

type Ports = Readonly<Record<string, number>>;
const PORTS = ASYNC_STORAGE_KEYS.miniPorts;
/** Of those that belong to no known service. */
const FIRST_PORT = 49_200;
const ATTEMPTS = 5;

/** By port, so that whoever was served there before takes nothing away from the next. */
const running = new Map<number, object>();

/** Serves a mini's pages to this phone's web views, also after the user has been away. */
export async function serveMini({ name, policy, devices, content }: ServedMini): Promise<MiniServer> {
  if (!server) throw new Error("This app has no server for minis");
  const start = async (port: number) => {
    const source =
      "files" in content
        ? { folder: await writeFiles(port, content.files) }
        : { origin: content.devServerUrl };
    await server.start(port, policy, devices, source);
    return { port, source };
  };
  const { port, source } = await onFreePort(name, start);

  const own = {};
  running.set(port, own);
  // Phones close the connections of an app that is away.
  const endObserving = observeAppActivity((state) => {
    if (state === "active") server.start(port, policy, devices, source).catch(bugsnag.warn);
  });
  return {
    url: `http://${hostOf(port)}:${port}/`,
    stop() {
      endObserving();
      if (running.get(port) !== own) return;
      running.delete(port);
      server.stop(port).catch(bugsnag.warn);
    },
  };
}

/** Android's web views have one store of cookies, and ports don't part them: names do. iPhones know only the one name. */
const hostOf = (port: number) => (Platform.OS === "android" ? `${port}.localhost` : "localhost");

/**
 * What a page has stored stays with its address. So the next user's minis get addresses that none has had: under ""
 * stands the last one that was taken.
 */
export async function forgetMiniPages() {
  const ports = await getPersistedState<Ports>(PORTS);
  if (ports) setPersistedState<Ports>(PORTS, { "": Math.max(...Object.values(ports)) });
}

/** Another app may sit on the mini's port. Then it gets a new one, for good. */
async function onFreePort<Started>(name: string, start: (port: number) => Promise<Started>) {
  for (let attempt = 1; ; attempt += 1) {
    const ports = (await getPersistedState<Ports>(PORTS)) ?? {};
    const known = attempt === 1 && Object.hasOwn(ports, name) ? ports[name] : undefined;
    const port = known ?? Math.max(FIRST_PORT, ...Object.values(ports)) + 1;
    if (!known) setPersistedState<Ports>(PORTS, { ...ports, [name]: port });
    try {
      return await start(port);
    } catch (error) {
      if (attempt === ATTEMPTS) throw error;
    }
  }
}

/** Into a folder that holds nothing else. */
async function writeFiles(port: number, files: MiniFiles) {
  const folder = new Directory(Paths.document, "web-minis", String(port));
  if (folder.exists) folder.delete();
  folder.create({ intermediates: true });
  for (const [path, content] of Object.entries(files)) {
    const file = new File(folder, ...path.split("/"));
    file.create({ intermediates: true });
    await file.write(content);
  }
  return folder.uri;
}
