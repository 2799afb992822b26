/*
 * Draws the company card pages of a workspace, then mends a broken bank connection from the last
 * of them. The mocked web page hands its props to the test, which fills in the bank's form over
 * HTTP and passes the resulting address to onNavigate. The store tells when the feed is broken and
 * when it is whole again.
 */
import type {ComponentProps} from 'react';
import {CONST} from '@/CONST';
import {Korund} from '@/korund';
import {getCompanyCardFeedWithDomainID, getFeedConnectionBrokenCard, getFeedListKey} from '@/libs/model/CardUtils';
import {Navigation} from '@/libs/Navigation';
import type {WebPage} from '@/platform/webPage';
import {ROUTES} from '@/ROUTES';
import {FESTIVAL_ID} from '../../server/demo/festival';
import {FESTIVAL_FUND_ID} from '../../server/demo/year';
import {setUpPhoneApp} from './phoneApp';

/**
 * The "mock" prefix is what lets Jest's lifted factory below write to it.
 */
let mockWebPage: ComponentProps<typeof WebPage> | undefined;

// What a browser would show is read here as a browser reads it.
jest.mock('@/platform/webPage', () => ({
    WebPage: (props: ComponentProps<typeof WebPage>) => {
        mockWebPage = props;
        return null;
    },
}));

const {phone, signIn} = setUpPhoneApp();
const {CHASE, VISA} = CONST.COMPANY_CARD.FEED_BANK_NAME;

test('a phone draws the pages of company cards, and the page of a bank inside the app', async () => {
    await signIn('maya@example.com');
    // Gives a card as long as the Chase feed has a broken one, so the same reading serves to await
    // the fault and, at the end, its repair.
    const readBroken = () => getFeedConnectionBrokenCard(Korund.get(getFeedListKey(FESTIVAL_FUND_ID, CHASE)));
    await phone.waitUntil('the cards', () => !!readBroken());
    // The feed's list is keyed by card ID, so any first key will do for the details page.
    const cardID = Object.keys(Korund.get(getFeedListKey(FESTIVAL_FUND_ID, VISA)) ?? {})[0];
    const feedKey = getCompanyCardFeedWithDomainID(VISA, FESTIVAL_FUND_ID);
    // The order matters at its end: the card list comes last, and the presses after the loop start
    // from it.
    for (const path of [
        ROUTES.WORKSPACE_COMPANY_CARDS_ADD_NEW.getRoute(FESTIVAL_ID),
        ROUTES.WORKSPACE_COMPANY_CARDS_SETTINGS.getRoute(FESTIVAL_ID),
        ROUTES.WORKSPACE_COMPANY_CARD_DETAILS.getRoute(FESTIVAL_ID, feedKey, cardID),
        ROUTES.WORKSPACE_COMPANY_CARDS.getRoute(FESTIVAL_ID),
    ]) {
        await phone.during(async () => Navigation.navigate(path));
        await phone.wait(40);
        // The path stands on both sides so that a failure names its page.
        expect([path, phone.has('GenericErrorPage'), phone.findBadStyles()]).toEqual([path, false, []]);
    }

    await phone.press('Festival Visa');
    await phone.press('Touring Chase');
    await phone.press('Reconnect');
    await phone.waitUntil("the bank's page", () => !!mockWebPage);
    const {url = '', onNavigate} = mockWebPage ?? {};
    await phone.during(async () => {
        // The form carries its purpose in a field, which has to be posted back with the answer.
        const purpose = /name="purpose" value="([^"]+)"/.exec(await (await fetch(url)).text())?.[1] ?? '';
        const headers = {'content-type': 'application/x-www-form-urlencoded'};
        const answer = await fetch(url, {method: 'POST', body: new URLSearchParams({purpose, answer: 'allow'}).toString(), headers});
        onNavigate?.(answer.url);
    });
    await phone.seeNo('BankConnection');
    await phone.waitUntil('a mended connection', () => !readBroken());
});
