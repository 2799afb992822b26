import {CONST} from '@/CONST';
import {usePrevious} from '@/hooks/react/usePrevious';
import type {ReportAction} from '@/types';

type Preview = Pick<ReportAction, 'actionName' | 'childMoneyRequestCount' | 'childVisibleActionCount' | 'pendingAction'>;

/** Whether a row is drawn. The preview of a report that has just lost its last expense is not, although its comments keep the report alive. */
export function useTableReportViewActionRenderConditionals({actionName, childMoneyRequestCount, childVisibleActionCount = 0, pendingAction}: Preview): boolean {
    const countBefore = usePrevious(childMoneyRequestCount) ?? 0;
    const isBeingEmptied = pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.UPDATE && childMoneyRequestCount === 0 && countBefore > 0;
    return !(actionName === CONST.REPORT.ACTIONS.TYPE.REPORT_PREVIEW && isBeingEmptied && childVisibleActionCount > 0);
}
