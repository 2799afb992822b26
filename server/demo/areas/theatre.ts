/*
 * Seeds a theatre with books in Sage Intacct, a touring company without any, and a submitted
 * report by an actor. Both people join first, and the owner then creates the two workspaces. The
 * theatre's connection must be merged before its coding is refreshed, since refreshCoding gets
 * only the workspace ID and the system's name. The report follows once the theatre and its member
 * exist, because it needs the actor's chat there.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {SageIntacctConfig} from '@/types';
import {refreshCoding} from '../../outside/accountingSystems';
import {sageIntacct} from '../../outside/sageIntacct';
import {findExpenseChat} from '../../records/reports/reportPlaces';
import {noteOfBooks} from '../../records/workspaces/booksNotes';
import {addMembers, createWorkspace} from '../../records/workspaces/workspace';
import {addDemoReport} from '../expenses';
import {DAY_MINUTES, type DemoArea} from '../stage';
import {join} from './coding';

const {ACTIONS, STATE_NUM, STATUS_NUM} = CONST.REPORT;
const {EXPENSE_REPORT} = CONST.SAGE_INTACCT_REIMBURSABLE_EXPENSE_TYPE;
const {CREDIT_CARD_CHARGE} = CONST.SAGE_INTACCT_NON_REIMBURSABLE_EXPENSE_TYPE;

export const THEATRE_ID = '7EA7E2C0D5F60718';
export const TOURING_ID = '7EA7E2C0D5F60719';
export const PRODUCER = 'leena@example.com';
export const ACTOR = 'bram@example.com';

/** A theatre keeps its books in Sage Intacct. Its touring company has none yet, and could take the same. */
export const addTheatre: DemoArea = (stage) => {
    const {services, records, ago, day} = stage;
    const {files, store} = services;
    const owner = join(stage, PRODUCER, 'Leena', 'Koski');
    const actor = join(stage, ACTOR, 'Bram', 'Visser');
    const own = records.as(owner.accountID);
    const created = ago(45 * DAY_MINUTES);
    // Both workspaces get the same plan, so the touring company may have connections too, although
    // none is set up for it.
    const plan = {type: CONST.POLICY.TYPE.CORPORATE, areConnectionsEnabled: true};

    const touring = createWorkspace(own, {policyID: TOURING_ID, name: 'Lantern Touring', currency: CONST.CURRENCY.USD, owner}, created);
    addMembers(own, touring, [actor], created);
    own.merge(memberKey(KORUNDKEYS.COLLECTION.POLICY, TOURING_ID), plan);

    const theatre = createWorkspace(own, {policyID: THEATRE_ID, name: 'Lantern Theatre', currency: CONST.CURRENCY.USD, owner}, created);
    addMembers(own, theatre, [actor], created);
    // This object is used twice: it is stored as the connection's config, and sageIntacct.read
    // derives the rest of the connection from it. A change here therefore reaches both.
    const config: SageIntacctConfig = {
        entity: '100',
        credentials: {companyID: 'lantern', userID: 'leena'},
        autoSync: {enabled: true},
        export: {
            exporter: owner.login,
            exportDate: CONST.SAGE_INTACCT_EXPORT_DATE.LAST_EXPENSE,
            reimbursable: EXPENSE_REPORT,
            nonReimbursable: CREDIT_CARD_CHARGE,
        },
        mappings: {departments: 'TAG', locations: 'DEFAULT', dimensions: [{dimension: 'Production', mapping: 'REPORT_FIELD'}]},
    };
    noteOfBooks(store, THEATRE_ID, {connectedAt: created});
    // The order of the spreads decides what wins. Whatever read returns may replace config, while
    // lastSync comes last and stays as written here, with a success 200 minutes ago.
    own.merge(memberKey(KORUNDKEYS.COLLECTION.POLICY, THEATRE_ID), {
        ...plan,
        exporter: owner.login,
        connections: {
            [CONST.POLICY.CONNECTIONS.NAME.SAGE_INTACCT]: {
                config,
                ...sageIntacct.read({config}).connection,
                lastSync: {isConnected: true, isSuccessful: true, successfulDate: `${ago(200).replace(' ', 'T')}Z`},
            },
        },
    });
    refreshCoding(own, THEATRE_ID, sageIntacct.name, created);

    // The chat is that of the actor, not of the owner. If there is none, the theatre simply has no
    // report.
    const chat = findExpenseChat(store, THEATRE_ID, actor.accountID);
    if (chat) {
        // The actor's own records are used, and the producer is the manager. The purchases are
        // from four and three days ago, the report is created three days ago and submitted a day
        // later. As that is its only step, it is left waiting for the producer.
        addDemoReport(records.as(actor.accountID), {
            files,
            chat,
            ownerAccountID: actor.accountID,
            managerID: owner.accountID,
            created: ago(3 * DAY_MINUTES),
            expenses: [
                {merchant: 'Costume hire', amount: 18_400, category: 'Meals', day: day(4)},
                {merchant: 'Night train', amount: 9600, category: 'Lodging', day: day(3)},
            ],
            steps: [
                {
                    by: actor.accountID,
                    at: ago(2 * DAY_MINUTES),
                    actionName: ACTIONS.TYPE.SUBMITTED,
                    stateNum: STATE_NUM.SUBMITTED,
                    statusNum: STATUS_NUM.SUBMITTED,
                },
            ],
        });
    }
};
