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
import type {FileObject} from '@/types';
import {AttachmentModalContainer} from './AttachmentModalContainer';
import {useNavigateToReportOnRefresh} from './useNavigateToReportOnRefresh';

const WIDE_BUTTON = {width: 280, alignSelf: 'center'} as const;

const convertFileToAttachment = (file: FileObject, index: number): Attachment => ({attachmentID: String(index), file, source: file.uri ?? ''});

/** A last look at the files that are about to be sent. The opener has checked them. */
export function ReportAddAttachmentModalContent({route}: {route: ScreenRoute<typeof SCREENS.REPORT_ADD_ATTACHMENT>}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const {getCurrentAttachment} = useAttachmentModalContext();
    const [{file, headerTitle, onConfirm, onShow, onClose, shouldDisableSendButton}] = useState(() => getCurrentAttachment() ?? {});
    const [page, setPage] = useState(0);
    const files = file ? [file].flat() : [];
    useNavigateToReportOnRefresh({file: files[0], reportID: route.params.reportID});

    // The button stays on the screen while the page leaves.
    const isSent = useRef(false);
    const send = () => {
        if (!isSent.current) {
            isSent.current = true;
            onConfirm?.(files);
            Navigation.goBack();
        }
    };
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
            contentProps={{attachments: files.map(convertFileToAttachment), page, setPage, headerTitle, footer, isLoading: true}}
            onShow={onShow}
            onClose={onClose}
        />
    );
}
