const profiles = {
  facebook: "https://www.facebook.com/",
  instagram: "https://www.instagram.com/",
  pinterest: "https://www.pinterest.com/",
  twitter: "https://twitter.com/",
  youtube: "https://www.youtube.com/@",
};

export type SocialNetwork = keyof typeof profiles;

/** Merchants write "@name", "name" or the address of their profile. */
export function handleOf(target: string) {
  const handle = target.startsWith("@") ? target.slice(1) : target;
  return handle.replace(/\/$/, "").split("/").at(-1) ?? "";
}

/** The public page of a merchant in a network. */
export const profileOf = (network: SocialNetwork, target: string) =>
  /^https?:\/\//i.test(target) ? target : profiles[network] + encodeURIComponent(handleOf(target));
