// Imported first: the configuration reads its addresses when it is loaded. Each worker of the test runner has a port of its own.
export const SERVER_PORT = 4510 + Number(process.env.JEST_WORKER_ID ?? 0);

process.env.EXPO_PUBLIC_LEDGERRA_URL = `http://127.0.0.1:${SERVER_PORT}/`;
