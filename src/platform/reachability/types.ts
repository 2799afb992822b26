/** Whether the test below succeeds from this device; null while nobody knows. */
export type ReachabilityState = {isInternetReachable: boolean | null};

export type ReachabilityTest = {
    url: string;
    method: 'GET' | 'HEAD';
    /** Judges an answer. No answer within the time-out counts as unreachable. */
    test: (answer: Response) => Promise<boolean>;
    timeoutMs: number;
};
