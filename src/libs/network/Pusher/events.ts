import {startTimer} from '@/common/timers';
import {Log} from '@/libs/base/Log';
import type {EventCallback} from './types';

/** A piece of an event that is too large to travel whole. */
type Chunk = {id: string | number; index?: number; chunk: string; final: boolean};

type Buffer = {chunks: Map<number, string>; receivedFinal: boolean; cancelWarning: () => void};

/** The pieces of an event follow each other at once. */
const MISSING_PIECE_MS = 60_000;

function createBuffer(): Buffer {
    const chunks = new Map<number, string>();
    const cancelWarning = startTimer(() => Log.hmmm('[Pusher] Pieces of an event have not come', {received: chunks.size}), MISSING_PIECE_MS);
    return {chunks, receivedFinal: false, cancelWarning};
}

function describeParsingError(error: unknown): string {
    // The parser's own message quotes the text that it could not read.
    return error instanceof Error ? error.name : 'Unknown error';
}

/** The data of an event, which may come as JSON text, or as JSON text of a JSON text. Null when they make no sense. */
export function parseEventData(eventData: unknown): unknown {
    if (typeof eventData === 'object' && eventData !== null) {
        return eventData;
    }
    if (typeof eventData !== 'string') {
        Log.alert('[Pusher] Event data is neither object nor string', {type: typeof eventData});
        return null;
    }
    try {
        const data: unknown = JSON.parse(eventData);
        return typeof data === 'string' ? JSON.parse(data) : data;
    } catch (error) {
        Log.alert('[Pusher] Failed to parse event data', {error: describeParsingError(error), length: eventData.length});
        return null;
    }
}

function isChunk(data: unknown): data is Chunk {
    return typeof data === 'object' && data !== null && 'id' in data && 'chunk' in data && 'final' in data;
}

function isComplete({chunks, receivedFinal}: Buffer): boolean {
    return receivedFinal && Math.max(...chunks.keys()) + 1 === chunks.size;
}

/** Hands whole events on and puts those together that come in pieces, in whatever order the pieces come. */
export function createEventReader(callback: EventCallback): (eventData: unknown) => void {
    const buffers = new Map<string | number, Buffer>();

    return (eventData) => {
        const data = parseEventData(eventData);
        if (data === null || data === undefined) {
            return;
        }
        if (!isChunk(data)) {
            callback(data);
            return;
        }

        const {id, index, chunk, final} = data;
        const buffer = buffers.get(id) ?? createBuffer();
        buffers.set(id, buffer);
        if (typeof index === 'number') {
            buffer.chunks.set(index, chunk);
        }
        buffer.receivedFinal ||= !!final;
        if (!isComplete(buffer)) {
            return;
        }

        buffers.delete(id);
        buffer.cancelWarning();
        const text = Array.from({length: buffer.chunks.size}, (_, position) => buffer.chunks.get(position)).join('');
        let event: unknown;
        try {
            event = JSON.parse(text);
        } catch (error) {
            Log.alert('[Pusher] Unable to parse chunked JSON response from Pusher', {error: describeParsingError(error), length: text.length});
            return;
        }
        callback(event);
    };
}
