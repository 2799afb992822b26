import type {ConnectionName, Policy} from '@/types';
import type {Records} from '../records/Records';
import type {AccountingSystem} from './accountingSystem';
import {endTaxes, importCoding} from './importCoding';
import {netSuite} from './netSuite';
import {quickbooksDesktop} from './quickbooksDesktop';
import {quickbooksOnline} from './quickbooksOnline';
import {sageIntacct} from './sageIntacct';
import {xero} from './xero';

const SYSTEMS: {[Name in ConnectionName]?: AccountingSystem<Name>} = {intacct: sageIntacct, netsuite: netSuite, quickbooksDesktop, quickbooksOnline, xero};

export const findAccountingSystem = <Name extends ConnectionName>(name: Name): AccountingSystem<Name> | undefined => SYSTEMS[name];

/** Whether the system's lists have come. */
const hasLists = (connection: object) => 'data' in ('options' in connection ? (connection.options as object) : connection);

/**
 * What a workspace has of the system's lists follows its settings at once, not only with the next sync.
 *
 * @param before the workspace before one of these settings was changed
 */
export function refreshCoding(records: Records, policyID: string, name: ConnectionName, now: string, before?: Policy): void {
    const connection = records.store.getPolicy(policyID)?.connections?.[name];
    const earlier = before?.connections?.[name];
    // The system of a name reads the connection of that name.
    const system = findAccountingSystem(name);
    if (!system || !connection || !hasLists(connection)) {
        return;
    }
    const wanted = system.read(connection);
    const known = earlier && system.read(earlier);
    // Somebody who was removed comes back with a sync, but not with another setting.
    importCoding(records, policyID, {...wanted, employees: known?.employees ? [] : wanted.employees}, now);
    if (known?.taxes && !wanted.taxes) {
        endTaxes(records, policyID, now);
    }
}
