import {CONST} from '@/CONST';
import type {MergeInput} from '@/korund/types';
import type {Connections, Maybe, PendingAction, Policy} from '@/types';

const {QUICKBOOKS_CONFIG} = CONST;

/** The name under which each system marks that its exporter is changing. */
const MARKS = {
    xero: QUICKBOOKS_CONFIG.EXPORTER,
    quickbooksOnline: QUICKBOOKS_CONFIG.EXPORT,
    intacct: QUICKBOOKS_CONFIG.EXPORTER,
    quickbooksDesktop: QUICKBOOKS_CONFIG.EXPORTER,
} as const;

/**
 * The accounting systems that export in the name of one of these people get another one. Nothing when there is none.
 *
 * @param mark tells the pages that the change is on its way
 */
export function replaceExporters(
    policy: Maybe<Policy>,
    isReplaced: (login: string) => boolean,
    exporter: string,
    mark?: PendingAction | null,
): MergeInput<Connections> | undefined {
    const {netsuite, ...others} = policy?.connections ?? {};
    const changes: MergeInput<Connections> = {};
    for (const name of Object.keys(MARKS) as Array<keyof typeof MARKS>) {
        const former = others[name]?.config?.export?.exporter;
        if (former && isReplaced(former)) {
            changes[name] = {config: {export: {exporter}, ...(mark !== undefined && {pendingFields: {[MARKS[name]]: mark}})}};
        }
    }
    const former = netsuite?.options?.config?.exporter;
    if (former && isReplaced(former)) {
        changes.netsuite = {options: {config: {exporter, ...(mark !== undefined && {pendingFields: {exporter: mark}})}}};
    }
    return Object.keys(changes).length > 0 ? changes : undefined;
}
