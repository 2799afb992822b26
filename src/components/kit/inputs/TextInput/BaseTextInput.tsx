/*
 * Draws a text field with its label, affixes, icons, buttons and message, and hands the typing to
 * a component picked by type. Typed text passes through setValue, which cleans it and tells the
 * caller; the new value then comes back as a prop, or, where none is given, goes to the floating
 * label and the growing box by hand. Focus is reported to the label first and to the caller after
 * it. The ref inside serves clearing and focusing, and is joined with the caller's own.
 */
import {type MouseEvent, useId, useRef, useState} from 'react';
import {type BlurEvent, type FocusEvent, Platform, Pressable, StyleSheet, View} from 'react-native';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {FormHelpMessage} from '@/components/kit/forms/FormHelpMessage';
import {ActivityIndicator} from '@/components/kit/status/ActivityIndicator';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useMergedRefs} from '@/hooks/react/useMergedRefs';
import {StyleVariables} from '@/styles';
import {GrowingField} from './GrowingField';
import {INPUT_KINDS} from './inputKinds';
import {PasswordToggle} from './PasswordToggle';
import {TextInputClearButton} from './TextInputClearButton';
import {TextInputLabel} from './TextInputLabel';
import type {BaseTextInputProps, TextInputRef} from './types';
import {useFloatingLabel} from './useFloatingLabel';

const DEFAULT_LINES = 3;

/** A click beside the text belongs to the field too, and must not take the keyboard from it. */
function keepFocus(event: MouseEvent): void {
    // A press on the text itself keeps its default, since that is how the browser sets the caret
    // and begins a selection.
    const isOnText = event.target instanceof HTMLInputElement || event.target instanceof HTMLTextAreaElement;
    if (!isOnText) {
        event.preventDefault();
    }
}

/**
 * The press that brought the keyboard still sets the caret, so the text is selected a moment later. The web toolkit does that too, but even when
 * somebody has begun to type, whose first letters would then be typed over.
 */
function selectTextSoon(field: unknown): void {
    if (!(field instanceof HTMLInputElement || field instanceof HTMLTextAreaElement)) {
        return;
    }
    // The text at the time of focus is kept for comparison: if 'Taxi' has become 'Taxis' by the
    // time the timer runs, or the focus has moved on, nothing is selected.
    const text = field.value;
    setTimeout(() => {
        if (field.value === text && document.activeElement === field) {
            field.select();
        }
    }, 0);
}

/**
 * Whatever isn't picked out here reaches the field through props, so a new prop of the frame must
 * be named in this list, or it would land on the input.
 */
export function BaseTextInput({
    label = '',
    value: givenValue,
    defaultValue,
    uncontrolled = false,
    placeholder,
    placeholderTextColor,
    errorText = '',
    hint = '',
    icon,
    iconLeft,
    iconContainerStyle,
    prefixCharacter = '',
    suffixCharacter = '',
    shouldShowClearButton,
    shouldHideClearButton = false,
    onClearInput,
    isLoading = false,
    multiline = false,
    numberOfLines,
    autoGrowHeight = false,
    maxAutoGrowHeight,
    autoGrow = false,
    autoGrowExtraSpace = 0,
    autoGrowMarginSide = 'right',
    contentWidth,
    forceActiveLabel = false,
    hideFocusedState = false,
    disabled = false,
    readOnly = false,
    editable = true,
    onPress,
    type = 'default',
    inputID,
    onInputChange,
    onChangeText,
    onFocus,
    onBlur,
    textInputContainerStyles,
    shouldApplyPaddingToContainer = true,
    touchableInputWrapperStyle,
    containerStyles,
    inputStyle,
    shouldUseFullInputHeight = false,
    prefixContainerStyle,
    prefixStyle,
    suffixContainerStyle,
    suffixStyle,
    shouldUseDefaultLineHeightForPrefix = true,
    loadingSpinnerStyle,
    shouldInterceptSwipe,
    sentryLabel,
    outsideMessage,
    accessibilityLabel,
    secureTextEntry = false,
    submitBehavior,
    selectTextOnFocus = false,
    role,
    ref,
    ...props
}: BaseTextInputProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const messageID = useId();
    const inputRef = useRef<TextInputRef>(null);
    const joinedRef = useMergedRefs(inputRef, ref);
    const [isFocused, setIsFocused] = useState(false);
    const [isRevealed, setIsRevealed] = useState(false);

    // From here on, undefined means that the field keeps its own text. An uncontrolled field drops
    // even a given value, and defaultValue is passed on only in this case.
    const value = uncontrolled ? undefined : givenValue;
    // Growing in height implies several lines, so line breaks survive in such a field even without
    // multiline.
    const isMultiline = multiline || autoGrowHeight;
    const isGrowing = autoGrow || autoGrowHeight;
    // Only a field that grows is drawn again for its own text.
    const [grownText, setGrownText] = useState(defaultValue ?? '');
    // An affix stands on the line of the text even while the field is empty, so the label can't
    // rest there and stays raised.
    const {labelTranslateY, labelScale, reportText, reportFocus} = useFloatingLabel({
        isForcedActive: forceActiveLabel || !!prefixCharacter || !!suffixCharacter,
        value,
        defaultValue,
        inputRef,
    });

    const setValue = (typedText: string) => {
        // A phone lets line breaks into a field of one line, by pasting for instance. Each becomes
        // one blank, so 'Taxi\nHotel' turns into 'Taxi Hotel' and keeps its length.
        const text = isMultiline ? typedText : typedText.replaceAll('\n', ' ');
        onInputChange?.(text);
        onChangeText?.(text);
        // A controlled field hears of the new text through value on the next render. Without one,
        // label and box are told here, since no prop will change.
        if (value === undefined) {
            reportText(text);
            if (isGrowing) {
                setGrownText(text);
            }
        }
    };

    const clear = () => {
        // The empty text is reported through setValue rather than left to clear(), so both
        // callbacks run and, without a value, label and box follow. onClearInput comes after them
        // and finds the change already reported. Focus comes last, so that typing can go on at
        // once.
        inputRef.current?.clear();
        setValue('');
        onClearInput?.();
        inputRef.current?.focus();
    };

    const onInputFocus = (event: FocusEvent) => {
        setIsFocused(true);
        reportFocus(true);
        // Browsers get selectTextSoon and phones the toolkit's own selectTextOnFocus, which is
        // switched off for the web below so that the two don't both select. The helper names DOM
        // classes, so the platform is checked first.
        if (selectTextOnFocus && Platform.OS === 'web') {
            selectTextSoon(event.target);
        }
        onFocus?.(event);
    };
    const onInputBlur = (event: BlurEvent) => {
        setIsFocused(false);
        reportFocus(false);
        onBlur?.(event);
    };

    const Input = INPUT_KINDS[type];
    const hasError = !!errorText;
    // An error takes the place of the hint: with 'Too long' and 'A few words' only 'Too long' is
    // shown. The same message describes the field to screen readers; the nativeID of
    // outsideMessage steps in only when there is none.
    const message = errorText || hint;
    const isEditable = editable && !readOnly && !disabled;
    // A field that cannot be typed in, such as a date, can still be emptied.
    const isClearable = isEditable || (readOnly && !disabled && !!onClearInput && !!value);
    // Passing shouldShowClearButton overrides the guess from onClearInput, false included, while
    // shouldHideClearButton beats both. An uncontrolled field has the value undefined, which
    // differs from '', so its button doesn't depend on the text.
    const hasClearButton = (shouldShowClearButton ?? !!onClearInput) && !shouldHideClearButton && isClearable && value !== '';
    // A resting label occupies the place of the placeholder, which therefore waits until focus or
    // a raised label frees it.
    const isPlaceholderVisible = !label || isFocused || forceActiveLabel || !!prefixCharacter;
    const textPosition = label ? styles.textInputWithLabel : styles.textInputWithoutLabel;
    // This style goes to the field and to the invisible copy in GrowingField. A font or padding
    // given to the field alone would make the copy measure a different size. inputStyle comes
    // last, so the caller's style wins.
    const textStyle = [textPosition, isMultiline && styles.textInputMultiline, type === 'markdown' && styles.textInputEvenLetters, inputStyle];
    const affixStyle = [styles.textInputPrefix, textPosition, !shouldUseDefaultLineHeightForPrefix && {lineHeight: undefined}];

    // The caller's props are spread first, so whatever is set after them wins. That is why
    // selectionColor is read from props once more: the theme's colour would otherwise replace the
    // caller's.
    const input = (
        <Input
            {...props}
            {...{
                // The toolkit's types leave out what only a browser understands.
                'aria-invalid': hasError || outsideMessage?.isError || undefined,
                'aria-describedby': message ? messageID : outsideMessage?.nativeID,
                'aria-disabled': disabled || undefined,
                dataSet: sentryLabel ? {sentryLabel} : undefined,
                // The web toolkit would take the keyboard from a field on every Enter.
                blurOnSubmit: Platform.OS === 'web' ? submitBehavior === 'blurAndSubmit' || (isMultiline && submitBehavior === 'submit') : undefined,
            }}
            ref={joinedRef}
            // Pages say so of fields that are part of something larger; a field that can be typed into must stay one for screen readers.
            role={role === 'presentation' || role === 'none' ? undefined : role}
            submitBehavior={submitBehavior}
            rejectResponderTermination={shouldInterceptSwipe}
            value={value}
            defaultValue={value === undefined ? defaultValue : undefined}
            onChangeText={setValue}
            selectTextOnFocus={selectTextOnFocus && Platform.OS !== 'web'}
            onFocus={onInputFocus}
            onBlur={onInputBlur}
            placeholder={isPlaceholderVisible ? placeholder : undefined}
            placeholderTextColor={placeholderTextColor ?? theme.textSupporting}
            accessibilityLabel={accessibilityLabel ?? (label || placeholder)}
            accessibilityHint={Platform.OS === 'web' ? undefined : message || undefined}
            multiline={isMultiline}
            numberOfLines={isMultiline && !autoGrowHeight ? (numberOfLines ?? DEFAULT_LINES) : numberOfLines}
            editable={isEditable}
            secureTextEntry={secureTextEntry && !isRevealed}
            selectionColor={props.selectionColor ?? theme.borderFocus}
            style={[textStyle, isGrowing ? StyleSheet.absoluteFill : styles.flex1, styles.w100, disabled && styles.cursorDisabled]}
        />
    );

    // The frame is neither accessible nor in the order of the Tab key, so both lead straight to
    // what is inside. The message lies outside the frame, and a press on it doesn't focus the
    // field. A box growing in width measures the placeholder while there is no text: an empty
    // autoGrow field with 'Amount' is as wide as that word, before extra space.
    return (
        <View style={[shouldUseFullInputHeight && styles.flex1, autoGrow && styles.alignSelfStart, containerStyles]}>
            <Pressable
                accessible={false}
                tabIndex={-1}
                disabled={disabled}
                onPress={() => {
                    // The caller's onPress runs before the focus moves, and also for a field that
                    // is read only; a disabled frame gets neither.
                    onPress?.();
                    inputRef.current?.focus();
                }}
                {...{onMouseDown: keepFocus}}
                style={({hovered = false}: {hovered?: boolean; pressed: boolean}) => [
                    styles.textInputContainer,
                    shouldUseFullInputHeight && styles.flex1,
                    !shouldApplyPaddingToContainer && styles.ph0,
                    isEditable ? styles.cursorText : styles.cursorDefault,
                    hovered && isEditable && styles.textInputHovered,
                    isFocused && !hideFocusedState && styles.textInputFocused,
                    hasError && (isFocused ? styles.textInputErrorFocused : styles.textInputError),
                    disabled && styles.textInputDisabled,
                    touchableInputWrapperStyle,
                    textInputContainerStyles,
                ]}
            >
                <View style={[styles.flexRow, isMultiline ? styles.alignItemsStretch : styles.alignItemsCenter, shouldUseFullInputHeight && styles.flex1]}>
                    {!!iconLeft && (
                        <View style={[styles.justifyContentCenter, styles.mr2, iconContainerStyle]}>
                            <Icon src={iconLeft} fill={theme.icon} />
                        </View>
                    )}
                    <View style={autoGrow ? styles.flexShrink1 : styles.flex1}>
                        {!!label && isMultiline && <View style={[styles.textInputLabelBackground, styles.zIndex1, styles.pointerEventsNone]} />}
                        {!!label && <TextInputLabel label={label} labelScale={labelScale} labelTranslateY={labelTranslateY} isMultiline={isMultiline} />}
                        <View style={[styles.flexRow, shouldUseFullInputHeight && styles.flex1]}>
                            {!!prefixCharacter && (
                                <View style={[styles.mr1, prefixContainerStyle]}>
                                    <Text style={[affixStyle, prefixStyle]}>{prefixCharacter}</Text>
                                </View>
                            )}
                            {isGrowing ? (
                                <GrowingField
                                    text={(value ?? grownText) || (autoGrow ? (placeholder ?? '') : '')}
                                    textStyle={textStyle}
                                    isMultiline={isMultiline}
                                    style={[
                                        autoGrow ? styles.flexShrink1 : styles.flex1,
                                        autoGrow && (autoGrowMarginSide === 'left' ? {paddingLeft: autoGrowExtraSpace} : {paddingRight: autoGrowExtraSpace}),
                                        contentWidth !== undefined && {width: contentWidth},
                                        maxAutoGrowHeight !== undefined && {maxHeight: maxAutoGrowHeight, overflow: 'hidden'},
                                    ]}
                                >
                                    {input}
                                </GrowingField>
                            ) : (
                                input
                            )}
                            {!!suffixCharacter && (
                                <View style={[styles.ml1, suffixContainerStyle]}>
                                    <Text style={[affixStyle, suffixStyle]}>{suffixCharacter}</Text>
                                </View>
                            )}
                        </View>
                    </View>
                    {isLoading && <ActivityIndicator size="small" style={[styles.ml2, loadingSpinnerStyle]} />}
                    {hasClearButton && <TextInputClearButton style={styles.mt0} onPressButton={clear} sentryLabel={sentryLabel} />}
                    {secureTextEntry && <PasswordToggle isRevealed={isRevealed} onToggle={() => setIsRevealed(!isRevealed)} />}
                    {!!icon && (
                        <View style={[styles.justifyContentCenter, styles.ml2, iconContainerStyle]}>
                            <Icon src={icon} fill={theme.icon} width={StyleVariables.iconSizeNormal} height={StyleVariables.iconSizeNormal} />
                        </View>
                    )}
                </View>
            </Pressable>
            <FormHelpMessage nativeID={messageID} message={message} isError={hasError} />
        </View>
    );
}
