/** A file of the library that its package does not offer by name. metro.config.js finds it. */
declare module '@react-navigation/native/createMemoryHistory' {
    export function createMemoryHistory(): {
        readonly index: number;
        go: (distance: number) => Promise<void> | undefined;
        push: (entry: {path: string; state: unknown}) => void;
        replace: (entry: {path: string; state: unknown}) => void;
        listen: (onUserStep: () => void) => () => void;
    };
}
