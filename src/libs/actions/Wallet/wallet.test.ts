/*
 * Runs the wallet's actions against a test server and looks at what was sent and what the store
 * holds. The tests set the server's answer before the call that needs it. What is read before
 * settle is the optimistic state, and what is read after it includes the answer.
 */
import '../../../../tests/network/serverAddress';
import {SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {Log} from '@/libs/base/Log';
import {server, settle, setUpTestApp} from '../../../../tests/network/testApp';
import {
    acceptWalletTerms,
    answerQuestionsForWallet,
    createDigitalGoogleWallet,
    issuerEncryptPayloadCallback,
    openOnfidoFlow,
    setKYCWallSource,
    verifyIdentity,
} from '.';

const {USER_WALLET, WALLET_ONFIDO, WALLET_TERMS} = KORUNDKEYS;

setUpTestApp();

test('the identity check begins afresh, and its terms come back after a refusal', async () => {
    await Korund.set(WALLET_ONFIDO, {sdkToken: 'old', hasAcceptedPrivacyPolicy: true, errors: {1: 'Blurred'}});
    openOnfidoFlow();
    // The exact comparison shows that the old token, the acceptance and the errors are all gone. A
    // merge would have kept them.
    expect(Korund.get(WALLET_ONFIDO)).toEqual({isLoading: true});
    await Korund.set(WALLET_ONFIDO, {sdkToken: 'new', hasAcceptedPrivacyPolicy: true, fixableErrors: ['blurred']});
    server.answer(() => ({jsonCode: 400}));
    verifyIdentity({onfidoData: '{}'});
    // Read before the answer arrives, so it is the optimistic change that removes the errors.
    expect(Korund.get(WALLET_ONFIDO)).not.toHaveProperty('fixableErrors');
    await settle();
    // The token survives the refusal, and only the acceptance is taken back, so the terms come up
    // again.
    expect(Korund.get(WALLET_ONFIDO)).toMatchObject({sdkToken: 'new', hasAcceptedPrivacyPolicy: false, isLoading: false});
});

test('accepting the terms names the payment that waits, and a refusal is shown on the wallet', async () => {
    setKYCWallSource(CONST.KYC_WALL_SOURCE.REPORT);
    expect(Korund.get(WALLET_TERMS)).toEqual({source: 'REPORT', chatReportID: ''});
    // Set beforehand so that its removal by the refusal can be seen in the last check.
    await Korund.merge(USER_WALLET, {isPendingOnfidoResult: true});
    server.answer(() => ({jsonCode: 403}));
    // Held in a variable because TypeScript would reject the extra field in a literal passed
    // directly. It shows that only the two known fields are sent on.
    const terms = {hasAcceptedTerms: true, reportID: '7', more: 1};
    acceptWalletTerms(terms);
    await settle();
    const {parameters} = server.received(WRITE_COMMANDS.ACCEPT_WALLET_TERMS)[0] ?? {};
    // The server receives text, so true arrives as 'true'.
    expect(parameters).toMatchObject({hasAcceptedTerms: 'true', reportID: '7'});
    expect(parameters).not.toHaveProperty('more');
    expect(Korund.get(USER_WALLET)).toEqual({shouldShowFailedKYC: true});
});

test('answers go out as one text, in the order of the questions', async () => {
    // The answers are the positions "0", "1" and "2", so a changed order would show.
    const answers = ['street', 'color', 'work'].map((question, index) => ({question, answer: String(index)}));
    answerQuestionsForWallet(answers, 'check-1');
    await settle();
    const {idologyAnswers = '', idNumber} = server.received(WRITE_COMMANDS.ANSWER_QUESTIONS_FOR_WALLET)[0]?.parameters ?? {};
    expect([JSON.parse(idologyAnswers), idNumber]).toEqual([answers, 'check-1']);
    expect(Korund.get(KORUNDKEYS.FORMS.WALLET_ADDITIONAL_DETAILS)?.isLoading).toBe(false);
});

test('a phone’s wallet gets what the server gives, or an empty record and a line in the log', async () => {
    // Keeps the warnings out of the test's output and records them for the last check.
    const warn = jest.spyOn(Log, 'warn').mockImplementation(() => {});
    const card = {walletAccountID: 'w', deviceID: 'd', cardID: 7, cardHolderName: 'Ada Hall'};
    // Only two parts of the address are given, which is enough, since just a missing address as a
    // whole is refused.
    server.answer(() => ({jsonCode: 200, network: 'visa', lastDigits: '4711', userAddress: {address1: '12 Harbour Lane', postal_code: '02110'}}));
    expect(await createDigitalGoogleWallet(card)).toMatchObject({
        network: 'visa',
        cardHolderName: 'Ada Hall',
        userAddress: {addressOne: '12 Harbour Lane', postalCode: '02110'},
    });
    expect(server.received(SIDE_EFFECT_REQUEST_COMMANDS.CREATE_DIGITAL_WALLET)[0]?.parameters).not.toHaveProperty('cardHolderName');
    // The answer succeeds but holds no fields, so both functions fail at their own checks and not
    // at the request.
    server.answer(() => ({jsonCode: 200}));
    expect([await createDigitalGoogleWallet(card), await issuerEncryptPayloadCallback('n', 's', ['c'])]).toEqual([{}, {}]);
    // The part before the first colon names the function. The two calls are awaited in turn, which
    // fixes the order of the lines.
    expect(warn.mock.calls.map(([line]) => line.split(':')[0])).toEqual(['createDigitalGoogleWallet error', 'issuerEncryptPayloadCallback error']);
});
