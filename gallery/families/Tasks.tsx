/*
 * Shows a task in two forms: as a preview card in a chat and as the opened task. Both begin with
 * taskWith, which builds the report from a test builder. card then copies the fields of that
 * report onto a message for TaskPreview, while the opened examples give the report straight to
 * TaskView.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {TaskPreview} from '@/components/tasks/TaskPreview';
import {TaskView} from '@/components/tasks/TaskView';
import type {Report} from '@/types';
import {aComment} from '../../tests/builders/actions';
import {ADA, MAYA} from '../../tests/builders/people';
import {aTask, STATE} from '../../tests/builders/reports';
import {example, ROOM} from '../chatExamples';
import type {Family} from '../types';

/**
 * Titles may carry markup, so this one tests bold text and code along with the length.
 */
const LONG_TITLE = 'Ask the <strong>three mills</strong> for uncoated samples, and compare what each of them costs with <code>VAT</code>';
const DESCRIPTION = 'Uncoated, in <strong>120 g</strong> and <strong>170 g</strong>.';
/**
 * Spread it first and override after it: {...MINE, managerID: undefined} keeps the owner but has
 * no assignee.
 */
const MINE = {ownerAccountID: MAYA.accountID, managerID: ADA.accountID};

/**
 * The given fields come last and win over the two IDs set here. A key that is present with the
 * value undefined overwrites as well, which is how the examples take the assignee away.
 */
const taskWith = (fields: Partial<Report>) => aTask({reportID: '790', parentReportID: ROOM.reportID, ...fields});

/** The task is not in the store: the card shows what its message says. */
function card(fields: Partial<Report>) {
    const task = taskWith(fields);
    // The message has to repeat whatever the card should show, so a further task field needs its
    // own child field here. A managerID of null is turned into undefined.
    const action = aComment('', {
        actorAccountID: task.ownerAccountID,
        childReportID: task.reportID,
        childType: CONST.REPORT.TYPE.TASK,
        childReportName: task.reportName,
        childManagerAccountID: task.managerID ?? undefined,
        childStateNum: task.stateNum,
        childStatusNum: task.statusNum,
    });
    return (
        <View style={{paddingHorizontal: 20}}>
            <TaskPreview action={action} chatReportID={ROOM.reportID} />
        </View>
    );
}

export const tasks: Family = {
    name: 'Tasks',
    examples: [
        example('Card: waits for me', card({})),
        example('Card: done', card(STATE.approved)),
        example('Card: between others', card({managerID: ADA.accountID})),
        example('Card: for nobody, with a long title', card({...MINE, managerID: undefined, reportName: LONG_TITLE})),
        example('Card: deleted', card({statusNum: CONST.REPORT.STATUS_NUM.CLOSED})),
        example('Opened by its owner', <TaskView report={taskWith({...MINE, reportName: LONG_TITLE, description: DESCRIPTION})} />),
        example('Opened, with only a title', <TaskView report={taskWith({...MINE, managerID: undefined})} />),
        example('Opened by its assignee, done', <TaskView report={taskWith({...STATE.approved, description: DESCRIPTION})} />),
        example('Opened, refused', <TaskView report={taskWith({...MINE, errorFields: {createChat: {1: 'task.genericCreateTaskFailureMessage'}}})} />),
    ],
};
