// Release builds load nothing over plain http. The server that shows minis on the phone itself has nothing else.
const { mkdirSync, writeFileSync } = require("node:fs");
const { dirname, join } = require("node:path");
const { withDangerousMod, withInfoPlist } = require("expo/config-plugins");

const files = {
  "AndroidManifest.xml": `<manifest xmlns:android="http://schemas.android.com/apk/res/android">
  <application android:networkSecurityConfig="@xml/network_security"/>
</manifest>
`,
  "res/xml/network_security.xml": `<?xml version="1.0" encoding="utf-8"?>
<network-security-config>
  <domain-config cleartextTrafficPermitted="true">
    <domain includeSubdomains="true">localhost</domain>
  </domain-config>
</network-security-config>
`,
};

module.exports = (config) => {
  config = withInfoPlist(config, (file) => {
    file.modResults.NSAppTransportSecurity = { NSAllowsLocalNetworking: true };
    return file;
  });
  return withDangerousMod(config, [
    "android",
    (file) => {
      for (const [name, text] of Object.entries(files)) {
        const path = join(file.modRequest.platformProjectRoot, "app/src/release", name);
        mkdirSync(dirname(path), { recursive: true });
        writeFileSync(path, text);
      }
      return file;
    },
  ]);
};
