import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type CollectionKey, Korund} from '@/korund';
import {getSession} from '@/libs/records/SessionUtils';

/** How large the store is. Counted when it changes, since a measurement must not count thousands of records. */
const counts = {
    reportsLength: 0,
    reportActionsLength: 0,
    personalDetailsLength: 0,
    transactionViolationsLength: 0,
    policiesLength: 0,
    transactionsLength: 0,
};

export type TraceAttributeName = 'accountId' | keyof typeof counts;

const ALL_NAMES: readonly TraceAttributeName[] = [
    'accountId',
    'reportsLength',
    'reportActionsLength',
    'personalDetailsLength',
    'transactionViolationsLength',
    'policiesLength',
    'transactionsLength',
];

function countMembers(key: CollectionKey<unknown>, name: keyof typeof counts): void {
    Korund.connectWithoutView({
        key,
        waitForCollectionCallback: true,
        callback: (members) => {
            counts[name] = Object.keys(members).length;
        },
    });
}

/** Begins to follow the store. */
export function startTraceAttributes(): void {
    countMembers(KORUNDKEYS.COLLECTION.REPORT, 'reportsLength');
    countMembers(KORUNDKEYS.COLLECTION.REPORT_ACTIONS, 'reportActionsLength');
    countMembers(KORUNDKEYS.COLLECTION.TRANSACTION_VIOLATIONS, 'transactionViolationsLength');
    countMembers(KORUNDKEYS.COLLECTION.TRANSACTION, 'transactionsLength');
    countMembers(KORUNDKEYS.COLLECTION.POLICY, 'policiesLength');
    Korund.connectWithoutView({
        key: KORUNDKEYS.PERSONAL_DETAILS_LIST,
        callback: (details) => {
            counts.personalDetailsLength = Object.keys(details ?? {}).length;
        },
    });
}

function readAttribute(name: TraceAttributeName): string {
    return name === 'accountId' ? String(getSession()?.accountID ?? 'N/A') : String(counts[name]);
}

/** The named attributes as texts; all of them when none are named. */
export function getAttributes(names: readonly TraceAttributeName[] = []): Record<string, string> {
    return Object.fromEntries((names.length > 0 ? names : ALL_NAMES).map((name) => [name, readAttribute(name)]));
}
