/*
 * Describes how requests made from the search page are refused. A row searches on its device,
 * picks the report or expenses it needs from the results, and returns the function that sends the
 * request with the hash of that search. The hash links the request to the stored snapshot of the
 * results, where errors are expected as well as on the records themselves.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {WORKSPACE_ID} from '../../../server/demo/studio';
import {readWorkspace} from '../money/workflowActions';
import {type Device, loadSearchActions, openSearch} from '../search/searchActions';
import {setUpTestWorld} from '../testWorld';
import {testRefusals} from './testRefusals';

// The payment is no write, and has its refusal in search/bulk.test.ts.

const world = setUpTestWorld(loadSearchActions);

/**
 * A report that the device holds is there twice, as a record and as a copy in the search's
 * snapshot, and the error is expected on both. The export row lists the snapshot alone, since its
 * report isn't on the device.
 */
const ON_REPORT = ['report_#.errors', 'snapshot_#.data.report_#.errors'];

/**
 * Takes the first report found and ignores the others, so the filters have to put the wanted one
 * first. With no results the defaults give an empty `reportID` and no transactions, and the
 * request is then made with those.
 */
async function findReport(device: Device, filters: string) {
    const {hash, reports} = await openSearch(device, `type:expense-report ${filters}`);
    const [{reportID = '', transactions = []} = {}] = reports();
    return {hash, reportID, transactionIDs: transactions.map(({transactionID}) => transactionID)};
}

testRefusals(world, [
    {
        command: WRITE_COMMANDS.SUBMIT_REPORT,
        by: 'priya',
        prepare: async (priya) => {
            const {hash, reportID} = await findReport(priya, 'status:drafts');
            return () => priya.actions.submitMoneyRequestOnSearch(hash, [{reportID}], [readWorkspace(priya, WORKSPACE_ID)], 'submit');
        },
        errors: ON_REPORT,
        showsOnlyWaiting: true,
    },
    {
        command: WRITE_COMMANDS.APPROVE_MONEY_REQUEST_ON_SEARCH,
        prepare: async (maya) => {
            const {hash, reportID} = await findReport(maya, 'action:approve');
            return () => maya.actions.approveMoneyRequestOnSearch(hash, [reportID], 'approve');
        },
        errors: ON_REPORT,
        showsOnlyWaiting: true,
    },
    {
        command: WRITE_COMMANDS.REPORT_EXPORT,
        what: 'of a report that the device lacks',
        prepare: async (maya) => {
            const {hash, reportID} = await findReport(maya, 'action:export title:Festival');
            return () => maya.actions.exportToIntegrationOnSearch(hash, reportID, CONST.POLICY.CONNECTIONS.NAME.XERO, 'export');
        },
        errors: ['snapshot_#.data.report_#.errors'],
    },
    {
        command: WRITE_COMMANDS.HOLD_MONEY_REQUEST_ON_SEARCH,
        // The first two expenses are put on hold, so the same path is listed twice below, once for
        // each.
        prepare: async (maya) => {
            const {hash, transactionIDs} = await findReport(maya, 'action:approve');
            return () => maya.actions.holdMoneyRequestOnSearch(hash, transactionIDs.slice(0, 2), 'Why?');
        },
        errors: ['snapshot_#.data.transactions_#.errors', 'snapshot_#.data.transactions_#.errors'],
    },
    {
        command: WRITE_COMMANDS.REJECT_MONEY_REQUEST_IN_BULK,
        // Rejects all the expenses of the report. The list below repeats two paths three times,
        // which makes six errors: one on the record and one in the snapshot for each of three
        // expenses. The demo report therefore has to keep three.
        prepare: async (maya) => {
            const {hash, reportID, transactionIDs} = await findReport(maya, 'action:approve');
            return () => maya.actions.rejectMoneyRequestInBulk(reportID, 'Private', readWorkspace(maya, WORKSPACE_ID), transactionIDs, hash);
        },
        errors: [1, 2, 3].flatMap(() => ['transactions_#.errors', 'snapshot_#.data.transactions_#.errors']),
    },
    {
        command: WRITE_COMMANDS.DELETE_MONEY_REQUEST_ON_SEARCH,
        by: 'priya',
        prepare: async (priya) => {
            const {hash, transactionIDs} = await findReport(priya, 'status:drafts');
            return () => priya.actions.deleteMoneyRequestOnSearch(hash, transactionIDs.slice(0, 1));
        },
        errors: ['snapshot_#.data.transactions_#.errors'],
    },
    {
        command: WRITE_COMMANDS.QUEUE_EXPORT_SEARCH_WITH_TEMPLATE,
        // Needs no search first, because the query and the empty lists are passed in directly. No
        // error path is listed for it.
        prepare: (maya) => () =>
            maya.actions.queueExportSearchWithTemplate({
                templateName: 'expenseLevelExport',
                templateType: '',
                jsonQuery: '{}',
                reportIDList: [],
                transactionIDList: [],
            }),
        showsOnlyWaiting: true,
    },
]);
