/*
 * Seeds expense reports that stand at different points between draft and reimbursement. Each is
 * made by one addDemoReport call, whose steps say how far the report has come; without steps it
 * isn't submitted. The dates are relative to now and run in order within a report: purchases,
 * creation, then the steps.
 */
import {CONST} from '@/CONST';
import {findExpenseChat} from '../../records/reports/reportPlaces';
import {addDemoReport} from '../expenses';
import {FESTIVAL_ID} from '../festival';
import {DAY_MINUTES, type DemoArea} from '../stage';

const {ACTIONS, STATE_NUM, STATUS_NUM} = CONST.REPORT;

/** Expense reports in several states. */
export const addReports: DemoArea = ({services, records, people: {maya, tomas, priya}, studio, ago, day}) => {
    // A missing chat stops the seeding with an error instead of leaving a report out, so the
    // workspaces and their members must be in place before this area runs.
    const chatOf = ({accountID}: typeof maya, policyID = studio.id) => {
        const chat = findExpenseChat(records.store, policyID, accountID);
        if (!chat) {
            throw new Error(`Account ${accountID} has no workspace chat. Add it to the workspace first.`);
        }
        return chat;
    };
    // These are the values for a report by Priya to Maya in the studio. Calls spread them first,
    // so a chat or owner given afterwards replaces the one from here.
    const shared = {files: services.files, chat: chatOf(priya), ownerAccountID: priya.accountID, managerID: maya.accountID};
    // Only the time is missing, and each use adds its own. The step is made by Priya, so it fits
    // only reports that she owns.
    const submitted = {by: priya.accountID, actionName: ACTIONS.TYPE.SUBMITTED, stateNum: STATE_NUM.SUBMITTED, statusNum: STATUS_NUM.SUBMITTED};
    // This report goes the whole way: created 20 days ago, then submitted, approved and reimbursed
    // on the three days after. The last step leaves stateNum at APPROVED and changes only
    // statusNum.
    addDemoReport(records, {
        ...shared,
        created: ago(20 * DAY_MINUTES),
        expenses: [
            {merchant: 'Pico Print', amount: 12_640, category: 'Materials', day: day(21), comment: 'Proofs for Harbour Tea'},
            {merchant: 'City Cabs', amount: 2350, category: 'Travel', day: day(21)},
        ],
        steps: [
            {...submitted, at: ago(19 * DAY_MINUTES)},
            {by: maya.accountID, at: ago(18 * DAY_MINUTES), actionName: ACTIONS.TYPE.APPROVED, stateNum: STATE_NUM.APPROVED, statusNum: STATUS_NUM.APPROVED},
            {
                by: maya.accountID,
                at: ago(17 * DAY_MINUTES),
                actionName: ACTIONS.TYPE.MARKED_REIMBURSED,
                stateNum: STATE_NUM.APPROVED,
                statusNum: STATUS_NUM.REIMBURSED,
            },
        ],
    });
    // It stops after being submitted, so it still waits for Maya. The hotel is explicitly without
    // a receipt.
    addDemoReport(records, {
        ...shared,
        created: ago(5 * DAY_MINUTES),
        expenses: [
            {merchant: 'Hotel Miradouro', amount: 38_700, category: 'Travel', day: day(6), comment: 'Workshop in Lisbon, two nights', hasReceipt: false},
            {merchant: 'Atlantic Rail', amount: 6420, category: 'Travel', day: day(6)},
            {merchant: 'Tasca do Porto', amount: 5180, category: 'Meals and Entertainment', day: day(5), comment: 'Dinner with Juniper Hotel'},
        ],
        steps: [{...submitted, at: ago(4 * DAY_MINUTES)}],
    });
    addDemoReport(records, {
        ...shared,
        created: ago(DAY_MINUTES),
        expenses: [
            {merchant: 'Paper & Co', amount: 4275, category: 'Office Supplies', day: day(1), comment: 'Sketchbooks'},
            // Without a category, so that there is a problem to see.
            {merchant: 'Corner Coffee', amount: 1160, category: '', day: day(1)},
        ],
    });
    // The managerID still comes from shared, so Maya is both owner and manager here.
    addDemoReport(records, {
        ...shared,
        // Not in the studio, where her next expenses begin a report of their own.
        chat: chatOf(maya, FESTIVAL_ID),
        ownerAccountID: maya.accountID,
        created: ago(12 * DAY_MINUTES),
        expenses: [
            {merchant: 'Harbour Stationers', amount: 3450, category: 'Production', day: day(13), comment: 'Labels and string'},
            {merchant: 'Quay Parking', amount: 1800, category: 'Production', day: day(12), comment: 'Unloading the lights'},
        ],
    });
    // One purchase entered twice, so that there are duplicates to review.
    addDemoReport(records, {
        ...shared,
        chat: chatOf(tomas),
        ownerAccountID: tomas.accountID,
        created: ago(40 * DAY_MINUTES),
        expenses: [
            {merchant: 'Northlight Frames', amount: 8840, category: 'Materials', day: day(41), comment: 'Frames for the hallway'},
            {merchant: 'Northlight Frames Ltd', amount: 8840, category: 'Office Supplies', day: day(41)},
        ],
    });
};
