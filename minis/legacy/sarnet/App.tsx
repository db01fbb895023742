import { Box, Spinner, Text, useMinisParams, useTovoActions } from "@app/minis-legacy-sdk";
import { PARTNERS } from "@app/minis-platform/partners";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { useEffect, useEffectEvent, useState } from "react";
import type { BatchSender, ToMiniMessage } from "./messages";
import { registerLinking, registerNativeImagePicker } from "./pieces/bridges";
import { COMPONENTS } from "./pieces/components";
import { HOOKS } from "./pieces/hooks";
import { preloadSvgs } from "./pieces/icons";
import { Remote } from "./Remote";
import { RemoteTree } from "./tree/RemoteTree";
import { registerStack } from "./tree/StackNavigator";
import { createSession, type Session, SessionContext } from "./tree/session";
import type { ElementNode } from "./tree/types";

const stack = registerStack(createNativeStackNavigator());

/** Milliseconds after which the page is asked to draw, should it have nothing to say of itself. */
const RENDER_DELAY = 400;
/** Milliseconds that the shopper waits for the first screen. */
const PATIENCE = 20_000;

/** The partner's page describes each screen, and hears what the shopper does. */
export function App() {
  const { miniAppID, environment } = useMinisParams();
  const { showErrorToast } = useTovoActions();
  const [sender, setSender] = useState<BatchSender>();
  const [session, setSession] = useState<Session>();
  const [tree, setTree] = useState<ElementNode>();
  const [hasFailed, setFailed] = useState(false);
  const isWaiting = !tree && !hasFailed;

  const sendRender = useEffectEvent(() =>
    sender?.send({ type: "render", appId: miniAppID, environment, stack }),
  );
  const tellOfLostPhotos = useEffectEvent((count: number) => {
    const message = `${count > 1 ? `${count} photos` : "A photo"} couldn’t be sent. Please try again.`;
    void showErrorToast({ message });
  });

  useEffect(() => void preloadSvgs(), []);

  useEffect(() => {
    if (!sender) return;
    const started = createSession((id, arg) => sender.send({ type: "callback", id, arg }));
    registerNativeImagePicker(started, (count) => tellOfLostPhotos(count));
    registerLinking(started);
    setSession(started);
  }, [sender]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the page has to know of a change.
  useEffect(() => {
    if (!sender) return;
    const timer = setTimeout(() => sendRender(), RENDER_DELAY);
    return () => clearTimeout(timer);
  }, [sender, miniAppID, environment]);

  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setFailed(true), PATIENCE);
    return () => clearTimeout(timer);
  }, [isWaiting]);

  function handleMessage(message: ToMiniMessage) {
    switch (message.type) {
      case "init":
        return sender?.send({ type: "render", appId: miniAppID, environment, stack });
      case "ui":
        return setTree(message.element);
      case "callback":
        try {
          return session?.callbacks.call(message.callbackId, message.arg);
        } catch (error) {
          // On phones it would end the whole app.
          return console.error("The returns page asked for something impossible:", error);
        }
    }
  }

  return (
    <Box flex={1}>
      <Remote
        url={`${PARTNERS.sarnet}/`}
        onMessage={handleMessage}
        setMessageSend={setSender}
        onWebviewLoadError={() => setFailed(true)}
        onEnd={() => {
          // What it has drawn would answer no press any more.
          setTree(undefined);
          setFailed(true);
        }}
      />
      {session && tree ? (
        <SessionContext value={session}>
          <RemoteTree components={COMPONENTS} hooks={HOOKS}>
            {tree}
          </RemoteTree>
        </SessionContext>
      ) : (
        <Box padding="m" width="100%" height="100%" alignItems="center" justifyContent="center">
          {hasFailed ? (
            <Text textAlign="center">
              Something went wrong on our end, please exit out and try again. We are sorry for the
              inconvenience.
            </Text>
          ) : (
            <Spinner size="large" />
          )}
        </Box>
      )}
    </Box>
  );
}
