import {MenuItem} from '@/components/kit/menus/MenuItem';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {ModalActions} from '@/hooks/overlays/useModal';
import {useComputed} from '@/hooks/store/useComputed';
import {leaveChat} from '@/libs/actions/Report';
import {canLeaveChat, getParticipantAccountIDs, isReportIDArchived, isRootGroupChat} from '@/libs/model/ReportUtils';
import {Navigation} from '@/libs/Navigation';
import {getPolicy} from '@/libs/records/policies';
import type {Report} from '@/types';

export function LeaveRow({report}: {report: Report}) {
    const {translate} = useLocalize();
    const {showConfirmModal} = useConfirmModal();
    const canLeave = useComputed(() => canLeaveChat(report, getPolicy(report.policyID), isReportIDArchived(report.reportID)), [report]);

    const leave = async () => {
        // Nobody can come back to a group without being invited.
        if (isRootGroupChat(report)) {
            const isLastMember = getParticipantAccountIDs(report).length === 1;
            const {action} = await showConfirmModal({
                title: translate('groupChat.leaveTitle'),
                prompt: translate(isLastMember ? 'groupChat.lastMemberWarning' : 'groupChat.leaveWarning'),
                confirmText: translate('common.leave'),
                cancelText: translate('common.cancel'),
                danger: true,
            });
            if (action !== ModalActions.CONFIRM) {
                return;
            }
        }
        Navigation.dismissModal({callback: () => leaveChat(report)});
    };

    return canLeave && <MenuItem title={translate('common.leave')} icon="Exit" onPress={leave} />;
}
