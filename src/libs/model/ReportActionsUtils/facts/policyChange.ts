import type {Maybe, OriginalMessagePolicyChangeLog, ReportAction} from '@/types';
import {isPolicyChangeLogAction} from './kinds';

/** What an entry of a workspace's log says has changed. Empty for any other action. */
export function getPolicyChange(action: Maybe<ReportAction>): OriginalMessagePolicyChangeLog {
    return (isPolicyChangeLogAction(action) && action.originalMessage) || {};
}
