export type FraudAttributeFormat = 'Hashed' | 'ClearText';

type OnError = (error: string) => void;

/** The fraud-protection vendor's library, as a native module that the maker's builds bring along. */
export type FraudSDK = {
    enableDebugLogs: () => void;
    setCustomerId: (firstID: string, secondID: string, onError: OnError) => void;
    setTargetURL: (url: string, onError: OnError) => void;
    setGlobalIdURL: (url: string, onError: OnError) => void;
    /** Reports each capability with an empty text when nothing went wrong. */
    enableCapabilities: (onResult: (capability: string, error: string, isEnabled: boolean) => void) => void;
    run: (onError: OnError) => void;
    setAttribute: (name: string, value: string, format: FraudAttributeFormat, isSent: boolean, onError: OnError) => void;
    setSessionId: (sessionID: string, onError: OnError) => void;
};
