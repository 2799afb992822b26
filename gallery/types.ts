import type {ReactNode} from 'react';

export type Example = {
    name: string;
    /** What it shows. A function may use hooks, so that a control can be tried out. */
    render: () => ReactNode;
    /** Takes a whole line. */
    isWide?: boolean;
};

export type Family = {
    name: string;
    examples: readonly Example[];
    /** Shown as it looks without a connection. */
    isOffline?: boolean;
};
