import {useEffect, useEffectEvent, useImperativeHandle, useRef, useState} from 'react';
import {CONST} from '@/CONST';
import {PopoverWithMeasuredContent} from '@/components/kit/overlays/Popover';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useSceneChange} from '@/hooks/navigation/useSceneChange';
import {Actions, useActionSheetState} from '@/hooks/overlays/useActionSheetState';
import {close} from '@/libs/actions/Modal';
import {addFrequentlyUsedEmoji} from '@/libs/actions/User';
import type {Emoji} from '@/libs/text/EmojiUtils';
import {ComposerFocusController, refocusComposerAfterPreventFirstResponder} from '@/libs/ui/ComposerFocusController';
import {type AnchorOrigin, type AnchorPlace, type AnchorView, calculateAnchorPosition} from '@/libs/ui/calculateAnchorPosition';
import {emojiPickerRef, type OnEmojiSelected, type ShowEmojiPickerOptions, takeAwaitedOpening} from '@/libs/ui/EmojiPickerAction';
import {KeyboardUtils} from '@/libs/ui/KeyboardUtils';
import {EmojiPickerMenu} from './EmojiPickerMenu';

const DEFAULT_ORIGIN: AnchorOrigin = {horizontal: CONST.MODAL.ANCHOR_ORIGIN_HORIZONTAL.RIGHT, vertical: CONST.MODAL.ANCHOR_ORIGIN_VERTICAL.BOTTOM};

type Opening = ShowEmojiPickerOptions & {place: AnchorPlace};

/** The one emoji picker of the app. It is opened through `EmojiPickerAction`. */
export function EmojiPicker() {
    const {translate} = useLocalize();
    const {isSmallScreenWidth} = useResponsiveLayout();
    const {transitionActionSheetState} = useActionSheetState();
    const [opening, setOpening] = useState<Opening>();
    const [isVisible, setIsVisible] = useState(false);
    // It is drawn a moment later. Until then a second press on its button would close it.
    useSceneChange(isVisible);
    /** The opening that is still on its way. A later one takes its place, and hiding calls it off. */
    const wanted = useRef<ShowEmojiPickerOptions>(undefined);
    /** The button of the picker that is open. */
    const shownAt = useRef<AnchorView | null>(null);
    const anchor = useRef<AnchorView | null>(null);
    const activeID = useRef<string>(undefined);
    const chosen = useRef<Emoji>(undefined);

    /** Only once the picker has gone, or the grid would shift under the finger. */
    const countChosen = () => {
        if (chosen.current) {
            addFrequentlyUsedEmoji(chosen.current);
            chosen.current = undefined;
        }
    };

    const show = async (options: ShowEmojiPickerOptions) => {
        transitionActionSheetState({type: Actions.TRANSITION_POPOVER});
        if (options.composerToRefocusOnClose === 'main') {
            ComposerFocusController.preventComposerFocusOnFirstResponderOnce();
        } else if (options.composerToRefocusOnClose === 'edit') {
            ComposerFocusController.preventEditComposerFocusOnFirstResponderOnce();
        }
        wanted.current = options;
        const button = options.emojiPopoverAnchor?.current ?? null;
        anchor.current = button;
        button?.blur?.();
        // The anchor moves with the keyboard, and may be gone with the menu that it stands in.
        await KeyboardUtils.dismiss();
        // A sheet stands at the bottom, wherever its anchor is.
        const place = await calculateAnchorPosition(isSmallScreenWidth ? null : anchor.current, options.anchorOrigin ?? DEFAULT_ORIGIN);
        // A second press on the button may come before the picker is drawn. It means the same one.
        if (wanted.current !== options || (button && shownAt.current === button)) {
            return;
        }
        close(() => {
            if (wanted.current === options) {
                // It may be opened again before it has gone.
                countChosen();
                options.onWillShow?.();
                activeID.current = options.id;
                shownAt.current = button;
                setOpening({...options, place});
                setIsVisible(true);
            }
        }, false);
    };

    const leave = () => {
        shownAt.current = null;
        setIsVisible(false);
    };
    const hide = () => {
        wanted.current = undefined;
        leave();
    };

    useImperativeHandle(emojiPickerRef, () => ({
        showEmojiPicker: show,
        hideEmojiPicker: hide,
        isEmojiPickerVisible: () => isVisible,
        isActive: (id) => !!id && activeID.current === id,
        clearActive: () => {
            activeID.current = undefined;
        },
        resetEmojiPopoverAnchor: () => {
            anchor.current = null;
        },
    }));

    const showAwaited = useEffectEvent(() => {
        const options = takeAwaitedOpening();
        if (options) {
            void show(options);
        }
    });
    useEffect(() => showAwaited(), []);

    const select: OnEmojiSelected = (code, emoji, skinTone) => {
        // It can still be pressed while it leaves.
        if (!chosen.current) {
            chosen.current = emoji;
            opening?.onEmojiSelected?.(code, emoji, skinTone);
            hide();
        }
    };

    const finish = () => {
        countChosen();
        transitionActionSheetState({type: Actions.CLOSE_POPOVER});
        opening?.onModalHide?.();
        refocusComposerAfterPreventFirstResponder(opening?.composerToRefocusOnClose);
    };

    if (!opening) {
        return null;
    }
    const {place, anchorOrigin = DEFAULT_ORIGIN, activeEmoji} = opening;
    return (
        <PopoverWithMeasuredContent
            isVisible={isVisible}
            anchorRef={anchor}
            anchorPosition={place}
            anchorAlignment={anchorOrigin}
            shouldSwitchPositionIfOverflow
            accessibilityLabel={translate('reportActionCompose.emoji')}
            onClose={leave}
            onModalHide={finish}
        >
            <EmojiPickerMenu onEmojiSelected={select} activeEmoji={activeEmoji} />
        </PopoverWithMeasuredContent>
    );
}
