/** The versions of the minis platform that this app speaks, with commas between them. */
export const getMinisPlatformVersions = () => "0.8.0";

/** Whether a mini made for `version` runs in this app. Minis that name none, or name it oddly, get a chance. */
export function checkPlatformVersionCompatibility(
  version: string | null | undefined,
  implemented = getMinisPlatformVersions(),
) {
  const wanted = majorAndMinor(version ?? "");
  if (!wanted) return true;
  return implemented.split(",").some((entry) => {
    const spoken = majorAndMinor(entry.trim());
    return spoken?.major === wanted.major && wanted.minor <= spoken.minor;
  });
}

function majorAndMinor(version: string) {
  const [, major, minor = "0"] = /^(\d+)(?:\.(\d+)(?:\.\d.*)?)?$/.exec(version) ?? [];
  return major === undefined ? undefined : { major: Number(major), minor: Number(minor) };
}
