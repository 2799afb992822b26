import {CONST} from '@/CONST';
import {getReportActionHtml} from '@/libs/model/ReportActionsUtils';
import {forgetRefusedFile} from '@/platform/localFiles';
import type {ReportAction} from '@/types';

const LOCAL_SOURCE = new RegExp(`${CONST.ATTACHMENT_OPTIMISTIC_SOURCE_ATTRIBUTE}="([^"]*)"`);

/** For a refused message that goes: its file was kept to be shown with it. */
export function forgetFileOf(action: ReportAction): void {
    const address = LOCAL_SOURCE.exec(getReportActionHtml(action))?.[1];
    if (address) {
        // What stays behind takes room, and does no harm.
        forgetRefusedFile(address).catch(() => {});
    }
}
