/*
 * Gives the festival a Xero connection and a note of its books, and lets the studio have
 * connections without making one. The note and the connection's last sync both take the time
 * ninety minutes ago, so change the two together.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {XeroConfig} from '@/types';
import {xero} from '../../outside/xero';
import {noteOfBooks} from '../../records/workspaces/booksNotes';
import type {DemoArea} from '../stage';

/** The festival keeps its books in an accounting system, and the studio can choose one. */
export const addAccounting: DemoArea = ({records, people: {maya}, festival, studio, ago}) => {
    const config: XeroConfig = {
        tenantID: 'tidewater',
        autoSync: {enabled: false},
        importTrackingCategories: true,
        export: {exporter: maya.login, billDate: CONST.XERO_EXPORT_DATE.LAST_EXPENSE, nonReimbursableAccount: 'cards'},
    };
    records.merge(memberKey(KORUNDKEYS.COLLECTION.POLICY, studio.id), {areConnectionsEnabled: true});
    noteOfBooks(records.store, festival.id, {connectedAt: ago(90)});
    // The result of xero.read is spread after config, so a config in that result would win. The
    // last sync turns the time of ago into ISO form: '2024-03-05 10:20:00' would become
    // '2024-03-05T10:20:00Z'.
    records.merge(memberKey(KORUNDKEYS.COLLECTION.POLICY, festival.id), {
        areConnectionsEnabled: true,
        exporter: maya.login,
        connections: {
            [CONST.POLICY.CONNECTIONS.NAME.XERO]: {
                config,
                ...xero.read({config}).connection,
                lastSync: {isConnected: true, isSuccessful: true, successfulDate: `${ago(90).replace(' ', 'T')}Z`},
            },
        },
    });
};
