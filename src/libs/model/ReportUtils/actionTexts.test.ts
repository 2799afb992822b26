/*
 * Checks the words that report actions are told in, both for actions as the server might send them
 * and for those built on the device. A small world of people, reports, workspaces and expenses is
 * stored once, and the tests read it through the functions under test, so a later test also sees
 * what an earlier one has stored. Names that contain markup run through the whole file: they must
 * stay as they are in text and be encoded in HTML. The loaded language is shared too, which is why
 * the one test that changes it puts English back.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {IntlStore} from '@/languages';
import {
    ALL_ACTION_NAMES,
    getActionableMentionWhisperMessage,
    getCardIssuedMessage,
    getExportIntegrationActionFragments,
    getMemberChangeMessageFragment,
    getReportActionMessageFragments,
    listFragments,
} from '@/libs/model/ReportActionsUtils';
import type {Card, PolicyTagLists, Report, ReportAction, Transaction} from '@/types';
import {aLooseAction as an, aWorkspace} from '../../../../tests/builders';
import {
    buildOptimisticChangedTaskAssigneeReportAction,
    buildOptimisticEditedTaskFieldReportAction,
    buildOptimisticRenamedRoomReportAction,
    buildOptimisticRoomAvatarUpdatedReportAction,
    buildOptimisticRoomDescriptionUpdatedReportAction,
} from './builders/chatEvents';
import {buildOptimisticDetachReceipt, buildOptimisticModifiedExpenseReportAction} from './builders/expenseEvents';
import {
    buildOptimisticApprovedReportAction,
    buildOptimisticCancelPaymentReportAction,
    buildOptimisticChangeApproverReportAction,
    buildOptimisticChangePolicyReportAction,
    buildOptimisticExportIntegrationAction,
    buildOptimisticMovedReportAction,
    buildOptimisticSubmittedReportAction,
} from './builders/workflowEvents';
import {getReportActionMessage} from './texts/actionPreview';
import {describeEvent, describeReportAction} from './texts/actionTexts';
import {getIOUReportActionMessage, getTransactionReportName} from './texts/expenseMessages';
import {getReportLastMessage} from './texts/lastMessage';

const {TYPE} = CONST.REPORT.ACTIONS;
const {POLICY_CHANGE_LOG: LOG, ROOM_CHANGE_LOG: ROOM} = TYPE;
const {COLLECTION} = KORUNDKEYS;

/** Breaks out of a text and out of both kinds of quotes. */
const EVIL = `"'><img src=x>`;
/**
 * MAYA is the signed-in user. The accounts 99 and 999 that appear further down are deliberately
 * absent from the stored people, so they are told as hidden or by an email address.
 */
const [MAYA, LEO, JANE, EVE] = [101, 102, 103, 104];

/**
 * Amounts are in cents, and an expense report holds its spending as a negative number: -1250 is
 * told as $12.50. The report is still open, which matters where an expense is told as approved or
 * paid instead.
 */
const CLAIM: Report = {
    reportID: '10',
    type: 'expense',
    reportName: 'March',
    policyID: 'acme',
    ownerAccountID: LEO,
    stateNum: 0,
    statusNum: 0,
    total: -1250,
    currency: 'USD',
};
/**
 * The name stored here has to win over a room name inside an action's payload, such as "#old" in
 * the table of texts.
 */
const ROOM_REPORT: Report = {reportID: '20', type: 'chat', chatType: CONST.REPORT.CHAT_TYPE.POLICY_ROOM, reportName: '#design', policyID: 'acme'};
const storeReport = (report: Report) => Korund.set(memberKey(COLLECTION.REPORT, report.reportID), report);
const storePolicy = (id: string, name: string) => Korund.set(memberKey(COLLECTION.POLICY, id), aWorkspace({id, name, role: 'user'}));
/**
 * The given fields come last and so replace the defaults. An empty object gives the ordinary
 * expense of $12.50 at Cafe on report 10.
 */
const storeExpense = (transactionID: string, fields: Partial<Transaction>) =>
    Korund.set(memberKey(COLLECTION.TRANSACTION, transactionID), {
        transactionID,
        reportID: '10',
        amount: -1250,
        currency: 'USD',
        created: '2025-03-01',
        merchant: 'Cafe',
        ...fields,
    });

// The store needs its keys before anything is written, and this runs while the file loads, ahead
// of the beforeAll below.
Korund.init({keys: KORUNDKEYS});

beforeAll(async () => {
    // The expected texts below are English, so the language has to be there before the first of
    // them is told.
    await IntlStore.load('en');
    // Whoever is signed in decides the wording: the same move is "from your personal space" when
    // this account made it and "from their personal space" when another did. This account's email
    // also stands in for the one who left a workspace when the action names nobody.
    await Korund.set(KORUNDKEYS.SESSION, {accountID: MAYA, email: 'maya@acme.test'});
    // The selected time zone shows in the card alert: an action at 10:00 UTC is told as 2:00PM,
    // because Dubai is four hours ahead. JANE's name contains a comma, which must survive inside a
    // list of names.
    await Korund.set(KORUNDKEYS.PERSONAL_DETAILS_LIST, {
        [MAYA]: {accountID: MAYA, login: 'maya@acme.test', displayName: 'Maya Lee', firstName: 'Maya', timezone: {selected: 'Asia/Dubai'}},
        [LEO]: {accountID: LEO, login: 'leo@acme.test', displayName: 'Leo Park', firstName: 'Leo'},
        [JANE]: {accountID: JANE, login: 'jane@other.test', displayName: 'Doe, Jane'},
        [EVE]: {accountID: EVE, login: 'eve@other.test', displayName: EVIL, firstName: EVIL},
    });
    const approved = {stateNum: CONST.REPORT.STATE_NUM.APPROVED};
    const {APPROVED, REIMBURSED} = CONST.REPORT.STATUS_NUM;
    // All three claims are called March. That makes the name ambiguous, so a text that leads to
    // report 10 adds its ID in base 62, where 10 is the letter A: R0000000000A. Reports 11 and 12
    // differ from it in state, which turns the words for the same expense into "approved" and
    // "paid".
    const claims = [CLAIM, {...CLAIM, ...approved, reportID: '11', statusNum: APPROVED}, {...CLAIM, ...approved, reportID: '12', statusNum: REIMBURSED}];
    const member = {notificationPreference: CONST.REPORT.NOTIFICATION_PREFERENCE.ALWAYS};
    // The thread has a parent but no name, so an invitation to it must end after the person
    // instead of naming a room.
    const thread: Report = {reportID: '22', type: 'chat', parentReportID: '20', parentReportActionID: '1', participants: {[MAYA]: member, [JANE]: member}};
    // Report 66 carries the hostile name, workspace and owner together, so one ID in a payload is
    // enough to bring all of them into a text.
    await Promise.all(
        [...claims, ROOM_REPORT, thread, {...ROOM_REPORT, reportID: '66', reportName: EVIL, policyID: 'evil', ownerAccountID: EVE}].map(storeReport),
    );
    // The stored role is a plain user's. The test of card links later stores a workspace with the
    // admin role to get the other address.
    await storePolicy('acme', 'Acme');
    await storePolicy('evil', EVIL);
    await storeExpense('lunch', {});
    await storeExpense('evil', {merchant: EVIL});
    // The levels of a tag follow orderWeight and not the order of the keys: Region has 0 and Team
    // has 1. In "North:Red" the first part is therefore the Region and the second the Team, and a
    // change to "North:Blue" is told as a change of the Team alone.
    const list = (name: string, orderWeight: number) => ({name, orderWeight, required: false, tags: {}});
    await Korund.set(memberKey(COLLECTION.POLICY_TAGS, 'acme'), {Team: list('Team', 1), Region: list('Region', 0)} satisfies PolicyTagLists);
});

/** Every text field of every payload holds the evil name, and every ID leads to a record that has it. */
function buildEvilPayload(): ReportAction['originalMessage'] {
    // The names are split at white space, line breaks included, so they can be wrapped freely. A
    // payload field that a new text reads belongs in this list, or the hostile name won't reach
    // that text.
    const texts = `email name field approverEmail approverName oldApproverEmail newApproverEmail oldName newName oldValue newValue updatedField policyName
        oldDefaultBillable newDefaultBillable oldDefaultReimbursable newDefaultReimbursable newCurrency featureName connectionName categoryName fieldName fieldType
        optionName tagListName tagName taxName customUnitName customUnitRateName rateName roomName label errorMessage feedName to merchant oldMerchant tag category
        triggerMerchant maskedCardNumber bankAccountLastFour`;
    // Gives every listed name the same value. An array or object passed here is shared by those
    // fields and not copied.
    const fields = (names: string, value: unknown) => Object.fromEntries(names.split(/\s+/).map((name) => [name, value]));
    // Each value has the shape that its fields expect, since a plain string in place of a list or
    // an ID could end in a fallback and leave the real wording untested. The IDs "evil" and "66"
    // lead to stored records with the hostile name, which covers names that are looked up as well
    // as names in the payload.
    return {
        ...fields(texts, EVIL),
        ...fields('policyID toPolicyID toPolicy fromPolicy IOUTransactionID', 'evil'),
        ...fields('reportID fromReportID toReportID newParentReportID movedReportID linkedReportID', '66'),
        ...fields('targetAccountIDs inviteeAccountIDs submittersAccountIDs mentionedAccountIDs', [EVE]),
        ...fields('assigneeAccountID approverAccountID', EVE),
        ...fields('approver forwardsTo', {email: EVIL}),
        ...fields('members approvers', [{email: EVIL}]),
        ...fields('reimbursableUrls nonReimbursableUrls', [`https://x.test/${EVIL}`]),
        ...fields('result', {messages: [EVIL], link: {text: EVIL, url: EVIL}}),
        ...fields('updateType', 'addedOption'),
        ...fields('enabled', true),
    };
}

// Two names are outside the list of known actions. "HOLOGRAM" stands for an action that this app
// doesn't know, and "constructor" is a property that every plain object inherits, so looking up
// words by name in such an object would find a function instead of nothing.
test.each([...ALL_ACTION_NAMES, 'HOLOGRAM' as never, 'constructor' as never])(
    '%s has words whatever is missing, and no name changes its markup',
    (actionName) => {
        const context = {report: Korund.get(memberKey(COLLECTION.REPORT, '66'))};
        // Three payloads and four messages make twelve combinations for each action name. The
        // missing and empty ones test that words are still found, and the hostile ones test the
        // encoding.
        for (const payload of [undefined, {}, buildEvilPayload()]) {
            for (const message of [undefined, [], [{html: '', text: ''}], [{type: 'TEXT', text: EVIL}]]) {
                const action = an(actionName, undefined, {originalMessage: payload, message, actorAccountID: EVE});
                const {text, html} = describeReportAction(action, context);
                // One letter or digit is enough: the exact words are tested below, while here a
                // text that is empty or merely punctuation has to fail.
                expect(text).toMatch(/\w/);
                expect(html).toMatch(/\w/);
                // Text must have neither tags nor encoded characters. An entity such as &quot;
                // would mean that markup was taken for text without decoding it. The other
                // patterns are the traces of a missing value, a failed calculation and an object
                // written out as a string.
                expect(text).not.toMatch(/undefined|NaN|\[object|<a |<mention|&quot;|&lt;/);
                // The fragments are checked beside the description because they are asked for
                // separately. The raw tag must not appear in either, while its encoded form may.
                expect([html, ...getReportActionMessageFragments(action).map((fragment) => fragment.html)].join()).not.toContain('<img');
            }
        }
    },
);

/**
 * The amounts agree with the merchant: 10 miles at $0.50 are $5.00. The new amount of $7.00 can
 * come from 10 miles at $0.70 or from 7 miles at $1.00, so the text has to compare the merchants
 * to tell a change of rate from a change of distance.
 */
const DISTANCE = {oldAmount: 500, amount: 700, currency: 'USD', oldCurrency: 'USD', oldMerchant: '10 mi @ $0.50 / mi'};

// "Stored" is the message that the builder gives an action by default. Where it is expected, the
// payload was missing, unknown or of the wrong type, and the text falls back to the message. With
// an empty message, general words such as "updated the workspace" are left. The value "toString"
// is another inherited property that must not pass for a known mode. In changes of an expense, a
// field that was empty before is "set", one that is empty afterwards is "removed", and others are
// "changed".
test.each<[ReportAction, string]>([
    [an('HOLOGRAM' as never), 'Stored'],
    [an(LOG.ADD_EMPLOYEE), 'Stored'],
    [an(LOG.ADD_EMPLOYEE, undefined, {message: []}), 'updated the workspace'],
    [an(LOG.ADD_EMPLOYEE, {email: 'leo@acme.test', role: 'admin'}), 'added leo@acme.test as an admin'],
    [
        an(LOG.UPDATE_EMPLOYEE, {
            email: 'leo',
            fields: [
                {field: 'role', oldValue: 'user', newValue: 'admin'},
                {field: CONST.CUSTOM_FIELD_KEYS.customField2, newValue: '7'},
            ],
        }),
        'updated the role of leo to admin (previously member), added "7" to leo’s custom field 2',
    ],
    [an(LOG.LEAVE_POLICY), 'maya@acme.test left the workspace'],
    [an(LOG.UPDATE_DEFAULT_BILLABLE, {oldDefaultBillable: true as never, newDefaultBillable: 'billable'}), 'Stored'],
    [
        an(LOG.UPDATE_MAX_EXPENSE_AMOUNT, {oldMaxExpenseAmount: 1000, newMaxExpenseAmount: 2500, currency: 'EUR'}),
        'changed the max expense amount to €25.00 (previously €10.00)',
    ],
    [
        an(LOG.UPDATE_SUBMITS_TO, {members: [{email: 'a'}, {email: 'b'}, {email: 'c'}], approver: {email: 'd'}, wasDefaultApprover: true}),
        'changed the approval workflow for a, b, and c to submit reports to d (previously default approver)',
    ],
    [
        an(LOG.UPDATE_FIELD, {updatedField: 'autoReportingOffset', oldValue: CONST.POLICY.AUTO_REPORTING_OFFSET.LAST_DAY_OF_MONTH, newValue: 3}),
        'changed the date of the monthly report submission to "3rd" (previously "Last day of the month")',
    ],
    [an(LOG.UPDATE_FIELD, {updatedField: 'approvalMode', oldValue: 'OPTIONAL', newValue: 'toString'}), 'Stored'],
    [
        an(LOG.UPDATE_AUTO_REPORTING_FREQUENCY, {oldFrequency: 'weekly', newFrequency: CONST.POLICY.AUTO_REPORTING_FREQUENCIES.IMMEDIATE}),
        'changed the submission frequency to "daily" (previously "weekly")',
    ],
    [
        an(LOG.UPDATE_CUSTOM_UNIT_RATE, {customUnitRateName: 'Car', updatedField: 'taxClaimablePercentage', oldValue: 50, newValue: 33.333}),
        'changed the tax reclaimable portion on the distance rate "Car" to "33.33" (previously "50")',
    ],
    [an(LOG.UPDATE_TAX, {taxName: 'VAT', updatedField: 'colour'}), 'Stored'],
    [an(LOG.UPDATE_TAX, {taxName: 'VAT', updatedField: 'enabled', oldValue: 'false', newValue: 'true'}), 'enabled the tax "VAT"'],
    [an(LOG.UPDATE_TAX, {taxName: 'VAT', updatedField: 'enabled', oldValue: true, newValue: false}), 'disabled the tax "VAT"'],
    [an(LOG.UPDATE_NAME, {oldName: 'A', newName: 'R&D <1>'}), 'changed the name of this workspace to "R&D <1>" (previously "A")'],
    [an(ROOM.INVITE_TO_ROOM, {targetAccountIDs: [LEO, 99], reportID: 20, roomName: '#old'}), 'invited @Leo Park and @Hidden to #design'],
    [an(ROOM.REMOVE_FROM_ROOM, {targetAccountIDs: [LEO], reportID: 21, roomName: '#gone'}), 'removed @Leo Park from #gone'],
    // In a thread, which has no name of its own
    [an(ROOM.INVITE_TO_ROOM, {targetAccountIDs: [LEO], reportID: 22, roomName: ''}), 'invited @Leo Park'],
    [an(TYPE.ACTIONABLE_MENTION_WHISPER, {inviteeAccountIDs: [JANE]}), "Heads up, @Doe, Jane isn't a member of this room."],
    [an(TYPE.ACTIONABLE_MENTION_WHISPER, {inviteeAccountIDs: [999], inviteeEmails: ['ida@new.test']}), "Heads up, @ida@new.test isn't a member of this room."],
    [an(TYPE.ACTIONABLE_MENTION_WHISPER, {inviteeAccountIDs: [MAYA, LEO, JANE]}), "Heads up, @Maya Lee, @Leo Park and @Doe, Jane aren't members of this room."],
    [an(TYPE.ACTIONABLE_JOIN_REQUEST, {email: 'leo@acme.test', policyID: 'acme'}), 'Leo Park (leo@acme.test) requested to join Acme'],
    [
        an(TYPE.ACTIONABLE_CARD_FRAUD_ALERT, {maskedCardNumber: '****1234', triggerAmount: 900, triggerMerchant: 'Cafe'}),
        'We noticed an unusual charge on your card ending in 1234: $9.00 at Cafe on Mar. 1 - 2:00PM. Do you recognize it?',
    ],
    [
        an(TYPE.ACTIONABLE_CARD_FRAUD_ALERT, {maskedCardNumber: '****1234', resolution: CONST.CARD_FRAUD_ALERT_RESOLUTION.FRAUD}),
        'deactivated the card ending in 1234',
    ],
    [an(TYPE.SELECTED_FOR_RANDOM_AUDIT), 'randomly selected for review'],
    [an(TYPE.APPROVED, {amount: -1250, currency: 'USD'}), 'approved $12.50'],
    [an(TYPE.DELETED_TRANSACTION, {amount: -1250, currency: 'USD', merchant: 'Cafe'}), 'deleted an expense ($12.50 for Cafe)'],
    [an(TYPE.REIMBURSEMENT_DEQUEUED, {amount: 1250, currency: 'USD'}), "canceled the $12.50 payment, because Leo couldn't receive it in time"],
    [an(TYPE.REIMBURSEMENT_DEQUEUED, {cancellationReason: CONST.REPORT.CANCEL_PAYMENT_REASONS.ADMIN}), 'canceled the payment'],
    [an(TYPE.MOVED_TRANSACTION, {fromReportID: '20', toReportID: '10'}), 'moved this expense from #design'],
    [an(TYPE.MOVED_TRANSACTION, {fromReportID: 'unseen', toReportID: '20'}), 'moved this expense to #design'],
    [an(TYPE.MOVED_TRANSACTION, {fromReportID: '0'}, {actorAccountID: MAYA}), 'moved this expense from your personal space'],
    [an(TYPE.MOVED_TRANSACTION, {fromReportID: '0'}, {actorAccountID: LEO}), 'moved this expense from their personal space'],
    [
        an(TYPE.MOVED_TRANSACTION, {toReportID: '20', cause: 'rejected', amount: 1250, currency: 'USD', merchant: 'Tom & Co'}),
        'rejected $12.50 for Tom & Co (now in #design)',
    ],
    // Two reports of one name
    [
        an(TYPE.MOVED_TRANSACTION, {toReportID: '10', cause: 'rejected', amount: 1250, currency: 'USD', merchant: 'Cafe'}),
        'rejected $12.50 for Cafe (now in March, R0000000000A)',
    ],
    [
        an(TYPE.MOVED_TRANSACTION, {toReportID: 'unseen', cause: 'held', amount: 1250, currency: 'USD', merchant: 'Cafe'}),
        'left out $12.50 for Cafe, which is on hold',
    ],
    [an(TYPE.IOU, {type: 'create', IOUTransactionID: 'lunch', IOUReportID: '10'}), '$12.50 for Cafe'],
    [an(TYPE.IOU, {type: 'create', IOUTransactionID: 'unseen', IOUReportID: '10'}), 'Stored'],
    // Beside the name of whoever has handed it in
    [an(TYPE.IOU, {type: 'create', IOUTransactionID: 'lunch', IOUReportID: '11'}), '$12.50 approved'],
    [an(TYPE.IOU, {type: 'create', IOUTransactionID: 'lunch', IOUReportID: '12'}), '$12.50 paid'],
    [an(TYPE.IOU, {type: 'pay', paymentType: CONST.IOU.PAYMENT_TYPE.ELSEWHERE, IOUReportID: '10'}), 'marked as paid'],
    [an(TYPE.IOU, {type: 'pay', paymentType: CONST.IOU.PAYMENT_TYPE.LEDGERRA, IOUReportID: '10'}), 'paid with Ledgerra'],
    [an(TYPE.IOU, {type: 'pay', paymentType: CONST.IOU.PAYMENT_TYPE.VBBA, IOUReportID: '10'}), 'paid with business bank account'],
    [an(TYPE.ADD_COMMENT, undefined, {message: [{html: '', isDeletedParentAction: true}]}), 'Deleted message'],
    [an(TYPE.MODIFIED_EXPENSE), 'changed the expense'],
    [
        an(TYPE.MODIFIED_EXPENSE, {
            oldAmount: 500,
            amount: 700,
            currency: 'EUR',
            oldCurrency: 'USD',
            oldMerchant: CONST.TRANSACTION.PARTIAL_TRANSACTION_MERCHANT,
            merchant: 'Cafe',
            oldComment: '<em>Tea</em>',
            newComment: '',
        }),
        'changed the amount to €7.00 (previously $5.00); set the merchant to "Cafe"; removed the description (previously "Tea")',
    ],
    [
        an(TYPE.MODIFIED_EXPENSE, {
            oldTag: 'North:Red',
            tag: 'North:Blue',
            oldTaxAmount: -100,
            taxAmount: -200,
            currency: 'USD',
            oldCategory: 'Uncategorized',
            category: 'Meals',
        }),
        'changed the category to "Meals" (previously uncategorized), the Team to "Blue" (previously "Red"), and the tax amount to $2.00 (previously $1.00)',
    ],
    [
        an(TYPE.MODIFIED_EXPENSE, {...DISTANCE, merchant: '10 mi @ $0.70 / mi'}),
        'changed the rate to 10 mi @ $0.70 / mi (previously 10 mi @ $0.50 / mi), which updated the amount to $7.00 (previously $5.00)',
    ],
    [
        an(TYPE.MODIFIED_EXPENSE, {...DISTANCE, merchant: '7 mi @ $1.00 / mi'}),
        'changed the distance to 7 mi @ $1.00 / mi (previously 10 mi @ $0.50 / mi), which updated the amount to $7.00 (previously $5.00)',
    ],
    [an(TYPE.MODIFIED_EXPENSE, {movedFromReport: '20'}), 'moved an expense from "#design"'],
    [an(TYPE.MODIFIED_EXPENSE, {movedFromReport: '20', movedToReportID: '20'}), 'moved the expense from your personal space to a chat with Acme'],
])('text %#', (action, text) => {
    // All rows are told inside report 10, whose owner is LEO. That is where "Leo couldn't receive
    // it" gets its name, and why a move from report 20 to report 10 is told by where the expense
    // came from.
    expect(describeReportAction(action, {report: CLAIM}).text).toBe(text);
});

test('no English word is left in an event that is told in another language', async () => {
    // Each event stands beside its German and Japanese text, so the list serves for both the
    // telling and the comparison. The payloads contain English values such as "billable", "admin"
    // and "Distance", which have to be translated, while names like "Car" stay.
    const events: ReadonlyArray<readonly [ReportAction, german: string, japanese: string]> = [
        [
            an(TYPE.MODIFIED_EXPENSE, {oldBillable: 'billable', billable: 'non-billable'}),
            'hat geändert: Ausgabe auf „nicht verrechenbar“ (zuvor „verrechenbar“)',
            '変更しました：経費を "請求不可" に（以前は "請求可能"）',
        ],
        [
            an(LOG.UPDATE_EMPLOYEE, {email: 'leo', field: 'role', oldValue: 'user', newValue: 'admin'}),
            'hat die Rolle von leo auf Admin geändert (zuvor Mitglied)',
            'leo さんの役割を管理者に変更しました（以前はメンバー）',
        ],
        [
            an(TYPE.ACTIONABLE_MENTION_WHISPER, {inviteeAccountIDs: [MAYA, 99]}),
            'Hinweis: @Maya Lee und @Ausgeblendet sind keine Mitglieder dieses Raums.',
            '@Maya Lee、@非表示 はこのルームのメンバーではありません。',
        ],
        [
            an(TYPE.ACTIONABLE_CARD_FRAUD_ALERT, {maskedCardNumber: '1234', triggerAmount: 900, triggerMerchant: 'Cafe'}),
            'Uns ist ein ungewöhnlicher Umsatz auf deiner Karte mit den Endziffern 1234 aufgefallen: 9,00\u00A0$ bei Cafe am 1. März, 14:00. Erkennst du ihn?',
            '末尾 1234 のカードで不審な利用が見つかりました：3月1日 14:00、Cafe、$9.00。心当たりはありますか？',
        ],
        [
            an(LOG.UPDATE_CUSTOM_UNIT_RATE, {
                customUnitName: 'Distance',
                customUnitRateName: 'Car',
                updatedField: 'rate',
                oldValue: '$0.70',
                newValue: '$0.725',
            }),
            'hat den Satz „Car“ (Entfernung) auf 0,725\u00A0$ geändert (zuvor 0,70\u00A0$)',
            '距離のレート「Car」を $0.725 に変更しました（以前は $0.70）',
        ],
        [an(TYPE.ACTIONABLE_TRACK_EXPENSE_WHISPER, {transactionID: '5'}), 'Was möchtest du mit dieser Ausgabe machen?', 'この経費をどうしますか？'],
        [an(TYPE.ACTIONABLE_REPORT_MENTION_WHISPER, {reportNames: ['#team']}), 'Es gibt keinen Raum #team.', 'ルーム #team はありません。'],
        [
            an(TYPE.ADD_COMMENT, {taskReportID: '77'}, {childReportID: '77', childReportName: 'Order &amp; pay'}),
            'Aufgabe für Order & pay',
            'Order & pay のタスク',
        ],
        [
            an(TYPE.CARD_ISSUED_VIRTUAL, {assigneeAccountID: 99, cardID: 5}),
            'hat @Ausgeblendet eine virtuelle Ledgerra Card ausgestellt! Die Karte kann sofort verwendet werden.',
            '@非表示 さんにバーチャル Ledgerra Card を発行しました！カードはすぐに使用できます。',
        ],
    ];
    // Loads the language first and then tells every event, since the description takes the
    // language from shared state and not from an argument.
    const tellAll = async (locale: 'de' | 'ja') => {
        await IntlStore.load(locale);
        return events.map(([action]) => describeReportAction(action).text);
    };
    // The two calls wait for each other. Started together, the second load could change the
    // language before the first has told its events.
    const [german, japanese] = [await tellAll('de'), await tellAll('ja')];
    // English returns before the comparisons, so a failure there doesn't leave the tests that
    // follow in Japanese.
    await IntlStore.load('en');
    expect(german).toEqual(events.map(([, text]) => text));
    expect(japanese).toEqual(events.map(([, , text]) => text));
});

test('a thread is named after an event, but not by the words of an expense or a preview', () => {
    // HOLD gets words of its own. The other three give undefined, which leaves the naming of the
    // thread to the caller.
    expect([TYPE.HOLD, TYPE.IOU, TYPE.REPORT_PREVIEW, TYPE.ADD_COMMENT].map((name) => describeEvent(an(name))?.text)).toEqual([
        'held this expense',
        undefined,
        undefined,
        undefined,
    ]);
});

test('the text of a comment follows the names in it, whoever asked first', async () => {
    // Report 30 isn't stored yet, so its mention is hidden at first. In this text LEO, who shares
    // the domain of the signed-in user, appears without the domain, while JANE from another domain
    // keeps the full address.
    const action = an(TYPE.ADD_COMMENT, undefined, {
        message: [{html: '<mention-user accountID="102"/> <mention-user accountID="103"/> <mention-report reportID="30"/>'}],
    });
    // The same action object is used in each call. Only the stored reports and childReportID
    // differ, so a remembered text has to depend on both.
    const textFor = (childReportID?: string) => getReportActionMessage({reportAction: action, reportID: '20', childReportID});
    expect(textFor()).toBe('@leo @jane@other.test #Hidden');
    await storeReport({...ROOM_REPORT, reportID: '30', reportName: '#sales'});
    // Report 30 is now stored, but a call that names it as the child report still gets the hidden
    // name. The next call leaves it out and must get "#sales", not the answer that was just given.
    expect(textFor('30')).toBe('@leo @jane@other.test #Hidden');
    expect(textFor()).toBe('@leo @jane@other.test #sales');
});

test('an export links only secure addresses', () => {
    // The first two fragments are cut off, so the comparisons begin where the kinds of expenses
    // are listed.
    const fragments = (reimbursableUrls: string[], nonReimbursableUrls: string[]) =>
        getExportIntegrationActionFragments(an(TYPE.EXPORTED_TO_INTEGRATION, {label: 'FinancialForce', reimbursableUrls, nonReimbursableUrls})).slice(2);
    // A single https address becomes a link. The http address on the other side is dropped, but
    // the words it belonged to remain.
    expect(fragments(['https://a.test'], ['http://b.test'])).toEqual([
        {text: 'out-of-pocket expenses', url: 'https://a.test'},
        {text: 'and', url: ''},
        {text: 'company card expenses.', url: ''},
    ]);
    // An address with the javascript scheme and a bare word are no links either, so the words for
    // company cards have an empty url.
    expect(fragments(['https://a.test', 'https://b.test'], ['javascript:a()', 'x'])).toEqual([{text: 'company card expenses.', url: ''}]);
    // The call is wrapped in a function because it throws at once, before expect could receive a
    // value.
    expect(() => getExportIntegrationActionFragments(an(TYPE.HOLD))).toThrow('received wrong action type. actionName: HOLD');
});

test("a card is linked while it is active, to the holder's page or the admin's", async () => {
    const reportAction = an(TYPE.CARD_ISSUED_VIRTUAL, {assigneeAccountID: LEO, cardID: 5});
    // The card has nothing but a state, which decides whether a link appears. Its number in the
    // address, 5, comes from the action.
    const write = (state: Card['state']) => getCardIssuedMessage({reportAction, shouldRenderHTML: true, policyID: 'cards', ledgerraCard: {state} as Card});
    expect(write(CONST.LEDGERRA_CARD.STATE.CLOSED)).not.toContain('<a');
    expect(write(CONST.LEDGERRA_CARD.STATE.OPEN)).toContain("/settings/card/5'>card</a>");
    // Until now no workspace "cards" was stored, so the reader didn't count as its admin and got
    // the first address. The merge gives it the admin role, and the same card then leads to the
    // workspace's page.
    await Korund.merge(memberKey(COLLECTION.POLICY, 'cards'), {role: 'admin'});
    expect(write(CONST.LEDGERRA_CARD.STATE.OPEN)).toContain("/settings/cards/ledgerra-card/5'>card</a>");
});

/**
 * The scan has ended without an amount or a merchant and has left a receipt error. That must be
 * told as missing details, neither as a scan in progress nor as an expense of $0.00.
 */
const REFUSED_SCAN: Partial<Transaction> = {
    amount: 0,
    merchant: '',
    receipt: {source: 'a.png', state: CONST.IOU.RECEIPT_STATE.SCAN_READY},
    errors: {1: {error: CONST.IOU.RECEIPT_ERROR, source: 'a.png', filename: 'a.png'}},
};

// The expense fills in what the action lacks, but the action's message comes first: if it is empty
// or marks a reversal, the thread is called deleted or reversed although the expense is stored.
// The merchant "Fish <and> Chips" keeps its brackets, while a description used in its place loses
// its tags.
test.each<[Partial<Transaction> | undefined, Partial<ReportAction>, string]>([
    [{}, {}, '$12.50 for Cafe'],
    [{merchant: 'Fish <and> Chips'}, {}, '$12.50 for Fish <and> Chips'],
    [{merchant: '', comment: {comment: '<em>Tea</em>'}}, {}, '$12.50 for Tea'],
    [{}, {message: [{html: '', isReversedTransaction: true}]}, 'Reversed transaction'],
    [{}, {message: [{html: ''}]}, 'Deleted expense'],
    [{amount: 0, merchant: '', receipt: {source: 'a.png', state: CONST.IOU.RECEIPT_STATE.SCANNING}}, {}, 'Receipt scanning...'],
    [REFUSED_SCAN, {}, 'Receipt missing details'],
    [undefined, {}, 'Expense'],
])('the thread of the expense %j with %j is called "%s"', async (expense, fields, name) => {
    // Each row writes the same ID from the defaults on, so a receipt or description of an earlier
    // row doesn't carry over. The last row stores an expense too, but its action points to an
    // unknown one.
    await storeExpense('named', expense ?? {});
    const reportAction = an(TYPE.IOU, {type: 'create', IOUTransactionID: expense ? 'named' : 'unseen'}, fields);
    expect(getTransactionReportName({reportAction})).toBe(name);
});

// An amount of 0 has several meanings. While the receipt is scanned or a route is being added, the
// text tells that state and not the amount.
test.each<[Partial<Transaction>, string]>([
    [{}, '$12.50 for Cafe'],
    [{amount: 0, receipt: {state: CONST.IOU.RECEIPT_STATE.SCANNING}}, 'Receipt scanning...'],
    [{amount: 0, pendingFields: {waypoints: 'add'}}, 'Pending...'],
    [REFUSED_SCAN, 'Receipt missing details'],
])('the last message of a chat with the expense %j is "%s"', async (expense, text) => {
    await storeExpense('last', expense);
    // No report is passed here, so the words have to come from the action and the stored expense
    // alone.
    expect(describeReportAction(an(TYPE.IOU, {type: 'create', IOUTransactionID: 'last'}))?.text).toBe(text);
});

test('a report remembers a deleted message with replies as its last', async () => {
    await Korund.set(memberKey(COLLECTION.REPORT_ACTIONS, '20'), {1: an(TYPE.ADD_COMMENT, undefined, {actorAccountID: LEO})});
    // The third argument lays changes over the stored actions without writing them. A deleted
    // message that has replies keeps its place, so its time and author still come from the stored
    // action.
    expect(getReportLastMessage('20', false, {1: {message: [{html: '', isDeletedParentAction: true}]}})).toEqual({
        lastMessageText: 'Deleted message',
        lastVisibleActionCreated: '2025-03-01 10:00:00.000',
        lastActorAccountID: LEO,
    });
    // Null removes the action, and nothing else is left in the room. Both texts become empty
    // strings, and the last author is missing or undefined, which toEqual treats alike.
    expect(getReportLastMessage('20', false, {1: null})).toEqual({lastMessageText: '', lastVisibleActionCreated: ''});
});

describe('what the user has just done', () => {
    // Each row has a function instead of a finished action, because the table is made before
    // beforeAll has stored the session, people and expenses that the builders read. The two texts
    // can differ: the stored one comes from the builder, the other is told from the whole action.
    // A cancelled payment stores no words at all, and "*x*" is stored as typed but told without
    // its asterisks. Choosing LEO as approver is a reroute, while choosing oneself is taking
    // control.
    test.each<[string, () => ReportAction, string, string]>([
        [TYPE.APPROVED, () => buildOptimisticApprovedReportAction(-1250, 'USD', '10'), 'approved $12.50', 'approved $12.50'],
        [TYPE.SUBMITTED, () => buildOptimisticSubmittedReportAction(-1250, 'USD', '10'), '$12.50', 'submitted $12.50'],
        [
            TYPE.REROUTE,
            () => buildOptimisticChangeApproverReportAction(LEO, MAYA),
            'changed the approver to Leo Park',
            'changed the approver to @leo@acme.test',
        ],
        [
            TYPE.TAKE_CONTROL,
            () => buildOptimisticChangeApproverReportAction(MAYA, MAYA),
            'changed the approver to Maya Lee',
            'changed the approver to @maya@acme.test',
        ],
        [TYPE.REIMBURSEMENT_DEQUEUED, () => buildOptimisticCancelPaymentReportAction('10', 1250, 'USD'), '', 'canceled the payment'],
        [TYPE.REIMBURSEMENT_DEQUEUED, () => buildOptimisticCancelPaymentReportAction('10', 1250, 'USD', 'Annex'), '', 'canceled the payment made in Annex'],
        [TYPE.CHANGE_POLICY, () => buildOptimisticChangePolicyReportAction('', 'acme'), 'changed the workspace to Acme', 'changed the workspace to Acme'],
        [TYPE.EXPORTED_TO_INTEGRATION, () => buildOptimisticExportIntegrationAction('xero'), '', 'started exporting this report to Xero...'],
        [TYPE.TASK_EDITED, () => buildOptimisticEditedTaskFieldReportAction({title: '', description: 'x'}), 'removed the task title', 'removed the task title'],
        [
            TYPE.TASK_EDITED,
            () => buildOptimisticEditedTaskFieldReportAction({description: '*x*'}),
            'updated the description to *x*',
            'updated the description to x',
        ],
        [TYPE.TASK_EDITED, () => buildOptimisticEditedTaskFieldReportAction({}), 'edited this task', 'edited this task'],
        [
            ROOM.UPDATE_ROOM_DESCRIPTION,
            () => buildOptimisticRoomDescriptionUpdatedReportAction('<em>a</em>'),
            'set the room description to: a',
            'set the room description to: a',
        ],
        [ROOM.UPDATE_ROOM_AVATAR, () => buildOptimisticRoomAvatarUpdatedReportAction(''), 'removed the room avatar', 'removed the room avatar'],
        [
            TYPE.MODIFIED_EXPENSE,
            () => buildOptimisticModifiedExpenseReportAction(CLAIM, Korund.get(memberKey(COLLECTION.TRANSACTION, 'lunch')), {amount: 2000}, true, undefined),
            'You',
            'changed the amount to $20.00 (previously $12.50)',
        ],
    ])('%s is stored and told', (actionName, build, storedText, text) => {
        const action = build();
        // Whatever was built, the signed-in user is its author, and it waits to be added until the
        // server has answered.
        expect(action).toMatchObject({actionName, actorAccountID: MAYA, pendingAction: 'add'});
        // A message can consist of several fragments, and joining them gives the stored words
        // whether there is one, many or none.
        expect(
            listFragments(action.message)
                .map((fragment) => fragment.text)
                .join(''),
        ).toBe(storedText);
        expect(describeReportAction(action, {report: CLAIM}).text).toBe(text);
    });

    test('names are encoded in markup and left alone in text', () => {
        // These builders place a name in the text and in the HTML of the same fragment, so both
        // sides can be tested with one list.
        const fragments = [
            buildOptimisticMovedReportAction('acme', 'evil', EVIL, EVIL, EVIL, true).message,
            buildOptimisticDetachReceipt('10', 'lunch', EVIL).message,
            buildOptimisticChangeApproverReportAction(EVE, MAYA).message,
            buildOptimisticChangedTaskAssigneeReportAction(EVE).message,
            buildOptimisticEditedTaskFieldReportAction({title: EVIL}).message,
            getIOUReportActionMessage('10', 'split', 100, EVIL, 'USD'),
        ].flatMap(listFragments);
        // Filtering for failures and comparing with an empty list shows the offending fragments
        // when the test fails, where a plain true or false would not.
        expect(fragments.filter(({text}) => !text?.includes(EVIL))).toEqual([]);
        // The last three come from outside the fragments: a renamed room keeps its markup in the
        // payload, and the other two write markup for people and rooms that they look up.
        const markup = [
            ...fragments.map(({html}) => html),
            buildOptimisticRenamedRoomReportAction(EVIL, '#old').originalMessage?.html,
            getMemberChangeMessageFragment(an(ROOM.INVITE_TO_ROOM, {targetAccountIDs: [EVE], reportID: EVIL}), () => EVIL).html,
            getActionableMentionWhisperMessage(an(TYPE.ACTIONABLE_MENTION_WHISPER, {inviteeAccountIDs: [EVE]})),
        ];
        // Missing or empty markup counts as a failure as well, otherwise a builder that wrote none
        // would pass.
        expect(markup.filter((html) => !html || html.includes('<img'))).toEqual([]);
    });

    test("a payment names the report's total and the way it was paid", () => {
        // The amount handed in is 100, or $1.00, so a text that says $12.50 must have taken the
        // total from the stored report.
        const say = (paymentType: string, isSettlingUp: boolean, reportID = '10') =>
            getIOUReportActionMessage(reportID, 'pay', 100, 'tea', 'USD', paymentType, isSettlingUp)[0]?.text;
        expect(say(CONST.IOU.PAYMENT_TYPE.VBBA, true)).toBe('paid $12.50 with Ledgerra');
        // No report "new" is stored, so the amount handed in is used. As nothing is being settled,
        // the money is "sent" and the comment is told.
        expect(say(CONST.IOU.PAYMENT_TYPE.ELSEWHERE, false, 'new')).toBe('sent $1.00 for tea elsewhere');
    });
});

test('an invoice names the account from which it was paid, not that of the workspace which was paid', async () => {
    await storeReport({reportID: '30', type: CONST.REPORT.TYPE.INVOICE, policyID: 'bakery'});
    // The number 4415 belongs to the workspace that receives the money, so it must not turn up in
    // any of the texts below.
    await Korund.set(memberKey(COLLECTION.POLICY, 'bakery'), aWorkspace({id: 'bakery', achAccount: {bankAccountID: 1, accountNumber: 'XXXX4415'}}));
    // The details replace or extend the payload. A number ending there names the payer's account,
    // payAsBusiness turns "personal" into "business", and without either the account is told as
    // personal and without digits.
    const say = (details: object) =>
        describeReportAction(an(TYPE.IOU, {type: 'pay', paymentType: CONST.IOU.PAYMENT_TYPE.LEDGERRA, IOUReportID: '30', ...details}), {
            report: Korund.get(memberKey(COLLECTION.REPORT, '30')),
        }).text;
    expect(say({lastFour: '5562'})).toBe('paid with personal account ending in 5562');
    expect(say({lastFour: '9010', payAsBusiness: true})).toBe('paid with business account ending in 9010');
    expect(say({})).toBe('paid with personal account');
    // Until its number is known here, the account's ID tells it from others.
    expect(getIOUReportActionMessage('30', 'pay', 100, '', 'USD', CONST.IOU.PAYMENT_TYPE.LEDGERRA, true, 123456)[0]?.text).toContain('3456');
});
