/*
 * Takes one expense report from its first expense to its payment, once for each of three people.
 * The person whose turn it is holds the phone and does their own steps by touch, while the steps
 * of the others go to the server as commands from their clients. `step` chooses between these two
 * ways, and `look` then compares header, card and inbox row with what `describeSight` expects of
 * that stage for that person. The stages build on one another, so their order can't change.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {Navigation} from '@/libs/Navigation';
import {getReport} from '@/libs/records/reports';
import {getReportTransactions} from '@/libs/records/transactions';
import {ROUTES} from '@/ROUTES';
import {control, type TestClient} from '../../server/testing/TestClient';
import {CHAT_ROW, describeSight, HELD, KEPT, PEOPLE, type Person, REJECTED, type StageName} from '../setup/wholeWay';
import {setUpPhoneApp} from './phoneApp';

const {phone, signIn, signInElsewhere} = setUpPhoneApp();

const FESTIVAL_ID = 'F0E1D2C3B4A59687';

/**
 * Counts on through all three runs, so no ID comes twice from this process.
 */
let lastID = 7_500_000_000;
const createID = () => String(++lastID);

const press = (...names: string[]) => phone.pressInTurn(...names);

const open = (route: string) => phone.during(async () => Navigation.navigate(route));

async function addExpense({merchant, dollars}: typeof KEPT): Promise<void> {
    // The amount is pressed digit by digit, so 40 becomes '4' and then '0'. Only whole dollars
    // fit, as the last button is looked for with '.00'.
    await press('Add to this chat', 'Create expense', ...String(dollars), 'Next', 'Merchant');
    await phone.type('Merchant', merchant);
    await press('Save', 'Category', 'Equipment', `Create $${dollars}.00 expense`);
    await phone.seeNo('IOURequestStepConfirmation');
}

/**
 * `way` holds the buttons between the selected expense and the reason: one for a hold, two for a
 * rejection, which has a notice to accept first.
 */
async function giveReason({merchant}: typeof KEPT, way: string[], button: string): Promise<void> {
    await phone.longPress(merchant);
    await press('1 selected', ...way);
    await phone.type('Reason', 'Which stage was this for?');
    await press(button);
}

// One process holds one phone. So each of the three has it for a whole way, while the two others act from elsewhere.
test.each(PEOPLE)('%s sees card, header, next step and inbox dot agree after every step', async (me) => {
    await signIn(`${me}@example.com`);
    const clients = new Map<Person, TestClient>();
    for (const person of PEOPLE) {
        clients.set(person, await signInElsewhere(`${person}@example.com`));
    }
    // Searches the store anew at each call, as the chat may arrive only after signing in. It is
    // Priya's chat whoever holds the phone, since she is the one who adds the expenses.
    const findChat = () =>
        Object.values(Korund.getAll(KORUNDKEYS.COLLECTION.REPORT)).find(
            ({policyID, chatType, ownerAccountID}) =>
                policyID === FESTIVAL_ID && chatType === CONST.REPORT.CHAT_TYPE.POLICY_EXPENSE_CHAT && ownerAccountID === clients.get('priya')?.accountID,
        );
    await phone.waitUntil('the chat', () => !!findChat());
    const chatReportID = findChat()?.reportID ?? '';
    // A made-up ID at first, under which the commands create the report. An app that creates it by
    // hand picks its own, so the real one replaces this after the expenses.
    let reportID = createID();

    const step = async (person: Person, byHand: () => Promise<void>, command: Parameters<TestClient['send']>[0], parameters: object) => {
        if (person === me) {
            await byHand();
            // Waits until no request is queued or under way. Otherwise the next look could see
            // what the app assumes, before the server has answered.
            await phone.waitUntil('the answer', () => !Korund.get(KORUNDKEYS.PERSISTED_REQUESTS)?.length && !Korund.get(KORUNDKEYS.PERSISTED_ONGOING_REQUESTS));
            return;
        }
        const answer = await phone.during(async () => clients.get(person)?.send(command, {reportID, reportActionID: createID(), ...parameters}));
        expect(answer).toMatchObject({jsonCode: CONST.JSON_CODE.SUCCESS});
    };
    // One and the same text must match all patterns, so a merchant on one card and a state on
    // another don't pass together.
    const see = (testID: string, ...patterns: RegExp[]) =>
        phone.waitUntil(patterns.join(' and '), () => phone.read(testID).some((text) => patterns.every((pattern) => pattern.test(text))));
    // Has to begin on the open report. Two steps back lead through the chat to the inbox, and the
    // last two lines open the report again for the next step.
    const look = async (stage: StageName) => {
        const sight = describeSight(stage, me);
        await see('MoneyReportHeader', sight.header);
        expect([phone.findBadStyles(), phone.findViewsInTexts()]).toEqual([[], []]);
        await phone.pressBack();
        await see('MoneyRequestReportPreview', new RegExp(KEPT.merchant), sight.card);
        await phone.pressBack();
        await see('OptionRowLHN', CHAT_ROW, sight.row);
        await open(ROUTES.REPORT_WITH_ID.getRoute(chatReportID));
        await press(KEPT.merchant);
    };
    // Found by merchant, because the ID of an expense made by hand is known only to the app.
    const findID = ({merchant}: typeof KEPT) => getReportTransactions(reportID).find((expense) => expense.merchant === merchant)?.transactionID;

    await open(ROUTES.REPORT_WITH_ID.getRoute(chatReportID));
    for (const expense of [KEPT, HELD, REJECTED]) {
        // A command takes cents, so 40 dollars are sent as 4000.
        await step('priya', () => addExpense(expense), 'RequestMoney', {
            chatReportID,
            iouReportID: reportID,
            transactionID: createID(),
            transactionThreadReportID: createID(),
            merchant: expense.merchant,
            amount: expense.dollars * 100,
            currency: 'USD',
            created: '2024-03-01',
            category: 'Equipment',
        });
    }
    await press(REJECTED.merchant);
    reportID = getReport(chatReportID)?.iouReportID ?? '';
    await look('added');

    await step('priya', () => press('Submit'), 'SubmitReport', {});
    await look('submitted');

    await step('tomas', () => giveReason(HELD, ['Hold'], 'Hold expense'), 'HoldMoneyRequest', {
        transactionID: findID(HELD),
        comment: 'Why?',
        commentReportActionID: createID(),
        transactionThreadReportID: createID(),
    });
    // Checked before `look`, while the report with its rows is still open.
    await see('ReportExpenseRow', new RegExp(HELD.merchant), /hold/);
    await look('held');

    await step('tomas', () => giveReason(REJECTED, ['Reject', 'Got it'], 'Reject expense'), 'RejectMoneyRequest', {
        transactionID: findID(REJECTED),
        comment: 'Not ours',
        rejectedToReportID: createID(),
        rejectedActionReportActionID: createID(),
        rejectedCommentReportActionID: createID(),
    });
    await look('rejected');

    // Approves without the held expense, which goes to a report of its own. The rejected one has
    // already left, so $40.00 remain, the sum that Maya pays later.
    await step('tomas', () => press('Approve', 'Approve only $40.00'), 'ApproveMoneyRequest', {
        full: false,
        approvedReportActionID: createID(),
        optimisticHoldReportID: createID(),
        optimisticHoldActionID: createID(),
    });
    await look('forwarded');

    await step('maya', () => press('Approve'), 'ApproveMoneyRequest', {approvedReportActionID: createID()});
    await look('approved');

    await step('maya', () => press('Pay $40.00'), 'PayMoneyRequest', {iouReportID: reportID, chatReportID, paymentMethodType: CONST.IOU.PAYMENT_TYPE.VBBA});
    await look('paid');

    // The next person's run uses the same phone, so it signs out before the server is reset.
    await open(ROUTES.SETTINGS);
    await press('Sign out');
    await phone.see('Email or phone number');
    await phone.during(() => control(clients.get(me)?.url ?? '', {do: 'reset'}));
});
