/*
 * Sends an event to analytics with the account's number as `user_id` and then logs the same pair,
 * so a `recordEvent` that throws leaves no log line.
 */
import type {CONST} from '@/CONST';
import {Log} from '@/libs/base/Log';
import {recordEvent} from '@/platform/analytics';
import type {ValueOf} from '@/types';

type AnalyticsEvent = ValueOf<typeof CONST.ANALYTICS.EVENT>;

function publishEvent(event: AnalyticsEvent, accountID: number): void {
    recordEvent(event, {user_id: accountID});
    Log.info('[GTM] event published', false, {event, user_id: accountID});
}

/** Events that the maker's marketing counts. */
export const GTM = {publishEvent};
