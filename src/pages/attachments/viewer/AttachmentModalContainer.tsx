/*
 * Lays out the screen on which a viewer appears: a header, below it the current file, a drawing or
 * a notice, and last a footer. The caller owns the list and the page and hands both in through
 * contentProps; a change of page goes back to it through setPage. On mount the screen remembers
 * what the attachment context held, and on unmount it clears that only if it is still the same
 * object. The close button, Escape and a swipe down share one handler that goes back in
 * navigation, and the cleanup of the effect reports the end to the caller.
 */
import {type ReactNode, useEffect} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {DownloadButton} from '@/components/attachments/DownloadButton';
import {AttachmentCarouselView} from '@/components/attachments/viewers/carousel/AttachmentCarouselView';
import type {Attachment} from '@/components/attachments/viewers/types';
import {BlockingView} from '@/components/kit/layout/BlockingViews';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import type {PopoverMenuItem} from '@/components/kit/menus/PopoverMenu';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {CLOSED_IN} from '@/components/kit/wrappers/FocusTrap';
import {useAttachmentModalContext} from '@/hooks/attachments/AttachmentModalContext';
import type {DownloadAttachment} from '@/hooks/attachments/useDownloadAttachment';
import {useKeyboardShortcut} from '@/hooks/input/useKeyboardShortcut';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useReturnFocus} from '@/hooks/navigation/useReturnFocus';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import {useNetwork} from '@/hooks/store/useNetwork';
import {Navigation} from '@/libs/Navigation';
import {StyleVariables} from '@/styles';

/**
 * Kept outside the component so that the hook receives the same array on each render.
 */
const ICONS = ['OfflineCloud', 'ReceiptSlash'] as const;
const SIDE = StyleVariables.iconSizeSuperLarge;

export type AttachmentModalContentProps = {
    /** What there is to go through, and which of it is shown. */
    attachments?: readonly Attachment[];
    /**
     * Zero-based index into attachments. It may point at nothing, as -1 does.
     */
    page?: number;
    /**
     * The caller has to store the new index, since the screen draws only the page it is given.
     */
    setPage?: (page: number) => void;
    /** Stands in place of a file, where the app draws the thing itself. */
    drawing?: ReactNode;
    /** Without it the name of the file. */
    headerTitle?: string;
    /** Stands beneath the title, behind the file's place among the others. */
    headerSubtitle?: string;
    headerButtons?: ReactNode;
    threeDotsMenuItems?: readonly PopoverMenuItem[];
    /**
     * The header offers the download only if this is set and a file is shown. It receives the
     * whole attachment, not just the source.
     */
    onDownloadAttachment?: DownloadAttachment;
    footer?: ReactNode;
    /** Counts while there is nothing to show. Afterwards nothing means that it was not found. */
    isLoading?: boolean;
};

/**
 * Being offline wins over loading: the offline notice appears even while isLoading is set. With a
 * connection the spinner lasts as long as isLoading does, and the text for a missing file comes
 * only after that.
 */
function NothingToShow({isLoading}: {isLoading?: boolean}) {
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    if (isLoading && !isOffline) {
        return <FullScreenLoadingIndicator />;
    }
    return (
        <BlockingView
            icon={isOffline ? icons.OfflineCloud : icons.ReceiptSlash}
            iconWidth={SIDE}
            iconHeight={SIDE}
            title={translate(isOffline ? 'common.youAppearToBeOffline' : 'attachmentView.notFoundTitle')}
            subtitle={translate(isOffline ? 'common.thisFeatureRequiresInternet' : 'attachmentView.notFound')}
        />
    );
}

type AttachmentModalContainerProps = {contentProps: AttachmentModalContentProps; onShow?: () => void; onClose?: () => void};

/** The screen of every viewer: the header, the file in the rest of the window, and the ways out. `onClose` runs once, however it is left. */
export function AttachmentModalContainer({contentProps, onShow, onClose}: AttachmentModalContainerProps) {
    const {
        attachments = [],
        page = 0,
        setPage,
        drawing,
        headerTitle,
        headerSubtitle,
        headerButtons,
        threeDotsMenuItems,
        onDownloadAttachment,
        footer,
        isLoading,
    } = contentProps;
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const {getCurrentAttachment, setCurrentAttachment} = useAttachmentModalContext();
    // Undefined for an empty list or an index without an entry. The title then falls back to the
    // general one, the download button is left out, and the drawing or the notice fills the
    // window.
    const shown = attachments[page];
    // Pages count from zero but are read from one: page 1 of 3 files is announced as 2 of 3. A
    // single file has no position to tell.
    const place = shown && attachments.length > 1 ? translate('attachmentView.position', {page: page + 1, total: attachments.length}) : '';

    const close = () => Navigation.goBack();
    useReturnFocus();
    useKeyboardShortcut(CONST.KEYBOARD_SHORTCUTS.ESCAPE, close);

    // The effect below depends on these wrappers and not on the props. If it depended on onShow
    // and onClose themselves, a parent that passes new functions with each render would set off
    // the cleanup, and the viewer would report its end while still open.
    const opened = useStableCallback(() => onShow?.());
    const closed = useStableCallback(() => onClose?.());
    useEffect(() => {
        // Held by reference for the comparison in the cleanup, where a different object means that
        // another viewer has been given its files.
        const handedOver = getCurrentAttachment();
        opened();
        return () => {
            // While this one slides away, the next may have been given its files already.
            if (getCurrentAttachment() === handedOver) {
                setCurrentAttachment(undefined);
            }
            // Comes after the context has been cleared, so whatever onClose hands over next is not
            // wiped by this viewer.
            closed();
        };
    }, [opened, closed, getCurrentAttachment, setCurrentAttachment]);

    return (
        <ScreenWrapper testID={`attachment-modal-${shown?.source ?? ''}`} focusTrapSettings={CLOSED_IN} style={styles.appBG}>
            <HeaderWithBackButton
                title={headerTitle || shown?.file?.name || translate('common.attachment')}
                subtitle={[place, headerSubtitle].filter(Boolean).join(` ${CONST.DOT_SEPARATOR} `)}
                shouldShowBackButton={shouldUseNarrowLayout}
                onCloseButtonPress={shouldUseNarrowLayout ? undefined : close}
                threeDotsMenuItems={threeDotsMenuItems}
                shouldShowThreeDotsButton={!!threeDotsMenuItems?.length}
                style={styles.borderBottom}
            >
                {headerButtons}
                {!!shown && !!onDownloadAttachment && <DownloadButton source={shown.source} onPress={() => onDownloadAttachment(shown)} />}
            </HeaderWithBackButton>
            <View style={styles.flex1}>
                {shown ? (
                    <AttachmentCarouselView attachments={attachments} page={page} setPage={setPage} onSwipeDown={close} />
                ) : (
                    drawing || <NothingToShow isLoading={isLoading} />
                )}
            </View>
            {footer}
        </ScreenWrapper>
    );
}
