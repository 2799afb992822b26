/*
 * Holds the zoom and arrow state around the pager and leads swipes, keys and buttons into one
 * function. That function asks the parent for the new page, which owns the page number. The
 * viewers inside answer through the pager context: a tap changes the arrows, and a change of scale
 * decides whether the picture counts as zoomed, which stops swipes and hides the arrows.
 */
import {useState} from 'react';
import {GestureHandlerRootView} from 'react-native-gesture-handler';
import {CONST} from '@/CONST';
import {AttachmentPagerContext, type AttachmentPagerContextValue} from '@/hooks/attachments/AttachmentPagerContext';
import {useKeyboardShortcut} from '@/hooks/input/useKeyboardShortcut';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {getAttachmentKind} from '../getAttachmentKind';
import type {Attachment} from '../types';
import {AttachmentCarouselPager} from './AttachmentCarouselPager';
import {CarouselButtons} from './CarouselButtons';
import {useCarouselArrows} from './useCarouselArrows';

type AttachmentCarouselViewProps = {attachments: readonly Attachment[]; page?: number; setPage?: (page: number) => void; onSwipeDown?: () => void};

/** One file or several side by side, with the arrows, keys and swipes that go through them. */
export function AttachmentCarouselView({attachments, page = 0, setPage, onSwipeDown}: AttachmentCarouselViewProps) {
    const styles = useThemeStyles();
    const {shouldShowArrows, setShouldShowArrows} = useCarouselArrows(page);
    const shown = attachments[page];
    // Keeps the source instead of a flag, so a zoom stops counting as soon as another file is
    // shown.
    const [zoomedSource, setZoomedSource] = useState<string>();
    const isZoomed = !!shown && zoomedSource === shown.source;

    const turn = (step: number) => {
        // Before the first file or after the last the lookup finds nothing and the step is
        // dropped.
        if (attachments[page + step]) {
            setZoomedSource(undefined);
            setPage?.(page + step);
        }
    };
    const keys = {captureOnInputs: false};
    useKeyboardShortcut(CONST.KEYBOARD_SHORTCUTS.ARROW_LEFT, () => turn(-1), keys);
    useKeyboardShortcut(CONST.KEYBOARD_SHORTCUTS.ARROW_RIGHT, () => turn(1), keys);

    const pager: AttachmentPagerContextValue = {
        onTap: (showArrows) => {
            if (!isZoomed) {
                // A video tells whether its controls show, and the arrows follow it, also when it
                // says false. A tap without a value flips them.
                setShouldShowArrows((areShown) => showArrows ?? !areShown);
            }
        },
        onScaleChanged: (scale) => {
            setZoomedSource(scale === 1 ? undefined : shown?.source);
            // While zoomed the arrows stay hidden by the condition below, but they are back as
            // soon as the scale is 1 again.
            setShouldShowArrows(true);
        },
    };
    return (
        <GestureHandlerRootView style={[styles.flex1, styles.justifyContentCenter]}>
            <AttachmentPagerContext value={pager}>
                <AttachmentCarouselPager
                    attachments={attachments}
                    page={page}
                    isScrollEnabled={!isZoomed}
                    onTurn={turn}
                    // There a drag down scrolls.
                    onSwipeDown={shown && getAttachmentKind(shown) === 'pdf' ? undefined : onSwipeDown}
                />
            </AttachmentPagerContext>
            {shouldShowArrows && !isZoomed && <CarouselButtons page={page} count={attachments.length} onTurn={turn} />}
        </GestureHandlerRootView>
    );
}
