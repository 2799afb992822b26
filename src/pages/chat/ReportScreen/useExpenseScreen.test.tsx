import {NavigationRouteContext} from '@react-navigation/core';
import {CONST} from '@/CONST';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import type {ReportAction, Transaction} from '@/types';
import {aComment, aCreatedAction, anExpense, anExpenseAction, anExpenseReport, signInWith} from '../../../../tests/builders';
import {renderInApp, startTestApp} from '../../../../tests/setup/renderInApp';
import {useExpenseScreen} from './useExpenseScreen';

const report = anExpenseReport();
const expense = anExpense(report);
const ofDeleted = anExpenseAction(anExpense(report, {transactionID: '501'}), {message: [{type: 'COMMENT', html: '', text: ''}]});

function Screen() {
    const [stored] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.REPORT, report.reportID));
    useExpenseScreen(stored, false);
    return null;
}

test.each<[what: string, expenses: Transaction[], actions: ReportAction[], isAskedFor: boolean]>([
    ['that has no message of its own', [expense], [aCreatedAction()], true],
    ['whose report has yet to be loaded', [expense], [], false],
    ['whose message may be among the older ones', [expense], [aCreatedAction(), aComment()], false],
    ['in place of a deleted one', [expense], [aCreatedAction(), ofDeleted], true],
    ['that is on its way to the server', [{...expense, pendingAction: CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD}], [aCreatedAction()], false],
    [
        'that is being moved here',
        [expense],
        [aCreatedAction(), anExpenseAction(expense, {childReportID: undefined, pendingAction: CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD})],
        false,
    ],
    ['beside another', [expense, anExpense(report, {transactionID: '501'})], [aCreatedAction()], false],
])('the thread of an expense %s', async (_what, expenses, actions, isAskedFor) => {
    await startTestApp();
    await signInWith({reports: [report], expenses, actions: {[report.reportID]: actions}});
    await renderInApp(
        <NavigationRouteContext value={{key: 'report', name: 'Report'}}>
            <Screen />
        </NavigationRouteContext>,
    );
    const threads = Object.values(Korund.getAll(KORUNDKEYS.COLLECTION.REPORT)).filter(({parentReportID}) => parentReportID === report.reportID);
    expect(threads).toHaveLength(isAskedFor ? 1 : 0);
});
