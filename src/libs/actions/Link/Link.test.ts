/*
 * Checks where links end up: in the app's navigation, in the browser with or without a token, or
 * nowhere. The platform's opener and the request for tokens are mocked, while the session and
 * network state are real records in Korund. These are written again before each test, so a case
 * may change them freely. Many of the calls return before their work is done, so the tests wait a
 * moment before they look at the mocks.
 */
import '../../../../tests/network/serverAddress';
import {CONFIG} from '@/CONFIG';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {Log} from '@/libs/base/Log';
import {Navigation} from '@/libs/Navigation';
import {makeRequestWithSideEffects} from '@/libs/network/API';
import {openOutside} from '@/platform/outsideLinks';
import {watchNavigation} from '../../../../tests/network/watchNavigation';
import {pause} from '../../../../tests/setup/pause';
import {addEncryptedAuthTokenToURL, asyncOpenURL, buildVetusURL, buildVoyaroURL, openLink, openReportFromDeepLink, openVoyaroLink} from '.';

jest.mock('@/platform/outsideLinks', () => {
    // Both ways of opening end in one mock, so an expectation on openOutside also covers addresses
    // that asyncOpenURL hands to openTab as a promise.
    const open = jest.fn();
    return {openOutside: open, openTab: async (address: Promise<string>) => open(await address)};
});
jest.mock('@/libs/network/API', () => ({...jest.requireActual('@/libs/network/API'), makeRequestWithSideEffects: jest.fn()}));

const site = CONFIG.LEDGERRA.LEDGERRA_URL;
const email = 'email=anna%2B1%40example.com';
const navigate = jest.fn();
/**
 * openLink returns nothing to wait for, so the token request and the opening behind it get this
 * pause to finish.
 */
const settle = () => pause(10);

beforeAll(() => {
    Korund.init({keys: KORUNDKEYS, log: () => {}});
});

beforeEach(async () => {
    jest.clearAllMocks();
    jest.spyOn(Navigation, 'navigate').mockImplementation(navigate);
    // Set again for each test, since clearAllMocks forgets calls but not implementations, and one
    // case below makes this request fail.
    jest.mocked(makeRequestWithSideEffects).mockResolvedValue({jsonCode: 200, shortLivedAuthToken: 'short'});
    await Korund.multiSet({
        [KORUNDKEYS.SESSION]: {email: 'anna+1@example.com', accountID: 5, authToken: 'token', encryptedAuthToken: 'a+b'},
        [KORUNDKEYS.NETWORK]: {isOffline: false},
    });
    await settle();
});

describe('openLink', () => {
    // The second address loses its other parameter and its fragment, because only the digits after
    // reportID are taken from it.
    test.each([
        [`${CONST.NEW_LEDGERRA_URL}/r/42`, 'r/42'],
        [`${site}nuvoreport?reportID=42&from=mail#top`, 'r/42'],
    ])('%s opens %s in the app', async (url, path) => {
        openLink(url, CONST.NEW_LEDGERRA_URL);
        await settle();
        expect(navigate).toHaveBeenCalledWith(path);
        expect(openOutside).not.toHaveBeenCalled();
    });

    // The staging page does name a page of the app, but its origin differs from the environment
    // passed in, so it is not navigated to.
    test.each([
        ['a page of the classic site with a token', `${site}inbox`, `${site}inbox?authToken=short&${email}`],
        ['a public page as it is', CONST.VETUS_PUBLIC_URLS.TERMS_URL, CONST.VETUS_PUBLIC_URLS.TERMS_URL],
        ['a page of the app on another site as it is', `${CONST.STAGING_NEW_LEDGERRA_URL}/r/42`, `${CONST.STAGING_NEW_LEDGERRA_URL}/r/42`],
        ['a file of the own site as it is', `${CONST.NEW_LEDGERRA_URL}/receipts/1.pdf`, `${CONST.NEW_LEDGERRA_URL}/receipts/1.pdf`],
        ['anything else as it is', 'https://example.com/a?b=c', 'https://example.com/a?b=c'],
    ])('the browser opens %s', async (_title, url, opened) => {
        openLink(url, CONST.NEW_LEDGERRA_URL);
        await settle();
        expect(openOutside).toHaveBeenCalledWith(opened);
        expect(navigate).not.toHaveBeenCalled();
    });

    test('a file of the classic site opens as it is', async () => {
        // The third argument marks an attachment, which skips the token and the added email that
        // an inbox link gets.
        openLink(`${site}chat-attachments/1.pdf`, CONST.NEW_LEDGERRA_URL, true);
        await settle();
        expect(openOutside).toHaveBeenCalledWith(`${site}chat-attachments/1.pdf`);
    });

    // The two cases reach the same address differently: offline no token is requested, and a
    // failed request is caught and counts as no token.
    test.each([
        ['offline', async () => void (await Korund.merge(KORUNDKEYS.NETWORK, {isOffline: true}))],
        ['without an answer', async () => void jest.mocked(makeRequestWithSideEffects).mockRejectedValue(new Error('No network'))],
    ])('%s a page of the classic site opens signed out', async (_title, prepare) => {
        await prepare();
        await settle();
        openLink(`${site}inbox`, CONST.NEW_LEDGERRA_URL);
        await settle();
        expect(openOutside).toHaveBeenCalledWith(`${site}inbox?${email}`);
    });
});

test('addresses keep their query and fragment', async () => {
    // Parameters go between the query and the fragment: after status=open they are joined with an
    // ampersand, and #list moves to the end.
    expect(await buildVetusURL('reports?status=open#list', 'short')).toBe(`${site}reports?status=open&authToken=short&${email}#list`);
    // The path trips/1 gets its leading slash before encoding, hence %2Ftrips%2F1.
    expect(buildVoyaroURL('code', true, 'trips/1')).toBe(
        `${CONFIG.TRAVEL_SITE_URL}auth/code?authCode=code&tmcId=${CONST.STAGING_SPOTNANA_TMC_ID}&redirectUrl=%2Ftrips%2F1`,
    );
});

test('the sign-in token goes to our own files only', () => {
    expect(addEncryptedAuthTokenToURL(`${site}receipts/1.pdf`)).toBe(`${site}receipts/1.pdf?encryptedAuthToken=a%2Bb`);
    expect(addEncryptedAuthTokenToURL(`${site}1.pdf?size=2#page=3`)).toBe(`${site}1.pdf?size=2&encryptedAuthToken=a%2Bb#page=3`);
    // A blob address contains the site's own address, yet must come back without a token.
    expect(addEncryptedAuthTokenToURL(`blob:${site}1`)).toBe(`blob:${site}1`);
    expect(addEncryptedAuthTokenToURL('https://example.com/1.pdf')).toBe('https://example.com/1.pdf');
    // Such an address would lead to the page itself.
    expect(addEncryptedAuthTokenToURL('')).toBe('');
});

test('without access to the travel site nothing opens, and the caller hears of it', async () => {
    const warn = jest.spyOn(Log, 'warn').mockImplementation(() => {});
    // The mocked answer has no spotnanaToken, which getVoyaroLink treats as a failure.
    await expect(openVoyaroLink('1')).rejects.toThrow('Failed to generate spotnana token.');
    expect(openVoyaroLink(undefined)).toBeUndefined();
    expect(openOutside).not.toHaveBeenCalled();
    // The one warning belongs to the first call, logged by asyncOpenURL; the call without a policy
    // ends before any request.
    expect(warn).toHaveBeenCalledTimes(1);
});

test('links that could run code are refused', async () => {
    const warn = jest.spyOn(Log, 'warn').mockImplementation(() => {});
    const {openOutside: open}: typeof import('@/platform/outsideLinks') = jest.requireActual('@/platform/outsideLinks');
    // Puts the real opener behind the mock, as its own refusal is what is tested here.
    jest.mocked(openOutside).mockImplementation(open);
    await asyncOpenURL(Promise.resolve(), 'javascript:alert(1)');
    // asyncOpenURL catches the error instead of passing it on, so the log is the place to see it.
    expect(warn).toHaveBeenCalledWith('[asyncOpenURL] error occurred while opening URL', expect.anything());
});

test.each([
    ['after a sign-in it is opened', `${CONST.NEW_LEDGERRA_URL}/r/42`, '/', 1],
    ['so is that of another app on the phone', 'new-ledgerra://r/42', '/', 1],
    ['one that names no page leads nowhere', 'https://example.com/r/42', '/', 0],
    ['while the app still starts, the first page is left to navigation', `${CONST.NEW_LEDGERRA_URL}/r/42`, '', 0],
])('a link that opened the app before anybody was signed in: %s', async (_title, url, activeRoute, times) => {
    // An empty active route stands for an app that is still starting; openReportFromDeepLink then
    // returns before it navigates.
    const {steps} = watchNavigation(activeRoute);
    await openReportFromDeepLink(url, false);
    expect(steps).toEqual(Array(times).fill('r/42'));
});
