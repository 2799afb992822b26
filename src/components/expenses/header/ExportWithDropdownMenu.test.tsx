/*
 * Drives the export button from the outside and reads the results from the command queue, the
 * dialog and the store. Every test begins with draw, which signs ADA in with one workspace and one
 * report and goes offline before rendering. Commands therefore pile up in the queue, and their
 * number tells whether a press has exported.
 */
import {act, fireEvent, screen} from '@testing-library/react';
import {CONST} from '@/CONST';
import {ModalProvider} from '@/components/providers/ModalProvider';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {buildOptimisticExportIntegrationAction} from '@/libs/model/ReportUtils';
import {getAllReportActions} from '@/libs/records/reportActions';
import {ADA, anExpenseReport, aWorkspace, STATE, signInWith} from '../../../../tests/builders';
import {listQueuedCommands} from '../../../../tests/setup/payers';
import {renderInApp, startTestApp} from '../../../../tests/setup/renderInApp';
import {settle} from '../../../../tests/setup/settle';
import {ExportWithDropdownMenu} from './ExportWithDropdownMenu';

/**
 * The name Lisbon is there to be found again in the text of the dialog.
 */
const REPORT = anExpenseReport({...STATE.approved, reportName: 'Lisbon'});
const {reportID} = REPORT;

async function press(role: 'button' | 'menuitem', name: string) {
    // Waits for the element to appear before clicking, then lets pending work settle, so that a
    // test can check the queue right after.
    fireEvent.click(await screen.findByRole(role, {name}));
    await settle();
}

async function draw(report = REPORT) {
    await startTestApp();
    await signInWith({workspaces: [aWorkspace()], reports: [report]}, ADA);
    await Korund.set(KORUNDKEYS.NETWORK, {isOffline: true});
    await renderInApp(
        <ModalProvider>
            <ExportWithDropdownMenu report={report} connectionName={CONST.POLICY.CONNECTIONS.NAME.XERO} />
        </ModalProvider>,
    );
}

test('a second export asks first, but not after one that was refused', async () => {
    await draw();
    await press('button', 'Export to Xero');
    expect(listQueuedCommands()).toEqual(['ReportExport']);

    await press('button', 'Export to Xero');
    // The s flag lets the dot match line breaks between the sentence and the report name.
    expect(screen.getByRole('alertdialog').textContent).toMatch(/already been exported to Xero.*Lisbon/s);
    await press('button', 'Cancel');
    // Still the one command of the first press: cancelling adds nothing.
    expect(listQueuedCommands()).toHaveLength(1);

    // The first export has left an action in the store under a generated ID, so the test has to
    // read the key back.
    const [first] = Object.keys(getAllReportActions(reportID));
    // Errors on that action turn the export into a refused one. The next press then skips the
    // question, and the queue grows from 1 to 2.
    await act(() => Korund.merge(memberKey(KORUNDKEYS.COLLECTION.REPORT_ACTIONS, reportID), {[first ?? '']: {errors: {1: 'Refused'}}}));
    await press('button', 'Export to Xero');
    expect(listQueuedCommands()).toHaveLength(2);
});

test('a report from the time of another accounting system is asked about with the name of that one', async () => {
    await draw({...REPORT, isExportedToIntegration: true});
    // Clearing pendingAction makes the action look like a settled one from earlier and not like
    // one still being sent. The dialog must take the name from this action, although the button
    // says Xero.
    const former = {...buildOptimisticExportIntegrationAction('quickbooksOnline'), pendingAction: null};
    await act(() => Korund.merge(memberKey(KORUNDKEYS.COLLECTION.REPORT_ACTIONS, reportID), {[former.reportActionID]: former}));
    await press('button', 'Export to Xero');
    expect(screen.getByRole('alertdialog').textContent).toContain('already been exported to QuickBooks Online');
});

test('the way that was chosen last stands on the button, for the whole workspace', async () => {
    await draw();
    await press('button', 'Other ways to export');
    await press('menuitem', 'Mark as manually entered');
    // The choice is stored under the policy ID and not the report ID, so it holds for the other
    // reports of the workspace too.
    expect(Korund.get(KORUNDKEYS.LAST_EXPORT_METHOD)).toEqual({[REPORT.policyID ?? '']: CONST.REPORT.EXPORT_OPTIONS.MARK_AS_EXPORTED});
    // Choosing in the menu exports nothing. The command follows with the press on the button
    // below, which now carries the chosen label.
    expect(listQueuedCommands()).toEqual([]);
    await press('button', 'Mark as manually entered');
    expect(listQueuedCommands()).toEqual(['MarkAsExported']);
});

test('a report that is not approved yet cannot be exported', async () => {
    // The later spread replaces the approved state that REPORT brings along.
    await draw({...REPORT, ...STATE.submitted});
    await press('button', 'Export to Xero');
    expect(listQueuedCommands()).toEqual([]);
});
