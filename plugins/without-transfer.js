// What the app keeps belongs to one phone: its identity, its session and its saved answers. Without these rules,
// Android 12 and later copy it to the owner's next phone, also when `allowBackup` is off.
const { mkdirSync, writeFileSync } = require("node:fs");
const { join } = require("node:path");
const { AndroidConfig, withAndroidManifest, withDangerousMod } = require("expo/config-plugins");

const nothing = ["root", "file", "database", "sharedpref", "external"]
  .map((domain) => `    <exclude domain="${domain}" path="."/>\n`)
  .join("");
const rules = `<?xml version="1.0" encoding="utf-8"?>
<data-extraction-rules>
  <cloud-backup>
${nothing}  </cloud-backup>
  <device-transfer>
${nothing}  </device-transfer>
</data-extraction-rules>
`;

module.exports = (config) => {
  config = withDangerousMod(config, [
    "android",
    (file) => {
      const folder = join(file.modRequest.platformProjectRoot, "app/src/main/res/xml");
      mkdirSync(folder, { recursive: true });
      writeFileSync(join(folder, "data_extraction_rules.xml"), rules);
      return file;
    },
  ]);
  return withAndroidManifest(config, (file) => {
    const app = AndroidConfig.Manifest.getMainApplicationOrThrow(file.modResults);
    app.$["android:dataExtractionRules"] = "@xml/data_extraction_rules";
    return file;
  });
};
