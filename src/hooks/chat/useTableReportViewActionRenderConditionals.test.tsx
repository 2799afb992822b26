/*
 * Follows one report preview through three renders of the same hook, because the answer depends on
 * the expense count of an earlier render as well as on the current fields.
 */
import {renderHook} from '@testing-library/react';
import {CONST} from '@/CONST';
import {useTableReportViewActionRenderConditionals} from './useTableReportViewActionRenderConditionals';

type Preview = Parameters<typeof useTableReportViewActionRenderConditionals>[0];

test('a preview that has just lost its last expense is not drawn until the server agrees', () => {
    const initialProps: Preview = {actionName: CONST.REPORT.ACTIONS.TYPE.REPORT_PREVIEW, childMoneyRequestCount: 1, childVisibleActionCount: 2};
    const {result, rerender} = renderHook(useTableReportViewActionRenderConditionals, {initialProps});
    expect(result.current).toBe(true);
    // The count falls from 1 to 0 with an update pending, and 2 visible comments remain: together
    // these hide the row.
    rerender({...initialProps, childMoneyRequestCount: 0, pendingAction: 'update'});
    expect(result.current).toBe(false);
    // Without a pending action the row is drawn, whatever the count was before.
    rerender({...initialProps, childMoneyRequestCount: 0});
    expect(result.current).toBe(true);
});
