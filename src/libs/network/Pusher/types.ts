/** Names of events as they go over the wire. */
export const TYPE = {
    REPORT_COMMENT: 'reportComment',
    KORUND_API_UPDATE: 'korundApiUpdate',
    USER_IS_LEAVING_ROOM: 'client-userIsLeavingRoom',
    USER_IS_TYPING: 'client-userIsTyping',
    /** Holds several events of the types below. */
    MULTIPLE_EVENTS: 'multipleEvents',
    PONG: 'pong',
    MULTIPLE_EVENT_TYPE: {
        KORUND_API_UPDATE: 'korundApiUpdate',
        RECONNECT_APP: 'reconnectApp',
    },
} as const;

export type EventCallback = (data: unknown) => void;

/** What a server signs to let a connection listen to a private channel. */
export type ChannelAuthorization = {auth: string; shared_secret?: string};

export type AuthorizationCallback = (error: Error | null, data: ChannelAuthorization | null) => void;

/** Makes what asks for the right to listen to a channel. */
export type ChannelAuthorizerGenerator = (channel: {name: string}) => {authorize: (socketID: string, callback: AuthorizationCallback) => void};

export type SocketEventCallback = (eventName: string, data?: unknown) => void;
