import {type RefObject, useEffect, useState} from 'react';
import {runAfterInteractions} from '@/common/runAfterInteractions';
import {useKeyboardState} from '@/hooks/layout/useKeyboardState';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {setShouldShowComposeInput} from '@/libs/actions/Composer';
import {emitReportEvent} from '@/libs/actions/Report';
import {getMember} from '@/libs/records/getMember';
import {ComposerFocusController, type ComposerInput} from '@/libs/ui/ComposerFocusController';
import {EmojiPickerAction} from '@/libs/ui/EmojiPickerAction';
import {isReadyToFocus} from '@/libs/ui/modalLayers';
import {clearActiveReportAction, isActiveReportAction} from '@/libs/ui/ReportActionContextMenu';
import {toComposerInput} from './useComposerFocus';

/** The edits that have begun. Their rows come and go with the scrolling, and must not take the focus each time. */
const begunEdits = new Set<string>();

/** Gives an editor the focus when its edit begins. While it is the one in use, the app knows it and a phone's composer makes room. */
export function useEditorFocus(editor: RefObject<ComposerInput | null>, reportID: string, originalReportID: string, reportActionID: string) {
    const {isSmallScreenWidth} = useResponsiveLayout();
    const isScreenFocused = useIsScreenFocused();
    const [input] = useState(() => toComposerInput(editor));
    const [isFocused, setIsFocused] = useState(false);

    useEffect(() => {
        if (!isScreenFocused) {
            return;
        }
        if (!begunEdits.has(reportActionID)) {
            begunEdits.add(reportActionID);
            input.focus();
            // The menu that began the edit may still hold the focus.
            isReadyToFocus().then(input.focus);
        }
        return () => {
            if (!getMember(KORUNDKEYS.COLLECTION.REPORT_ACTIONS_DRAFTS, originalReportID)?.[reportActionID]) {
                begunEdits.delete(reportActionID);
            }
            if (ComposerFocusController.editComposerRef.current === input) {
                ComposerFocusController.clear(true);
                setShouldShowComposeInput(true);
            }
        };
    }, [isScreenFocused, input, originalReportID, reportActionID]);

    const {isKeyboardShown} = useKeyboardState();
    // biome-ignore lint/correctness/useExhaustiveDependencies: a keyboard that has come up may cover the row
    useEffect(
        () => (isFocused ? runAfterInteractions(() => emitReportEvent('editReportAction_', reportID, reportActionID)) : undefined),
        [isFocused, isKeyboardShown, reportID, reportActionID],
    );

    const onFocusChange = (hasFocus: boolean) => {
        setIsFocused(hasFocus);
        if (!hasFocus) {
            return;
        }
        ComposerFocusController.editComposerRef.current = input;
        ComposerFocusController.onComposerFocus(input.focus, true);
        if (isSmallScreenWidth) {
            setShouldShowComposeInput(false);
        }
        if (!EmojiPickerAction.isActive(reportActionID)) {
            EmojiPickerAction.clearActive();
        }
        if (!isActiveReportAction(reportActionID)) {
            clearActiveReportAction();
        }
    };

    return {isFocused, onFocusChange};
}
