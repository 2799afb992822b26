/*
 * Shows the files that the opener left in the attachment context and lets the user page through
 * them and drop some before sending. The context is read once, when the screen is created; from
 * then on the list lives in local state. Sending passes the remaining files to onConfirm and goes
 * back, while leaving in another way confirms nothing.
 */
import {useRef, useState} from 'react';
import {View} from 'react-native';
import type {Attachment} from '@/components/attachments/viewers/types';
import {Button} from '@/components/kit/buttons/Button';
import {useAttachmentModalContext} from '@/hooks/attachments/AttachmentModalContext';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {Navigation, type ScreenRoute} from '@/libs/Navigation';
import type {SCREENS} from '@/SCREENS';
import {LedgerraIcons} from '@/styles';
import type {FileObject} from '@/types';
import {AttachmentModalContainer} from './AttachmentModalContainer';
import {useNavigateToReportOnRefresh} from './useNavigateToReportOnRefresh';

const WIDE_BUTTON = {width: 280, alignSelf: 'center'} as const;

/** A last look at the files that are about to be sent, and the chance to leave some out. The opener has checked them. */
export function ReportAddAttachmentModalContent({route}: {route: ScreenRoute<typeof SCREENS.REPORT_ADD_ATTACHMENT>}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const {getCurrentAttachment} = useAttachmentModalContext();
    // The empty object covers a context without files: the list is then empty too, and the refresh
    // hook below leads to the chat.
    const [{file, headerTitle, onConfirm, onShow, onClose, shouldDisableSendButton}] = useState(() => getCurrentAttachment() ?? {});
    const [page, setPage] = useState(0);
    // Turns one file or several into a list. It keeps its full length while files shrinks, because
    // positions in it serve as attachment IDs: without the first of three, the others are still 1
    // and 2.
    const [given] = useState<readonly FileObject[]>(() => (file ? [file].flat() : []));
    const [files, setFiles] = useState(given);
    useNavigateToReportOnRefresh({file: files[0], reportID: route.params.reportID});

    // The button stays on the screen while the page leaves.
    const isSent = useRef(false);
    const send = () => {
        // A ref changes at once. State would change only with the next render and let a quick
        // second press send again.
        if (!isSent.current) {
            isSent.current = true;
            onConfirm?.([...files]);
            Navigation.goBack();
        }
    };
    const leaveOut = () => {
        setFiles(files.filter((_, index) => index !== page));
        // files still has its old length here, so the new last index is length minus 2. Leaving
        // out page 2 of 3 gives min(2, 1) = 1; leaving out page 0 stays at 0, where the next file
        // now stands.
        setPage(Math.min(page, files.length - 2));
    };
    // Gone at the last file, so leaveOut cannot empty the list or push the page below zero.
    const removeButton = files.length > 1 && (
        <Button small icon={LedgerraIcons.Trashcan} text={translate('common.remove')} style={styles.mr2} onPress={leaveOut} />
    );
    const footer = files.length > 0 && (
        <View style={styles.p5}>
            <Button
                success
                large
                pressOnEnter
                text={translate('common.send')}
                isDisabled={shouldDisableSendButton}
                style={!shouldUseNarrowLayout && WIDE_BUTTON}
                onPress={send}
            />
        </View>
    );
    return (
        <AttachmentModalContainer
            contentProps={{
                page,
                setPage,
                headerTitle,
                footer,
                isLoading: true,
                attachments: files.map((one): Attachment => ({attachmentID: String(given.indexOf(one)), file: one, source: one.uri ?? ''})),
                headerSubtitle: files[page]?.name,
                headerButtons: removeButton,
            }}
            onShow={onShow}
            onClose={onClose}
        />
    );
}
