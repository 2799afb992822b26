import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import type {Maybe} from '@/types';

export const isActionLoadingSelector = (metadata: Maybe<{isActionLoading?: boolean}>) => !!metadata?.isActionLoading;

/** Whether a step that was taken from a row still waits for the server. */
export const isActionLoading = (reportID: string | undefined) =>
    !!reportID && isActionLoadingSelector(Korund.get(memberKey(KORUNDKEYS.COLLECTION.REPORT_METADATA, reportID)));
