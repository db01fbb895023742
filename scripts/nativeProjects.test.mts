import assert from "node:assert/strict";
import { execSync } from "node:child_process";
import { copyFileSync, mkdtempSync, readdirSync, readFileSync, rmSync, symlinkSync } from "node:fs";
import { tmpdir } from "node:os";
import { join, resolve } from "node:path";
import { after, test } from "node:test";

const folder = mkdtempSync(join(tmpdir(), "tovo-native-"));
after(() => rmSync(folder, { recursive: true, force: true }));

/** Makes the projects that Xcode and Gradle build, beside links to everything that they are made from. */
function makeProjects(settings: NodeJS.ProcessEnv) {
  for (const entry of readdirSync(".", { withFileTypes: true })) {
    if (/^(\..*|android|dist|ios)$/.test(entry.name)) continue;
    const copy = join(folder, entry.name);
    if (entry.isFile()) copyFileSync(entry.name, copy);
    else symlinkSync(resolve(entry.name), copy, "junction");
  }
  execSync("npx expo prebuild --no-install", { cwd: folder, env: { ...process.env, ...settings } });
}

test("https links open the app, and Android copies nothing of it to another phone", () => {
  makeProjects({
    EXPO_PUBLIC_WEB_URL: "https://shop.example:8443/",
    EXPO_PUBLIC_MAIL_LINK_HOST: "mail.example",
  });
  const entitlements = readFileSync(join(folder, "ios/Tovo/Tovo.entitlements"), "utf8");
  for (const domain of ["applinks:shop.example", "applinks:mail.example", "webcredentials:shop.example"]) {
    assert.match(entitlements, new RegExp(`<string>${domain}</string>`));
  }

  const manifest = readFileSync(join(folder, "android/app/src/main/AndroidManifest.xml"), "utf8");
  const verified = manifest.match(/<intent-filter [^>]*autoVerify="true".*?<\/intent-filter>/gs)?.join("");
  assert.match(verified ?? "", /scheme="https" android:host="shop\.example"/);
  assert.match(verified ?? "", /scheme="https" android:host="mail\.example"/);
  assert.match(manifest, /allowBackup="false"/);
  assert.match(manifest, /dataExtractionRules="@xml\/data_extraction_rules"/);
});

test("both phones get the native code of our own", () => {
  for (const [command, platform, modules] of [
    ["resolve", "apple", ["ImmersiveViewModule", "BeaconScannerModule"]],
    ["resolve", "android", ["app.tovo.beaconscanner.BeaconScannerModule"]],
    ["react-native-config", "android", ["app.tovo.pagedevices.PageDevicesPackage"]],
  ] as const) {
    const linked = execSync(`npx expo-modules-autolinking ${command} --platform ${platform} --json`, {
      encoding: "utf8",
    });
    for (const module of modules) assert.match(linked, new RegExp(module.replaceAll(".", "\\.")));
  }
});

test("the placeholder keys have the form without which Firebase ends the app at its start", () => {
  for (const file of ["GoogleService-Info.plist", "google-services.json"]) {
    assert.match(readFileSync(file, "utf8"), /[">]A[\w-]{38}["<]/, file);
  }
});
