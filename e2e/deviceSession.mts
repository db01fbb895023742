// What a session on a real phone starts with, for a runner of such sessions.

export const APPIUM_PORT = 4723;

/** No server for phones runs beside the journeys: they take a browser. */
export const checkAppiumRunning = async () => false;

export const sharedCapabilities = {
  "bstack:options": {
    appiumVersion: "2.0.0",
    projectName: "Tovo app",
    buildName: "local",
    debug: true,
    networkLogs: true,
    networkLogsOptions: { captureContent: true },
    idleTimeout: 10,
  },
  "appium:connectionRetryTimeout": 2000,
  "appium:autoLaunch": false,
  "appium:resignApp": false,
  /** The runner says which file it runs. */
  "appium:name": (globalThis as { TEST_PATH?: string }).TEST_PATH,
};
