import { createContext, runInContext, runInNewContext } from "node:vm";
import { changedDevicesScript, deviceScript, messageScript } from "./pageScripts";

test.each([
  ["the site that was asked for", { uri: "https://Shop.example/start?a=1" }, ['it\'s "</script>"']],
  ["another one", { uri: "https://shop.example.evil.example" }, []],
  ["a page of the app's own", { html: "" }, ['it\'s "</script>"']],
])("a message for %s", (_, source, expected) => {
  const heard: string[] = [];
  runInNewContext(messageScript('it\'s "</script>"', source), {
    location: { origin: "https://shop.example" },
    MessageEvent: class {
      constructor(
        readonly type: string,
        readonly init: { data: string },
      ) {}
    },
    dispatchEvent: ({ init }: { init: { data: string } }) => heard.push(init.data),
  });
  expect(heard).toEqual(expected);
});

test("a page gets only the devices that it may use by now", async () => {
  class MediaDevices {
    getUserMedia(_wanted: object) {
      return Promise.resolve("stream");
    }
  }
  const page = createContext({ MediaDevices, DOMException, addEventListener: jest.fn() });
  page.window = page;
  runInContext(deviceScript(["camera"], "key"), page);
  const media = new MediaDevices();
  await expect(media.getUserMedia({ video: true })).resolves.toBe("stream");
  const both = { video: true, audio: true };
  runInContext(changedDevicesScript(["camera", "microphone"], "a guess"), page);
  await expect(media.getUserMedia(both)).rejects.toThrow("Not allowed");
  runInContext(changedDevicesScript(["camera", "microphone"], "key"), page);
  await expect(media.getUserMedia(both)).resolves.toBe("stream");
});
