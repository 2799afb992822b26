/*
 * Renders the report fields of one expense report and checks their order, their messages and who
 * may press them. Each test calls `show`, which seeds the workspace and the report before
 * rendering `Fields`.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react';
import {CONST} from '@/CONST';
import {useComputed} from '@/hooks/store/useComputed';
import {getPolicy} from '@/libs/records/policies';
import {getReport} from '@/libs/records/reports';
import type {Policy, PolicyReportField, Report} from '@/types';
import {anExpenseChat, anExpenseReport, aWorkspace, BEN, MAYA, STATE, signInWith, WORKSPACE_ID} from '../../../../tests/builders';
import {renderInApp, startTestApp} from '../../../../tests/setup/renderInApp';
import {MoneyRequestViewReportFields} from './MoneyRequestViewReportFields';

const REPORT = anExpenseReport();

const aField = (fieldID: string, own: Partial<PolicyReportField>): PolicyReportField => ({
    fieldID,
    name: fieldID,
    type: CONST.REPORT_FIELD_TYPES.TEXT,
    target: CONST.REPORT.TYPE.EXPENSE,
    deletable: true,
    ...own,
});

/**
 * Listed out of order on purpose: client (1) has to come before venue (2). Payer has the lowest
 * weight but is meant for invoices, so it must not show up on an expense report.
 */
const FIELDS = {
    venue: aField('venue', {orderWeight: 2}),
    client: aField('client', {orderWeight: 1, defaultValue: 'Juniper Hotel'}),
    payer: aField('payer', {orderWeight: 0, target: CONST.REPORT.TYPE.INVOICE}),
};

/**
 * Reads the report and the policy from the store, so that closing an error reaches the screen.
 * With fixed props the message would stay.
 */
function Fields() {
    const report = useComputed(() => getReport(REPORT.reportID), []);
    const policy = useComputed(() => getPolicy(WORKSPACE_ID), []);
    return report ? <MoneyRequestViewReportFields report={report} policy={policy} /> : null;
}

async function show(own: Partial<Report>, policy: Partial<Policy> = {}) {
    await signInWith({
        workspaces: [aWorkspace({areReportFieldsEnabled: true, fieldList: FIELDS, ...policy})],
        reports: [anExpenseChat(), {...REPORT, ...own}],
    });
    await renderInApp(<Fields />);
}

beforeEach(startTestApp);

test('shows what the workspace asks of a report, in its order, with what is missing and what was refused', async () => {
    await show({errorFields: {client: {1: 'It could not be saved.'}}});
    const rows = screen.getAllByRole('button', {name: /Client|Venue/});
    expect(rows.map(({textContent}) => textContent)).toEqual([expect.stringContaining('Juniper Hotel'), 'Venue']);
    // Exactly one match is allowed: venue has no value, while client's default counts as filled
    // in.
    expect(screen.getByText('This field is required.')).toBeTruthy();

    expect(screen.getByText('It could not be saved.')).toBeTruthy();
    fireEvent.click(screen.getByRole('button', {name: 'Dismiss'}));
    // The message goes only after the store has changed and the component has rendered again,
    // hence the wait.
    await waitFor(() => expect(screen.queryByText('It could not be saved.')).toBeNull());
});

test('a member only reads them once the report is approved', async () => {
    await show({...STATE.approved, ownerAccountID: MAYA.accountID, managerID: BEN.accountID}, {role: CONST.POLICY.ROLE.USER});
    expect(screen.getByText('Juniper Hotel')).toBeTruthy();
    // The value is still there as text, but no button leads to editing it.
    expect(screen.queryByRole('button', {name: /Client/})).toBeNull();
});

test('a workspace that has none of them shows none', async () => {
    await show({}, {areReportFieldsEnabled: false});
    expect(screen.queryByText('Juniper Hotel')).toBeNull();
});
