/*
 * Plays an admin and a member of one workspace in two browsers against the same demo server. What
 * the admin sets up in the pages has to reach the member's open report and the choices for a new
 * expense, and what the member enters offline has to reach the server's store later. A second
 * journey removes two seeded fields together. The screen size handed to the suite decides how the
 * pages are reached and how rows are ticked.
 */
import type {Page} from '@playwright/test';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {ASSISTANT, SURVEYOR, SURVEYORS_ID} from '../../../server/demo/areas/fieldWork';
import {TestClient} from '../../../server/testing';
import {expectAccessible} from '../accessibility';
import {describeSizes, expect, test} from '../app';
import {makeReport} from '../expenseReports';

/**
 * A plain string has to match the whole name, while Playwright ignores exact for a pattern. Hidden
 * buttons don't count, and of several visible matches the last is pressed, as a click on more than
 * one match would be an error.
 */
const press = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true}).filter({visible: true}).last().click();
/**
 * A click only turns the switch over, so the outcome depends on its state before.
 */
const flip = (page: Page, name: string) => page.getByRole('switch', {name}).click();

describeSizes('report fields and distance rates', (size) => {
    /** To a page of the workspace: on a phone by way of its menu. */
    async function goTo(page: Page, row: string) {
        // isVisible answers at once without waiting. Back is pressed only when the menu isn't
        // showing, as pressing it there would leave the menu.
        if (size === 'phone' && !(await page.getByTestId('WorkspaceInitialPage').isVisible())) {
            await press(page, 'Back');
        }
        await page.getByTestId('WorkspaceInitialPage').getByRole('button', {name: row}).click();
    }

    test('that an admin sets up meet a member, who answers without a connection', async ({app: ingrid, server, openAnotherBrowser}) => {
        test.slow();
        const [{page}, jonas] = [ingrid, await openAnotherBrowser()];
        const policyID = SURVEYORS_ID;
        const admin = new TestClient(server.url);
        await admin.signIn(SURVEYOR);
        // Both features start switched off, because the switches are merely turned over further
        // down. Left on by the demo data, they would be turned off there.
        await admin.send('EnablePolicyReportFields', {policyID, enabled: false});
        await admin.send('EnablePolicyDistanceRates', {policyID, enabled: false});
        const {reportID, chatReportID} = await makeReport(server, [{merchant: 'Rope & Sons', amount: 4200}], {policyID, login: ASSISTANT});
        await Promise.all([ingrid.signIn(SURVEYOR, `workspaces/${policyID}/more-features`), jonas.signIn(ASSISTANT, `r/${reportID}`)]);

        await flip(page, 'Report fields');
        await expect(page.getByRole('switch', {name: 'Report fields'})).toBeChecked();
        await expectAccessible(page);
        // On a phone this leads back to the menu, where the feature now has its row.
        await flip(page, 'Distance rates');
        await goTo(page, 'Reports');
        await press(page, 'Add field');
        await press(page, /^Name/);
        await page.getByRole('textbox', {name: 'Name'}).fill('Cost center');
        await page.getByTestId('TextSelectorModal').getByRole('button', {name: 'Save'}).click();
        await press(page, /^Type/);
        await page.getByRole('option', {name: /^Text/}).click();
        await expect(page.getByTestId('TypeSelectorModal')).toBeHidden();
        await press(page, 'Save');
        // The name opens the row's label and more may follow it, so only the start is compared.
        await expect(page.getByTestId('WorkspaceReportFieldsPage').getByRole('button', {name: /^Cost center/})).toBeVisible();

        await goTo(page, 'Distance rates');
        await press(page, 'Add rate');
        // Three decimals have to survive: a rate rounded to cents would give another price for ten
        // kilometers below.
        await page.getByRole('textbox', {name: 'Rate'}).fill('0.955');
        await press(page, 'Save');
        await expect(page.getByTestId('PolicyDistanceRatesPage').getByRole('button', {name: /^New Rate/})).toContainText('$0.955 / kilometer');

        // The report that Jonas has open asks for it by itself.
        const field = jonas.page.getByRole('button', {name: /^Cost center/});
        // Locators are looked up afresh at each use, so the same one can count two messages now
        // and one after the answer.
        const missing = jonas.page.getByText('This field is required.');
        // The other one was there before.
        await expect(missing).toHaveCount(2);
        // The member is offline before answering, so the new value and the vanished message can't
        // come from the server.
        await jonas.goOffline();
        await field.click();
        await jonas.page.getByRole('textbox', {name: 'Cost center'}).fill('North ridge');
        await press(jonas.page, 'Save');
        await expect(field).toContainText('North ridge');
        await expect(missing).toHaveCount(1);

        // The answer has not reached the server yet. It has to outlive this reload, as the store
        // is asked for it at the end.
        await jonas.reloadOffline();
        await jonas.open(`create/submit/distance-new/${CONST.IOU.OPTIMISTIC_TRANSACTION_ID}/${chatReportID}/manual`);
        await jonas.page.getByRole('textbox', {name: 'Distance'}).fill('10');
        await press(jonas.page, 'Next');
        await press(jonas.page, /^Rate/);
        // This rate was made in the other browser while the member was still online, and now has
        // to be offered without a connection.
        await jonas.page.getByRole('option', {name: /^New Rate/}).click();
        await press(jonas.page, /^Category/);
        await jonas.page.getByRole('option', {name: 'Car'}).first().click();
        // The button proves which rate is in use: 10 kilometers at 0.955 make 9.55.
        await press(jonas.page, 'Create $9.55 expense');

        await jonas.goOnline();
        const {store} = server.services;
        // Goes through the transactions of the report's owner and picks the trip by its amount,
        // 9.55 kept as -955 in cents. Until the trip has arrived it returns undefined, which lets
        // the poll below go on asking.
        const findTrip = () =>
            store
                .listTransactionsFor(store.getReport(reportID)?.ownerAccountID ?? 0)
                .map((id) => store.get(memberKey(KORUNDKEYS.COLLECTION.TRANSACTION, id)))
                .find((transaction) => transaction?.amount === -955);
        // Sending takes a while after the connection is back, hence the poll. The two checks after
        // it read the store just once, and rely on the answer, given before the trip, having
        // arrived by then.
        await expect.poll(findTrip).toMatchObject({comment: {customUnit: {quantity: 10}}});
        expect(store.getReport(reportID)?.fieldList?.field_id_COST_CENTER?.value).toBe('North ridge');
        // Exactly one required field is left, in step with the messages on the page going from two
        // to one.
        expect(Object.keys(store.get(memberKey(KORUNDKEYS.COLLECTION.REPORT_VIOLATIONS, reportID))?.fieldRequired ?? {})).toEqual(['field_id_PROJECT']);
    });

    test('several fields are deleted at once', async ({app, server}) => {
        const {page} = app;
        await app.signIn(SURVEYOR, `workspaces/${SURVEYORS_ID}/reports`);
        const box = (name: string) => page.getByRole('checkbox', {name});
        if (size === 'phone') {
            // A phone has room for boxes only once somebody wants them.
            await expect(box('Region')).toHaveCount(0);
            // Choosing Select in this dialog also ticks the row it was opened from: only Project
            // is clicked afterwards, yet the button counts two.
            await page.getByRole('button', {name: /^Region/}).click({button: 'right'});
            await page.getByRole('dialog', {name: 'Select'}).getByText('Select').click();
        } else {
            await box('Region').click();
        }
        await box('Project').click();
        await press(page, '2 selected');
        await page.getByRole('menuitem', {name: 'Delete fields'}).click();
        await press(page, 'Delete');
        await expect(page.getByRole('button', {name: /^(Region|Project)/})).toHaveCount(0);
        // The rows may leave the page before the server has handled the command, so the store is
        // polled.
        await expect.poll(() => Object.keys(server.services.store.getPolicy(SURVEYORS_ID)?.fieldList ?? {})).not.toContain('field_id_REGION');
    });
});
