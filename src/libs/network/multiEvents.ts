import {Log} from '@/libs/Log';

/** Gets the data of one entry of a message. The next entry waits for its promise. */
export type MultiEventHandler = (data: unknown) => Promise<void>;

const handlers = new Map<string, MultiEventHandler>();

/** Registering a type again replaces its handler. */
export function subscribeToMultiEvent(eventType: string, handler: MultiEventHandler): void {
    handlers.set(eventType, handler);
}

export function triggerMultiEventHandler(eventType: string, data: unknown): Promise<void> {
    const handler = handlers.get(eventType);
    if (!handler) {
        Log.warn('[PusherUtils] Received unexpected multi-event', {eventType});
        return Promise.resolve();
    }
    return handler(data);
}
