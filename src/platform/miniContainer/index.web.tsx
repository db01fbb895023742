import { useEffect, useRef } from "react";
import { View } from "react-native";
import { useConst } from "@/core/state/hooks";
import { listen, type MinisChannel, type MinisMessages, post } from "@/platform/minisChannel";
import { LivePage, type LivePageHandle, type PageMessage } from "@/platform/webPage/LivePage";
import { containerPage } from "./containerPage.ts";
import type { MiniWrapperProps } from "./types.ts";

export type { MiniWrapperProps } from "./types.ts";

type Message = {
  [channel in MinisChannel]: { channel: channel; message: MinisMessages[channel] };
}[MinisChannel];

/** Runs a mini's bundle in a frame of its own, without an origin. They talk over the minis' channel. */
export function MiniWrapper({ style, testID, ...mini }: MiniWrapperProps) {
  const { remoteInstanceId } = mini;
  const frame = useRef<LivePageHandle>(null);
  // What changes later would start the mini anew.
  const source = useConst(() => ({ html: containerPage(mini) }));

  useEffect(() => {
    const passOn = (sent: Message) => frame.current?.post(JSON.stringify(sent));
    const ends = [
      listen("@minis/minis-message-response", (message) => {
        if (message.instanceId === remoteInstanceId)
          passOn({ channel: "@minis/minis-message-response", message });
      }),
      listen("@minis/tovo-event", (message) => passOn({ channel: "@minis/tovo-event", message })),
      listen("@minis/tovo-message", (message) => {
        if (message.params.remoteInstanceId === remoteInstanceId)
          passOn({ channel: "@minis/tovo-message", message });
      }),
    ];
    return () => {
      for (const end of ends) end();
    };
  }, [remoteInstanceId]);

  function hear({ data }: PageMessage) {
    const { channel, message } = JSON.parse(data) as Message;
    // It asks for itself alone.
    if (channel === "@minis/minis-message") post(channel, { ...message, instanceId: remoteInstanceId });
  }
  return (
    <View style={style} testID={testID}>
      <LivePage ref={frame} source={source} applicationName="" onMessage={hear} />
    </View>
  );
}
