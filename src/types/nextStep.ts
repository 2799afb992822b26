import type {PendingAction} from './errors';

/** What has to happen next with an expense report, as a sentence in parts. */
export type NextStep = {
    type?: string;
    icon?: string;
    title?: {text: string; type?: string; action?: string}[];
    message?: {text: string; type?: string; action?: string; clickToCopyText?: string}[];
    expenseType?: string;
    buttons?: Record<string, {text?: string; tooltip?: string; disabled?: boolean; hidden?: boolean}>;
    pendingAction?: PendingAction | null;
};

/** The next step as keys of texts, kept on the report itself. */
export type ReportNextStep = {
    messageKey: string;
    icon?: string;
    /** -1 is an administrator who is not known by name. */
    actorAccountID?: number;
    eta?: {etaKey?: string; dateTime?: string};
};
