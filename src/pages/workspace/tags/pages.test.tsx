/*
 * Drives the tag pages through testPages with tables of cases, grouped by the records they start
 * from. A case gives its title, the page, the steps on the screen, the requests expected and the
 * place it leads to, and may end with the stored data expected afterwards. aList and withTags
 * build the starting records, and read fetches the tags for that last comparison. The expected
 * data names just the part that matters to the case.
 */
import {screen} from '@testing-library/react';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {SCREENS} from '@/SCREENS';
import type {Policy, PolicyTag, PolicyTagLists} from '@/types';
import {aWorkspace, type Records, WORKSPACE_ID} from '../../../../tests/builders';
import {testPages} from '../../../../tests/pages/testPages';
import {aboveExpense} from '../coding/testing/aboveExpense';
import {
    EditTagPage,
    TagSettingsPage,
    WorkspaceCreateTagPage,
    WorkspaceEditTagsPage,
    WorkspaceTagsPage,
    WorkspaceTagsSettingsPage,
    WorkspaceViewTagsPage,
} from '.';

/**
 * Returns a record with a single list under its name, so that several can be spread into one
 * workspace. A tag is enabled and named after its key unless its fields say otherwise: Shop: {}
 * becomes name Shop and enabled true, while a key a with the name Portland keeps Portland.
 */
const aList = (name: string, orderWeight: number, required: boolean, tags: Record<string, Partial<PolicyTag>>) => ({
    [name]: {name, orderWeight, required, tags: Object.fromEntries(Object.entries(tags).map(([key, tag]) => [key, {name: key, enabled: true, ...tag}]))},
});

/**
 * Builds records and is not the page wrapper of the same name. The flag for several lists follows
 * from their number, so 1 gives false and 3 gives true. The fields are spread last and can
 * override everything set before them.
 */
const withTags =
    (tags: PolicyTagLists, fields: Partial<Policy> = {}) =>
    (): Records => ({
        workspaces: [aWorkspace({type: 'corporate', areTagsEnabled: true, requiresTag: true, hasMultipleTagLists: Object.keys(tags).length > 1, ...fields})],
        tags: {[WORKSPACE_ID]: tags},
    });
/**
 * A function, so that the store is read when it is called and not when the module loads.
 */
const read = () => Korund.get(memberKey(KORUNDKEYS.COLLECTION.POLICY_TAGS, WORKSPACE_ID));
const {SETTINGS_TAG_SETTINGS, SETTINGS_TAGS_EDIT, SETTINGS_TAGS_ROOT} = SCREENS.SETTINGS_TAGS;

/**
 * Shop is the only enabled tag of a required list, so deleting it is refused, while the other two
 * are off and may go together. The doubled backslash in the source is a single one in the name.
 * Fair also carries its former name, Market, for the cases that open it by that.
 */
const single = aList('Tag', 0, true, {Shop: {}, 'Two\\: weddings': {enabled: false}, Fair: {enabled: false, previousTagName: 'Market'}});
/**
 * The tag is named in its stored form, with the order weight as a string, as a route has it. The
 * backTo alone does not make a page return to the expense: without aboveExpense the list's name
 * page goes back to the settings.
 */
const firstTag = {orderWeight: '0', tagName: 'Two\\: weddings', backTo: '/create/1'};

// The input "a: b " loses its last space and gains a backslash before the colon; the JSON in the
// request then doubles that backslash, while the stored key has one. The names refused for a new
// tag are an existing one as it is shown, "0" and a blank, and none of them sends a request.
testPages({records: withTags(single), read, params: firstTag}, [
    ['one list: a tag opens by its stored name', WorkspaceTagsPage, ['button Two: weddings'], [], /tag\/0\/Two%5C%3A%20weddings$/],
    ['the last one that can be chosen stays on', WorkspaceTagsPage, ['tick Shop', 'button 1 selected', 'menuitem Delete tag', 'button Got it'], [], '', single],
    [
        'both are deleted after a question',
        WorkspaceTagsPage,
        ['tick Fair', 'tick Two: weddings', 'button 2 selected', 'menuitem Delete tags', 'button Delete'],
        ['DeletePolicyTags'],
        '',
        {Tag: {tags: {Fair: {pendingAction: 'delete'}}}},
    ],
    [
        'a new tag is kept with its colon escaped',
        WorkspaceCreateTagPage,
        ['textbox Name = a: b ', 'button Save'],
        [['CreatePolicyTag', {tags: '[{"name":"a\\\\: b"}]'}]],
        /^back to .*tags$/,
        {Tag: {tags: {'a\\: b': {enabled: true}}}},
    ],
    ...['Two: weddings', '0', ' '].map(
        (name) => [`no tag is called "${name}"`, WorkspaceCreateTagPage, [`textbox Name = ${name}`, 'button Save'], [], ''] as const,
    ),
    ['an unchanged name is not sent', EditTagPage, ['button Save'], [], /^back to .*tag\/0\/Two/],
    [
        'a new name',
        EditTagPage,
        ['textbox Name = Weddings', 'button Save'],
        [['RenamePolicyTag', {oldName: 'Two\\: weddings', newName: 'Weddings', tagListIndex: 0}]],
        /^back to .*tag\/0\/Two/,
        {Tag: {tags: {Weddings: {previousTagName: 'Two\\: weddings'}}}},
    ],
    ['the name of the only list opens from the settings', WorkspaceTagsSettingsPage, ['button Custom tag name Tag'], [], /tags\/0\/edit$/],
    [
        'a new name of the list',
        WorkspaceEditTagsPage,
        ['textbox Custom tag name = Project', 'button Save'],
        [['RenamePolicyTagList', {oldName: 'Tag', newName: 'Project'}]],
        /^back to .*tags\/settings$/,
        {Project: {tags: {Shop: {}}}},
    ],
    ['no tag is asked for', WorkspaceTagsSettingsPage, ['switch Members must tag all expenses'], [['SetPolicyRequiresTag', {requiresTag: false}]], ''],
    ['billable expenses are no longer told apart', WorkspaceTagsSettingsPage, ['switch Track billable expenses'], ['DisablePolicyBillableMode'], ''],
    [
        'above an expense, a tag opens there',
        aboveExpense(WorkspaceTagsPage, SETTINGS_TAGS_ROOT),
        ['button Shop'],
        [],
        /^settings\/.*Shop\?backTo=%2Fcreate%2F1$/,
    ],
    [
        'and so does its name',
        aboveExpense(TagSettingsPage, SETTINGS_TAG_SETTINGS),
        ['button Name Two: weddings'],
        [],
        /^settings\/.*edit\?backTo=%2Fcreate%2F1$/,
    ],
    ['the name of the list leads back to the expense', aboveExpense(WorkspaceEditTagsPage, SETTINGS_TAGS_EDIT), ['button Save'], [], /^back to \/create\/1$/],
]);

// Opens Fair by its former name, as a route would that was made before the renaming. The change
// must land on Fair, and after a further renaming the way back carries Fair and no longer Market.
testPages({records: withTags(single), read, params: {...firstTag, tagName: 'Market'}}, [
    ['a tag is found under its new name', TagSettingsPage, ['switch Enable tag'], ['SetPolicyTagsEnabled'], '', {Tag: {tags: {Fair: {enabled: true}}}}],
    ['and again once it has the next one', EditTagPage, ['textbox Name = Fete', 'button Save'], ['RenamePolicyTag'], /^back to .*tag\/0\/Fair$/],
]);

/**
 * The order in the record differs from the order weights: Phase comes first but has weight 2, so
 * its request must say tagListIndex 2 and not 0. Phase is also required although its only tag is
 * off, which is the state the first case expects to be put right.
 */
const independent = {
    ...aList('Phase', 2, true, {Shell: {enabled: false}}),
    ...aList('Site', 0, true, {Harbour: {}, School: {}}),
    ...aList('Trade', 1, false, {Carpentry: {}, Masonry: {}}),
};

// Order weight 1 opens Trade. It is not required, so both of its enabled tags can go off in one
// request without a notice. A list cannot take the name of another, here Site, nor "0" or a blank.
testPages({records: withTags(independent), read, params: {orderWeight: '1'}}, [
    [
        'several lists: one without a tag to choose is put right once, and another opens',
        WorkspaceTagsPage,
        ['button Trade'],
        [['SetPolicyTagsRequired', {tagListIndex: 2, requireTagList: false}]],
        /tag-list\/1$/,
        {Phase: {required: false}},
    ],
    [
        'the tags of a lower list are switched off together, and never deleted',
        WorkspaceViewTagsPage,
        ['checkbox Select all', 'button 2 selected', 'menuitem Disable tags'],
        [['SetPolicyTagsEnabled', {tagListIndex: 1}]],
        '',
        {Trade: {tags: {Carpentry: {enabled: false}, Masonry: {enabled: false}}}},
    ],
    [
        'a list becomes required',
        WorkspaceViewTagsPage,
        ['switch Members must choose from this list'],
        [['SetPolicyTagsRequired', {tagListIndex: 1, requireTagList: true}]],
        '',
        {Trade: {required: true}},
    ],
    ['its name leads back to it', WorkspaceEditTagsPage, ['button Save'], [], /^back to .*tag-list\/1$/],
    ...['Site', '0', ' '].map(
        (name) => [`no list is called "${name}"`, WorkspaceEditTagsPage, [`textbox Custom tag name = ${name}`, 'button Save'], [], ''] as const,
    ),
]);

/**
 * Fair has an externalID and Shop has none, so exactly one row may say where it was imported from.
 */
const OWN_AND_IMPORTED = {...aList('Tag', 0, false, {Shop: {}, Fair: {externalID: 'Fair'}})};
const connections = {xero: {config: {}}};
// Since the list also holds a tag of the workspace's own, it does not count as imported and Add
// tag is still offered. Fair itself shows no field for its name.
testPages({records: withTags(OWN_AND_IMPORTED, {connections}), read, params: {orderWeight: '0', tagName: 'Fair'}}, [
    [
        'imported tags are told from the workspace’s own, which can be added to',
        WorkspaceTagsPage,
        [() => expect(screen.getAllByText('Imported from Xero')).toHaveLength(1), 'button Add tag'],
        [],
        /tag\/new$|tags\/new$/,
    ],
    ['an imported one keeps its name', EditTagPage, [() => expect(screen.queryByRole('textbox', {name: 'Name'})).toBeNull()], [], ''],
]);
// The only tag here is imported, and with it the list, so the page for a new tag must show no name
// field even when it is opened directly.
testPages({records: withTags(aList('Classes', 0, false, {Retail: {externalID: 'Retail'}}), {connections})}, [
    ['nobody adds to an imported list', WorkspaceCreateTagPage, [() => expect(screen.queryByRole('textbox', {name: 'Name'})).toBeNull()], [], ''],
]);

// Tags may have been chosen before there was a list for them.
testPages({records: withTags({}), read}, [
    ['a workspace without a list offers to add to it', WorkspaceTagsPage, ['button Add tag'], [], /tag\/new$|tags\/new$/],
    [
        'and gets one with its first tag',
        WorkspaceCreateTagPage,
        ['textbox Name = Shop', 'button Save'],
        [['CreatePolicyTag', {tags: '[{"name":"Shop"}]'}]],
        /^back to /,
        {Tag: {name: 'Tag', orderWeight: 0, tags: {Shop: {enabled: true}}}},
    ],
]);

/**
 * Both cities are called Portland and differ only in the parent their filter matches, so the
 * record needs the separate keys a and b. This is the case in which a name alone cannot identify a
 * row.
 */
const dependent = {
    ...aList('Region', 0, false, {East: {}, West: {}}),
    ...aList('City', 1, false, {
        a: {name: 'Portland', rules: {parentTagsFilter: '^East$'}},
        b: {name: 'Portland', rules: {parentTagsFilter: '^West$'}},
    }),
};

// Order weight 1 is City. Its tags can only be looked at, but the row for the list's name must
// still lead to the page that changes it.
testPages({records: withTags(dependent), read, params: {orderWeight: '1'}}, [
    ['dependent lists only open', WorkspaceTagsPage, ['option City'], [], /tag-list\/1$/],
    ['their name can still be changed', WorkspaceViewTagsPage, ['button Custom tag name City'], [], /tags\/1\/edit$/],
]);

/**
 * Reads the policy instead of the tags. A missing error becomes null, so a field that was removed
 * and one that was set to null compare alike.
 */
const readErrors = () => ({errors: Korund.get(memberKey(KORUNDKEYS.COLLECTION.POLICY, WORKSPACE_ID))?.errorFields?.tags ?? null});

// The error lies on the policy and not on a tag, and the page shows it above the table's content.
// Closing it clears the stored field and must send no request.
testPages({records: withTags(single, {errorFields: {tags: {1: 'Refused'}}}), read: readErrors}, [
    ['tags that were not cleared for an import say so until that is closed', WorkspaceTagsPage, ['button Dismiss'], [], '', {errors: null}],
]);
