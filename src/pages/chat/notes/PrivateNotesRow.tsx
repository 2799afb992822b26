import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import {MenuItem} from '@/components/kit/menus/MenuItem';
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {useReportIsArchived} from '@/hooks/chat/useReportIsArchived';
import {useLocalize} from '@/hooks/look/useLocalize';
import {navigateToPrivateNotes} from '@/libs/actions/Report';
import {isChatReport, isSelfDM, isThread} from '@/libs/model/ReportUtils';
import {LedgerraIcons} from '@/styles';
import type {Report} from '@/types';

/** Leads to the user's note on a chat, where one can be kept. */
export function PrivateNotesRow({report, backTo}: {report: Report; backTo: string | undefined}) {
    const {translate} = useLocalize();
    const {accountID} = useCurrentUserPersonalDetails();
    const isArchived = useReportIsArchived(report.reportID);
    if (isArchived || !isChatReport(report) || isSelfDM(report) || isThread(report)) {
        return null;
    }
    return (
        <MenuItem
            title={translate('privateNotes.title')}
            icon={LedgerraIcons.Pencil}
            shouldShowRightIcon
            brickRoadIndicator={isEmptyObject(report.privateNotes?.[accountID]?.errors) ? undefined : CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR}
            onPress={() => navigateToPrivateNotes(report, accountID, backTo)}
        />
    );
}
