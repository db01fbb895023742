// Packages that users follow by their number, and who carries them.
import { answerPackage, type Package, packageById, packagesOf } from "../packages.mts";
import { carriers } from "../samples/purchases.mts";
import { numberFrom } from "../samples/seeded.mts";
import type { Answers } from "../schema.mts";
import type { User } from "../sessions.mts";

type Details = {
  trackingCode: string;
  name?: string | null;
  carrier: string;
  destinationPostalCode?: string | null;
};

const DAY = 86_400_000;
const MAX_LENGTH = 40;

const answers: Answers = {
  Carrier: {
    imageUrl: ({ imageUrl }, _, { origin }) => origin + imageUrl,
  },
  Query: {
    carriers: () => ({ nodes: carriers }),
    suggestCarriers: (_, { input }: { input: { text: string } }) =>
      carriers.filter(({ numbersBeginWith }) => bare(input.text).startsWith(numbersBeginWith)),
  },
  Mutation: {
    deliveryAdd(_, { input }: { input: Details }, { user }) {
      const known = followed(user, input.trackingCode);
      if (known) {
        return {
          ...refuse("TRACKER_EXISTS", "You follow this package already."),
          delivery: answerPackage(user, known),
        };
      }
      const details = check(input);
      if ("userErrors" in details) return details;
      const added: Package = {
        id: String(950_000 + (numberFrom(bare(input.trackingCode)) % 50_000)),
        orderId: null,
        status: "IN_TRANSIT",
        method: "SHIPPING",
        deliveredAt: null,
        expectedAt: new Date(Date.now() + 3 * DAY).toISOString(),
        lines: [],
        exceptions: [],
        events: [
          { message: "On its way", at: new Date().toISOString(), place: "Reno", status: "in_transit" },
        ],
        ...details,
      };
      packagesOf(user).unshift(added);
      return { delivery: answerPackage(user, added) };
    },

    deliveryUpdateTrackingDetails(_, { input }: { input: Details & { deliveryId: string } }, { user }) {
      const found = packageById(user, input.deliveryId);
      if (!found) return refuse("TRACKER_NOT_SAVED", "This isn’t here any more.");
      const other = followed(user, input.trackingCode);
      if (other && other !== found) return refuse("TRACKER_EXISTS", "You follow this package already.");
      const details = check(input, found);
      if ("userErrors" in details) return details;
      Object.assign(found, details);
      return { delivery: answerPackage(user, found) };
    },
  },
};
export default answers;

/** Mails and labels set numbers in groups. */
const bare = (code: string) => code.replace(/[^a-z\d]/gi, "").toUpperCase();

const followed = (user: User, code: string) =>
  packagesOf(user).find(({ trackingCode }) => trackingCode && bare(trackingCode) === bare(code));

const refuse = (code: string, message: string) => ({
  delivery: null,
  userErrors: [{ code, message, field: null }],
});

function check({ trackingCode, carrier: id, name, destinationPostalCode }: Details, before?: Package) {
  if (trackingCode.length > MAX_LENGTH)
    return refuse("TRACKING_CODE_TOO_LONG", "This is too long for a tracking number.");
  if (!/\d{3}/.test(bare(trackingCode)))
    return refuse("TRACKING_CODE_INVALID", "This is no tracking number. Please check it.");
  const carrier = carriers.find((entry) => entry.id === id);
  if (!carrier) return refuse("TRACKER_NOT_SAVED", "We can’t follow packages of this carrier.");
  const knowsPostalCode = before?.carrier.id === id;
  if (carrier.requiresPostalCodeForTracking && !destinationPostalCode && !knowsPostalCode)
    return refuse("TRACKER_NOT_SAVED", `${carrier.name} asks for the postal code that the package goes to.`);
  return { trackingCode, carrier, name: name || null };
}
