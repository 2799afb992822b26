import {CONST} from '@/CONST';
import {createLateModule, useLateModule} from '@/hooks/react/useLateModule';
import {getOriginalMessageOfType} from '@/libs/model/ReportActionsUtils';
import type {ReportAction} from '@/types';
import type {OutOfOfficeEventsProps} from './OutOfOfficeEvents';

const calendar = createLateModule(() => import('./OutOfOfficeEvents'));

/** The list with which a message of the calendar bot ends. */
export const getOutOfOfficeEvents = (action: ReportAction) => getOriginalMessageOfType(action, CONST.REPORT.ACTIONS.TYPE.ADD_COMMENT)?.events;

export function LateOutOfOfficeEvents(props: OutOfOfficeEventsProps) {
    const loaded = useLateModule(calendar);
    return !!loaded && <loaded.OutOfOfficeEvents {...props} />;
}
