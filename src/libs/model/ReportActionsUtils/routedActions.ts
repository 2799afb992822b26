import {CONST} from '@/CONST';
import {addMillisecondsFromDateTime} from '@/libs/text/DateUtils';
import type {ReportAction, ReportActions} from '@/types';
import {getOriginalMessage, isActionOfType} from './accessors';

const {TYPE} = CONST.REPORT.ACTIONS;

/** Says to whom an outside workflow has passed a report on. It is made from the action before it and never stored. */
export function getDynamicExternalWorkflowRoutedAction(action: ReportAction): ReportAction {
    const isRouted = isActionOfType(action, TYPE.DYNAMIC_EXTERNAL_WORKFLOW_SUBMITTED, TYPE.DYNAMIC_EXTERNAL_WORKFLOW_FORWARDED);
    return {
        reportActionID: `${action.reportActionID}DEW`,
        created: addMillisecondsFromDateTime(action.created, 1),
        actionName: TYPE.DYNAMIC_EXTERNAL_WORKFLOW_ROUTED,
        actorAccountID: CONST.ACCOUNT_ID.DOVETTA,
        message: [{html: 'DYNAMIC_EXTERNAL_WORKFLOW', type: 'COMMENT', text: ''}],
        originalMessage: {to: (isRouted && getOriginalMessage(action)?.to) || ''},
    };
}

/** A report's actions with those that follow from them. The same object when there are none. */
export function withDEWRoutedActionsObject(actions: ReportActions | undefined): ReportActions | undefined {
    const routed = Object.values(actions ?? {}).filter(
        (action) =>
            isActionOfType(action, TYPE.DYNAMIC_EXTERNAL_WORKFLOW_SUBMITTED, TYPE.DYNAMIC_EXTERNAL_WORKFLOW_FORWARDED) && !!getOriginalMessage(action)?.to,
    );
    if (routed.length === 0) {
        return actions;
    }
    const derived = routed.map(getDynamicExternalWorkflowRoutedAction);
    return {...actions, ...Object.fromEntries(derived.map((action) => [action.reportActionID, action]))};
}
