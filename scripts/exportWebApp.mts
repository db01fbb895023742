// Exports the app for the browser to dist/, where journeys and pictures find it. It is the staging build, since
// development builds keep most events to themselves.
import { execSync } from "node:child_process";

execSync("npx expo export -p web", {
  env: { ...process.env, EXPO_PUBLIC_FLAVOUR: "Green" },
  stdio: ["ignore", "ignore", "inherit"],
});
