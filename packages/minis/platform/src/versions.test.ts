import { checkPlatformVersionCompatibility } from "./versions";

test.each([
  ["0.8.0", ["", "0", "0.7", "0.8.9", "beta", null], ["0.9", "0.9.0-rc.1", "1.0", "1.8"]],
  ["0.8.0 , next, 1.2", ["0.8", "1.1"], ["1.3", "2"]],
])("an app that speaks %s runs minis for %p, and not for %p", (implemented, running, refused) => {
  const runs = (version: string | null) => checkPlatformVersionCompatibility(version, implemented);
  expect(running.map(runs)).not.toContain(false);
  expect(refused.map(runs)).not.toContain(true);
});
