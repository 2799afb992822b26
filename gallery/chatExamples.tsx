import {type ReactNode, useEffect, useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {ReportActionsListItemRenderer, type ReportActionsListItemRendererProps} from '@/components/chat/rows';
import {ReactionListWrapper} from '@/components/emoji/reactions/ReactionListWrapper';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {getReportAction} from '@/libs/records/reportActions';
import type {Message, ReportAction} from '@/types';
import {aComment, aCreatedAction, anAction, anExpenseAction, aPreviewAction} from '../tests/builders/actions';
import {anExpense} from '../tests/builders/expenses';
import {ADA, BEN, EVERYBODY, MAYA, TOM} from '../tests/builders/people';
import {aDM, aGroup, anExpenseChat, anExpenseReport, aRoom, aSelfDM, aTask, aThread, LATER, NOW} from '../tests/builders/reports';
import {putRecords} from '../tests/builders/store';
import {aWorkspace} from '../tests/builders/workspaces';
import type {Example} from './types';

const {TYPE} = CONST.REPORT.ACTIONS;
const {ADD, DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;
const {COLLECTION} = KORUNDKEYS;

export const ROOM = aRoom({reportID: '704'});
export const EXPENSE_REPORT = anExpenseReport();
const EXPENSE = anExpense(EXPENSE_REPORT);
export const TASK = aTask({parentReportID: ROOM.reportID});
const BENS = {actorAccountID: BEN.accountID};
const REPLIES = {childVisibleActionCount: 3, childCommenterCount: 2, childOldestFourAccountIDs: '103,104', childLastVisibleActionCreated: LATER};
const FILE = `<a href="/files/1/plan.pdf" ${CONST.ATTACHMENT_SOURCE_ATTRIBUTE}="/files/1/plan.pdf">Floor plan.pdf</a>`;

const says = (html: string, more: Message = {}): Message[] => [{type: CONST.REPORT.MESSAGE.TYPE.COMMENT, html, text: html, ...more}];

const ACTIONS = {
    plain: aComment('Shall we meet at the harbour office on Thursday?', BENS),
    grouped: aComment('', {...BENS, message: says('Any time after ten suits me 🙂', {isEdited: true})}),
    formatted: aComment('<strong>Yes</strong>, and <mention-user accountID="103"/> brings <a href="https://example.com">the plans</a>.'),
    emoji: aComment('<emoji>🎉</emoji><emoji>👍🏽</emoji>', {actorAccountID: ADA.accountID}),
    file: aComment('', {...BENS, message: says(FILE, {text: CONST.ATTACHMENT_MESSAGE_TEXT})}),
    delegated: aComment('She is away until Monday.', {actorAccountID: ADA.accountID, delegateAccountID: TOM.accountID}),
    reacted: aComment('The new logo is ready.', {...BENS, ...REPLIES, childReportID: '705'}),
    renamed: anAction(TYPE.RENAMED, {oldName: '#art', newName: '#design', html: '', lastModified: NOW}),
    invited: anAction(TYPE.ROOM_CHANGE_LOG.INVITE_TO_ROOM, {targetAccountIDs: [BEN.accountID, TOM.accountID]}),
    report: aPreviewAction(EXPENSE_REPORT),
    expense: anExpenseAction(EXPENSE),
    task: aComment('', {
        ...BENS,
        message: says('task for Order paper', {taskReportID: TASK.reportID}),
        originalMessage: {html: '', taskReportID: TASK.reportID},
        childReportID: TASK.reportID,
        childType: TASK.type,
    }),
    completed: anAction(TYPE.TASK_COMPLETED),
    whisper: anAction(TYPE.ACTIONABLE_MENTION_WHISPER, {inviteeAccountIDs: [TOM.accountID], whisperedTo: [MAYA.accountID]}, {actorAccountID: ADA.accountID}),
    options: anAction(TYPE.DOVETTA_CATEGORY_OPTIONS, {options: ['Meals', 'Travel', 'Office supplies']}, {...BENS, message: says('Which category fits?')}),
    flagged: aComment('', {...BENS, message: says('Nobody asked you.', {moderationDecision: {decision: CONST.MODERATION.MODERATOR_DECISION_HIDDEN}})}),
    removed: aComment('', {...BENS, ...REPLIES, message: says('Worse', {moderationDecision: {decision: CONST.MODERATION.MODERATOR_DECISION_PENDING_REMOVE}})}),
    deleted: aComment('', {...REPLIES, message: says('', {isDeletedParentAction: true})}),
    refused: aComment('This one did not get through.', {pendingAction: ADD, errors: {1: 'The message could not be sent.'}}),
    edited: aComment('Lunch is at *one*'),
    waiting: aComment('I am on the train.', {pendingAction: ADD}),
    leaving: aComment('', {pendingAction: DELETE, previousMessage: says('Never mind.')}),
} satisfies Record<string, ReportAction>;

type Name = keyof typeof ACTIONS;

const STORED = Object.entries(ACTIONS).map(([reportActionID, action]) => ({...action, reportActionID}));
export const THREAD = aThread(ROOM, {...ACTIONS.reacted, reportActionID: 'reacted'});
export const BEGINNINGS = [aDM({reportID: '701'}), aGroup({reportID: '702'}), aSelfDM({reportID: '703'}), anExpenseChat()];

const reactedBy = (...accountIDs: number[]) => ({createdAt: NOW, users: Object.fromEntries(accountIDs.map((id) => [id, {skinTones: {'-1': NOW}}]))});

async function storeRecords() {
    await Korund.merge(KORUNDKEYS.SESSION, {accountID: MAYA.accountID, email: MAYA.login});
    await putRecords({
        people: EVERYBODY,
        workspaces: [aWorkspace()],
        reports: [ROOM, THREAD, TASK, EXPENSE_REPORT, ...BEGINNINGS],
        actions: {[ROOM.reportID]: STORED},
        expenses: [EXPENSE],
    });
    await Korund.set(memberKey(COLLECTION.REPORT_ACTIONS_REACTIONS, 'reacted'), {'+1': reactedBy(101, 103, 104), tada: reactedBy(103)});
    await Korund.set(memberKey(COLLECTION.REPORT_ACTIONS_DRAFTS, ROOM.reportID), {edited: {message: 'Lunch is at *two*'}});
}

function WithRecords({children}: {children: ReactNode}) {
    const [isStored, setIsStored] = useState(false);
    useEffect(() => {
        storeRecords().then(() => setIsStored(true));
    }, []);
    return <ReactionListWrapper>{isStored && <View>{children}</View>}</ReactionListWrapper>;
}

export function Row({name, ...flags}: {name: Name} & Partial<ReportActionsListItemRendererProps>) {
    const action = useComputed(() => getReportAction(ROOM.reportID, name), [name]);
    return action && <ReportActionsListItemRenderer reportID={ROOM.reportID} action={action} {...flags} />;
}

export const example = (name: string, rows: ReactNode): Example => ({name, isWide: true, render: () => <WithRecords>{rows}</WithRecords>});
export const rowsOf = (...names: Name[]) => names.map((name) => <Row key={name} name={name} />);
export const beginningOf = ({reportID}: {reportID: string}) => <ReportActionsListItemRenderer key={reportID} reportID={reportID} action={aCreatedAction()} />;
