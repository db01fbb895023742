import { type ChildProcess, spawn } from "node:child_process";
import { createServer } from "node:net";
import { setTimeout as pause } from "node:timers/promises";

/** The address that the app looks for its server at, unless a setting says otherwise. */
export const usualServerPort = 4000;

/** Starts the local app server, which ends with this process. */
export function startLocalServer({ port, quiet }: { port: number; quiet?: boolean }): ChildProcess {
  const server = spawn(process.execPath, ["server/main.mts"], {
    env: { ...process.env, PORT: String(port) },
    stdio: ["ignore", quiet ? "ignore" : "inherit", "inherit"],
  });
  process.once("exit", () => server.kill());
  return server;
}

/** Waits until the address answers, for as long as a slow machine may need. */
export async function untilAnswers(url: string) {
  for (let tries = 0; tries < 300; tries++) {
    const answer = await fetch(url).catch(() => undefined);
    if (answer?.ok) return;
    await pause(200);
  }
  throw new Error(`Nothing answers at ${url}.`);
}

/** The first port from this one on that nobody uses. Without one, any. */
export async function freePort(from = 0): Promise<number> {
  const port = await new Promise<number | undefined>((resolve, reject) => {
    const probe = createServer();
    probe.on("error", (error: NodeJS.ErrnoException) =>
      error.code === "EADDRINUSE" ? resolve(undefined) : reject(error),
    );
    probe.listen(from, () => {
      const address = probe.address();
      probe.close(() => resolve(address && typeof address === "object" ? address.port : undefined));
    });
  });
  return port ?? freePort(from + 1);
}
