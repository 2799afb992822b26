import {type Ref, useRef} from 'react';
import {type StyleProp, View, type ViewStyle} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {TextInput, type TextInputRef} from '@/components/kit/inputs/TextInput';
import {useDelayedAutoFocus} from '@/hooks/input/useDelayedAutoFocus';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useMergedRefs} from '@/hooks/react/useMergedRefs';
import {canUseTouchScreen} from '@/platform/touchScreen';
import type {TextInputOptions} from './types';

type SearchInputProps = {
    options?: TextInputOptions;
    style?: StyleProp<ViewStyle>;
    shouldShowTextInput?: boolean;
    /** Rows in the list. */
    dataLength: number;
    /** More rows are on their way. */
    isLoading?: boolean;
    showLoadingPlaceholder?: boolean;
    /** The next name is typed right after a choice. */
    isKeptAfterChoice?: boolean;
    /** The row that Enter takes. It is read out while the field keeps the focus. */
    markedRowID?: string;
    /** Chooses the focused row. */
    onSubmit: () => void;
    onFocusChange: (isFocused: boolean) => void;
    ref?: Ref<TextInputRef>;
};

/** The search field of a list, and what there is to say about the results. */
export function SearchInput({
    options,
    style,
    shouldShowTextInput = !!options,
    dataLength,
    isLoading = false,
    showLoadingPlaceholder = false,
    isKeptAfterChoice = false,
    markedRowID,
    onSubmit,
    onFocusChange,
    ref,
}: SearchInputProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {headerMessage, shouldAutoFocus = true} = options ?? {};
    const input = useRef<TextInputRef>(null);
    const joinedRef = useMergedRefs(input, ref);
    // On a touch screen the keyboard would cover the rows.
    useDelayedAutoFocus(input, shouldAutoFocus && !canUseTouchScreen());

    // While more is on its way, nobody knows yet that nothing was found.
    const isPremature = isLoading && headerMessage === translate('common.noResultsFound') && (dataLength > 0 || showLoadingPlaceholder);
    return (
        <>
            {shouldShowTextInput && (
                <View style={[styles.ph5, styles.pb3, style]}>
                    <TextInput
                        ref={joinedRef}
                        label={options?.label}
                        accessibilityLabel={options?.label}
                        hint={options?.hint}
                        placeholder={options?.placeholder}
                        value={options?.value}
                        onChangeText={options?.onChangeText}
                        maxLength={options?.maxLength}
                        errorText={options?.errorText}
                        onFocus={() => onFocusChange(true)}
                        onBlur={() => onFocusChange(false)}
                        onSubmitEditing={onSubmit}
                        submitBehavior={dataLength > 0 && !isKeptAfterChoice ? 'blurAndSubmit' : 'submit'}
                        isLoading={isLoading}
                        iconLeft={options?.iconLeft}
                        inputMode={options?.inputMode}
                        shouldInterceptSwipe={options?.shouldInterceptSwipe}
                        autoCorrect={options?.autoCorrect ?? false}
                        spellCheck={false}
                        selectTextOnFocus
                        aria-activedescendant={markedRowID}
                        testID="selection-list-text-input"
                    />
                </View>
            )}
            {!!headerMessage && !isPremature && (
                <View style={options?.headerMessageStyle ?? [styles.ph5, styles.pb5]} role="status">
                    <Text style={[styles.textLabel, styles.colorMuted, styles.minHeight5]}>{headerMessage}</Text>
                </View>
            )}
        </>
    );
}
