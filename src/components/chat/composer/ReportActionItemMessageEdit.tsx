/*
 * Draws a text box with cancel, emoji and save buttons in a message's row. Every change of text
 * goes through `saveText`, which stores it as a draft and checks its length. `publish` reads the
 * text back from the editor handle, then sends it or, when nothing is left, offers to delete the
 * message. Cancelling and a finished save both end in `close`, which removes the draft. Drafts are
 * kept under `reportID`, while the edit, the deletion and the length checks use
 * `originalReportID`, so the two must not be swapped.
 */
import {useRef} from 'react';
import {Platform, View, type ViewInstance} from 'react-native';
import {CONST} from '@/CONST';
import {useKeyboardShortcut} from '@/hooks/input/useKeyboardShortcut';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {deleteReportActionDraft, editReportComment, saveReportActionDraft} from '@/libs/actions/Report';
import {getAncestors} from '@/libs/model/ReportUtils';
import {getReport} from '@/libs/records/reports';
import {ComposerFocusController} from '@/libs/ui/ComposerFocusController';
import {canFocusInputOnScreenFocus} from '@/libs/ui/canFocusInputOnScreenFocus';
import {isReadyToFocus} from '@/libs/ui/modalLayers';
import {showDeleteModal} from '@/libs/ui/ReportActionContextMenu';
import {LedgerraIcons} from '@/styles';
import type {ReportAction} from '@/types';
import {ComposerButton} from './ComposerButton';
import {type ComposerHandle, ComposerWithSuggestions} from './ComposerWithSuggestions';
import {EmojiPickerButton} from './EmojiPickerButton';
import {useHandleExceedMaxCommentLength} from './lengthLimits';
import {ExceededCommentLength} from './status/ExceededCommentLength';
import {useEditorFocus} from './useEditorFocus';
import {useEmojiInsertion} from './useEmojiInsertion';

type ReportActionItemMessageEditProps = {
    action: ReportAction;
    /** The text that the edit begins with, or goes on with. */
    draftMessage: string;
    /** The chat on the screen. */
    reportID: string;
    /** The report that holds the action, when that is another. */
    originalReportID?: string;
};

/** Edits a message in its row. */
export function ReportActionItemMessageEdit({action, draftMessage, reportID, originalReportID = reportID}: ReportActionItemMessageEditProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // `collapsable={false}` on this frame keeps React Native from flattening the view away on a
    // phone, which would leave the ref that the composer gets as `boxRef` without a native view.
    const box = useRef<ViewInstance>(null);
    const editor = useRef<ComposerHandle>(null);
    const {hasExceededMaxCommentLength, validateCommentMaxLength, validateWhileTyping} = useHandleExceedMaxCommentLength();
    const {isFocused, onFocusChange} = useEditorFocus(editor, reportID, originalReportID, action.reportActionID);
    const emojiInsertion = useEmojiInsertion(editor);

    // Drops the draft first, and moves the focus only after `isReadyToFocus` resolves. The
    // composer may be absent by then, hence the optional call.
    const close = () => {
        deleteReportActionDraft(reportID, action);
        // A keyboard on the screen goes with the edit. A real one goes on in the composer, once that is back and no dialog is in the way.
        if (Platform.OS === 'web' && canFocusInputOnScreenFocus()) {
            isReadyToFocus().then(() => ComposerFocusController.composerRef.current?.focus());
        }
    };

    const saveText = (text: string) => {
        // Takes the text untrimmed, so spaces typed at the end survive in the draft. `close`
        // deletes with the same `reportID` and `action`; change the pair in both places or a draft
        // stays behind.
        saveReportActionDraft(reportID, action, text, true);
        validateWhileTyping(text, {reportID: originalReportID});
    };

    // Also runs from the editor's `onSubmit`, which the disabled save button doesn't stop, so the
    // length is checked again here. Text that is too long takes neither branch: nothing is sent,
    // and the editor stays open with its draft.
    const publish = () => {
        // Text of spaces and line breaks alone trims to an empty string and so counts as a wish to
        // delete; "  hi " is sent as "hi".
        const text = editor.current?.getText().trim() ?? '';
        if (!text) {
            // The edit isn't closed here. `close` is handed to the dialog, as is a callback that
            // puts the focus back in this editor.
            showDeleteModal(originalReportID, action, true, close, () => isReadyToFocus().then(() => editor.current?.focus()));
        } else if (validateCommentMaxLength(text, {reportID: originalReportID})) {
            const report = getReport(originalReportID);
            editReportComment(report, action, getAncestors(report), text);
            close();
        }
    };

    // Bound to the focus, so that with several edits open Escape ends just the one being typed in.
    useKeyboardShortcut(CONST.KEYBOARD_SHORTCUTS.ESCAPE, close, {isActive: isFocused, shouldStopPropagation: true});

    return (
        <View style={styles.flexGrow1}>
            <View
                ref={box}
                collapsable={false}
                style={[
                    styles.chatItemComposeBox,
                    isFocused && styles.chatItemComposeBoxFocused,
                    hasExceededMaxCommentLength && styles.chatItemComposeBoxError,
                ]}
            >
                <View style={styles.chatItemComposeStart}>
                    <ComposerButton icon={LedgerraIcons.Close} label={translate('common.cancel')} onPress={close} />
                </View>
                <ComposerWithSuggestions
                    ref={editor}
                    boxRef={box}
                    reportID={originalReportID}
                    initialText={draftMessage}
                    accessibilityLabel={translate('composer.editMessage')}
                    onChangeText={saveText}
                    onSubmit={publish}
                    onFocusChange={onFocusChange}
                />
                <EmojiPickerButton emojiPickerID={action.reportActionID} {...emojiInsertion} />
                <ComposerButton
                    icon={LedgerraIcons.Checkmark}
                    label={translate('composer.saveChanges')}
                    isPrimary
                    isDisabled={hasExceededMaxCommentLength}
                    onPress={publish}
                />
            </View>
            {hasExceededMaxCommentLength && (
                <View style={[styles.chatItemComposeSecondaryRow, styles.flexRow]}>
                    <ExceededCommentLength />
                </View>
            )}
        </View>
    );
}
