import '../../../tests/network/serverAddress';
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey, mergeUpdate} from '@/korund';
import {testWriters} from '../../../tests/network/refusals/testWriters';
import {server} from '../../../tests/network/testApp';
import {getRelativeUrl, isTravelLink} from './Link/travelSite';
import {acceptSpotnanaTerms, requestTravelAccess} from './Travel';

const {NVP_TRAVEL_SETTINGS, TRAVEL_PROVISIONING} = KORUNDKEYS;
const {ERROR_PERMISSION_DENIED} = CONST.TRAVEL.PROVISIONING;

// A refused request can be made again.
testWriters(() => undefined, [[WRITE_COMMANDS.TRAVEL_SIGNUP_REQUEST, requestTravelAccess, 'nvp_travelSettings.errors']]);

test('refused terms do not count as accepted', async () => {
    server.answer(() => ({jsonCode: 403, korundData: [mergeUpdate(TRAVEL_PROVISIONING, {error: ERROR_PERMISSION_DENIED})]}));
    expect((await acceptSpotnanaTerms('mill.example', 'W1')).jsonCode).toBe(403);
    expect(Korund.get(NVP_TRAVEL_SETTINGS)?.hasAcceptedTerms).toBeFalsy();
    expect(Korund.get(memberKey(KORUNDKEYS.COLLECTION.POLICY, 'W1'))).toBeUndefined();
    expect(Korund.get(TRAVEL_PROVISIONING)).toMatchObject({isLoading: false, error: ERROR_PERMISSION_DENIED, errors: expect.anything()});
    server.answer(() => ({jsonCode: 200, spotnanaToken: 'token', korundData: [mergeUpdate(TRAVEL_PROVISIONING, {spotnanaToken: 'token'})]}));
    expect(await acceptSpotnanaTerms('mill.example', 'W1')).toMatchObject({spotnanaToken: 'token'});
    expect(Korund.get(NVP_TRAVEL_SETTINGS)).toMatchObject({hasAcceptedTerms: true});
    expect(Korund.get(TRAVEL_PROVISIONING)).toEqual({isLoading: false, spotnanaToken: 'token'});
});

test.each([
    [`${CONST.VOYARO_URL}/a/b?x=1#y`, true, '/a/b?x=1#y'],
    [CONST.STAGING_VOYARO_URL.toUpperCase(), true, '/'],
    ['https://www.ledgerra.com/trips/5', true, '/trips/5'],
    ['https://www.ledgerra.com/inbox', false, '/inbox'],
    [CONST.VOYARO_URL.replace('travel', 'eviltravel'), false, '/'],
    ['https://evil-ledgerra.com/trips/5', false, '/trips/5'],
    [`${CONST.VOYARO_URL}//evil.example/a`, true, '/evil.example/a'],
    ['travel', false, ''],
    ['', false, ''],
])('%s leads to the travel site: %s', (url, isTravel, path) => {
    expect([isTravelLink(url), getRelativeUrl(url)]).toEqual([isTravel, path]);
});
