// Adds to app.json what depends on settings of the build: the hosts whose https links open the app, and the one
// that passkeys are kept for.
module.exports = ({ config }) => {
  const { EXPO_PUBLIC_WEB_URL, EXPO_PUBLIC_MAIL_LINK_HOST } = process.env;
  const mailHost = EXPO_PUBLIC_MAIL_LINK_HOST ?? config.extra.mailLinkHost;
  // Without the setting the local server stands in, and phones verify no such host.
  const webHost = EXPO_PUBLIC_WEB_URL && new URL(EXPO_PUBLIC_WEB_URL).hostname;

  const links = [{ host: mailHost, pathPrefix: "/email-link" }];
  const associatedDomains = [`applinks:${mailHost}`];
  if (webHost) {
    links.push({ host: webHost });
    associatedDomains.push(`applinks:${webHost}`, `webcredentials:${webHost}`);
  }
  return {
    ...config,
    ios: { ...config.ios, associatedDomains },
    android: {
      ...config.android,
      intentFilters: links.map((link) => ({
        action: "VIEW",
        autoVerify: true,
        category: ["BROWSABLE", "DEFAULT"],
        data: { scheme: "https", ...link },
      })),
    },
  };
};
