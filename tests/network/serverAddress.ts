// Imported first: the configuration reads its addresses when it is loaded, before any server could choose a port of its own.
// Several runs of the tests may go on at once, so each process has its own.
export const SERVER_PORT = 10_000 + (process.pid % 20_000);

process.env.EXPO_PUBLIC_LEDGERRA_URL = `http://127.0.0.1:${SERVER_PORT}/`;
