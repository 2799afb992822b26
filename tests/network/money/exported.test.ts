/*
 * Follows reports beyond their export to an accounting connection: one is paid in part, the other
 * is refused by the books and moved to another workspace. Both tests act through Maya's device and
 * read the outcome from the server's store, with each step settled before the next one builds on
 * it.
 */
import {CONST} from '@/CONST';
import type {MergeInput} from '@/korund';
import type {Policy} from '@/types';
import {setUpTestWorld} from '../testWorld';
import {loadWorkflowActions, NO_APPROVALS, prepareReport, prepareSecondWorkspace, readReport, readWorkspace} from './workflowActions';

// What becomes of a report after its export.

const world = setUpTestWorld(loadWorkflowActions);

const WITH_XERO: MergeInput<Policy> = {areConnectionsEnabled: true, connections: {xero: {config: {}}}};

const readOnServer = (reportID: string) => world.server.services.store.getReport(reportID);

test('expenses that stay behind when an exported report is paid are in the books already', async () => {
    const maya = await world.signIn('maya');
    const report = await prepareReport(world, maya, 'submitted', {workspace: {...NO_APPROVALS, ...WITH_XERO}, isTaxiHeld: true});
    maya.actions.exportToIntegration(report.reportID, 'xero');
    await world.settle();
    // Noted before the payment, so that a report made by the payment can be recognised as one that
    // wasn't there.
    const knownIDs = new Set(world.server.services.store.listReportsOf(maya.accountID));
    maya.actions.payMoneyRequest(CONST.IOU.PAYMENT_TYPE.ELSEWHERE, undefined, readReport(maya, report.reportID), undefined, undefined, false);
    await world.settle();
    // Other kinds of reports may be new as well, so only those of type expense count. The one
    // expected holds the single held taxi.
    const leftBehind = world.server.services.store
        .listReportsOf(maya.accountID)
        .filter((reportID) => !knownIDs.has(reportID) && readOnServer(reportID)?.type === 'expense');
    expect(leftBehind.map((reportID) => readOnServer(reportID))).toEqual([expect.objectContaining({transactionCount: 1, isExportedToIntegration: true})]);
    expect(readReport(maya, leftBehind[0] ?? '').isExportedToIntegration).toBe(true);
    // The new report carries a note of the export itself, and just one.
    expect(world.server.services.store.actions.listNamed(leftBehind[0] ?? '', 'EXPORTED_TO_INTEGRATION')).toHaveLength(1);
});

test('a report that the books of one workspace refuse can go to another, and is exported there by itself', async () => {
    const maya = await world.signIn('maya');
    const {reportID} = await prepareReport(world, maya, 'approved', {workspace: WITH_XERO});
    // Only one export is refused, so the trouble is used up before the report moves to the other
    // workspace.
    world.server.services.troubles.order('xero', 'refusedExport', 1);
    maya.actions.exportToIntegration(reportID, 'xero');
    await world.settle();
    expect(readOnServer(reportID)).toMatchObject({isExportedToIntegration: false, hasExportError: true});
    const annex = await prepareSecondWorkspace(world, maya, true);
    maya.actions.changeReportPolicy(readReport(maya, reportID), readWorkspace(maya, annex.id));
    await world.settle();
    // The error belonged to the books of the first workspace and must not follow the report.
    expect(readOnServer(reportID)).toMatchObject({policyID: annex.id, hasExportError: false});
});
