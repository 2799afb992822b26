import {type RefObject, useEffect, useRef} from 'react';
import {Platform} from 'react-native';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {Navigation} from '@/libs/Navigation';
import {ComposerFocusController, type ComposerInput} from '@/libs/ui/ComposerFocusController';
import {canFocusInputOnScreenFocus} from '@/libs/ui/canFocusInputOnScreenFocus';
import {DomUtils} from '@/libs/ui/DomUtils';
import {getTopModalLayer, isReadyToFocus} from '@/libs/ui/modalLayers';
import {isFocusPromised} from '@/libs/ui/promisedFocus';
import {addKeyCommandListener, type KeyCommand} from '@/platform/keyCommands';

const FIELDS = ['INPUT', 'TEXTAREA', 'SELECT'];

/** A letter or a paste. The space bar presses buttons and scrolls. */
function isWriting({key, modifiers, targetKind = ''}: KeyCommand): boolean {
    if (FIELDS.includes(targetKind) || key.length > 1 || key === ' ') {
        return false;
    }
    return modifiers.includes('CTRL') || modifiers.includes('META') ? key.toLowerCase() === 'v' : !modifiers.includes('ALT');
}

/** The field's own handle is a new one after each key. */
export function toComposerInput(composer: RefObject<ComposerInput | null>): ComposerInput {
    return {focus: () => composer.current?.focus(), isFocused: () => !!composer.current?.isFocused()};
}

/**
 * Makes a composer the app's main one while its screen is in front. With a real keyboard it takes the focus when the chat opens, and what is
 * typed anywhere on the screen goes into it. A keyboard on the screen would cover the messages that one came to read.
 */
export function useComposerFocus(composer: RefObject<ComposerInput | null>): void {
    const isScreenFocused = useIsScreenFocused();
    const hasOpened = useRef(false);

    useEffect(() => {
        if (!isScreenFocused) {
            return;
        }
        const input = toComposerInput(composer);
        const {composerRef} = ComposerFocusController;
        composerRef.current = input;
        const forget = ComposerFocusController.onComposerFocus(input.focus);
        return () => {
            forget();
            if (composerRef.current === input) {
                composerRef.current = null;
            }
        };
    }, [isScreenFocused, composer]);

    useEffect(() => {
        if (!isScreenFocused || Platform.OS !== 'web') {
            return;
        }
        let isCurrent = true;
        const takeFocus = () => {
            const holder = DomUtils.getActiveElement();
            // Back from a panel, the focus belongs to what had opened it.
            const isFree = hasOpened.current ? holder?.nodeName === 'BODY' && !isFocusPromised() : !ComposerFocusController.isEditFocused();
            if (isCurrent && isFree && !getTopModalLayer() && !Navigation.isAnotherReportComing() && canFocusInputOnScreenFocus()) {
                composer.current?.focus();
            }
        };
        takeFocus();
        // A menu or a dialog that has led here may still be leaving.
        isReadyToFocus().then(() => {
            takeFocus();
            hasOpened.current = true;
        });
        const stopListening = addKeyCommandListener((command) => {
            if (Navigation.isAnotherReportComing()) {
                // It would change or send the draft of the wrong chat.
                if (composer.current?.isFocused()) {
                    command.preventDefault();
                    command.stopPropagation();
                }
                return;
            }
            // The browser gives the letter to whatever has the focus once the key has gone down.
            if (isWriting(command) && !getTopModalLayer()) {
                composer.current?.focus();
            }
        });
        return () => {
            isCurrent = false;
            stopListening();
        };
    }, [isScreenFocused, composer]);
}
