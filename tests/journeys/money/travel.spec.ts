/*
 * Takes one member through travel in a single run: the feature is switched on, an address and the
 * terms are given, a trip is booked, read offline and partly canceled. The steps depend on each
 * other, since the booking makes the trip room whose summary leads to the details. Booking and
 * changing happen in popups of the app's page, and the test closes each popup before it looks at
 * the app again.
 */
import type {Page} from '@playwright/test';
import {CONST} from '@/CONST';
import {WORKSPACE_ID} from '../../../server/demo/studio';
import {expectAccessible} from '../accessibility';
import {describeSizes, expect, test} from '../app';

/**
 * Takes the last visible match, because pages can lie on top of each other with buttons of the
 * same name. The exact option counts for strings only; a regular expression has to bring its own
 * anchors.
 */
const press = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true}).filter({visible: true}).last().click();

describeSizes('travel', () => {
    // Far from all the places of the trip.
    test.use({timezoneId: 'Asia/Tokyo'});

    test('from the switch of a workspace to the details of a booked trip, which can be read offline and changed', async ({app, server}) => {
        test.slow();
        const {page} = app;
        await app.signIn('maya@example.com', `workspaces/${WORKSPACE_ID}/more-features`);
        await page.getByRole('switch', {name: 'Travel'}).click();
        // On a phone this leads back to the menu by itself.
        await page.getByTestId('WorkspaceInitialPage').getByRole('button', {name: 'Travel'}).click();
        await expectAccessible(page);
        await press(page, 'Get started');

        await page.getByLabel('Street address').fill('5 Canal Street');
        await press(page, /^Country/);
        await page.getByRole('textbox', {name: 'Search'}).last().fill('United States');
        await page.getByRole('option', {name: 'United States', exact: true}).click();
        await press(page, /^State/);
        await page.getByRole('option', {name: 'California'}).click();
        await page.getByLabel('City').fill('San Diego');
        await page.getByLabel('Zip code').fill('92101');
        await press(page, 'Save');

        const terms = page.getByTestId('TravelTerms');
        await expect(terms.getByRole('button', {name: 'Continue'})).toBeDisabled();
        await terms.getByRole('checkbox').click();
        await expectAccessible(page);
        // The wait starts before the press and is awaited after it. Started later, it could miss a
        // popup that opens at once.
        const opening = page.waitForEvent('popup');
        await press(page, 'Continue');
        const site = await opening;
        await site.getByLabel(/^Boston/).check();
        await site.getByLabel('First day').fill('2099-03-04');
        await site.getByRole('button', {name: 'Book trip'}).click();
        await expect(site.getByText('Booked')).toBeVisible();
        await site.close();

        await expect(terms).toBeHidden();
        await expect(page.getByRole('button', {name: 'Book or manage a trip'})).toBeVisible();
        // The booking creates the room, so its ID is looked up in the server's store. Without a
        // room the address ends in "undefined" and the test stops at the summary.
        const room = server.services.store.listReportsOfPolicy(WORKSPACE_ID).find(({chatType}) => chatType === CONST.REPORT.CHAT_TYPE.TRIP_ROOM);
        await app.open(`r/${room?.reportID}`);
        const summary = page.getByTestId('TripSummary');
        await summary.scrollIntoViewIfNeeded();
        await expect(summary).toContainText('Mar 4, 2099 - Mar 5, 2099');
        await expectAccessible(page);

        const details = page.getByTestId('TripDetailsPage');
        await summary.getByRole('button', {name: /^New York Penn Station .* to Boston/}).click();
        await expect(details).toContainText('Coastliner 172');
        await press(page, 'Back');
        // The train was opened online, but the hotel is opened for the first time offline, so its
        // details must come from what the app already holds.
        await app.goOffline();
        await summary.getByRole('button', {name: /^The Lantern House/}).click();
        // This is the hour at the place of the stay. Converted to the browser's Tokyo time, it
        // would differ.
        await expect(details).toContainText('Wednesday, Mar 4, 3:00');
        await expectAccessible(page);
        await press(page, 'Change this booking');
        await expect(details).toContainText('requires an active internet connection');
        await app.goOnline();
        // The app hears of it a moment later, and until then opens nothing.
        await expect(details).not.toContainText('requires an active internet connection');

        // Online again, the same button must open a popup instead of the notice.
        const changing = page.waitForEvent('popup');
        await press(page, 'Change this booking');
        const trip = await changing;
        const booking = trip.getByRole('group', {name: 'Harbour View Hotels'});
        await booking.getByRole('button', {name: 'Cancel booking'}).click();
        // A browser that is told to close a page while another comes in its place may never answer.
        await expect(booking).toHaveCount(0);
        await trip.close();
        // What was open is gone, and its room says why.
        await expect(details).toBeHidden();
        await press(page, 'Back');
        await expect(page.getByText('The booking with Harbour View Hotels has been canceled.').last()).toBeVisible();
        await expect(summary).not.toContainText('The Lantern House');
    });
});
