import type { MiniEntryPointLocationEnum, MiniEntryPointTypeEnum } from "@app/schema";

/** What a mini says of itself. The app reads the first five; the rest is for the server and the minis' listing. */
export type MiniManifest = {
  /** In small letters, with hyphens. */
  handle: string;
  features?: ("FULL_BLEED_VIEWER" | "STANDALONE")[];
  /** Hosts that it may reach, over https only. */
  trusted_domains?: string[];
  /** Of the device, such as CAMERA. */
  permissions?: string[];
  /** Rights over the user's data, such as shops:follows:read. */
  scopes?: string[];

  name?: string;
  description?: string;
  partner_name?: string;
  icon_url?: string;
  contact_email?: string;
  privacy_policy_url?: string;
  terms_url?: string;
  proxies?: MiniProxyRule[];
  /** Of the partner's apps on the commerce platform. */
  corvane_apps?: { production?: number; development?: number[] };
  entry_points?: { type: MiniEntryPointTypeEnum; location: MiniEntryPointLocationEnum }[];
  notification_topics?: { handle: string; description: string; scope: string }[];
  notification_templates?: {
    handle: string;
    topic_handle: string;
    title: string;
    /** With placeholders such as {{reze.name}}. */
    body: string;
    cooldown_minutes: number;
  }[];
};

/** An outside address that the mini reaches through the app's server. */
export type MiniProxyRule = {
  /** A `*` at its end stands for any rest. */
  target_url_pattern: string;
  allowed_methods: string[];
  /** Whole lines. The server fills in secrets such as {{ secrets.name }}. */
  appended_headers: string[];
  /** A JSON schema. */
  body_json_schema?: object;
  /** So many of each user in so many seconds. */
  user_rate_limit_requests: number;
  user_rate_limit_interval: number;
};
