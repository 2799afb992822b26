import type {ComponentType, ReactElement, ReactNode, Ref} from 'react';
import type {StyleProp, TextStyle, ViewStyle} from 'react-native';
import type {AvatarIcon} from '@/components/kit/avatars/ReportActionAvatars';
import type {TextInputProps, TextInputRef} from '@/components/kit/inputs/TextInput';
import type {ScrollViewProps} from '@/components/kit/wrappers/ScrollView';
import type {Errors, PendingAction} from '@/types';

/** What a list knows of a row. Callers add what their rows and handlers need. */
export type ListItem = {
    /** Unique in its list. */
    keyForList: string;
    text?: string;
    alternateText?: string | null;
    /** The second line as it is drawn, with markup. `alternateText` says the same to a screen reader. */
    alternateHTML?: string;
    isSelected?: boolean;
    /** Some of what the row stands for is selected. */
    isIndeterminate?: boolean;
    isDisabled?: boolean;
    /** The row can be pressed, its checkbox cannot. */
    isDisabledCheckbox?: boolean;
    isBold?: boolean;
    /** False: the caret looks as if nothing happened on a press. */
    isInteractive?: boolean;
    leftElement?: ReactNode;
    rightElement?: ReactNode;
    /** What the right element says. A screen reader hears only the row's name, which ends with this. */
    rightLabel?: string;
    shouldShowRightCaret?: boolean;
    shouldShowRightIcon?: boolean;
    /** Set by the list on a row that it points out. */
    shouldAnimateInHighlight?: boolean;
    icons?: readonly AvatarIcon[];
    reportID?: string;
    accountID?: number;
    login?: string | null;
    policyID?: string;
    pendingAction?: PendingAction | null;
    errors?: Errors | null;
    /** −1: the Tab key passes the row by, because what is in it takes the keyboard. */
    tabIndex?: 0 | -1;
};

/** More of a row at its right end: the same for all, or one made for each. */
export type RightHandSideComponent<Item extends ListItem> = ReactNode | ((item: Item, isFocused?: boolean, isHovered?: boolean) => ReactNode);

/** What the lists give to their rows. */
export type ListItemProps<Item extends ListItem> = {
    item: Item;
    keyForList?: string;
    /** By which a field that steers the list names the row to a screen reader. */
    nativeID?: string;
    /** The arrow keys or the keyboard's focus are on the row. */
    isFocused?: boolean;
    /** How the focused row shows it: not before somebody uses the keys, and with a ring while the search field keeps the keyboard's own. */
    focusMark?: 'none' | 'tint' | 'ring';
    isDisabled?: boolean;
    showTooltip?: boolean;
    canSelectMultiple?: boolean;
    onSelectRow: (item: Item) => void;
    onCheckboxPress?: (item: Item) => void;
    onLongPressRow?: (item: Item) => void;
    onDismissError?: (item: Item) => void;
    onFocus?: () => void;
    /** The Tab key stops here; the arrow keys lead to the other rows. */
    isTabStop?: boolean;
    /** The browser's focus follows the arrow keys. */
    shouldSyncFocus?: boolean;
    shouldPreventEnterKeySubmit?: boolean;
    /** A press leaves the focus where it is, for example in the search field. */
    shouldPreventDefaultFocusOnSelectRow?: boolean;
    shouldUseDefaultRightHandSideCheckmark?: boolean;
    rightHandSideComponent?: RightHandSideComponent<Item>;
    isMultilineSupported?: boolean;
    isAlternateTextMultilineSupported?: boolean;
    alternateTextNumberOfLines?: number;
    shouldIgnoreFocus?: boolean;
    shouldHighlightSelectedItem?: boolean;
    shouldDisableHoverStyle?: boolean;
    shouldStopMouseLeavePropagation?: boolean;
    shouldShowRightCaret?: boolean;
    /** For the rows of a split: shares are typed as percentages. */
    isPercentageMode?: boolean;
    canShowProductTrainingTooltip?: boolean;
    /** The list holds more than options, such as errors that can be dismissed, so its rows are buttons for a screen reader. */
    isInPlainList?: boolean;
    wrapperStyle?: StyleProp<ViewStyle>;
    pressableStyle?: StyleProp<ViewStyle>;
    titleStyles?: StyleProp<TextStyle>;
    titleContainerStyles?: StyleProp<ViewStyle>;
    /** How recordings of a session treat the second line. */
    forwardedFSClass?: string;
};

export type ListItemComponent<Item extends ListItem> = ComponentType<ListItemProps<Item>>;

export type TextInputOptions = Pick<TextInputProps, 'autoCorrect' | 'iconLeft' | 'inputMode' | 'shouldInterceptSwipe'> & {
    label?: string;
    hint?: string;
    placeholder?: string;
    value?: string;
    /** Filtering is the caller's work. */
    onChangeText?: (text: string) => void;
    maxLength?: number;
    headerMessage?: string;
    headerMessageStyle?: StyleProp<ViewStyle>;
    errorText?: string;
    /** The field scrolls away with the rows. */
    shouldBeInsideList?: boolean;
    /** False: the field does not take the keyboard when the list has opened. On a touch screen it never does. */
    shouldAutoFocus?: boolean;
};

export type Section<Item extends ListItem> = {
    title?: string;
    data?: readonly Item[];
    isDisabled?: boolean;
    /** False: the section is left out. */
    shouldShow?: boolean;
    /** Rows in the sections before. The list counts them itself. */
    indexOffset?: number;
    CustomSectionHeader?: ComponentType<{section: Section<Item>}>;
};

export type ConfirmButtonOptions = {
    showButton?: boolean;
    text?: string;
    onConfirm?: () => void;
    style?: StyleProp<ViewStyle>;
    isDisabled?: boolean;
};

export type SelectionListHandle = {
    scrollToIndex: (index: number, animated?: boolean) => void;
    focusTextInput: () => void;
    /** Empties the search field, as after a choice from the results. */
    clearInputAfterSelect?: () => void;
    /** Points rows out for a moment and scrolls to the first of them. */
    scrollAndHighlightItem?: (keys: readonly string[]) => void;
};

type RowOptions<Item extends ListItem> = Pick<
    ListItemProps<Item>,
    | 'onDismissError'
    | 'rightHandSideComponent'
    | 'shouldDisableHoverStyle'
    | 'shouldHighlightSelectedItem'
    | 'shouldIgnoreFocus'
    | 'shouldPreventDefaultFocusOnSelectRow'
    | 'shouldUseDefaultRightHandSideCheckmark'
>;

/** What both kinds of list take. */
export type ListProps<Item extends ListItem> = RowOptions<Item> & {
    /** The component that draws a row. */
    ListItem: ListItemComponent<Item>;
    onSelectRow: (item: Item) => unknown;
    canSelectMultiple?: boolean;

    shouldShowTextInput?: boolean;
    isLoadingNewOptions?: boolean;
    /** Rows are on their way. */
    showLoadingPlaceholder?: boolean;
    /** The placeholder has the round pictures of people. */
    shouldUseUserSkeletonView?: boolean;

    /** A pressed row becomes the focused one. */
    shouldUpdateFocusedIndex?: boolean;
    /** A double press counts once, and no press counts until a promise that `onSelectRow` gives has settled. */
    shouldSingleExecuteRowSelect?: boolean;
    /** Keys that the list uses reach nothing else. */
    shouldStopPropagation?: boolean;
    disableKeyboardShortcuts?: boolean;
    shouldShowTooltips?: boolean;
    /** The rows hold fields or buttons of their own, which options of a list box cannot. */
    hasControlsInRows?: boolean;
    showScrollIndicator?: boolean;

    /** Above the rows, scrolling with them. It takes the place of the titles of sections. */
    listHeaderContent?: ReactNode;
    /** Below the last row, scrolling with them. */
    listFooterContent?: ReactNode;
    listEmptyContent?: ReactNode;
    /** Pinned below the list; takes the place of the confirm button. */
    footerContent?: ReactElement | null;
    addBottomSafeAreaPadding?: boolean;
    onEndReached?: () => void;
    ref?: Ref<SelectionListHandle>;
};

export type SelectionListProps<Item extends ListItem> = ListProps<Item> & {
    data: readonly Item[];
    isDisabled?: boolean;
    /** The search field. Without it the list has none. */
    textInputOptions?: TextInputOptions;
    /** The row that has the focus when the list opens, in the middle of the screen. */
    initiallyFocusedItemKey?: string | null;
    /** The list stays where it is when its rows change. */
    disableMaintainingScrollPosition?: boolean;
    isRowMultilineSupported?: boolean;
    alternateNumberOfSupportedLines?: number;
    style?: {listItemWrapperStyle?: StyleProp<ViewStyle>; listItemTitleStyles?: StyleProp<TextStyle>; listStyle?: StyleProp<ViewStyle>};
    showListEmptyContent?: boolean;
    confirmButtonOptions?: ConfirmButtonOptions;
};

export type SelectionListWithSectionsProps<Item extends ListItem> = ListProps<Item> &
    Pick<
        ListItemProps<Item>,
        | 'alternateTextNumberOfLines'
        | 'canShowProductTrainingTooltip'
        | 'isAlternateTextMultilineSupported'
        | 'isPercentageMode'
        | 'onCheckboxPress'
        | 'onLongPressRow'
        | 'shouldShowRightCaret'
    > & {
        sections: readonly Section<Item>[];
        /** Offers a box that selects all rows, or none. */
        onSelectAll?: () => void;
        /** For lists whose rows don't say themselves that they are selected. */
        isSelected?: (item: Item) => boolean;

        /** The search field. Without a label the list has none. */
        textInputLabel?: string;
        textInputHint?: string;
        textInputValue?: string;
        textInputPlaceholder?: string;
        textInputMaxLength?: number;
        textInputIconLeft?: TextInputProps['iconLeft'];
        textInputAutoFocus?: boolean;
        textInputStyle?: StyleProp<ViewStyle>;
        textInputRef?: Ref<TextInputRef>;
        inputMode?: TextInputProps['inputMode'];
        autoCorrect?: boolean;
        onChangeText?: (text: string) => void;
        errorText?: string;
        shouldTextInputInterceptSwipe?: boolean;
        headerMessage?: string;
        headerMessageStyle?: StyleProp<ViewStyle>;

        initiallyFocusedOptionKey?: string | null;
        shouldKeepFocusedItemAtTopOfViewableArea?: boolean;
        shouldHideKeyboardOnScroll?: boolean;
        /** False: rows stay drawn when they are scrolled away. For short lists whose rows hold fields. */
        removeClippedSubviews?: boolean;

        containerStyle?: StyleProp<ViewStyle>;
        sectionTitleStyles?: StyleProp<ViewStyle>;
        listItemWrapperStyle?: StyleProp<ViewStyle>;
        listItemTitleStyles?: StyleProp<TextStyle>;
        listItemTitleContainerStyles?: StyleProp<ViewStyle>;
        listHeaderWrapperStyle?: StyleProp<ViewStyle>;
        selectAllStyle?: StyleProp<TextStyle>;

        /** Titles of columns, beside the box that selects all. */
        customListHeader?: ReactNode;
        shouldShowListEmptyContent?: boolean;
        renderScrollComponent?: (props: ScrollViewProps) => ReactElement;
    };
