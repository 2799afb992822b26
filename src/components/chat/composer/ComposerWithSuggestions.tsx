/*
 * Runs the text field of a composer: it shows the text, deals with keys and pasting, and offers
 * suggestions. Text and selection live in `useComposerText`, which the field's change events feed
 * and which reports typed text to the owner. Changes made by code go through the Markdown editor's
 * `insertText`, while the owner reaches in through the handle on `ref`. A key is offered to the
 * suggestions first, then to sending, leaving upwards and deleting, and what nobody takes is left
 * to the field.
 */
import {type Ref, type RefObject, useImperativeHandle, useRef, useState} from 'react';
import {type LayoutChangeEvent, Platform, type TextInputInstance, type TextInputProps, View, type ViewInstance} from 'react-native';
import {CONST} from '@/CONST';
import {type MarkdownEditor, RNMarkdownTextInputWithRef} from '@/components/kit/inputs/RNMarkdownTextInput';
import {useKeyboardState} from '@/hooks/layout/useKeyboardState';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {createLateModule, useLateModule} from '@/hooks/react/useLateModule';
import {useComputed} from '@/hooks/store/useComputed';
import {canMentionRoomsIn} from '@/libs/model/ReportUtils';
import {getReport} from '@/libs/records/reports';
import type {ComposerInput} from '@/libs/ui/ComposerFocusController';
import type {SuggestionsHandle} from './suggestions/Suggestions';
import {belongsToInputMethod, canSkipTriggerHotkeys, getSubmitBehavior, hasModifier, type Key} from './text/keys';
import {readFormattedText} from './text/readFormattedText';
import {getRangeOfBackspace} from './text/textChange';
import {useComposerText} from './text/useComposerText';

const {ARROW_UP, BACKSPACE, ENTER} = CONST.KEYBOARD_SHORTCUTS;
/**
 * One constant array, so that the field gets the same value with each render.
 */
const OUTSIDE_WORKSPACES = ['mention-report'] as const;

/**
 * Suggestions are loaded apart from the field. Until they are there, writing and sending work
 * without them, and the `suggestions` ref stays null.
 */
const suggestionsCode = createLateModule(() => import('./suggestions/Suggestions'));

export type ComposerHandle = ComposerInput & {
    getText: () => string;
    /** Another text altogether, such as none. It is taken as it is, and `onChangeText` is not called. */
    setText: (text: string) => void;
    /** In place of the selection, with a blank behind it. */
    addEmojiToTextBox: (emoji: string) => void;
};

type ComposerWithSuggestionsProps = {
    reportID: string;
    initialText?: string;
    accessibilityLabel: string;
    placeholder?: string;
    isFullSize?: boolean;
    /** The frame that the owner draws around the field and its buttons. */
    boxRef: RefObject<ViewInstance | null>;
    onChangeText: (text: string) => void;
    onSubmit: () => void;
    /** Arrow Up while there is no text. */
    onLeaveUpwards?: () => void;
    onFocusChange: (isFocused: boolean) => void;
    onLayout?: (event: LayoutChangeEvent) => void;
    /** In a browser. Preventing the default keeps the clipboard's text out of the field. */
    onPaste?: (event: ClipboardEvent) => void;
    ref: Ref<ComposerHandle>;
};

/** The field in which a message is written or edited. It holds the text, so that a key draws nothing else anew. */
export function ComposerWithSuggestions({
    reportID,
    initialText = '',
    accessibilityLabel,
    placeholder,
    isFullSize = false,
    boxRef,
    onChangeText,
    onSubmit,
    onLeaveUpwards,
    onFocusChange,
    onLayout,
    onPaste,
    ref,
}: ComposerWithSuggestionsProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const {isKeyboardShown, keyboardHeight} = useKeyboardState();
    const input = useRef<TextInputInstance>(null);
    const editor = useRef<MarkdownEditor>(null);
    const suggestions = useRef<SuggestionsHandle>(null);
    const Suggestions = useLateModule(suggestionsCode)?.Suggestions;
    const [isFocused, setIsFocused] = useState(false);
    const {text, selection, getText, getSelection, setText, noteCause, updateComment, updateSelection} = useComposerText(editor, initialText, onChangeText);
    const canMentionRooms = useComputed(() => canMentionRoomsIn(getReport(reportID)), [reportID]);

    // There is no dependency list, so the handle is made anew with each render and never holds
    // functions of an earlier one.
    useImperativeHandle(ref, () => ({
        focus() {
            // Typed as unknown so that `instanceof` can tell a browser's text area from a native
            // field.
            const field: unknown = input.current;
            if (Platform.OS !== 'web' || !(field instanceof HTMLTextAreaElement)) {
                input.current?.focus();
            } else if (field !== document.activeElement) {
                // Read before the focus, so that a selection change set off by focusing cannot
                // replace it. It is put back right after, and the caret stands where the user left
                // it.
                const {start, end} = getSelection();
                // A page that is still sliding in would be pulled to its place.
                field.focus({preventScroll: true});
                field.setSelectionRange(start, end);
            }
        },
        isFocused: () => !!input.current?.isFocused(),
        getText,
        setText(newText) {
            // A phone's field turns down a new text while one of its own changes is under way, but never this.
            if (!newText && Platform.OS !== 'web') {
                input.current?.clear();
            }
            setText(newText);
        },
        addEmojiToTextBox: (emoji) => editor.current?.insertText(`${emoji} `, getSelection()),
    }));

    /** Whether the key is dealt with. */
    const takeKey = (key: Key): boolean => {
        // This must come before Enter is looked at. Otherwise an Enter meant for a suggestion
        // would send the unfinished message.
        if (suggestions.current?.triggerHotkeyActions(key)) {
            return true;
        }
        // Shift+Enter is not taken, which leaves the line break to the field. Other modifiers are
        // not looked at until below, so Ctrl+Enter sends as well.
        if (key.key === ENTER.shortcutKey && !key.shiftKey) {
            onSubmit();
            return true;
        }
        const selected = editor.current?.getSelection();
        if (!selected || hasModifier(key)) {
            return false;
        }
        // The text may consist of blanks and still count as empty. The selection must therefore
        // start at 0, or the caret could not be moved up through blank lines.
        if (key.key === ARROW_UP.shortcutKey && onLeaveUpwards && selected.start === 0 && CONST.REGEX.EMPTY_COMMENT.test(getText())) {
            onLeaveUpwards();
            return true;
        }
        // Gives a range only where Backspace should delete something other than usual. With
        // undefined the key is not taken, and the field deletes by itself.
        const deleted = key.key === BACKSPACE.shortcutKey ? getRangeOfBackspace(getText(), selected) : undefined;
        if (deleted) {
            editor.current?.insertText('', deleted);
        }
        return !!deleted;
    };

    const onComposerKeyPress: TextInputProps['onKeyPress'] = (event) => {
        const key: unknown = event.nativeEvent;
        // Keys that belong to an input method are left alone, as they compose a character and are
        // not commands. The default is prevented only for a key that was taken: without this,
        // Enter would send and also break the line.
        if (!canSkipTriggerHotkeys(shouldUseNarrowLayout, isKeyboardShown) && key instanceof KeyboardEvent && !belongsToInputMethod(key) && takeKey(key)) {
            event.preventDefault();
        }
    };

    const paste = (event: ClipboardEvent) => {
        // The owner goes first. If it prevents the default, as for a file, no selection is read
        // and nothing more is inserted.
        onPaste?.(event);
        const selected = event.defaultPrevented ? undefined : editor.current?.getSelection();
        // The reader gets the text on either side of what is replaced. With "abcdef" and a
        // selection from 2 to 4 these are "ab" and "ef".
        const formatted = selected && readFormattedText(event.clipboardData, getText().slice(0, selected.start), getText().slice(selected.end));
        // Without a result the default stands, and the browser pastes the plain text.
        if (formatted) {
            event.preventDefault();
            editor.current?.insertText(formatted);
        }
    };

    // Outside the web there is no key handler, and Enter arrives as a submit event. It is passed
    // on as a bare key, so suggestions still come before sending there.
    const keyProps: TextInputProps =
        Platform.OS === 'web'
            ? {onKeyPress: onComposerKeyPress}
            : {submitBehavior: getSubmitBehavior(keyboardHeight), onSubmitEditing: () => takeKey({key: ENTER.shortcutKey})};

    // The focus is kept here for the suggestions and also told to the owner.
    const changeFocus = (hasFocus: boolean) => {
        setIsFocused(hasFocus);
        onFocusChange(hasFocus);
    };

    return (
        <View style={styles.textInputComposeSpacing}>
            <RNMarkdownTextInputWithRef
                ref={input}
                editorRef={editor}
                multiline
                value={text}
                accessibilityLabel={accessibilityLabel}
                placeholder={placeholder}
                placeholderTextColor={theme.textSupporting}
                excludedMarkdownStyles={canMentionRooms ? undefined : OUTSIDE_WORKSPACES}
                forwardedFSClass={CONST.FULLSTORY.CLASS.MASK}
                onChange={noteCause}
                onChangeText={updateComment}
                onSelectionChange={({nativeEvent}) => updateSelection(nativeEvent.selection)}
                {...keyProps}
                onFocus={() => changeFocus(true)}
                onBlur={() => changeFocus(false)}
                onLayout={onLayout}
                onPaste={paste}
                style={[styles.textInputCompose, styles.flex1, isFullSize ? styles.textInputFullCompose : {maxHeight: CONST.COMPOSER_MAX_HEIGHT}]}
            />
            {!!Suggestions && (
                <Suggestions
                    ref={suggestions}
                    reportID={reportID}
                    text={text}
                    selection={selection}
                    isComposerFocused={isFocused}
                    editorRef={editor}
                    boxRef={boxRef}
                />
            )}
        </View>
    );
}
