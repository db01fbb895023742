// Mails about orders, as they lie in every sample mailbox.
import { stores } from "./catalogue.mts";
import { numberFrom } from "./seeded.mts";

const HOUR = 3_600_000;

export type Mail = {
  id: string;
  sender: { name: string; address: string };
  subject: string;
  preview: string;
  sentAt: Date;
  html: string;
};

const carriers = [
  ["Northwind Parcel", "NW 4402"],
  ["Pigeon & Co", "PG-220"],
  ["Harbourline Freight", "HL 71"],
] as const;

/** The newest first. */
export const mails = (): Mail[] =>
  Array.from({ length: 45 }, (_, index): Mail => {
    const store = stores[index % stores.length] as (typeof stores)[number];
    const [carrier, prefix] = carriers[index % carriers.length] as (typeof carriers)[number];
    const number = `${prefix} ${1000 + (numberFrom(`mail ${index}`) % 9000)}`;
    const isShipped = index % 3 !== 2;
    const text = isShipped
      ? `${carrier} has your parcel. Follow it with the number ${number}.`
      : "Thank you for your order. We’ll write again as soon as it is on its way.";
    return {
      id: `mail-${index + 1}`,
      sender: { name: store.name, address: `orders@${store.handle}.example` },
      subject: isShipped ? "Your order is on its way" : "We’ve got your order",
      preview: text,
      sentAt: new Date(Date.now() - (1 + index * 17) * HOUR),
      html: `<h2>${store.name}</h2><p>${text}</p><p><a href="https://${store.handle}.example">Visit the store</a></p>`,
    };
  });

export function findMails(text: string) {
  const wanted = text.trim().toLowerCase();
  return mails().filter(({ sender, subject, preview }) =>
    `${sender.name} ${subject} ${preview}`.toLowerCase().includes(wanted),
  );
}

export const rawMail = ({ sender, subject, sentAt, html }: Mail) =>
  [
    `From: "${sender.name}" <${sender.address}>`,
    `Subject: ${subject}`,
    `Date: ${sentAt.toUTCString()}`,
    "MIME-Version: 1.0",
    "Content-Type: text/html; charset=utf-8",
    "",
    html,
  ].join("\r\n");
