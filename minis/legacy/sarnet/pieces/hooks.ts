import {
  useMinisParams as useSDKMinisParams,
  useMinisQuery as useSDKMinisQuery,
  useAsyncStorage as useSDKStorage,
  useTovoActions as useSDKTovoActions,
} from "@app/minis-legacy-sdk";
import { useEffect, useMemo } from "react";
import { promiseRemoteCallback } from "../tree/promiseRemoteCallback";
import type { Hooks } from "../tree/RemoteTree";
import { type CallbackId, useSession } from "../tree/session";
import { useHandler } from "../tree/useHandler";

function useMinisParams(callbackId: CallbackId) {
  const { remoteCallback } = useSession();
  const params = useSDKMinisParams();
  useEffect(() => remoteCallback(callbackId, params), [remoteCallback, callbackId, params]);
}

interface StorageRequest {
  method: string;
  key: string;
  value: string;
  callback: CallbackId;
}

function useAsyncStorage(bindingId: CallbackId) {
  const { remoteCallback } = useSession();
  const { getItem, setItem, removeItem, getAllKeys, clear } = useSDKStorage();
  useHandler(bindingId, ({ method, key, value, callback }: StorageRequest) => {
    const answer = (operation: () => Promise<unknown>) =>
      void promiseRemoteCallback(remoteCallback, callback, operation);
    switch (method) {
      case "getItem":
        return answer(() => getItem(key));
      case "setItem":
        return answer(() => setItem(key, value));
      case "removeItem":
        return answer(() => removeItem(key));
      case "getAllKeys":
        return answer(getAllKeys);
      case "clear":
        return answer(clear);
    }
  });
}

interface ActionRequest {
  method: string;
  params?: unknown;
  callback: CallbackId;
}

/** The app's answers come as they are: a refused action is a success that says `ok: false`. */
function useTovoActions(bindingId: CallbackId) {
  const { remoteCallback } = useSession();
  const actions = useSDKTovoActions() as unknown as Record<string, (params: unknown) => Promise<unknown>>;
  useHandler(bindingId, ({ method, params, callback }: ActionRequest) => {
    // What every object has, such as "constructor", is no action.
    const action = method in {} ? undefined : actions[method];
    if (action) void promiseRemoteCallback(remoteCallback, callback, () => action(params));
  });
}

interface Query {
  callbackId: CallbackId;
  /** A parsed document. */
  query: object;
  inputs?: object;
}

function useMinisQuery({ callbackId, query, inputs = {} }: Query) {
  const { remoteCallback } = useSession();
  // Each tree brings new objects, which would ask anew.
  const text = JSON.stringify({ query, inputs });
  const asked = useMemo(() => JSON.parse(text), [text]);
  const { loading, error, data } = useSDKMinisQuery(asked.query, asked.inputs);
  useEffect(
    () => remoteCallback(callbackId, { loading, error, data }),
    [remoteCallback, callbackId, loading, error, data],
  );
}

/** What the page can find out and do. */
export const HOOKS: Hooks = { useMinisParams, useAsyncStorage, useTovoActions, useMinisQuery };
