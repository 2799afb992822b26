/*
 * Puts the message box together and decides what becomes of its text: a draft, a comment, a task
 * or the words that go with files. The field itself holds the text, and this component keeps only
 * what follows from it, such as whether it is empty or too long. Typed text goes through
 * `saveText`, and text from outside through `showText`, and both lead to `follow`. Sending reads
 * and checks the text first, and only then takes it out of the box and hands it on.
 */
import {useRef, useState} from 'react';
import {View, type ViewInstance} from 'react-native';
import {CONST} from '@/CONST';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {createLateModule, useLateModule} from '@/hooks/react/useLateModule';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import {useComputed} from '@/hooks/store/useComputed';
import {saveReportDraftComment, sendUserTypingEvent} from '@/libs/actions/Report';
import {chatIncludesHoravelWithID, isAdminRoom, isDovettaChatReport} from '@/libs/model/ReportUtils';
import {getDraftComment} from '@/libs/model/SidebarUtils';
import {getReport} from '@/libs/records/reports';
import {ComposerFocusController} from '@/libs/ui/ComposerFocusController';
import {KeyboardUtils} from '@/libs/ui/KeyboardUtils';
import {LedgerraIcons} from '@/styles';
import type {FileObject} from '@/types';
import {ComposerButton} from './ComposerButton';
import {type ComposerHandle, ComposerWithSuggestions} from './ComposerWithSuggestions';
import {EmojiPickerButton} from './EmojiPickerButton';
import type {ComposerFilesHandle} from './files/ComposerFiles';
import {useHandleExceedMaxCommentLength, useHandleExceedMaxTaskTitleLength} from './lengthLimits';
import {PlusMenu} from './PlusMenu';
import {SilentCommentUpdater} from './SilentCommentUpdater';
import {SwipeableView} from './SwipeableView';
import {ComposerStatusLine} from './status/ComposerStatusLine';
import {ExceededCommentLength} from './status/ExceededCommentLength';
import {useVantaroStatusIndicator} from './status/useVantaroStatusIndicator';
import {editLastComment, submitComment, submitFiles} from './submit';
import {readTaskTitle, submitTask} from './typedTask';
import {useComposerFocus} from './useComposerFocus';
import {useEmojiInsertion} from './useEmojiInsertion';

const ICONS = ['Expand', 'Send'] as const;

/**
 * The code for files comes later than the box. Until then the `files` ref is null, its calls do
 * nothing, and the plus menu has no attachment entry.
 */
const filesCode = createLateModule(() => import('./files/ComposerFiles'));

type ReportActionComposeProps = {
    reportID: string;
    /** A hidden composer keeps its text and its state. */
    isHidden?: boolean;
};

/** The box at the foot of a chat, and the line beneath it. In full size it covers the view that it stands in. */
export function ReportActionCompose({reportID, isHidden = false}: ReportActionComposeProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const box = useRef<ViewInstance>(null);
    const composer = useRef<ComposerHandle>(null);
    const files = useRef<ComposerFilesHandle>(null);
    const ComposerFiles = useLateModule(filesCode)?.ComposerFiles;
    // The field is given no initial text, so true fits at the start. A draft that is put in later
    // goes through `follow`, which corrects this.
    const [isEmpty, setIsEmpty] = useState(true);
    const [isFocused, setIsFocused] = useState(false);
    const [isFullSize, setIsFullSize] = useState(false);
    // Tells whether to offer the button for full size. The layout height can be a fraction and is
    // rounded up: if the limit were 100, a field of 99.5 would count as fully grown.
    const [hasGrownFully, setHasGrownFully] = useState(false);
    const {hasExceededMaxCommentLength, validateCommentMaxLength, validateWhileTyping} = useHandleExceedMaxCommentLength();
    const {hasExceededMaxTaskTitleLength, validateTaskTitleMaxLength} = useHandleExceedMaxTaskTitleLength();
    // The status indicator is also prepared for admin rooms, hence `mayHaveAgent`. Only in a chat
    // that `isWithAgent` does sending start the waiting at once. `hasHoravel` turns off editing
    // the last comment with Arrow Up.
    const {isWithAgent, mayHaveAgent, hasHoravel} = useComputed(() => {
        const report = getReport(reportID);
        const isDovettaChat = isDovettaChatReport(report);
        return {isWithAgent: isDovettaChat, mayHaveAgent: isDovettaChat || isAdminRoom(report), hasHoravel: chatIncludesHoravelWithID(reportID)};
    }, [reportID]);
    const {displayLabel, kickoffWaitingIndicator} = useVantaroStatusIndicator(reportID, mayHaveAgent);
    const emojiInsertion = useEmojiInsertion(composer);
    useComposerFocus(composer);

    // Brings all that depends on the text up to date. Whoever changes the text must call this,
    // because setting it through the handle reports nothing back.
    const follow = (text: string) => {
        const taskTitle = readTaskTitle(reportID, text);
        setIsEmpty(CONST.REGEX.EMPTY_COMMENT.test(text));
        validateTaskTitleMaxLength(taskTitle);
        // Only one of the two limits applies at a time. When the text reads as a task, the comment
        // check gets an empty text, so an earlier complaint about its length does not stay beside
        // the one about the title.
        validateWhileTyping(taskTitle ? '' : text, {reportID});
    };

    const showText = (text: string) => {
        // A draft that comes back just as it stands in the box is ignored, so the field is not set
        // again under the user's hands. Without a mounted field the comparison is with undefined,
        // and `follow` still runs.
        if (text !== composer.current?.getText()) {
            composer.current?.setText(text);
            follow(text);
        }
    };

    // With each key, so that there is never a save under way that leaving could lose or that could come after the sending.
    const saveText = (text: string) => {
        saveReportDraftComment(reportID, text);
        follow(text);
        // Emptying the box is saved like any change, but does not count as typing.
        if (text) {
            sendUserTypingEvent(reportID);
        }
    };

    // The box may be out of reach while another page covers the chat.
    const readText = () => (composer.current?.getText() ?? getDraftComment(reportID) ?? '').trim();

    /** Empties the box for good, and gives what stood in it. */
    const takeText = (): string => {
        // Must be read before the box is emptied below, as it is what the caller will send.
        const text = readText();
        showText('');
        setIsFullSize(false);
        // `showText` does not save anything, so the stored draft has to be emptied as well.
        // Otherwise the sent text would still be there as a draft, and `readText` could fall back
        // on it.
        saveReportDraftComment(reportID, '');
        return text;
    };

    // Enter in the field leads here too, even while the button is disabled. Emptiness and length
    // are therefore checked again, and a text that fails stays in the box.
    const send = () => {
        const text = readText();
        const taskTitle = readTaskTitle(reportID, text);
        if (taskTitle) {
            // The title was read above, so taking the text out first does not lose it.
            if (validateTaskTitleMaxLength(taskTitle)) {
                takeText();
                submitTask(reportID, taskTitle);
            }
        } else if (text && validateCommentMaxLength(text, {reportID})) {
            // The argument is worked out before the call, so box and draft are already empty when
            // the comment is submitted.
            submitComment(reportID, takeText());
            if (isWithAgent) {
                kickoffWaitingIndicator();
            }
        }
    };

    /** The text stays in the box until this moment, and for good when it is too long to go along. */
    const sendFiles = useStableCallback((checkedFiles: FileObject[]) => {
        // The files are sent either way. When the text is too long they go with an empty one,
        // `takeText` is not called, and box and draft keep what was written.
        submitFiles(reportID, checkedFiles, validateCommentMaxLength(readText(), {reportID}) ? takeText() : '');
        if (isWithAgent) {
            kickoffWaitingIndicator();
        }
    });

    const changeFocus = (hasFocus: boolean) => {
        // Used for the frame of the box. Losing the focus changes this and nothing else.
        setIsFocused(hasFocus);
        if (hasFocus) {
            ComposerFocusController.clear(true);
        }
    };

    // Either limit colours the frame and disables the button. Of the messages below, the one about
    // the task title goes first.
    const isTooLong = hasExceededMaxCommentLength || hasExceededMaxTaskTitleLength;
    // Hiding only sets a style, so the field stays mounted with its text. The files part stands
    // outside the hidden view and is not affected by it.
    return (
        <>
            <SwipeableView
                testID="ReportActionCompose"
                onSwipeDown={KeyboardUtils.dismiss}
                style={[styles.chatItemCompose, isFullSize && styles.chatItemFullCompose, isHidden && styles.dNone]}
            >
                <View
                    ref={box}
                    collapsable={false}
                    style={[
                        styles.chatItemComposeBox,
                        isFocused && styles.chatItemComposeBoxFocused,
                        isTooLong && styles.chatItemComposeBoxError,
                        isFullSize && styles.flex1,
                    ]}
                >
                    {/* The text comes first for the keyboard, so that Shift+Tab leads from it to the messages. */}
                    <View style={[styles.flex1, styles.flexRowReverse]}>
                        <ComposerWithSuggestions
                            ref={composer}
                            boxRef={box}
                            reportID={reportID}
                            accessibilityLabel={translate('composer.message')}
                            placeholder={translate('composer.writeSomething')}
                            isFullSize={isFullSize}
                            onChangeText={saveText}
                            onSubmit={send}
                            onLeaveUpwards={hasHoravel ? undefined : () => editLastComment(reportID)}
                            onFocusChange={changeFocus}
                            onPaste={(event) => files.current?.paste(event)}
                            onLayout={({nativeEvent}) => setHasGrownFully(Math.ceil(nativeEvent.layout.height) >= CONST.COMPOSER_MAX_HEIGHT)}
                        />
                        <View style={[styles.chatItemComposeStart, styles.justifyContentBetween]}>
                            <PlusMenu reportID={reportID} onAddAttachment={ComposerFiles && (() => files.current?.pick())} />
                            {(isFullSize || hasGrownFully) && (
                                <ComposerButton
                                    icon={isFullSize ? LedgerraIcons.ArrowCollapse : icons.Expand}
                                    label={translate(isFullSize ? 'composer.collapse' : 'composer.expand')}
                                    onPress={() => setIsFullSize(!isFullSize)}
                                />
                            )}
                        </View>
                    </View>
                    <EmojiPickerButton emojiPickerID={reportID} {...emojiInsertion} />
                    <ComposerButton icon={icons.Send} label={translate('composer.send')} isPrimary isDisabled={isEmpty || isTooLong} onPress={send} />
                </View>
                <ComposerStatusLine reportID={reportID} agentLabel={displayLabel}>
                    {hasExceededMaxTaskTitleLength ? (
                        <ExceededCommentLength isTaskTitle maxCommentLength={CONST.TITLE_CHARACTER_LIMIT} />
                    ) : (
                        hasExceededMaxCommentLength && <ExceededCommentLength />
                    )}
                </ComposerStatusLine>
                <SilentCommentUpdater reportID={reportID} updateComment={showText} />
            </SwipeableView>
            {!!ComposerFiles && <ComposerFiles ref={files} reportID={reportID} isTextTooLong={hasExceededMaxCommentLength} onSend={sendFiles} />}
        </>
    );
}
