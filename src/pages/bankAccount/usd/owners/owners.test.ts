/*
 * Checks the owners step without rendering anything: states go into the pure functions of the flow
 * and the draft, and the returned states are compared. The first half covers moves forward, moves
 * back, confirming and removing. The second half covers how details are keyed in the draft, where
 * the step resumes and which key a new owner gets. States come from a builder that takes a sub
 * step and the fields that matter to the case.
 */
import {CONST} from '@/CONST';
import type {ACHData} from '@/types';
import {anOwnersState as at} from '../../../../../tests/builders';
import {findOwnerKey, getOwnerInputID, type OwnersMove, type OwnersState, reviewOwner} from '../../owners/ownersState';
import {answerOwnerQuestion, confirmOwner, goBackInOwners, listOwnerKeys, removeOwner} from './ownersFlow';
import {buildForgottenOwner, createOwnerKey, getInitialOwnersState, getValuesForBeneficialOwner} from './ownerValues';

const {IS_USER_UBO, IS_ANYONE_ELSE_UBO, UBO_DETAILS_FORM, ARE_THERE_MORE_UBOS, UBOS_LIST} = CONST.BANK_ACCOUNT.BENEFICIAL_OWNER_INFO_STEP.SUBSTEP;

/**
 * An end such as 'submit' or 'leave' wins over the sub step, since the state may still carry the
 * old one.
 */
const describeMove = ({state, end}: OwnersMove) => end ?? state.subStep;
const owner = {isUserOwner: true};
/**
 * The two sizes at the limit of four: three others fill it together with the user, four others
 * fill it alone.
 */
const [three, four] = [
    ['1', '2', '3'],
    ['1', '2', '3', '4'],
];

// Each row gives the state, the answer, the expected sub step or end, and the fields to compare.
// In the second row a yes makes the user an owner too, so keys 1 to 4 are cut to 1 to 3; in the
// third a no leaves all four in place.
test.each<[string, OwnersState, boolean, number | string, Partial<OwnersState>]>([
    ['the person is an owner', at(IS_USER_UBO), true, IS_ANYONE_ELSE_UBO, owner],
    ['a fifth owner is one too many', at(IS_USER_UBO, {ownerKeys: four}), true, IS_ANYONE_ELSE_UBO, {ownerKeys: three}],
    ['four others are enough', at(IS_USER_UBO, {ownerKeys: four}), false, IS_ANYONE_ELSE_UBO, {ownerKeys: four}],
    ['there is another', at(IS_ANYONE_ELSE_UBO), true, UBO_DETAILS_FORM, {ownerBeingModifiedID: 'new', isAnyoneElseOwner: true}],
    ['there are others, all named', at(IS_ANYONE_ELSE_UBO, {...owner, ownerKeys: three}), true, UBOS_LIST, {ownerKeys: three}],
    ['nobody owns so much', at(IS_ANYONE_ELSE_UBO), false, 'submit', {isUserOwner: false}],
    ['nobody else', at(IS_ANYONE_ELSE_UBO, owner), false, UBOS_LIST, {isAnyoneElseOwner: false}],
    ['and another', at(ARE_THERE_MORE_UBOS, {ownerKeys: ['1']}), true, UBO_DETAILS_FORM, {ownerBeingModifiedID: 'new'}],
    ['no more', at(ARE_THERE_MORE_UBOS, {ownerKeys: ['1']}), false, UBOS_LIST, {ownerKeys: ['1']}],
])('%s', (_name, state, isYes, next, others) => {
    const move = answerOwnerQuestion(state, isYes, 'new');
    expect(describeMove(move)).toBe(next);
    expect(move.state).toMatchObject(others);
});

test('whoever says that there is nobody else names nobody else', () => {
    // The keys stay in the state after the no; it is listOwnerKeys that holds them back, so a
    // later yes can still find them.
    const {state} = answerOwnerQuestion(at(IS_ANYONE_ELSE_UBO, {ownerKeys: three, isAnyoneElseOwner: true}), false, 'new');
    expect(listOwnerKeys(state)).toEqual([]);
});

const named = {ownerKeys: ['1'], isAnyoneElseOwner: true};

// Going back depends on more than the order of the sub steps. From the list, the question about
// more owners is skipped when it makes no sense: in the full list three others and the user
// already make four. From the details, it matters whether the owner is under review and whether
// another owner has been named.
test.each<[string, OwnersState, number | string]>([
    ['the first question', at(IS_USER_UBO), 'leave'],
    ['the second', at(IS_ANYONE_ELSE_UBO), IS_USER_UBO],
    ['the first owner', at(UBO_DETAILS_FORM, {ownerBeingModifiedID: '1', isAnyoneElseOwner: true}), IS_ANYONE_ELSE_UBO],
    ['another owner', at(UBO_DETAILS_FORM, {...named, ownerBeingModifiedID: '2'}), ARE_THERE_MORE_UBOS],
    ['an owner of the list', at(UBO_DETAILS_FORM, {...named, ownerBeingModifiedID: '1', isReview: true}), UBOS_LIST],
    ['whether there are more', at(ARE_THERE_MORE_UBOS, {...named, ownerBeingModifiedID: '1'}), UBO_DETAILS_FORM],
    ['the list', at(UBOS_LIST, named), ARE_THERE_MORE_UBOS],
    ['the full list', at(UBOS_LIST, {...owner, ownerKeys: three, isAnyoneElseOwner: true}), IS_ANYONE_ELSE_UBO],
    ['the list of one', at(UBOS_LIST, owner), IS_ANYONE_ELSE_UBO],
])('back from %s', (_name, state, previous) => {
    expect(describeMove(goBackInOwners(state))).toBe(previous);
});

// Owner 1 is confirmed twice, the second time from a review, and must still be listed once. A
// review leads back to the list although there is room for more, whereas a first confirmation asks
// about others.
test('an owner whose details are complete joins the list once, and leaves it', () => {
    const first = confirmOwner(at(UBO_DETAILS_FORM, {ownerBeingModifiedID: '1', isAnyoneElseOwner: true}));
    expect(first).toMatchObject({subStep: ARE_THERE_MORE_UBOS, ownerKeys: ['1']});
    const reviewed = confirmOwner(reviewOwner({...first, subStep: UBOS_LIST}, '1'));
    expect(reviewed).toMatchObject({subStep: UBOS_LIST, ownerKeys: ['1']});
    // Keys 1 and 2, the new 3 and the user make four, so the question about more owners is
    // skipped.
    expect(confirmOwner(at(UBO_DETAILS_FORM, {...owner, ownerKeys: ['1', '2'], ownerBeingModifiedID: '3'})).subStep).toBe(UBOS_LIST);
    // Removing the last of the others leaves no list to show and reopens the question about them.
    expect(removeOwner(reviewed, '1')).toMatchObject({subStep: IS_ANYONE_ELSE_UBO, ownerKeys: []});
});

const details = {firstName: 'Ben', lastName: 'Osei', dob: '1980-05-05', ssnLast4: '1234', street: '1 Elm Street', city: 'Salem', state: 'OR', zipCode: '97301'};
/**
 * Builds a draft as the form would hold it; passing only some values makes an owner who is begun
 * but not complete.
 */
const draftOf = (ownerKey: string, values: Partial<typeof details> = details) =>
    Object.fromEntries(Object.entries(values).map(([field, value]) => [getOwnerInputID(ownerKey, field as keyof typeof details), value]));

test('details of owners are found by their keys, and forgotten by them', () => {
    expect(getOwnerInputID('7', 'ssnLast4')).toBe('beneficialOwner_7_ssnLast4');
    expect(findOwnerKey('beneficialOwner_7_ssnLast4')).toBe('7');
    expect(getValuesForBeneficialOwner('7', draftOf('7'))).toEqual(details);
    expect(getValuesForBeneficialOwner('8', undefined).dob).toBe('');
    // The arrays are compared in order, so this also holds OWNER_FIELDS to the order of the
    // details above.
    expect(Object.keys(buildForgottenOwner('7'))).toEqual(Object.keys(draftOf('7')));
});

// Each row gives the draft, the account data and the expected state. Owner 2 has only a first
// name, so the step opens their details while owner 1 is already listed. In the last row the names
// in the account data do not count as drafted owners, so the question about others is asked.
test.each<[string, object, ACHData | undefined, Partial<OwnersState>]>([
    ['nothing', {}, undefined, {subStep: IS_USER_UBO}],
    ['one answer', {ownsMoreThan25Percent: false}, undefined, {subStep: IS_ANYONE_ELSE_UBO}],
    [
        'an owner begun',
        {ownsMoreThan25Percent: true, anyIndividualOwn25PercentOrMore: true, ...draftOf('1'), ...draftOf('2', {firstName: 'Cyd'})},
        undefined,
        {subStep: UBO_DETAILS_FORM, ownerKeys: ['1'], ownerBeingModifiedID: '2'},
    ],
    [
        'more owners than there can be',
        {ownsMoreThan25Percent: true, anyIndividualOwn25PercentOrMore: true, ...Object.assign({}, ...four.map((key) => draftOf(key)))},
        undefined,
        {subStep: UBOS_LIST, ownerKeys: three},
    ],
    ['only the person', {anyIndividualOwn25PercentOrMore: false}, {ownsMoreThan25Percent: true}, {subStep: UBOS_LIST}],
    ['others whom only another device knew', {}, {ownsMoreThan25Percent: false, beneficialOwners: ['Ben Osei']}, {subStep: IS_ANYONE_ELSE_UBO}],
])('with %s the step goes on at the right place', (_name, draft, achData, state) => {
    expect(getInitialOwnersState(draft, achData)).toMatchObject(state);
});

test('an owner who was begun and left is gone on with', () => {
    expect(createOwnerKey({}, [])).toBe('1');
    // Key 3 is complete and in use, so counting goes on at 4. In the next case owner 2 has only a
    // first name and is not in use, so that key is handed out again.
    expect(createOwnerKey(draftOf('3'), ['3'])).toBe('4');
    expect(createOwnerKey({...draftOf('1'), ...draftOf('2', {firstName: 'Cyd'})}, ['1'])).toBe('2');
});
