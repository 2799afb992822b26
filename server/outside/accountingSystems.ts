import type {ConnectionName} from '@/types';
import type {Records} from '../records/Records';
import type {AccountingSystem} from './accountingSystem';
import {importCoding} from './importCoding';
import {netSuite} from './netSuite';
import {quickbooksDesktop} from './quickbooksDesktop';
import {quickbooksOnline} from './quickbooksOnline';
import {sageIntacct} from './sageIntacct';
import {xero} from './xero';

const SYSTEMS: {[Name in ConnectionName]?: AccountingSystem<Name>} = {intacct: sageIntacct, netsuite: netSuite, quickbooksDesktop, quickbooksOnline, xero};

export const findAccountingSystem = <Name extends ConnectionName>(name: Name): AccountingSystem<Name> | undefined => SYSTEMS[name];

/** Its lists have come. */
const hasLists = (connection: object) => 'data' in ('options' in connection ? (connection.options as object) : connection);

/** What a workspace has of the system's lists follows its settings at once, not only with the next sync. */
export function refreshCoding(records: Records, policyID: string, name: ConnectionName, now: string): void {
    const connection = records.store.getPolicy(policyID)?.connections?.[name];
    // The system of a name reads the connection of that name.
    const system = findAccountingSystem(name);
    if (system && connection && hasLists(connection)) {
        importCoding(records, policyID, system.read(connection), now);
    }
}
