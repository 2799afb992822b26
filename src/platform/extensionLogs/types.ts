export type ExtensionLogEntry = {message: string; level: string};

/** Hands over what the app's extensions, which run in processes of their own, have written down. */
export type ExtensionLogs = {
    /** @param settings.interval seconds between two deliveries; -1 delivers when the app comes to the foreground */
    configure: (settings: {appGroupName: string; interval: number}) => void;
    /** Lines that hold the filter's text go to its handler. */
    registerHandler: (registration: {filter: string; handler: (delivery: {filter: string; logs: ExtensionLogEntry[]}) => void}) => void;
};
