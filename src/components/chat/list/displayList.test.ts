import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {aComment, aCreatedAction, anExpense, anExpenseAction, anExpenseReport, signInWith} from '../../../../tests/builders';
import {getDisplayList} from './displayList';

const {CREATED, IOU, ADD_COMMENT} = CONST.REPORT.ACTIONS.TYPE;
const report = {...anExpenseReport(), total: -900};
const expense = anExpenseAction(anExpense(report));
const OPTIONS = {report, parentReportAction: undefined, hasTransactionThread: false, shouldAddCreatedAction: true};

const describeRows = (...parameters: Parameters<typeof getDisplayList>) =>
    getDisplayList(...parameters).map(({actionName, pendingAction}) => [actionName, pendingAction].filter(Boolean).join(' '));

Korund.init({keys: KORUNDKEYS});
beforeEach(() => signInWith({}));

test('a report without a beginning gets one that is older than all else and does not look unconfirmed', () => {
    const comment = aComment();
    expect(describeRows([comment], OPTIONS)).toEqual([ADD_COMMENT, CREATED]);
    expect((getDisplayList([comment], OPTIONS)[1]?.created ?? '') < comment.created).toBe(true);
    expect(describeRows([comment, aCreatedAction()], OPTIONS)).toEqual([ADD_COMMENT, CREATED]);
});

test('expenses that are not loaded have a stand-in, the same one each time, unless the report is shown as its one expense', () => {
    const actions = [expense, aCreatedAction()];
    const options = {...OPTIONS, parentReportAction: aComment('', {childMoneyRequestCount: 3})};
    expect(describeRows(actions, options)).toEqual([IOU, `${IOU} add`, `${CREATED} update`]);
    expect(getDisplayList(actions, options)[1]?.reportActionID).toBe(getDisplayList([...actions], options)[1]?.reportActionID);
    expect(describeRows(actions, {...options, hasTransactionThread: true})).toEqual([IOU, CREATED]);
});
