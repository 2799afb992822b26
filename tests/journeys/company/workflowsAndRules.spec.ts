/*
 * Takes the clinic's workspace through one story. An admin first sets up an approval chain and the
 * rules for reports; then a member files a small and a large expense, and two approvers pass the
 * large one on. The set-up has to come first, because the later checks rest on its people and
 * limits. The member's browser stays open to the end, and the header of her report is where each
 * outcome is read.
 */
import type {Page} from '@playwright/test';
import {CLINIC_ID, CLINIC_PEOPLE} from '../../../server/demo/areas/clinic';
import {findExpenseChat} from '../../../server/records/reports/reportPlaces';
import {expectAccessible} from '../accessibility';
import {describeSizes, expect, test} from '../app';

const {dmitri, helena, oscar, rosa} = CLINIC_PEOPLE;
const CLINIC = `workspaces/${CLINIC_ID}`;

/**
 * Takes the app and not its page, so it serves the admin's and the member's browser alike. Hidden
 * elements with the same test ID are left out.
 */
const page = ({page: shown}: {page: Page}, testID: string) => shown.getByTestId(testID).filter({visible: true});
/**
 * Among several visible matches the last in the document is clicked. `exact` counts for a string
 * only; a pattern such as /^Merchant/ also finds a row whose name goes on after that word.
 */
const press = (shown: Page, name: RegExp | string) => shown.getByRole('button', {name, exact: true}).filter({visible: true}).last().click();
const header = (shown: Page) => shown.getByTestId('MoneyReportHeader').filter({visible: true});

/**
 * Needs an open chat, since the first press is on that chat's own button.
 */
async function addExpense(shown: Page, merchant: string, dollars: number) {
    await press(shown, 'Add to this chat');
    await shown.getByRole('menuitem', {name: 'Create expense', exact: true}).click();
    await shown.getByRole('textbox', {name: 'Amount'}).last().fill(String(dollars));
    await press(shown, 'Next');
    await press(shown, /^Merchant/);
    await shown.getByRole('textbox', {name: 'Merchant'}).fill(merchant);
    await press(shown, 'Save');
    await press(shown, /^Category/);
    await shown.getByRole('option', {name: 'Equipment'}).first().click();
    await press(shown, /^Create .* expense/);
    // Waits until the form is gone, so that the caller's next click can't fall into it.
    await expect(shown.getByTestId('IOURequestStepConfirmation')).toBeHidden();
}

describeSizes('workflows and rules', () => {
    test('a report goes the way that the workflow page tells, and meets each rule', async ({app, server, openAnotherBrowser}) => {
        // Triples the time limit, as four people sign in one after another.
        test.slow();
        await app.signIn(helena, `${CLINIC}/workflows`);
        const admin = app.page;

        // Two people look at Rosa's reports from now on.
        const workflows = page(app, 'WorkspaceWorkflowsPage');
        await expect(workflows.getByRole('button', {name: /^Expenses from/})).toHaveCount(2);
        await expectAccessible(admin);
        await press(admin, 'Add approval workflow');
        await admin.getByRole('option', {name: /^Rosa Pinto/}).click();
        await press(admin, 'Next');
        await admin.getByRole('option', {name: /^Oscar Byrne/}).click();
        await press(admin, 'Add approver');
        await admin.getByRole('option', {name: /^Dmitri Aksel/}).click();
        // Dmitri passes reports on to Helena already, and she comes along.
        await expect(page(app, 'WorkspaceWorkflowsApprovalsCreatePage').getByRole('button', {name: /approver/})).toHaveText([
            /First approver\s*Oscar Byrne/,
            /Second approver\s*Dmitri Aksel/,
            /Third approver\s*Helena Voss/,
            /Add approver/,
        ]);
        await expectAccessible(admin);
        // Helena is already chosen in this step, and picking her again takes her out: the name
        // expected below ends with the second approver.
        await press(admin, /Third approver/);
        await admin.getByRole('option', {name: /^Helena Voss/}).click();
        await press(admin, 'Add workflow');
        const way = 'Expenses from Rosa Pinto, First approver Oscar Byrne, Second approver Dmitri Aksel';
        await expect(workflows.getByRole('button', {name: way})).toBeVisible();

        // Small reports need nobody, others have a highest amount and need receipts.
        await admin.goto(`${server.url}${CLINIC}/rules`);
        const rules = page(app, 'WorkspaceRulesPage');
        await admin.getByRole('switch', {name: 'Approve compliant reports automatically'}).click();
        // `row` is the start of a button's name and is used in a pattern. `value` is what is typed
        // and `shown` what the row makes of it, as 15 becomes "Under $15.00". Waiting for that
        // text keeps the next rule from starting before this one is shown.
        const setValue = async (row: string, field: string, value: string, shown: string) => {
            await press(admin, new RegExp(`^${row}`));
            await admin.getByRole('textbox', {name: field}).fill(value);
            await press(admin, 'Save');
            await expect(rules.getByRole('button', {name: new RegExp(`^${row}`)})).toContainText(shown);
        };
        await setValue('Approve reports under', 'Amount', '15', 'Under $15.00');
        // With any other share, chance could pick the small report for a check, and the journey
        // would fail now and then.
        await setValue('Random audit', 'Share of reports', '0', '0% of these reports');
        await setValue('Require a receipt', 'Amount', '20', 'Over $20.00');
        await setValue('Flag large expenses', 'Amount', '100', 'Over $100.00');

        const member = await openAnotherBrowser();
        const {accountID = 0} = server.services.accounts.findByLogin(rosa) ?? {};
        const chatID = findExpenseChat(server.services.store, CLINIC_ID, accountID)?.reportID;
        await member.signIn(rosa, `r/${chatID}`);
        const card = (merchant: string) => page(member, 'MoneyRequestReportPreview').filter({hasText: merchant});
        const submit = async (merchant: string) => {
            await card(merchant).getByRole('button').first().click();
            await press(member.page, 'Submit');
        };
        // 9 is under all the limits: 15 for approval, 20 for a receipt, 100 for a large expense.
        // So the header speaks of paying right after the report is submitted.
        await addExpense(member.page, 'Soap', 9);
        await submit('Soap');
        await expect(header(member.page)).toContainText(/pay/i);

        // Submitting took place inside the report, and the next expense has to start from the chat
        // again.
        await member.open(`r/${chatID}`);
        // 130 is over 100 and over 20, so both warnings show. It is over 15 as well, so the report
        // goes to Oscar, the first in the chain.
        await addExpense(member.page, 'Floor machine', 130);
        await card('Floor machine').getByRole('button').first().click();
        await expect(member.page.getByText('Amount over $100.00/person limit').first()).toBeVisible();
        await expect(member.page.getByText('Receipt required over $20.00').first()).toBeVisible();
        await press(member.page, 'Submit');
        await expect(header(member.page)).toContainText('Oscar Byrne');

        // The member still stands on the large report, so its ID can be read from her address.
        const reportID = /r\/(\d+)/.exec(member.page.url())?.[1];
        // The order is that of the chain: each approver is paired with what the header shows once
        // he has approved. After Dmitri it is payment, because Helena was taken out.
        for (const [login, next] of [
            [oscar, 'Dmitri Aksel'],
            [dmitri, /pay/i],
        ] as const) {
            const approver = await openAnotherBrowser();
            await approver.signIn(login, `r/${reportID}`);
            await press(approver.page, 'Approve');
            // Nothing reloads the member's page; the check waits for the approval to reach it.
            await expect(header(member.page)).toContainText(next);
        }
    });
});
