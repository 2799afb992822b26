/** The recording service's library, as a native module that the maker's builds bring along. */
export type SessionRecorder = {
    startPage: (name: string, properties: Readonly<Record<string, string>>) => void;
    consent: (hasConsented: boolean) => void;
    identify: (userID: string, properties: Readonly<Record<string, unknown>>) => void;
    restart: () => void;
    anonymize: () => void;
    getSessionID: () => Promise<string | null>;
};
