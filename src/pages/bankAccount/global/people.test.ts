/*
 * Checks the logic behind the questions about a company's owners and its signer, without rendering
 * a page. The owners' part walks states through answers, steps back, confirmation and removal,
 * then reads drafts to see where a person goes on. The signer's part does the same with emails and
 * names. Both also check which papers are asked for and what is handed to the provider. The
 * builders below feed the tables, so a change to the sample owner moves many expected results at
 * once.
 */
import {CONST} from '@/CONST';
import type {ACHData} from '@/types';
import {anOwnersState as at} from '../../../../tests/builders';
import {getOwnerInputID, type OwnersMove, type OwnersState, reviewOwner} from '../owners/ownersState';
import {answerOwnerQuestion, confirmOwner, goBackInOwners, removeOwner} from './owners/ownersFlow';
import {
    createOwnerKey,
    findPercentageError,
    getInitialOwnerQuestion,
    getInitialOwnersState,
    getNeededDocumentsStatusForBeneficialOwner,
    getOwnerDetailsAndOwnerFilesForBeneficialOwners,
    hasRoomForOwner,
    type OwnerField,
    readPercentage,
} from './owners/ownerValues';
import {getInitialSubStepForSignerInfoStep, getSubStepAfterSaving, getWayBackInSigner} from './signer/signerFlow';
import {
    getNeededDocumentsStatusForSignerInfo,
    getSignerDetailsAndSignerFilesForSignerInfo,
    getValuesForSignerInfo,
    isKnownOwner,
    proposeSignerPapers,
} from './signer/signerValues';

/**
 * The key under which the user's own entry as an owner is kept; other owners have numbers as keys.
 */
const {CURRENT_USER_KEY: ME} = CONST.NON_USD_BANK_ACCOUNT;
const {
    IS_USER_BENEFICIAL_OWNER: IS_USER,
    IS_ANYONE_ELSE_BENEFICIAL_OWNER: IS_ANYONE_ELSE,
    BENEFICIAL_OWNER_DETAILS_FORM: DETAILS,
    ARE_THERE_MORE_BENEFICIAL_OWNERS: ARE_THERE_MORE,
    BENEFICIAL_OWNERS_LIST: LIST,
} = CONST.NON_USD_BANK_ACCOUNT.BENEFICIAL_OWNER_INFO_STEP.SUBSTEP;

/**
 * Counts keys in place of adding up percentages, so that the flow can be tested without drafts:
 * three owners leave room, four don't.
 */
const hasRoom = (ownerKeys: readonly string[]) => ownerKeys.length < 4;
/**
 * A move either ends the flow, with 'submit' or 'leave', or leads to another question. One
 * expected value in a row can therefore stand for both.
 */
const describeMove = ({state, end}: OwnersMove) => end ?? state.subStep;
const me = {isUserOwner: true, ownerKeys: [ME]};
const four = ['1', '2', '3', '4'];

// Each row gives the state, the answer, the expected next step and the part of the new state that
// matters. With four others named, a yes from the user drops '4' to make room, while a yes about
// others goes straight to the list. A no takes out the owners it rules out: the user's key in the
// third row, the others in the sixth and seventh.
test.each<[string, OwnersState, boolean, number | string, Partial<OwnersState>]>([
    ['the person is an owner', at(IS_USER), true, DETAILS, {ownerBeingModifiedID: ME, isUserOwner: true}],
    ['a fifth owner is one too many', at(IS_USER, {ownerKeys: four}), true, DETAILS, {ownerKeys: ['1', '2', '3']}],
    ['the person is none any more', at(IS_USER, {...me, ownerKeys: [ME, '1']}), false, IS_ANYONE_ELSE, {ownerKeys: ['1'], isUserOwner: false}],
    ['there is another', at(IS_ANYONE_ELSE, me), true, DETAILS, {ownerBeingModifiedID: 'new', isAnyoneElseOwner: true}],
    ['there are others, all named', at(IS_ANYONE_ELSE, {ownerKeys: four}), true, LIST, {ownerKeys: four}],
    ['only the person', at(IS_ANYONE_ELSE, {...me, ownerKeys: [ME, '1']}), false, LIST, {ownerKeys: [ME]}],
    ['nobody owns so much', at(IS_ANYONE_ELSE, {ownerKeys: ['1']}), false, 'submit', {ownerKeys: []}],
    ['and another', at(ARE_THERE_MORE, {ownerKeys: ['1']}), true, DETAILS, {ownerBeingModifiedID: 'new'}],
    ['no more', at(ARE_THERE_MORE, {ownerKeys: ['1']}), false, LIST, {ownerKeys: ['1']}],
])('owners: %s', (_name, state, isYes, next, others) => {
    // 'new' is the key offered for a further owner. It shows up as `ownerBeingModifiedID` where a
    // yes opens the details of somebody else; the user's own details open under ME instead.
    const move = answerOwnerQuestion(state, isYes, 'new', hasRoom);
    expect(describeMove(move)).toBe(next);
    expect(move.state).toMatchObject(others);
});

// The way back from the details depends on whose they are. With the user already listed, '1' is
// the first of the others and leads to the question whether there are any; with '1' listed, '2'
// leads to the question about more. A review returns to the list. A full list goes back to the
// details, since nobody was asked for more once four were named.
test.each<[string, OwnersState, number | string]>([
    ['the first question', at(IS_USER), 'leave'],
    ['the second', at(IS_ANYONE_ELSE), IS_USER],
    ['what the person owns', at(DETAILS, {...me, ownerBeingModifiedID: ME}), IS_USER],
    ['the first of the others', at(DETAILS, {...me, ownerBeingModifiedID: '1'}), IS_ANYONE_ELSE],
    ['another', at(DETAILS, {ownerKeys: ['1'], ownerBeingModifiedID: '2'}), ARE_THERE_MORE],
    ['an owner of the list', at(DETAILS, {ownerKeys: ['1'], ownerBeingModifiedID: '1', isReview: true}), LIST],
    ['whether there are more', at(ARE_THERE_MORE, {ownerKeys: ['1']}), DETAILS],
    ['the list', at(LIST, {ownerKeys: ['1'], isAnyoneElseOwner: true}), ARE_THERE_MORE],
    ['the list of one', at(LIST, me), IS_ANYONE_ELSE],
    ['the full list', at(LIST, {ownerKeys: four, isAnyoneElseOwner: true}), DETAILS],
])('back from %s', (_name, state, previous) => {
    expect(describeMove(goBackInOwners(state, hasRoom))).toBe(previous);
});

test('an owner whose details are complete joins the list once, and leaves it', () => {
    // Confirming adds the key to the list and picks the next question: after the user come the
    // others.
    const first = confirmOwner(at(DETAILS, {isUserOwner: true, ownerBeingModifiedID: ME}), hasRoom);
    expect(first).toMatchObject({subStep: IS_ANYONE_ELSE, ownerKeys: [ME]});
    expect(confirmOwner({...first, ownerBeingModifiedID: '1'}, hasRoom)).toMatchObject({subStep: ARE_THERE_MORE, ownerKeys: [ME, '1']});
    // Without room the question about more owners is skipped, because a yes to it could not be
    // followed.
    expect(confirmOwner({...first, ownerBeingModifiedID: '1'}, () => false).subStep).toBe(LIST);
    // A reviewed owner is in the list already, so the key must not be added a second time, and the
    // way leads back to the list.
    const reviewed = confirmOwner(reviewOwner(first, ME), hasRoom);
    expect(reviewed).toMatchObject({subStep: LIST, ownerKeys: [ME]});
    // Removing the last owner empties the list and starts again at the first question. As it was
    // the user, that answer is taken back too.
    expect(removeOwner(reviewed, ME)).toMatchObject({subStep: IS_USER, ownerKeys: [], isUserOwner: false});
});

const file = (name: string) => ({name, uri: `blob:${name}`});
/**
 * A complete owner for an account in euros in Germany. The percentage is typed with a comma and a
 * sign to exercise its reading, and `proofOfOwnership` has two files to show that one is sent.
 */
const details = {
    firstName: 'Ben',
    lastName: 'Osei',
    nationality: 'DE',
    ownershipPercentage: '33,3 %',
    dob: '1980-05-05',
    street: '1 Elm Street',
    city: 'Hull',
    zipCode: 'HU1',
    country: 'GB',
    proofOfOwnership: [file('shares'), file('other')],
    addressProof: [file('bill')],
};
/**
 * The values given replace the sample owner and aren't merged into it: draftOf('2',
 * {ownershipPercentage: '50'}) holds a single field. Spread `details` first to change one field of
 * a complete owner.
 */
const draftOf = (ownerKey: string, values: object = details) =>
    Object.fromEntries(Object.entries(values).map(([field, value]) => [getOwnerInputID(ownerKey, field as OwnerField), value]));
const inEuros = {currency: 'EUR', country: 'DE'};

// Text that is no number has to give NaN. `toBe` compares with Object.is, so NaN matches itself
// here.
test.each([
    ['33,3 %', 33.3],
    ['25', 25],
    ['66.6%', 66.6],
    ['a third', Number.NaN],
])('"%s" is %d per cent', (text, percentage) => {
    expect(readPercentage(text)).toBe(percentage);
});

test('together nobody owns more than there is', () => {
    // Owner 1 holds 33.3 and owner 2 holds 50.
    const draft = {...draftOf('1'), ...draftOf('2', {ownershipPercentage: '50'})};
    // 24 is too little and 101 more than the whole. The rest is added to the owners named in the
    // second argument, here owner 1 alone: 66.7 + 33.3 is exactly 100 and passes. Owner 2's 50 is
    // in the draft but isn't counted, or 60 would fail as well.
    expect(['24', '101', '60', '66.7'].map((text) => findPercentageError(text, ['1'], draft))).toEqual(['percentage', 'percentage', undefined, undefined]);
    // 66.8 + 33.3 is 100.1, just over the whole.
    expect(findPercentageError('66.8', ['1'], draft)).toBe('tooMuchTogether');
    // Owner 1 leaves 66.7, enough for another. Both together hold 83.3 and leave 16.7, which is
    // below the 24 already refused as a share.
    expect([hasRoomForOwner(['1'], draft), hasRoomForOwner(['1', '2'], draft)]).toEqual([true, false]);
});

// The flags stand in the order in which the function builds its object, so reordering its keys
// breaks these rows though no rule has changed. In pounds the nationality decides: a British owner
// is asked for nothing, a French one for three papers.
test.each([
    ['EUR', 'DE', 'GB', [true, false, true, false]],
    ['EUR', 'IT', 'IT', [true, false, true, true]],
    ['GBP', 'GB', 'GB', [false, false, false, false]],
    ['GBP', 'GB', 'FR', [true, true, true, false]],
    ['CAD', 'CA', 'CA', [true, false, false, false]],
    ['AUD', 'AU', 'US', [true, false, false, false]],
])('an account in %s (%s) asks an owner from %s for papers', (currency, country, nationality, papers) => {
    expect(Object.values(getNeededDocumentsStatusForBeneficialOwner(currency, country, nationality))).toEqual(papers);
});

test('the provider is told of the owners in its own words', () => {
    // Owner 2 has no first name, so the full name must be 'Roe' without a space before it.
    const draft = {...draftOf('1'), ...draftOf('2', {lastName: 'Roe', nationality: 'US', ssnLast4: '1234'})};
    // Owner 1 is German, so the `ssnLast4` added here must not be passed on, while that of owner
    // 2, from the US, is. '33,3 %' becomes '33.3', the parts of the address are joined by commas,
    // and of the two proofs of ownership the first is sent.
    expect(getOwnerDetailsAndOwnerFilesForBeneficialOwners(['1', '2'], {...draft, ...draftOf('1', {ssnLast4: '9999'})})).toEqual({
        ownerDetails: {
            ...draftOf('1', {fullName: 'Ben Osei', ownershipPercentage: '33.3', dob: '1980-05-05'}),
            ...draftOf('1', {residentialAddress: '1 Elm Street, Hull, HU1, GB', nationality: 'DE'}),
            ...draftOf('2', {fullName: 'Roe', ssnLast4: '1234', nationality: 'US'}),
        },
        ownerFiles: draftOf('1', {proofOfOwnership: file('shares'), addressProof: file('bill')}),
    });
});

// The number is the first question still to be answered. A US owner stops at 5, as the sample has
// no `ssnLast4`; without the proof of address it is 6; with nothing missing it is 7, past the
// questions.
test.each<[object, number]>([
    [{firstName: ''}, 0],
    [{nationality: 'US'}, 5],
    [{addressProof: null}, 6],
    [{}, 7],
])('with %j the questions about an owner go on at %i', (change, question) => {
    expect(getInitialOwnerQuestion('1', inEuros, draftOf('1', {...details, ...change}))).toBe(question);
});

// Rows give the draft, the stored record and the part of the state to expect. A complete owner
// counts as named, one with gaps is opened again: without a proof of address '2' stays out of
// `ownerKeys` and becomes the owner being modified. An answer found in the record alone still
// starts at the first question.
test.each<[string, object, ACHData | undefined, Partial<OwnersState>]>([
    ['nothing', {}, undefined, {subStep: IS_USER}],
    ['one answer', {ownsMoreThan25Percent: false}, undefined, {subStep: IS_ANYONE_ELSE}],
    ['the person begun', {ownsMoreThan25Percent: true, ...draftOf(ME, {firstName: 'Ada'})}, undefined, {subStep: DETAILS, ownerBeingModifiedID: ME}],
    ['the person', {ownsMoreThan25Percent: true, ...draftOf(ME)}, undefined, {subStep: IS_ANYONE_ELSE, ownerKeys: [ME]}],
    [
        'papers that are gone',
        {ownsMoreThan25Percent: false, anyIndividualOwn25PercentOrMore: true, ...draftOf('1'), ...draftOf('2', {...details, addressProof: null})},
        undefined,
        {subStep: DETAILS, ownerKeys: ['1'], ownerBeingModifiedID: '2'},
    ],
    ['everybody', {ownsMoreThan25Percent: true, anyIndividualOwn25PercentOrMore: false, ...draftOf(ME)}, undefined, {subStep: LIST, ownerKeys: [ME]}],
    ['what another device knew', {}, {corpay: {ownsMoreThan25Percent: true}}, {subStep: IS_USER}],
])('with %s the owners go on at the right place', (_name, draft, achData, state) => {
    expect(getInitialOwnersState(draft, achData, inEuros)).toMatchObject(state);
});

test('an owner who was begun and left is gone on with', () => {
    // ME takes up no number, so the first other owner is '1'. After a complete and named '3' comes
    // '4', although '1' and '2' were never used.
    expect([createOwnerKey({}, inEuros, [ME]), createOwnerKey(draftOf('3'), inEuros, ['3'])]).toEqual(['1', '4']);
    // Somebody with just a first name and not yet in the list keeps the key, so what was typed
    // isn't left behind under it.
    expect(createOwnerKey(draftOf('3', {firstName: 'Cyd'}), inEuros, [])).toBe('3');
});

const {IS_DIRECTOR, ENTER_EMAIL, SIGNER_DETAILS_FORM, HANG_TIGHT, ARE_YOU_DIRECTOR} = CONST.NON_USD_BANK_ACCOUNT.SIGNER_INFO_STEP.SUBSTEP;

test.each([
    ['EUR', undefined, undefined, undefined, IS_DIRECTOR],
    ['EUR', 'ben@mill.example', undefined, undefined, HANG_TIGHT],
    ['EUR', '', undefined, undefined, HANG_TIGHT],
    ['EUR', 'ben@mill.example', 'Ben', undefined, IS_DIRECTOR],
    ['AUD', undefined, undefined, undefined, IS_DIRECTOR],
    ['AUD', 'ben@mill.example', undefined, undefined, HANG_TIGHT],
    ['AUD', undefined, 'Ada', undefined, ENTER_EMAIL],
    ['AUD', 'Ada@mill.example', 'Ada', undefined, ENTER_EMAIL],
    ['AUD', 'ben@mill.example', 'Ben', undefined, IS_DIRECTOR],
    ['AUD', undefined, 'Ada', 'ben@mill.example', HANG_TIGHT],
])('signers of an account in %s, with %s, %s and %s', (currency, email, name, secondEmail, subStep) => {
    expect(getInitialSubStepForSignerInfoStep(email, name, secondEmail, currency, 'ada@mill.example')).toBe(subStep);
});

// Euros need one director, so nothing follows. In Australian dollars the other one is named first,
// then waited for; once that one has signed, it no longer matters whether they were asked.
test.each([
    ['EUR', false, false, undefined],
    ['AUD', false, false, ENTER_EMAIL],
    ['AUD', false, true, HANG_TIGHT],
    ['AUD', true, true, undefined],
])('after the details of one director of an account in %s, with another who has signed: %s, or was asked: %s', (currency, hasSigned, isAsked, next) => {
    expect(getSubStepAfterSaving(currency, hasSigned, isAsked)).toBe(next);
});

// The email question can be reached in two ways, so the way back depends on the answer: a director
// came from their own details, anybody else from the first question. Undefined means that no
// earlier question is left, 'page' that the way leads out of the questions.
test.each([
    [IS_DIRECTOR, true, undefined],
    [ENTER_EMAIL, true, SIGNER_DETAILS_FORM],
    [ENTER_EMAIL, false, IS_DIRECTOR],
    [SIGNER_DETAILS_FORM, true, IS_DIRECTOR],
    [HANG_TIGHT, false, 'page'],
    [ARE_YOU_DIRECTOR, true, SIGNER_DETAILS_FORM],
])('back from the question %i of the signer', (subStep, isDirector, previous) => {
    expect(getWayBackInSigner(subStep, isDirector)).toBe(previous);
});

// As with owners, the flags follow the key order of the returned object. Germany and Italy differ
// in the fourth flag alone, and the fifth is set just for Australian dollars.
test.each([
    ['EUR', 'DE', [false, true, true, false, false]],
    ['EUR', 'IT', [false, true, true, true, false]],
    ['GBP', 'GB', [false, true, true, false, false]],
    ['CAD', 'CA', [true, false, false, false, false]],
    ['AUD', 'AU', [true, true, true, false, true]],
])('an account in %s (%s) asks a signer for papers', (currency, country, papers) => {
    expect(Object.values(getNeededDocumentsStatusForSignerInfo(currency, country))).toEqual(papers);
});

test('the provider is told of a signer, of whom an owner has told most already', () => {
    const signer = {signerFullName: 'Ada Okafor', signer_street: '1 Elm Street', signer_zipCode: 'HU1', signer_nationality: 'GB', downloadedPDSandFSG: false};
    // An input with an empty array must leave no entry behind, and of two files the first is
    // taken.
    const papers = {signerCopyOfID: [file('passport'), file('other')], proofOfDirectors: []};
    // The nationality and the unticked download are in the form but must not be passed on. Parts
    // of the address that aren't there are left out of the joined text.
    expect(getSignerDetailsAndSignerFilesForSignerInfo({...signer, ...papers}, 'ada@mill.example', false)).toEqual({
        signerDetails: {signerFullName: 'Ada Okafor', signerEmail: 'ada@mill.example', signerCompleteResidentialAddress: '1 Elm Street, HU1'},
        signerFiles: {signerCopyOfID: file('passport')},
    });
    expect(getSignerDetailsAndSignerFilesForSignerInfo(undefined, undefined, false)).toEqual({signerDetails: {signerEmail: undefined}, signerFiles: {}});
    // The last argument says that the user is an owner. Name, birth date and address then come
    // from the owner's fields under ME, while the job title is still the signer's own.
    const owner = {...draftOf(ME, {...details, city: ''}), signerJobTitle: 'Director'};
    expect(getSignerDetailsAndSignerFilesForSignerInfo(owner, 'ben@mill.example', true).signerDetails).toEqual({
        signerFullName: 'Ben Osei',
        signerEmail: 'ben@mill.example',
        signerJobTitle: 'Director',
        signerDateOfBirth: '1980-05-05',
        signerCompleteResidentialAddress: '1 Elm Street, , , HU1',
    });
    // It takes both: the user must be an owner, and the owner's details must be in the draft.
    expect([isKnownOwner(owner, true), isKnownOwner(owner, false), isKnownOwner({}, true)]).toEqual([true, false, false]);
    expect(getValuesForSignerInfo(undefined)).toMatchObject({fullName: '', copyOfId: [], downloadedPdsAndFSG: false});

    // Papers given as an owner are proposed to the signer as well, but a file chosen as signer
    // stays: the card wins over the passport, and the bill fills the gap.
    const shown = draftOf(ME, {addressProof: [file('bill')], copyOfID: [file('passport')]});
    expect(proposeSignerPapers({...shown, signerCopyOfID: [file('card')]})).toMatchObject({signerAddressProof: [file('bill')], signerCopyOfID: [file('card')]});
});
