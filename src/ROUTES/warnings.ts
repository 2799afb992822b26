/** What a route builder reports when it is given an empty identifier: the message and the values that it was given. */
type RouteWarningHandler = (message: string, details?: Record<string, unknown>) => void;

let handler: RouteWarningHandler | undefined;

/** The application log lies above this table, so it is handed down when navigation starts. */
export function setRouteWarningHandler(newHandler: RouteWarningHandler | undefined): void {
    handler = newHandler;
}

export function warnAboutRoute(message: string, details?: Record<string, unknown>): void {
    handler?.(message, details);
}
