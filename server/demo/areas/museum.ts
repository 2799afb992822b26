/*
 * Seeds two workspaces with the same owner and guide, and connects one of them to NetSuite. The
 * connection is first written down as settings, then passed through netSuite.read, and both are
 * merged into the museum's policy. Only after that is the coding refreshed, because refreshCoding
 * is given just the workspace ID and the system's name, not the connection itself.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {NetSuiteConnection} from '@/types';
import {refreshCoding} from '../../outside/accountingSystems';
import {netSuite} from '../../outside/netSuite';
import {noteOfBooks} from '../../records/workspaces/booksNotes';
import {addMembers, createWorkspace} from '../../records/workspaces/workspace';
import {DAY_MINUTES, type DemoArea} from '../stage';
import {join} from './coding';

export const MUSEUM_ID = '3A5E0C41D5F60718';
export const MUSEUM_SHOP_ID = '3A5E0C41D5F60719';
export const DIRECTOR = 'odile@example.com';
export const GUIDE = 'karim@example.com';

/** A museum keeps its books in NetSuite. Its shop has none yet, and could take the same. */
export const addMuseum: DemoArea = (stage) => {
    const {records, ago} = stage;
    const owner = join(stage, DIRECTOR, 'Odile', 'Marchand');
    const guide = join(stage, GUIDE, 'Karim', 'Haddad');
    const own = records.as(owner.accountID);
    const created = ago(60 * DAY_MINUTES);
    // Both workspaces are allowed connections, but only the museum gets one below; the shop is
    // left free to take it over.
    for (const [policyID, name] of [
        [MUSEUM_SHOP_ID, 'Northgate Museum Shop'],
        [MUSEUM_ID, 'Northgate Museum'],
    ] as const) {
        const workspace = createWorkspace(own, {policyID, name, currency: CONST.CURRENCY.USD, owner}, created);
        addMembers(own, workspace, [guide], created);
        own.merge(memberKey(KORUNDKEYS.COLLECTION.POLICY, policyID), {type: CONST.POLICY.TYPE.CORPORATE, areConnectionsEnabled: true});
    }

    // The last sync is dated 90 minutes ago. Replacing the space by a T and adding a Z turns the
    // local form of the time into an ISO timestamp in UTC.
    const connection: NetSuiteConnection = {
        config: {autoSync: {enabled: true}},
        lastSync: {isConnected: true, isSuccessful: true, successfulDate: `${ago(90).replace(' ', 'T')}Z`},
        options: {
            config: {
                subsidiary: 'Tidewater Canada',
                subsidiaryID: '2',
                exporter: owner.login,
                exportDate: 'LAST_EXPENSE',
                reimbursableExpensesExportDestination: 'EXPENSE_REPORT',
                nonreimbursableExpensesExportDestination: 'JOURNAL_ENTRY',
                invoiceItemPreference: 'select',
                syncOptions: {
                    enableNewCategories: true,
                    syncTax: true,
                    mapping: {departments: 'TAG', customers: 'REPORT_FIELD'},
                    customSegments: [{segmentName: 'Exhibition', internalID: '412', scriptID: 'custcol_exhibition', mapping: 'TAG'}],
                    customLists: [{listName: 'Grants', internalID: '101', transactionFieldID: 'custcol_grant', mapping: 'REPORT_FIELD'}],
                },
            },
        },
    };
    // The options are taken out of the result because they need a merge of their own. If they were
    // spread along with the rest, they would replace connection.options as a whole and the config
    // above could be lost.
    const {options, ...found} = netSuite.read(connection).connection;
    noteOfBooks(own.store, MUSEUM_ID, {connectedAt: created});
    // What was read wins over the hand-written connection where both have a key, and the same
    // holds one level down for the options.
    own.merge(memberKey(KORUNDKEYS.COLLECTION.POLICY, MUSEUM_ID), {
        exporter: owner.login,
        connections: {netsuite: {...connection, ...found, options: {...connection.options, ...options}}},
    });
    refreshCoding(own, MUSEUM_ID, netSuite.name, created);
};
