import {createHmac, randomInt, timingSafeEqual} from 'node:crypto';
import type {IncomingMessage} from 'node:http';
import type {Duplex} from 'node:stream';
import {type WebSocket, WebSocketServer} from 'ws';
import {CONFIG} from '@/CONFIG';
import type {KorundUpdate} from '@/korund/types';
import {isForeign} from '../http/callers';
import {createToken} from '../storage/Secrets';

export type Listener = {
    accountID: number;
    /** Asked before each event: a right can end at any time, in many ways. */
    mayHear: () => boolean;
    /** What somebody hears of the changes who acts for the owner of a channel. Without it, all. */
    choose?: (updates: KorundUpdate[]) => KorundUpdate[];
    maySpeak: boolean;
};

type Connection = {
    socketID: string;
    socket: WebSocket;
    channels: Set<string>;
    /** By channel, who was allowed to listen. */
    listeners: Map<string, Listener>;
};

type ClientMessage = {event: string; channel?: string; data?: unknown};

const ACTIVITY_TIMEOUT_SECONDS = 120;
/** The service that the protocol comes from carries no larger messages, so larger events travel in pieces. */
const LARGEST_MESSAGE = 10_000;
/** Quotation marks in the piece double when it is put into a text again. */
const PIECE_LENGTH = 4_000;
/** Clients only tell who types or leaves. Thousands of nested lists could not be written again. */
const LARGEST_CLIENT_EVENT = 1_000;
const CLIENT_EVENT_PREFIX = 'client-';
const PATH = `/app/${CONFIG.PUSHER.APP_KEY}`;

/** The real-time channel, in the protocol of the client library that the app uses. */
export class ChannelServer {
    private readonly connections = new Map<string, Connection>();
    private readonly server = new WebSocketServer({noServer: true, maxPayload: 1024 * 1024});
    private readonly secret = createToken();

    /** Signs a connection's wish to listen to a private channel. Whoever calls has checked that it may. */
    sign(socketID: string, channelName: string, listener: Listener): string {
        this.connections.get(socketID)?.listeners.set(channelName, listener);
        return `${CONFIG.PUSHER.APP_KEY}:${this.createSignature(socketID, channelName)}`;
    }

    /** Takes over a request for a web socket. */
    accept(request: IncomingMessage, stream: Duplex, head: Buffer): void {
        // Errors of a connection that is cut while it is being taken over.
        stream.on('error', () => undefined);
        if (isForeign(request) || request.url?.split('?')[0] !== PATH) {
            stream.end('HTTP/1.1 404 Not Found\r\n\r\n');
            return;
        }
        this.server.handleUpgrade(request, stream, head, (socket) => this.connect(socket));
    }

    /** Sends an event to everybody on a channel, but for the connection that caused it. */
    send(channel: string, event: string, data: unknown, exceptSocketID?: string): void {
        const messages = writeMessages(data);
        for (const connection of this.listConnections(channel, exceptSocketID)) {
            emitAll(connection, channel, event, messages);
        }
    }

    /** Sends changes of records, to each as much as they may see. */
    sendUpdates(channel: string, updates: KorundUpdate[], buildMessage: (updates: KorundUpdate[]) => unknown, exceptSocketID?: string): void {
        const messages = writeMessages(buildMessage(updates));
        for (const connection of this.listConnections(channel, exceptSocketID)) {
            const choose = connection.listeners.get(channel)?.choose;
            emitAll(connection, channel, 'multipleEvents', choose ? writeMessages(buildMessage(choose(updates))) : messages);
        }
    }

    private listConnections(channel: string, exceptSocketID: string | undefined): Connection[] {
        return [...this.connections.values()].filter(
            ({channels, listeners, socketID}) => channels.has(channel) && socketID !== exceptSocketID && listeners.get(channel)?.mayHear(),
        );
    }

    /** For somebody who may not hear any more what is said there. Without a name nobody may. */
    stopListening(channelName: string, accountID?: number): void {
        for (const {channels, listeners} of this.connections.values()) {
            if (accountID === undefined || listeners.get(channelName)?.accountID === accountID) {
                channels.delete(channelName);
                listeners.delete(channelName);
            }
        }
    }

    /** Somebody's right to listen has ended. Their window connects again, and learns of it when it asks to listen. */
    turnAway(channelName: string, accountID: number): void {
        const connections = [...this.connections.values()].filter(({listeners}) => listeners.get(channelName)?.accountID === accountID);
        this.stopListening(channelName, accountID);
        for (const {socket} of connections) {
            socket.terminate();
        }
    }

    /** Ends connections as a failing network would. The client connects again by itself. */
    disconnect(channel?: string): void {
        for (const {socket, channels} of this.connections.values()) {
            if (channel === undefined || channels.has(channel)) {
                socket.terminate();
            }
        }
    }

    close(): void {
        this.disconnect();
        this.server.close();
    }

    private connect(socket: WebSocket): void {
        const connection: Connection = {socketID: `${randomInt(1e9)}.${randomInt(1e9)}`, socket, channels: new Set(), listeners: new Map()};
        this.connections.set(connection.socketID, connection);
        socket.on('message', (content) => this.receive(connection, String(content)));
        socket.on('close', () => this.connections.delete(connection.socketID));
        // A broken connection is closed right after, which is all that matters here.
        socket.on('error', () => undefined);
        emit(connection, {
            event: 'pusher:connection_established',
            data: JSON.stringify({socket_id: connection.socketID, activity_timeout: ACTIVITY_TIMEOUT_SECONDS}),
        });
    }

    private receive(connection: Connection, content: string): void {
        const message = readMessage(content);
        if (message?.event === 'pusher:ping') {
            emit(connection, {event: 'pusher:pong', data: '{}'});
        } else if (message?.event === 'pusher:subscribe') {
            this.subscribe(connection, message.data);
        } else if (message?.event === 'pusher:unsubscribe') {
            connection.channels.delete(readText(message.data, 'channel'));
        } else if (message?.event.startsWith(CLIENT_EVENT_PREFIX) && message.channel && connection.channels.has(message.channel)) {
            const listener = connection.listeners.get(message.channel);
            if (listener?.maySpeak && listener.mayHear() && content.length <= LARGEST_CLIENT_EVENT) {
                this.send(message.channel, message.event, message.data ?? {}, connection.socketID);
            }
        }
    }

    private subscribe(connection: Connection, data: unknown): void {
        const channel = readText(data, 'channel');
        // A signature outlasts the right that it was given for.
        if (!connection.listeners.has(channel) || !this.isSigned(connection.socketID, channel, readText(data, 'auth'))) {
            const error = {type: 'AuthError', error: `The signature for ${channel} is not valid.`, status: 401};
            emit(connection, {event: 'pusher:subscription_error', channel, data: JSON.stringify(error)});
            return;
        }
        connection.channels.add(channel);
        emit(connection, {event: 'pusher_internal:subscription_succeeded', channel, data: '{}'});
    }

    /** Every channel of the app is private. */
    private isSigned(socketID: string, channel: string, auth: string): boolean {
        const given = Buffer.from(auth.slice(auth.indexOf(':') + 1));
        const right = Buffer.from(this.createSignature(socketID, channel));
        return given.length === right.length && timingSafeEqual(given, right);
    }

    private createSignature(socketID: string, channelName: string): string {
        return createHmac('sha256', this.secret).update(`${socketID}:${channelName}`).digest('hex');
    }
}

function emit({socket}: Connection, message: ClientMessage): void {
    socket.send(JSON.stringify(message));
}

function emitAll(connection: Connection, channel: string, event: string, messages: readonly string[]): void {
    for (const data of messages) {
        emit(connection, {event, channel, data});
    }
}

function writeMessages(data: unknown): string[] {
    const text = JSON.stringify(data);
    return text.length <= LARGEST_MESSAGE ? [text] : cutIntoPieces(text);
}

function cutIntoPieces(text: string): string[] {
    const id = createToken();
    const count = Math.ceil(text.length / PIECE_LENGTH);
    return Array.from({length: count}, (_, index) =>
        JSON.stringify({id, index, chunk: text.slice(index * PIECE_LENGTH, (index + 1) * PIECE_LENGTH), final: index === count - 1}),
    );
}

function readMessage(content: string): ClientMessage | undefined {
    try {
        const message: unknown = JSON.parse(content);
        const event = readText(message, 'event');
        const data = typeof message === 'object' && message !== null && 'data' in message ? message.data : undefined;
        return event ? {event, channel: readText(message, 'channel'), data} : undefined;
    } catch {
        return undefined;
    }
}

function readText(record: unknown, field: string): string {
    const value: unknown = typeof record === 'object' && record !== null ? Reflect.get(record, field) : undefined;
    return typeof value === 'string' ? value : '';
}
