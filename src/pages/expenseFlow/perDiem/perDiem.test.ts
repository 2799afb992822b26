/*
 * Checks the reading of quantities, the sections of the destination list, and what a per diem
 * draft keeps or loses as workspace and destination change. The first two work on plain values.
 * The last one signs in, starts a real draft in the store and tells one continuous story, in which
 * each step builds on the draft that the step before has left.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {IntlStore} from '@/languages/IntlStore';
import {addSubrate, getDraftTransaction, initMoneyRequest} from '@/libs/actions/IOU';
import {translateLocal as translate} from '@/libs/text/Localize';
import {anExpenseChat, aWorkspace, signInWith} from '../../../../tests/builders';
import {getDestinationListSections} from './destinationSections';
import {enterWorkspace, saveDestination} from './perDiemDraft';
import {getQuantityErrorKey, readQuantity} from './quantity';

const {ACTION, OPTIMISTIC_TRANSACTION_ID: transactionID, REQUEST_TYPE} = CONST.IOU;

Korund.init({keys: KORUNDKEYS});
// The list test hands over the real translate function, so the English texts are loaded before
// anything runs.
beforeAll(() => IntlStore.load('en'));

// Each row holds a text and either the number read from it or the key of its error. "0.5" begins
// with the whole number 0 and "-1" with -1, so both are told to be greater than zero, while "x3"
// begins with no number and is invalid.
test.each([
    ['2', 2],
    ['3x', 3],
    ['３', 3],
    ['2.5', 'iou.error.invalidQuantity'],
    ['1,5 days', 'iou.error.invalidQuantity'],
    ['1½', 'iou.error.invalidQuantity'],
    ['1 000', 'iou.error.invalidQuantity'],
    ['', 'common.error.fieldRequired'],
    ['x3', 'iou.error.invalidQuantity'],
    ['0.5', 'iou.error.quantityGreaterThanZero'],
    ['-1', 'iou.error.quantityGreaterThanZero'],
])('the quantity "%s"', (text, outcome) => {
    // A valid text has no error key, so the number behind it is compared instead.
    expect(getQuantityErrorKey(text) ?? readQuantity(text)).toBe(outcome);
});

test('a long list of destinations begins with the chosen and the recent ones, and has each once', () => {
    // The places number exactly the limit, the smallest count that is split into sections. The
    // disabled one comes on top and must not show up anywhere.
    const places = Array.from({length: CONST.STANDARD_LIST_ITEM_LIMIT}, (_, index) => ({customUnitRateID: `${index}`, name: `Place ${index}`, enabled: true}));
    const destinations = [...places, {customUnitRateID: 'off', name: 'Place off', enabled: false}];
    const query = {
        destinations,
        selectedDestination: '3',
        recentlyUsedDestinations: ['5', 'gone', '3', '1'],
        translate,
        localeCompare: new Intl.Collator('en').compare,
    };
    const list = (searchValue: string) => getDestinationListSections({...query, searchValue}).map(({data}) => data.map(({keyForList}) => keyForList));

    const [chosen, recent, others] = list('');
    // Three places are missing from the last section: 3 is chosen, and 5 and 1 are recent. The ID
    // "gone" matches nothing, and 3 isn't repeated among the recent ones.
    expect([chosen, recent, others?.length]).toEqual([['3'], ['5', '1'], places.length - 3]);
    // A search drops the split and gives one section. For "off" that section is empty, because the
    // disabled place was filtered out before the search.
    expect([list('pla 7'), list('off')]).toEqual([[['7']], [[]]]);
});

test('lines stay with their destination and workspace, and go with another', async () => {
    const withUnit = (id: string) => ({
        ...aWorkspace({id, autoReporting: true}),
        customUnits: {[id]: {customUnitID: `unit${id}`, name: CONST.CUSTOM_UNITS.NAME_PER_DIEM_INTERNATIONAL, defaultCategory: `Trips ${id}`, rates: {}}},
    });
    const [first, second] = [withUnit('A'), withUnit('B')];
    // The chats get the IDs 70 for workspace A and 71 for B, and 71 is what the draft must point
    // to later.
    const chats = [first, second].map(({id}, index) => ({...anExpenseChat(), reportID: `7${index}`, policyID: id}));
    await signInWith({workspaces: [first, second], reports: chats});
    initMoneyRequest({reportID: '999', isFromGlobalCreate: true, newIouRequestType: REQUEST_TYPE.PER_DIEM});
    // A function, not a constant, so that every call reads the draft as it is now. The helpers
    // compare the new choice with the transaction they are handed, and an old copy would make them
    // decide wrongly.
    const step = () => ({action: ACTION.CREATE, transactionID, transaction: getDraftTransaction()});
    const choose = (keyForList: string) => saveDestination(step(), 'unitA', {keyForList, currency: 'EUR'});
    const addLine = () => addSubrate(getDraftTransaction(), 0, 2, 'day', 'Full day', 5000);
    const countLines = () => getDraftTransaction()?.comment?.customUnit?.subRates?.length;

    enterWorkspace(step(), first);
    choose('Lisbon');
    addLine();
    // Entering the same workspace and choosing the same destination again must write nothing, so
    // the line survives both.
    enterWorkspace(step(), first);
    choose('Lisbon');
    expect(countLines()).toBe(1);
    choose('Porto');
    expect(countLines()).toBe(0);

    // Choosing Porto has emptied the lines, so one is added again to give the change of workspace
    // something to clear.
    addLine();
    enterWorkspace(step(), second);
    expect(getDraftTransaction()).toMatchObject({
        reportID: '71',
        category: 'Trips B',
        participants: [{reportID: '71'}],
        comment: {customUnit: {customUnitID: 'unitB', subRates: []}},
    });
    expect(getDraftTransaction()?.comment?.customUnit?.customUnitRateID).toBeUndefined();

    // A default that can't be chosen any more is not given.
    await Korund.set(memberKey(KORUNDKEYS.COLLECTION.POLICY_CATEGORIES, 'A'), {'Trips A': {name: 'Trips A', enabled: false}});
    // The draft lies in B by now, so this entry really changes the workspace and the category is
    // worked out anew.
    enterWorkspace(step(), first);
    expect(getDraftTransaction()?.category).toBe('');
});
