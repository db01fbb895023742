import {
  answerConnection,
  availablePartners,
  connectionsOf,
  logoOf,
  partnerByHandle,
  removeConnection,
  requestConnection,
} from "../connections.mts";
import type { Answers } from "../schema.mts";
import type { User } from "../sessions.mts";

const answers: Answers = {
  Query: {
    availableClientConnections: (_, __, { user, origin }) =>
      availablePartners(user).map((partner) => ({
        handle: partner.handle,
        logoUrl: logoOf(partner, origin),
        tosUrl: `${origin}/partners/terms`,
      })),
    establishedClientConnections: (_, __, { user, origin }) =>
      connectionsOf(user).map((connection) => answerConnection(connection, origin)),
  },
  Mutation: {
    generateClientConnectionAuthorizationLink(
      _,
      { configurationHandle: handle }: { configurationHandle: string },
      { user, origin, appOrigin },
    ) {
      if (!partnerByHandle(handle)) return { authorizationUrl: null, userErrors: [noSuch] };
      const id = requestConnection(user, handle, appOrigin);
      return { authorizationUrl: `${origin}/partners/connect?id=${id}` };
    },
    disconnectedClientConnectionRemove: (_, { id }: { id: string }, { user }) => {
      const connection = connectionsOf(user).find((known) => known.id === id);
      return connection?.disconnected ? { id, ...remove(user, id) } : { id: null, userErrors: [noSuch] };
    },
    exportConnectionDestroy: (_, { id }: { id: string }, { user }) => remove(user, id),
    importConnectionDestroy: (_, { id }: { id: string }, { user }) => remove(user, id),
  },
};
export default answers;

const noSuch = { message: "There is no such connection.", code: "NOT_FOUND", field: null };

const remove = (user: User, id: string) => ({ userErrors: removeConnection(user, id) ? [] : [noSuch] });
