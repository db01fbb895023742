// The app's server for development and tests. It keeps everything in memory and checks no password:
// never put it where others can reach it.
import { watch } from "node:fs";
import { startServer } from "./app.mts";

const port = Number(process.env.PORT ?? 4000);

try {
  const server = await startServer(port);
  console.log(`Local app server on ${server.url} (for development and tests only)`);
  reloadOnChange(server.reload);
} catch (error) {
  if ((error as NodeJS.ErrnoException).code !== "EADDRINUSE") throw error;
  console.error(`Port ${port} is in use. Set PORT to another one.`);
  process.exitCode = 1;
}

function reloadOnChange(reload: () => Promise<void>) {
  let timer: NodeJS.Timeout | undefined;
  watch(import.meta.dirname, { recursive: true }, (_, file) => {
    if (!/^(minis[\\/])?(schema|answers|places|routes)[\\/]/.test(file ?? "")) return;
    clearTimeout(timer);
    timer = setTimeout(() => reload().catch((error) => console.error(`Not reloaded: ${error}`)), 100);
  });
}
