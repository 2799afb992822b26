/*
 * Connects a workspace to QuickBooks Online from a phone. The web page component is replaced by a
 * mock that only keeps its props, so the test plays the browser: it fetches the sign-in form,
 * posts it and reports the final address through onNavigate. The app must then close the page by
 * itself and load the connection's lists.
 */
import type {ComponentProps} from 'react';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {Navigation} from '@/libs/Navigation';
import type {WebPage} from '@/platform/webPage';
import {ROUTES} from '@/ROUTES';
import {WORKSPACE_ID} from '../../server/demo/studio';
import {setUpPhoneApp} from './phoneApp';

/**
 * Jest lifts the mock factory above the imports and lets it use outer variables only if their
 * names begin with "mock".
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

test('somebody signs in at an accounting system above the app, which goes on by itself', async () => {
    await signIn('maya@example.com');
    // A function, so that each wait reads the store anew.
    const read = () => Korund.get(memberKey(KORUNDKEYS.COLLECTION.POLICY, WORKSPACE_ID));
    await phone.waitUntil('the workspace', () => !!read());
    await phone.during(async () => Navigation.navigate(ROUTES.POLICY_ACCOUNTING.getRoute(WORKSPACE_ID)));
    await phone.press('Connect QuickBooks Online');
    await phone.waitUntil('the sign-in page', () => !!mockWebPage);
    const {url = '', onNavigate} = mockWebPage ?? {};

    await phone.during(async () => {
        const page = await (await fetch(url)).text();
        const purpose = /name="purpose" value="([^"]+)"/.exec(page)?.[1] ?? '';
        const headers = {'content-type': 'application/x-www-form-urlencoded'};
        const answer = await fetch(url, {method: 'POST', body: new URLSearchParams({purpose, company: 'harbour'}).toString(), headers});
        // fetch follows redirects, so answer.url is the address where a browser would have ended
        // up.
        onNavigate?.(answer.url);
    });
    await phone.seeNo('ConnectionSignIn');
    await phone.waitUntil('its lists', () => !!read()?.connections?.quickbooksOnline?.data);
    await phone.see('Import');
});
