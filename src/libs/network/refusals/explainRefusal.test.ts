/*
 * Sends refused writes through the test app and checks which errors are left on one transaction.
 * The record starts with an older error, `rename` adds failure data with a new text and a receipt,
 * and the test server answers with 403. The errors are read after `settle` and compared as a list,
 * so their order counts too.
 */
import '../../../../tests/network/serverAddress';
import {WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey, mergeUpdate} from '@/korund';
import {buildFailureUpdates} from '@/libs/records/buildFailureData';
import {getMicroSecondKorundErrorObject, getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import {renaming} from '../../../../tests/network/parameters';
import {server, settle, setUpTestApp} from '../../../../tests/network/testApp';
import {write} from '../API';

const key = memberKey(KORUNDKEYS.COLLECTION.TRANSACTION, '1');
const receipt = {source: 'blob:1', filename: 'slip.jpg', error: 'Not sent'};
/** An hour before the write. */
const EARLIER = String((Date.now() - 3_600_000) * 1000);

setUpTestApp();
// An hour is 3,600,000,000 microseconds, far more than the 1,000,000 within which errors count as
// made by one refusal, so this one keeps its text.
beforeEach(() => Korund.set(key, {transactionID: '1', amount: 0, created: '', currency: 'USD', merchant: 'First', errors: {[EARLIER]: 'iou.error.other'}}));

/** Takes away an older error and, when it is refused, leaves a text and a receipt that wasn't sent. */
function rename(merchant: string): void {
    const optimisticData = [mergeUpdate(key, {merchant, errors: null})];
    const errors = {...getMicroSecondKorundErrorWithTranslationKey('common.genericErrorMessage'), ...getMicroSecondKorundErrorObject(receipt)};
    const failureData = [...buildFailureUpdates(optimisticData), mergeUpdate(key, {errors})];
    write(WRITE_COMMANDS.UPDATE_POLICY_ROOM_NAME, renaming('1', merchant), {optimisticData, failureData});
}

const readErrors = () => Object.values(Korund.get(key)?.errors ?? {});

// Plain objects inherit a property called 'constructor', but the reason is looked for in a list of
// values, so it counts as unknown.
test.each([
    ['the reason that the server gives', {reason: 'reportPaid'}, 'refusals.reportPaid', {...receipt, reason: 'reportPaid'}],
    ['what the action has said, when the server gives none', {}, 'common.genericErrorMessage', receipt],
    ['the same when this version knows no such reason', {reason: 'constructor'}, 'common.genericErrorMessage', receipt],
])('a refused write shows %s', async (_name, answer, text, leftReceipt) => {
    server.answer(() => ({jsonCode: 403, ...answer}));
    rename('Second');
    await settle();
    expect(readErrors()).toEqual(['iou.error.other', text, leftReceipt]);
});

const tell = (change: object) => ({korundData: [mergeUpdate(key, change)]});

// Key 7 is an array index, which JavaScript lists before the longer microsecond keys, so 'Wrong'
// comes first. In the second row it lies in `errorFields`, which `readErrors` doesn't show, yet it
// still displaces the text.
test.each([
    ['in the place of what the action has said', {errors: {7: 'Wrong'}}, ['Wrong', 'iou.error.other', receipt]],
    ['beside the field that is wrong', {errorFields: {merchant: {7: 'Wrong'}}}, ['iou.error.other', receipt]],
    ['about something else', {comment: {errors: {7: 'Wrong'}}}, ['iou.error.other', 'common.genericErrorMessage', receipt]],
    ['nowhere, when it only clears older ones', {errorFields: {merchant: null}}, ['iou.error.other', 'common.genericErrorMessage', receipt]],
])("the server's own words stand %s", async (_name, change, errors) => {
    server.answer(() => ({jsonCode: 403, ...tell(change)}));
    rename('Second');
    await settle();
    expect(readErrors()).toEqual(errors);
});

// No `settle` stands between the two writes, so the second is made before the test waits for the
// first one's refusal.
test('each refusal of a chain keeps its own reason', async () => {
    server.answer(({parameters: {policyRoomName}}) => ({jsonCode: 403, reason: policyRoomName === 'Second' ? 'reportPaid' : 'gone'}));
    rename('Second');
    rename('Third');
    await settle();
    expect(readErrors()).toEqual([
        ...['iou.error.other', 'refusals.reportPaid', {...receipt, reason: 'reportPaid'}],
        ...['refusals.gone', {...receipt, reason: 'gone'}],
    ]);
});
