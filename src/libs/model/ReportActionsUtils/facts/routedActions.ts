import {CONST} from '@/CONST';
import {getDBTime, parseStoredTime} from '@/common/dbTime';
import type {ReportAction, ReportActions} from '@/types';
import {listActions} from './accessors';
import {isDynamicExternalWorkflowForwardedAction, isDynamicExternalWorkflowSubmitAction} from './kinds';

const {TYPE} = CONST.REPORT.ACTIONS;

function getRecipient({originalMessage}: ReportAction): string {
    return (originalMessage && 'to' in originalMessage && originalMessage.to) || '';
}

export function isFollowedByRoutedAction(action: ReportAction): boolean {
    return !!getRecipient(action) && (isDynamicExternalWorkflowSubmitAction(action) || isDynamicExternalWorkflowForwardedAction(action));
}

/** Rows are drawn anew when their action is another object. */
const routedActions = new WeakMap<ReportAction, ReportAction>();

/** Says to whom an outside workflow has passed a report on. It is made from the action before it and never stored. */
export function getDynamicExternalWorkflowRoutedAction(action: ReportAction): ReportAction {
    const routed = routedActions.get(action) ?? {
        reportActionID: `${action.reportActionID}DEW`,
        created: action.created && getDBTime(parseStoredTime(action.created).getTime() + 1),
        actionName: TYPE.DYNAMIC_EXTERNAL_WORKFLOW_ROUTED,
        actorAccountID: CONST.ACCOUNT_ID.DOVETTA,
        message: [{html: 'DYNAMIC_EXTERNAL_WORKFLOW', type: 'COMMENT', text: ''}],
        originalMessage: {to: getRecipient(action)},
    };
    routedActions.set(action, routed);
    return routed;
}

export function withDEWRoutedActionsArray(actions: readonly ReportAction[]): ReportAction[] {
    return actions.flatMap((action) => (isFollowedByRoutedAction(action) ? [action, getDynamicExternalWorkflowRoutedAction(action)] : action));
}

/** A report's actions with those that follow from them. The same object when there are none. */
export function withDEWRoutedActionsObject(actions: ReportActions | undefined): ReportActions | undefined {
    const routed = listActions(actions).filter(isFollowedByRoutedAction).map(getDynamicExternalWorkflowRoutedAction);
    return routed.length === 0 ? actions : {...actions, ...Object.fromEntries(routed.map((action) => [action.reportActionID, action]))};
}
