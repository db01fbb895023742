/** When a chat message was sent. Tokens count steps of 100 nanoseconds, more than a number holds exactly. */
export const parseTimeToken = (token: string) => new Date(Number(BigInt(token) / 10_000n));
