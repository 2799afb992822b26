import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundKey, memberKey} from '@/korund';
import {SECRETS} from '@/SECRETS';
import {aComment, anExpense, anExpenseReport, aWorkspace, BEN, MAYA} from '../../../../tests/builders';
import {maskKorundState} from './maskKorundState';
import {MASK_PLACEHOLDER} from './values';

const {COLLECTION, DERIVED: _derived, FORMS, ...PLAIN_KEYS} = KORUNDKEYS;

/** Begins every text of these tests that must not leave the device. */
const MARK = 'marked-';

const entry = <Value>(key: KorundKey<Value>, value: NoInfer<Value>) => ({[key]: value});

const EVERY_KEY: string[] = [...Object.values<string>({...PLAIN_KEYS, ...FORMS}), ...Object.values<string>(COLLECTION).map((prefix) => `${prefix}1`)];

/** A record with one marked text at the end of each path: "*.accountData.iban" gives {any: {accountData: {iban: "marked-..."}}}. */
function placeSecrets(paths: readonly string[]): object {
    const root: Record<string, unknown> = {};
    for (const path of paths.filter((one) => !one.includes('['))) {
        const steps = path.split('.').map((step) => (step === '*' ? 'any' : step));
        let holder = root;
        for (const step of steps.slice(0, -1)) {
            holder[step] ??= {};
            holder = holder[step] as Record<string, unknown>;
        }
        holder[steps.at(-1) ?? ''] = `${MARK}${path}`;
    }
    return root;
}

describe.each([
    ['masked', true],
    ['unmasked', false],
])('%s', (_name, shouldMask) => {
    test('no secret is in it, whichever record holds one, under whichever name', () => {
        const named = placeSecrets(SECRETS.FIELDS);
        const everywhere = Object.fromEntries(EVERY_KEY.map((key) => [key, {...named, inside: [named], json: JSON.stringify(named)}]));
        expect(JSON.stringify(maskKorundState(everywhere, shouldMask))).not.toContain(MARK);

        const sealed = Object.entries(SECRETS.SEALED_FIELDS).map(([key, paths]) => [
            key.endsWith('_') ? `${key}1` : key,
            Array.isArray(paths) ? placeSecrets(paths) : `${MARK}whole`,
        ]);
        expect(JSON.stringify(maskKorundState(Object.fromEntries(sealed), shouldMask))).not.toContain(MARK);
    });

    test('somebody is signed in, and nothing waits to be sent', () => {
        const state = maskKorundState(
            {
                ...entry(KORUNDKEYS.SESSION, {accountID: 7, email: 'ann@example.com', authToken: `${MARK}token`, loading: false}),
                [KORUNDKEYS.CREDENTIALS]: {login: 'ann@example.com'},
                [KORUNDKEYS.PERSISTED_REQUESTS]: [{command: 'AddComment'}],
                [`${COLLECTION.QUEUED_WRITE}1`]: {command: 'AddComment'},
                keyOfAnotherVersion: 'anything',
            },
            shouldMask,
        );
        expect(state).toEqual({session: {accountID: 7, email: expect.stringMatching(/^X+$/), authToken: expect.stringMatching(/^X+$/), loading: false}});
    });
});

test('masked: nothing is in it that people have written, what they are called or what they have', () => {
    const {POLICY_TAGS, PRIVATE_NOTES_DRAFT, REPORT, REPORT_ACTIONS, REPORT_ACTIONS_DRAFTS, REPORT_DRAFT_COMMENT, REPORT_NAME_VALUE_PAIRS, TRANSACTION} =
        COLLECTION;
    const text = (name: string) => `${MARK}${name}`;
    const comment = aComment(text('message'), {reportActionID: '12'});
    const state = {
        ...entry(KORUNDKEYS.PERSONAL_DETAILS_LIST, {[MAYA.accountID]: {...MAYA, displayName: text('name'), firstName: text('first'), avatar: text('face')}}),
        ...entry(KORUNDKEYS.PRIVATE_PERSONAL_DETAILS, {legalFirstName: text('legal'), addresses: [{street: text('street'), city: text('city')}]}),
        ...entry(KORUNDKEYS.NVP_RECENT_WAYPOINTS, [{address: text('home'), lat: 48.13712, lng: 11.57512}]),
        ...entry(KORUNDKEYS.RECENT_SEARCHES, {1: {query: text('search'), timestamp: '2026-01-01'}}),
        ...entry(memberKey(REPORT, '1'), anExpenseReport({reportName: text('title'), total: -1234567, lastMessageText: text('last')})),
        ...entry(memberKey(REPORT_ACTIONS, '1'), {12: comment, 13: aComment(`${text('code')}, write to ben@example.com`)}),
        ...entry(memberKey(REPORT_ACTIONS_DRAFTS, '1'), {12: {message: text('edit')}}),
        ...entry(memberKey(REPORT_DRAFT_COMMENT, '1'), text('draft')),
        ...entry(memberKey(PRIVATE_NOTES_DRAFT, '1'), text('note')),
        ...entry(memberKey(TRANSACTION, '9'), {
            ...anExpense(undefined, {spend: 7654321}),
            merchant: text('merchant'),
            comment: {comment: text('about')},
            tag: text('tag'),
        }),
        ...entry(
            memberKey(COLLECTION.POLICY, '1'),
            aWorkspace({name: text('company'), address: {addressStreet: text('office'), city: '', state: '', zipCode: '', country: 'US'}}),
        ),
        ...entry(memberKey(POLICY_TAGS, '1'), {
            Client: {name: 'Client', required: false, orderWeight: 0, tags: {[text('client')]: {name: text('client'), enabled: true}}},
        }),
        [memberKey(REPORT_NAME_VALUE_PAIRS, '1')]: {ledgerra_text_title: {type: 'formula', value: text('template')}},
        [KORUNDKEYS.BANK_ACCOUNT_LIST]: {1: {title: text('bank'), accountData: {addressName: text('holder'), additionalData: {owners: [text('owner')]}}}},
        [KORUNDKEYS.CARD_LIST]: {1: {cardID: 1, lastFourPAN: text('4242'), nameValuePairs: {cardTitle: text('card')}}},
        [memberKey(COLLECTION.SNAPSHOT, '1')]: {data: {[memberKey(REPORT_ACTIONS, '1')]: {12: comment}}},
    };
    const masked = maskKorundState(state, true);
    expect(JSON.stringify(masked)).not.toMatch(/marked-|1234567|7654321|48\.13712|ben@example/);

    // What happened can still be followed.
    expect(Object.keys(masked)).toEqual(Object.keys(state));
    expect(masked[memberKey(REPORT_ACTIONS, '1')]).toMatchObject({
        12: {reportActionID: '12', actionName: comment.actionName, created: comment.created, message: [{type: 'COMMENT', html: MASK_PLACEHOLDER}]},
    });
    expect(masked[memberKey(TRANSACTION, '9')]).toMatchObject({currency: 'USD', amount: expect.any(Number)});
    expect(maskKorundState(state, false)).toEqual({...state, [KORUNDKEYS.PRIVATE_PERSONAL_DETAILS]: {}});
});

test('one person has one address in the whole state, also as the name of a field and inside a text', () => {
    const {login} = BEN;
    const state = {account: {primaryLogin: login, errors: {1: `${login} and ${MAYA.login} are taken`}}, loginList: {[login]: {partnerUserID: login}}};
    const {account, loginList} = maskKorundState(state, true) as typeof state;
    const [address = ''] = Object.keys(loginList);
    expect(address).toMatch(/^[a-z.]+@[a-z]+\.\w+$/);
    expect(account.primaryLogin).toBe(address);
    expect(account.errors[1]).toMatch(new RegExp(`^${address} and (?!${MAYA.login})\\S+@\\S+ are taken$`));
    expect(maskKorundState(state, true)).not.toEqual({account, loginList});
});
