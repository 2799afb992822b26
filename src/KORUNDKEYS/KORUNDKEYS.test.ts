/*
 * Checks the texts of the store's keys and the lists that the rule functions return for them. The
 * keys are flattened into shared lists once, when the module loads, and the first suite compares
 * those texts with one another. The second suite asks the rule functions which keys carry a rule
 * and compares the answer with named keys. No test changes the lists, so the tests can run in any
 * order. A new key joins the general checks by itself, whereas the pinned texts and rule lists are
 * written out by hand.
 */
import {getCollectionsWithRule, getKeysWithRule, KORUNDKEYS} from '.';

/**
 * The rest pattern takes whatever is not one of the three groups. A further nested group would
 * land in `PLAIN` as an object and no longer fit the `string[]` below, so it has to be named here
 * too.
 */
const {COLLECTION, DERIVED, FORMS, ...PLAIN} = KORUNDKEYS;
const prefixes: string[] = Object.values(COLLECTION);
const singleKeys: string[] = [...Object.values(PLAIN), ...Object.values(DERIVED), ...Object.values(FORMS)];
const allKeys = [...prefixes, ...singleKeys];

describe('texts of the keys', () => {
    test('each stands once', () => {
        // `indexOf` gives the first place of a text, so a copy at 5 of a text first seen at 2 is
        // kept, as 2 differs from 5. Comparing with an empty list makes a failure print the
        // repeated keys.
        expect(allKeys.filter((key, index) => allKeys.indexOf(key) !== index)).toEqual([]);
    });

    test('only collections end with "_"', () => {
        expect(prefixes.filter((prefix) => !prefix.endsWith('_'))).toEqual([]);
        expect(singleKeys.filter((key) => key.endsWith('_'))).toEqual([]);
    });

    test('no key holds the prefix of a collection, so that the kind of a record can be read from its key', () => {
        // The match may lie anywhere in the key, not just at its start: a key `my_cards_` would
        // clash with `cards_`. A prefix is left out against itself, since a text includes itself.
        const clashes = prefixes.flatMap((prefix) => allKeys.filter((key) => key !== prefix && key.includes(prefix)).map((key) => `${key} holds ${prefix}`));
        expect(clashes).toEqual([]);
    });

    test('no key begins with one that is looked for by its beginning', () => {
        const looked = [PLAIN.ACTIVE_CLIENTS, PLAIN.FREQUENTLY_USED_EMOJIS, PLAIN.NETWORK, PLAIN.CREDENTIALS, PLAIN.PREFERRED_THEME];
        // Prefixes of collections are searched as well as single keys. An exact copy of a
        // looked-for key is skipped here and left to the test for repeated keys.
        expect(looked.flatMap((start) => allKeys.filter((key) => key !== start && key.startsWith(start)))).toEqual([]);
    });

    test('IDs stand after the only "_" where they are cut off there', () => {
        // The first "_" must also be the last character: in `reportActions_` it is at 13 and the
        // length is 14. Cutting at the first "_" then leaves the whole ID, even if the ID has one
        // of its own.
        expect([COLLECTION.REPORT_ACTIONS, COLLECTION.TRANSACTION_VIOLATIONS].map((prefix) => prefix.indexOf('_') === prefix.length - 1)).toEqual([true, true]);
    });

    test('the draft of a form is the form with "Draft"', () => {
        // The wider type lets names put together at run time be used as an index.
        const forms: Readonly<Record<string, string>> = FORMS;
        const names = Object.keys(forms).filter((name) => !name.endsWith('_DRAFT'));
        // Catches a draft whose form is missing, which the next check cannot see because it starts
        // from the forms. Three forms need six entries.
        expect(Object.keys(forms)).toHaveLength(names.length * 2);
        // A form without a draft fails too, because the lookup then gives `undefined`.
        expect(names.filter((name) => forms[`${name}_DRAFT`] !== `${forms[name]}Draft`)).toEqual([]);
    });

    test.each([
        // Servers, stored data and other programs know these.
        [COLLECTION.POLICY, 'policy_'],
        [COLLECTION.REPORT_ACTIONS, 'reportActions_'],
        [COLLECTION.WORKSPACE_CARDS_LIST, 'cards_'],
        [PLAIN.NVP_REPORT_LAYOUT_GROUP_BY, 'ledgerra_groupByOption'],
        [PLAIN.NVP_TRY_NUVO, 'nvp_tryNuvo'],
        [PLAIN.PERSONAL_DETAILS_LIST, 'personalDetailsList'],
    ])('%s never changes', (key, text) => {
        expect(key).toBe(text);
    });
});

describe('rules of the keys', () => {
    test('nobody is signed in after a sign-out, and everybody still is after a reset', () => {
        const secrets: string[] = [PLAIN.SESSION, PLAIN.CREDENTIALS, PLAIN.STASHED_SESSION, PLAIN.STASHED_CREDENTIALS, PLAIN.PERSISTED_REQUESTS];
        // Only the overlap with the secrets has to be empty, so other keys may be kept at sign-out
        // without touching this test.
        expect(getKeysWithRule('keptAtSignOut').filter((key) => secrets.includes(key))).toEqual([]);
        // `arrayContaining` asks for these keys in any order and allows others beside them.
        expect(getKeysWithRule('keptAtReset')).toEqual(expect.arrayContaining([PLAIN.SESSION, PLAIN.PRESERVED_USER_SESSION, PLAIN.NETWORK]));
        expect(getKeysWithRule('keptAtReset')).not.toContain(PLAIN.IS_USING_IMPORTED_STATE);
    });

    test('an account that is acted for does not get the credentials of the one before', () => {
        expect(getKeysWithRule('keptAtDelegateSwitch')).not.toContain(PLAIN.CREDENTIALS);
    });

    test('the longest lists leave memory first', () => {
        // The whole array is compared, order included, so giving another collection this rule or
        // moving one fails until this list is changed to match.
        expect(getCollectionsWithRule('evictable')).toEqual([
            COLLECTION.REPORT_ACTIONS,
            COLLECTION.SNAPSHOT,
            COLLECTION.REPORT_ACTIONS_DRAFTS,
            COLLECTION.REPORT_ACTIONS_PAGES,
            COLLECTION.REPORT_ACTIONS_REACTIONS,
        ]);
    });
});
