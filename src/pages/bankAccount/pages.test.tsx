/*
 * Runs the pages against a prepared store and checks what is shown, sent and kept. Each row gives
 * testPages a title, a page, the steps to take, the requests expected and, in some rows, the value
 * that read should return at the end. Steps are mostly texts for buttons, fields and headings;
 * functions among them change the store as another admin would, or make a check halfway. The
 * helpers at the top and within the groups build the starting record and draft, so the rows differ
 * only in what matters to them.
 */
import {screen} from '@testing-library/react';
import {CONST} from '@/CONST';
import {Button} from '@/components/kit/buttons/Button';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import * as payload from '@/libs/network/sending/prepareRequestPayload';
import * as strayPresses from '@/libs/ui/strayPresses/rule';
import type {ReimbursementAccount} from '@/types';
import {aWorkspace, WORKSPACE_ID} from '../../../tests/builders';
import {ADA, BEN} from '../../../tests/builders/people';
import {testPages} from '../../../tests/pages/testPages';
import {EnterSignerInfo, ReimbursementAccountPage} from '.';

const {REIMBURSEMENT_ACCOUNT} = KORUNDKEYS;
const {REIMBURSEMENT_ACCOUNT_FORM_DRAFT} = KORUNDKEYS.FORMS;
const {SETUP_TYPE, STATE, STEP} = CONST.BANK_ACCOUNT;

/**
 * Personal details as the server would hold them. The digits of the SSN are left out, so that a
 * test can supply them through the draft.
 */
const answers = {
    firstName: 'Ada',
    lastName: 'Okafor',
    dob: '1990-02-03',
    requestorAddressStreet: '12 Mill Lane',
    requestorAddressCity: 'Portland',
    requestorAddressState: 'OR',
    requestorAddressZipCode: '97205',
};

/** What the device holds before the page opens. */
const give = (achData: ReimbursementAccount['achData'], draft: object) => ({
    // The matching policyID and isLoading: false are what the page waits for before it leaves the
    // loading indicator. Fields in achData come after the policyID and could replace it.
    records: () => ({workspaces: [aWorkspace({outputCurrency: 'USD'})]}),
    others: {
        [REIMBURSEMENT_ACCOUNT]: {achData: {policyID: WORKSPACE_ID, ...achData}, isLoading: false},
        [REIMBURSEMENT_ACCOUNT_FORM_DRAFT]: draft,
        [KORUNDKEYS.ACCOUNT]: {validated: true},
    },
});
/**
 * A function, so that the draft is read after the steps and not while the tests are being
 * declared.
 */
const readDraft = () => Korund.get(REIMBURSEMENT_ACCOUNT_FORM_DRAFT);

describe('a new account', () => {
    // The record has no bankAccountID, so the stored 999 belongs to some other attempt. The number
    // is emptied, but the company's name stays, as it isn't tied to one account.
    testPages({...give({}, {accountNumber: '999', companyName: 'Mill'}), read: () => [Korund.get(REIMBURSEMENT_ACCOUNT)?.achData, readDraft()]}, [
        [
            'what was typed about another one is forgotten, and the country comes first',
            ReimbursementAccountPage,
            ['button Type the account numbers', 'button Next'],
            [],
            '',
            [
                {subStep: SETUP_TYPE.MANUAL, currentStep: STEP.BANK_ACCOUNT},
                {accountNumber: '', companyName: 'Mill'},
            ],
        ],
    ]);
});

/**
 * Merging changes the currency alone and keeps the rest of the workspace.
 */
const changeToPounds = () => Korund.merge(memberKey(KORUNDKEYS.COLLECTION.POLICY, WORKSPACE_ID), {outputCurrency: CONST.CURRENCY.GBP});

/**
 * The button stands outside the page, so the currency changes while the page stays mounted with
 * its open step. A fresh start in pounds would not exercise followCurrency in this way.
 */
const PageBesideAnotherAdmin = (props: Parameters<typeof ReimbursementAccountPage>[0]) => (
    <>
        <ReimbursementAccountPage {...props} />
        <Button text="Change to pounds" onPress={changeToPounds} />
    </>
);

describe('another currency', () => {
    // The first press opens the dollar country step. The change to pounds then closes it and opens
    // the country step abroad, and Next keeps GB in the draft. The record still names the dollar
    // step COUNTRY, which shows that the press on Next didn't move the dollar flow on.
    testPages({...give({}, {}), read: () => [Korund.get(REIMBURSEMENT_ACCOUNT)?.achData, readDraft()]}, [
        [
            'takes its own way from the first step on',
            PageBesideAnotherAdmin,
            ['button Type the account numbers', 'button Change to pounds', 'button Next'],
            [],
            '',
            [{currentStep: STEP.COUNTRY}, {country: CONST.COUNTRY.GB}],
        ],
    ]);
});

describe('a country that was chosen for another currency', () => {
    // Later keys win over those spread from give, so the workspace is in euros while the record
    // and draft stay as passed.
    const inEuros = (achData: ReimbursementAccount['achData'], draft: object) => ({
        ...give(achData, draft),
        records: () => ({workspaces: [aWorkspace({outputCurrency: CONST.CURRENCY.EUR})]}),
        // Missing values become null, so a forgotten answer can be compared in a plain list.
        read: () => [readDraft()?.country, readDraft()?.accountNumber, readDraft()?.accountHolderName].map((value) => value ?? null),
    });
    // The heading after Next is that of the country step itself: without a country the flow
    // doesn't go on.
    const asked = ['button Next', 'heading Where is your bank account?'];
    // GBP against the workspace's EUR is the mismatch that makes followCurrency forget the typed
    // place.
    const number = {country: 'GB', currency: 'GBP', accountNumber: '31926819'};
    // Country and number end as null. The holder's name survives, since it is as true in the new
    // currency as in the old.
    testPages(inEuros({}, {...number, accountHolderName: 'Mill'}), [
        [
            'is asked for again, and typed numbers go with it',
            ReimbursementAccountPage,
            ['button Type the account numbers', ...asked],
            [],
            '',
            [null, null, 'Mill'],
        ],
    ]);
    // Here the same answers come from the server and the draft starts empty, so the comparison
    // with the draft's currency has nothing to find. The outdated country must be noticed on
    // resuming instead.
    testPages(inEuros({...number, bankAccountID: 7, created: true, state: STATE.SETUP}, {}), [
        ['also where another device has told it', ReimbursementAccountPage, ['button Continue setup', ...asked], [], ''],
    ]);
});

describe('answers that were given', () => {
    // Opens the field from the summary and types 9876 over the 1234 of the draft. Both rows share
    // this, and differ only in how they leave the field.
    const open = ['button Continue setup', 'button Last 4 digits of SSN 1234', 'textbox Last 4 digits of SSN = 9876'];
    // Back keeps 1234 and Confirm stores 9876. The list of requests is empty in both rows, because
    // a single corrected answer isn't sent by itself.
    testPages({...give({...answers, bankAccountID: 7, state: STATE.SETUP, currentStep: STEP.REQUESTOR}, {ssnLast4: '1234'}), read: readDraft}, [
        [
            'a change that is left changes nothing',
            ReimbursementAccountPage,
            [...open, 'button Back', 'heading Is this information correct?'],
            [],
            '',
            {ssnLast4: '1234'},
        ],
        ['a change that is confirmed is kept, and not sent yet', ReimbursementAccountPage, [...open, 'button Confirm'], [], '', {ssnLast4: '9876'}],
    ]);
});

describe('an answer on the way', () => {
    // The empty name in the draft outweighs the one in the record, so the set-up resumes at that
    // question and not at the summary. The request carries the new first name together with the
    // last name from the record, and confirm is false as more questions follow.
    testPages({...give({...answers, bankAccountID: 7, state: STATE.SETUP, currentStep: STEP.REQUESTOR}, {firstName: ''}), read: readDraft}, [
        [
            'is sent with the step forward, as it was typed last',
            ReimbursementAccountPage,
            ['button Continue setup', 'textbox Legal first name = Bea', 'button Next', "heading What's your date of birth?"],
            [['UpdatePersonalInformationForBankAccount', {firstName: 'Bea', lastName: 'Okafor', bankAccountID: 7, policyID: WORKSPACE_ID, confirm: false}]],
            '',
            {firstName: 'Bea'},
        ],
    ]);
});

describe('a way that was chosen before the account was confirmed', () => {
    // Taken apart so that one key can be added to others without losing the record, draft and
    // account from give.
    const {others, ...rest} = give({}, {accountNumber: '999'});
    const {REIMBURSEMENT_ACCOUNT_OPTION_PRESSED} = KORUNDKEYS;
    const settings = {...rest, others: {...others, [REIMBURSEMENT_ACCOUNT_OPTION_PRESSED]: SETUP_TYPE.MANUAL}};
    // No press is listed, yet the country step appears. The choice is back at NONE afterwards, so
    // it can't start the flow a second time. The 999 stays, unlike in the first group, where the
    // choice was pressed on the page.
    testPages({...settings, read: () => ({pressed: Korund.get(REIMBURSEMENT_ACCOUNT_OPTION_PRESSED), ...readDraft()})}, [
        [
            'goes on by itself, once, with what was typed',
            ReimbursementAccountPage,
            ['heading Where is your bank account?'],
            [],
            '',
            {pressed: SETUP_TYPE.NONE, accountNumber: '999'},
        ],
    ]);
});

describe('an account under review', () => {
    // VERIFYING in a currency other than dollars is what the page counts as under review. In
    // dollars the same state could still lead to a step.
    const achData = {bankAccountID: 7, created: true, state: STATE.VERIFYING, country: CONST.COUNTRY.GB};
    const inPounds = {...give(achData, {}), records: () => ({workspaces: [aWorkspace({outputCurrency: CONST.CURRENCY.GBP})]})};
    testPages({...inPounds, read: readDraft}, [['has nothing to go on with', ReimbursementAccountPage, ["heading We're reviewing your information"], [], '']]);
});

describe('what another admin does meanwhile', () => {
    // Returns a function, so it can stand among the steps and run at its turn. It sets the whole
    // record instead of merging: fields left out are gone, which is how tell({}) takes the account
    // away.
    const tell = (achData: object) => () => Korund.set(REIMBURSEMENT_ACCOUNT, {achData: {policyID: WORKSPACE_ID, ...achData}});
    const created = {bankAccountID: 7, created: true, state: STATE.SETUP, country: CONST.COUNTRY.GB};
    const inPounds = {...give({}, {}), records: () => ({workspaces: [aWorkspace({outputCurrency: CONST.CURRENCY.GBP})]})};
    // The account arrives while the flow is open, after the country was answered. The next
    // question must then appear without another press.
    const begin = ['button Type the account numbers', 'button Next', tell(created), "heading What's the business name?"];
    // In the second row mockClear drops the calls made on the way, so the last check counts only
    // those that follow the change to VERIFYING. In the third, bankAccountID goes from 7 to
    // nothing, which closes the flow and brings back the status screen.
    testPages({...inPounds, read: readDraft}, [
        ['an account that was named leads on, and no second one takes its place', ReimbursementAccountPage, begin, [], ''],
        [
            'one that is all sent has nothing more to ask',
            ReimbursementAccountPage,
            [
                ...[...begin, () => jest.spyOn(strayPresses, 'noteSceneChange').mockClear()],
                ...[tell({...created, state: STATE.VERIFYING}), "heading We're reviewing your information"],
                // The second half of a double press on the step before doesn't reach this one.
                () => expect(strayPresses.noteSceneChange).toHaveBeenCalled(),
            ],
            [],
            '',
        ],
        ['a new start closes what would reach no account', ReimbursementAccountPage, [...begin, tell({}), 'button Continue setup'], [], ''],
    ]);

    const {GBP, AUD} = CONST.CURRENCY;
    // Signatures are spread last into the company's data, so each row adds only the signers it is
    // about.
    const sign = (currency: string, signatures: object) =>
        tell({...created, currency, corpay: {companyName: 'Mill', anyIndividualOwn25PercentOrMore: false, ...signatures}});
    // The own and other records fill the same signer fields with different people, while second
    // fills the separate fields of a second signer and can be combined with either.
    const own = {signerEmail: ADA.login, signerFullName: 'Ada Okafor'};
    const other = {signerEmail: BEN.login, signerFullName: 'Ben Reyes'};
    const second = {secondSignerEmail: BEN.login, secondSignerFullName: 'Ben Reyes'};
    const agreements = 'heading Agreements';
    // The heading that follows a later sign has to appear by itself, with no press between. The
    // row in Australian dollars changes the workspace first, so that its currency agrees with the
    // record; there, one complete signature still leaves the other director to be named.
    testPages({...inPounds, read: readDraft}, [
        [
            'the signature of a director is not asked for once more',
            ReimbursementAccountPage,
            [
                sign(GBP, {}),
                'button Continue setup',
                'radio No',
                'button Confirm',
                'heading Who is a director or senior officer of Mill?',
                sign(GBP, other),
                agreements,
            ],
            [],
            '',
        ],
        [
            'whoever was named and looks at the set-up can answer here',
            ReimbursementAccountPage,
            [
                sign(GBP, {signerEmail: ADA.login}),
                'button Continue setup',
                'heading Your details are missing',
                'button Enter your details',
                "heading What's your name?",
            ],
            [],
            '',
        ],
        [
            'neither is that of the second one',
            ReimbursementAccountPage,
            [
                () => Korund.merge(memberKey(KORUNDKEYS.COLLECTION.POLICY, WORKSPACE_ID), {outputCurrency: AUD}),
                sign(AUD, own),
                'button Continue setup',
                'heading Who is the other director of Mill?',
                sign(AUD, {...own, ...second}),
                agreements,
            ],
            [],
            '',
        ],
    ]);
});

describe('a director who was asked for their details', () => {
    // The papers below are only names with a made-up address, so the check for the file has to be
    // answered here. With void the hook returns nothing to Jest.
    beforeEach(() => void jest.spyOn(payload, 'checkFileExists').mockResolvedValue(true));
    const papers = [{name: 'passport.pdf', uri: 'blob:passport'}];
    // Complete answers, so the page can open at its summary. The address is in Antwerpen, while
    // the account's country passed below is NL.
    const details = {
        signerFullName: 'Ada Okafor',
        signerJobTitle: 'Director',
        signerDateOfBirth: '1990-02-03',
        signer_street: 'Meir 1',
        signer_city: 'Antwerpen',
        signer_zipCode: '2000',
        signerCopyOfID: papers,
        signerAddressProof: papers,
    };
    // Replaces the others from give entirely: this page starts from the director's own draft and
    // the parameters in its address, with no reimbursement record in the store.
    const others = {[KORUNDKEYS.FORMS.ENTER_SINGER_INFO_FORM_DRAFT]: details};
    // The summary is expected to join street, postcode and city into one line, which shows that
    // the foreign address was kept as typed.
    testPages({...give({}, {}), others, params: {bankAccountID: '7', currency: CONST.CURRENCY.EUR, country: 'NL'}}, [
        [
            'need not live where the account is',
            EnterSignerInfo,
            ['heading Is this information correct?', () => expect(screen.getByText('Meir 1, 2000 Antwerpen')).toBeTruthy()],
            [],
            '',
        ],
    ]);
});
