import {retryLoading} from '@/common/retryLoading';
import type {ErrorTracingSettings, FinishedSpan, SpanValues} from './types';

export type {ErrorTracingSettings, FinishedSpan, SpanValues} from './types';

type Client = typeof import('./client');

/** What happened while the client was being loaded. */
let waiting: Array<(client: Client) => void> | undefined;
let loadedClient: Client | undefined;

/** More would only be lost with a client that never comes. */
const MAX_WAITING = 200;

function withClient(use: (client: Client) => void): void {
    if (loadedClient) {
        use(loadedClient);
    } else if (waiting && waiting.length < MAX_WAITING) {
        waiting.push(use);
    }
}

/** The client is large and no screen needs it, so it is fetched only by builds that have an address to report to. */
export async function startErrorTracing(settings: ErrorTracingSettings): Promise<void> {
    if (!settings.dsn) {
        return;
    }
    waiting = [];
    let client: Client;
    try {
        client = await retryLoading(() => import('./client'));
    } catch {
        // Without it the app works as well. Reports are lost until the next start.
        waiting = undefined;
        return;
    }
    client.start(settings);
    loadedClient = client;
    for (const use of waiting) {
        use(client);
    }
    waiting = undefined;
}

export function captureException(error: unknown, details: {tags?: SpanValues; extra?: Record<string, unknown>} = {}): void {
    withClient((client) => client.captureException(error, details));
}

/** A line of what led to the next error. */
export function addTrail(message: string): void {
    withClient((client) => client.addBreadcrumb({message}));
}

export function setTag(name: string, value: string): void {
    withClient((client) => client.setTag(name, value));
}

export function setContext(name: string, values: Record<string, unknown>): void {
    withClient((client) => client.setContext(name, values));
}

export function setUserID(userID: string): void {
    withClient((client) => client.setUser({id: userID}));
}

/** Spans are told when they are over, so that a cancelled one leaves nothing behind. */
export function reportSpan(span: FinishedSpan): void {
    withClient((client) => client.reportSpan(span));
}
