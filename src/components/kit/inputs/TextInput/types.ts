import type {Ref} from 'react';
import type {StyleProp, TextInputInstance, TextStyle, TextInputProps as ToolkitTextInputProps, ViewStyle} from 'react-native';
import type {MarkdownType} from '@/common/liveMarkdown';
import type {ImageAsset} from '@/styles';

/** What the entry and a caller's reference work with. */
export type TextInputRef = TextInputInstance;

export type TextInputKind = 'default' | 'mask' | 'markdown';

export type BaseTextInputProps = Omit<ToolkitTextInputProps, 'ref' | 'style' | 'onPress'> & {
    label?: string;
    /** The field keeps its own text and starts with `defaultValue`. */
    uncontrolled?: boolean;
    errorText?: string;
    /** Shown below the field while there is no error. */
    hint?: string;
    /** A message about the field that stands elsewhere. */
    outsideMessage?: {nativeID: string; isError: boolean};

    icon?: ImageAsset;
    iconLeft?: ImageAsset;
    iconContainerStyle?: StyleProp<ViewStyle>;
    /** Text before or after the value that is no part of it. */
    prefixCharacter?: string;
    suffixCharacter?: string;
    shouldShowClearButton?: boolean;
    shouldHideClearButton?: boolean;
    onClearInput?: () => void;
    isLoading?: boolean;

    /** The field grows with its text up to a height. */
    autoGrowHeight?: boolean;
    maxAutoGrowHeight?: number;
    /** The field is as wide as its text. */
    autoGrow?: boolean;
    autoGrowExtraSpace?: number;
    /** The side on which the extra space lies. */
    autoGrowMarginSide?: 'left' | 'right';
    contentWidth?: number;

    /** The label stands above the text even while there is none. */
    forceActiveLabel?: boolean;
    hideFocusedState?: boolean;
    disabled?: boolean;
    onPress?: () => void;

    type?: TextInputKind;
    /** For `mask`: 9 stands for a digit, A for a letter, * for either. All else is put in while typing, as in "99/99". */
    mask?: string;
    excludedMarkdownStyles?: readonly MarkdownType[];

    /** The form's name for the field. */
    inputID?: string;
    onInputChange?: (text: string) => void;

    textInputContainerStyles?: StyleProp<ViewStyle>;
    shouldApplyPaddingToContainer?: boolean;
    touchableInputWrapperStyle?: StyleProp<ViewStyle>;
    containerStyles?: StyleProp<ViewStyle>;
    inputStyle?: StyleProp<TextStyle>;
    /** The field fills the height that it is given. */
    shouldUseFullInputHeight?: boolean;
    prefixContainerStyle?: StyleProp<ViewStyle>;
    prefixStyle?: StyleProp<TextStyle>;
    suffixContainerStyle?: StyleProp<ViewStyle>;
    suffixStyle?: StyleProp<TextStyle>;
    /** False: the prefix has the line height of the input's own style. */
    shouldUseDefaultLineHeightForPrefix?: boolean;
    loadingSpinnerStyle?: StyleProp<ViewStyle>;

    /** Swipes on the field move the caret and nothing around it. */
    shouldInterceptSwipe?: boolean;
    sentryLabel?: string;
    ref?: Ref<TextInputRef>;
};
