import { runInNewContext } from "node:vm";
import { deviceScript, messageScript } from "./pageScripts";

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

test("a page that may use the camera alone gets no sound", async () => {
  class MediaDevices {
    getUserMedia(_wanted: object) {
      return Promise.resolve("stream");
    }
  }
  const listen = jest.fn();
  runInNewContext(deviceScript(["camera"]), { MediaDevices, DOMException, addEventListener: listen });
  const media = new MediaDevices();
  await expect(media.getUserMedia({ video: true })).resolves.toBe("stream");
  await expect(media.getUserMedia({ video: true, audio: true })).rejects.toThrow("Not allowed");
  expect(listen).toHaveBeenCalledWith("devicemotion", expect.any(Function), true);
});
