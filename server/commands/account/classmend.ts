import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import type {Policy} from '@/types';
import {addFollowers, findExpenseChat} from '../../records/reports/reportPlaces';
import {describeReport} from '../../records/views';
import {addMembers, buildRoom, createWorkspace, replaceShownChat} from '../../records/workspaces/workspace';
import {type Call, command} from '../command';
import {json, login, oneOf, optional, text, withExample} from '../parameters';

// The charity's programme for teachers. Its workspace comes about when the first person takes part.

const {CLASSMEND} = CONST;
const ROOMS: Readonly<Record<string, string>> = {
    [CLASSMEND.PROD_PUBLIC_ROOM_ID]: CLASSMEND.PROD_POLICY_ID,
    [CLASSMEND.TEST_PUBLIC_ROOM_ID]: CLASSMEND.TEST_POLICY_ID,
};

function openWorkspace(call: Call, policyID: string): Policy {
    const known = call.store.getPolicy(policyID);
    if (known) {
        return known;
    }
    const owner = call.accounts.ensure(`classmend@${CONST.EMAIL.LEDGERRA_EMAIL_DOMAIN.slice(1)}`);
    const records = call.recordsOf(owner.accountID);
    const policy = createWorkspace(records, {policyID, name: CLASSMEND.POLICY_NAME, currency: CONST.CURRENCY.USD, owner}, call.now);
    const reportID = Object.keys(ROOMS).find((room) => ROOMS[room] === policyID);
    records.createReport(
        buildRoom(policy, CLASSMEND.PUBLIC_ROOM_NAME, [owner.accountID], call.now, {reportID, visibility: CONST.REPORT.VISIBILITY.PUBLIC}),
        [],
    );
    return policy;
}

/** The one chat that the app has shown already. */
function readChatIDs(data: unknown): {chatReportID?: string; createdActionID?: string} {
    const [ids] = typeof data === 'object' && data !== null ? (Object.values(data) as unknown[]) : [];
    const read = (name: string) => {
        const value: unknown = typeof ids === 'object' && ids !== null ? Reflect.get(ids, name) : undefined;
        return typeof value === 'string' && /^\d+$/.test(value) ? value : undefined;
    };
    return {chatReportID: read('reportID'), createdActionID: read('reportActionID')};
}

export const classmendCommands = [
    command({
        name: WRITE_COMMANDS.REFER_CLASSMEND_VOLUNTEER,
        parameters: {reportID: oneOf(...Object.keys(ROOMS)), firstName: text, lastName: text, partnerUserID: login},
        run: (call, {reportID, firstName, partnerUserID}) => {
            const {ownerAccountID = call.accountID} = openWorkspace(call, ROOMS[reportID] ?? '');
            addFollowers(call.recordsOf(ownerAccountID), reportID, [call.accountID]);
            const body = `${call.account.login} thinks that Classmend could help you, ${firstName}. It supports teachers.`;
            call.mailbox.send({recipient: partnerUserID, subject: 'Support for your classroom', body});
            return {korundData: describeReport(call.store, call.accountID, reportID)};
        },
    }),

    command({
        name: WRITE_COMMANDS.ADD_SCHOOL_PRINCIPAL,
        parameters: {
            firstName: text,
            lastName: text,
            partnerUserID: login,
            policyID: oneOf(...Object.values(ROOMS)),
            reportCreationData: optional(withExample(json, {'ada@example.com': {reportID: '1', reportActionID: '2'}})),
        },
        isForOwnerOnly: true,
        run: (call, {policyID, reportCreationData}) => {
            const policy = openWorkspace(call, policyID);
            const records = call.recordsOf(policy.ownerAccountID ?? call.accountID);
            const ids = readChatIDs(reportCreationData);
            addMembers(records, policy, [{accountID: call.accountID, login: call.account.login, ...ids}], call.now);
            const chat = findExpenseChat(call.store, policyID, call.accountID);
            if (chat) {
                // Whoever introduces a second principal has one already.
                replaceShownChat(call.records, chat, ids.chatReportID);
            }
        },
    }),

    /** The classic app is somewhere else. This server only hears why somebody goes there. */
    command({name: WRITE_COMMANDS.SWITCH_TO_VETUS, parameters: {surveyResponse: optional(text)}, run: () => undefined}),
];
