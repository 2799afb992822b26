import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, untracked} from '@/korund';
import {getSession} from '@/libs/records/SessionUtils';

const {COLLECTION} = KORUNDKEYS;

/** Counted when it changes, since a measurement must not count thousands of people. */
let peopleCount = 0;

/** How large the store is. */
const counts = {
    reportsLength: () => Korund.count(COLLECTION.REPORT),
    reportActionsLength: () => Korund.count(COLLECTION.REPORT_ACTIONS),
    personalDetailsLength: () => peopleCount,
    transactionViolationsLength: () => Korund.count(COLLECTION.TRANSACTION_VIOLATIONS),
    policiesLength: () => Korund.count(COLLECTION.POLICY),
    transactionsLength: () => Korund.count(COLLECTION.TRANSACTION),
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

/** Begins to follow the store. */
export function startTraceAttributes(): void {
    Korund.connectWithoutView({
        key: KORUNDKEYS.PERSONAL_DETAILS_LIST,
        callback: (details) => {
            peopleCount = Object.keys(details ?? {}).length;
        },
    });
}

function readAttribute(name: TraceAttributeName): string {
    return name === 'accountId' ? String(getSession()?.accountID ?? 'N/A') : String(counts[name]());
}

/** The named attributes as texts; all of them when none are named. */
export function getAttributes(names: readonly TraceAttributeName[] = []): Record<string, string> {
    return Object.fromEntries((names.length > 0 ? names : ALL_NAMES).map((name) => [name, untracked(() => readAttribute(name))]));
}
