// Starts the local app server and the app's development server. With `ios` or `android` it first builds the app
// and installs it on a phone or simulator. Other options go to Expo.
import { execSync, spawn } from "node:child_process";
import { networkInterfaces } from "node:os";
import { freePort, startLocalServer, untilAnswers, usualServerPort } from "./localServer.mts";

const [first, ...rest] = process.argv.slice(2);
const phone = first === "ios" || first === "android" ? first : undefined;
for (const signal of ["SIGINT", "SIGTERM", "SIGHUP"] as const) process.on(signal, () => process.exit(0));

try {
  execSync("graphql-codegen --silent", { stdio: "inherit" });
} catch {
  console.error("The GraphQL types could not be made: correct the .graphql file named above.");
  process.exit(1);
}

const serverPort = await freePort(usualServerPort);
startLocalServer({ port: serverPort });

// A phone finds the server at this machine's address in the network.
const machine =
  phone &&
  Object.values(networkInterfaces())
    .flat()
    .find((it) => it?.family === "IPv4" && !it.internal);
const port = await freePort(8081);
const command = phone ? [`run:${phone}`, ...rest] : ["start", ...process.argv.slice(2)];
const app = spawn(process.execPath, ["node_modules/expo/bin/cli", ...command, "--port", String(port)], {
  env: {
    ...process.env,
    EXPO_PUBLIC_LOCAL_SERVER: `http://${machine ? machine.address : "localhost"}:${serverPort}`,
  },
  // Expo offers its own phone app when it writes to a terminal, and that can't run this one.
  stdio: phone ? "inherit" : ["ignore", "pipe", "inherit"],
});
process.once("exit", () => app.kill());
app.stdout?.pipe(process.stdout);
app.on("exit", (code) => process.exit(code ?? 1));

if (!phone) {
  await untilAnswers(`http://localhost:${port}/status`);
  console.log(`
Tovo runs at http://localhost:${port}
  For a phone's size, open the browser's developer tools (F12) and switch on the device toolbar
  (Ctrl+Shift+M, on a Mac Cmd+Shift+M).
  On a phone or simulator: npm run ios, npm run android
  Ctrl-C ends it.
`);
}
