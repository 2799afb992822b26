import {createContext, use} from 'react';
import {CONST} from '@/CONST';
import {ReportActionAvatars, useReportActionAvatars} from '@/components/kit/avatars/ReportActionAvatars';
import {AvatarWithImagePicker} from '@/components/kit/files/AvatarWithImagePicker';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {clearAvatarErrors, updateGroupChatAvatar, updatePolicyRoomAvatar} from '@/libs/actions/Report';
import {canManageChat, canRenameChat, isChatRoom, isRootGroupChat, isThread, isUserCreatedPolicyRoom} from '@/libs/model/ReportUtils';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import type {Report} from '@/types';

const ICONS = ['Camera'] as const;
const SIZE = CONST.AVATAR_SIZE.X_LARGE;

const ReportIDContext = createContext('');

/** A group without a picture of its own. */
function GroupFaces() {
    const reportID = use(ReportIDContext);
    return <ReportActionAvatars reportID={reportID} size={SIZE} noRightMarginOnSubscriptContainer singleAvatarContainerStyle={[]} />;
}

function EditableAvatar({report}: {report: Report}) {
    const styles = useThemeStyles();
    const {Camera} = useMemoizedLazyLedgerraIcons(ICONS);
    const {reportID} = report;
    const [icon, second] = useReportActionAvatars({reportID}).icons;
    const update = isUserCreatedPolicyRoom(report) ? updatePolicyRoomAvatar : updateGroupChatAvatar;
    return (
        <ReportIDContext value={reportID}>
            <AvatarWithImagePicker
                source={second ? undefined : icon?.source}
                DefaultAvatar={GroupFaces}
                avatarID={icon?.id}
                type={icon?.type}
                name={icon?.name}
                size={SIZE}
                style={styles.alignItemsCenter}
                editIcon={Camera}
                isUsingDefaultAvatar={!report.avatarUrl}
                onImageSelected={(file) => update(reportID, file)}
                onViewPhotoPress={() => Navigation.navigate(ROUTES.REPORT_AVATAR.getRoute(reportID))}
                onImageRemoved={() => update(reportID)}
                pendingAction={report.pendingFields?.avatar}
                errors={report.errorFields?.avatar}
                onErrorClose={() => clearAvatarErrors(reportID)}
            />
        </ReportIDContext>
    );
}

/** Both sides of a room for invoices stand beside each other. */
function RoomHeaderAvatars({reportID}: {reportID: string}) {
    return (
        <ReportActionAvatars
            reportID={reportID}
            size={SIZE}
            horizontalStacking
            useProfileNavigationWrapper
            noRightMarginOnSubscriptContainer
            singleAvatarContainerStyle={[]}
        />
    );
}

/** Every member can change the picture of a group, only those who look after it that of a room. */
export function DetailsAvatar({report}: {report: Report}) {
    const canEdit = useComputed(() => (isRootGroupChat(report) ? canRenameChat(report) : isUserCreatedPolicyRoom(report) && canManageChat(report)), [report]);
    if (canEdit) {
        return <EditableAvatar report={report} />;
    }
    if (isChatRoom(report) && !isThread(report)) {
        return <RoomHeaderAvatars reportID={report.reportID} />;
    }
    return (
        <ReportActionAvatars
            reportID={report.reportID}
            size={SIZE}
            useProfileNavigationWrapper
            noRightMarginOnSubscriptContainer
            singleAvatarContainerStyle={[]}
        />
    );
}
