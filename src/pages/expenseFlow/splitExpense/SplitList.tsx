import type {ReactNode} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {SelectionListWithSections} from '@/components/kit/lists/SelectionList';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {KeyboardAwareScrollView} from '@/platform/keyboardScroll';
import {SplitListItem} from './SplitListItem';
import type {SplitListItemType, SplitMode, SplitRow} from './types';
import {useDisplayFocusedInputUnderKeyboard} from './useDisplayFocusedInputUnderKeyboard';

type SplitListProps = Pick<SplitListItemType, 'onSplitExpenseValueChange'> & {
    rows: readonly SplitRow[];
    initiallyFocusedOptionKey?: string;
    onSelectRow: (row: SplitRow) => void;
    /** Scrolls with the rows. */
    listFooterContent: ReactNode;
    /** Stays at the bottom. */
    footer: ReactNode;
};

function SplitList({rows, mode, onSplitExpenseValueChange, footer, ...listProps}: SplitListProps & {mode: SplitMode}) {
    const styles = useThemeStyles();
    const {viewRef, footerRef, bottomOffset, scrollToFocusedInput} = useDisplayFocusedInputUnderKeyboard();
    return (
        <View ref={viewRef} style={styles.flex1} onLayout={scrollToFocusedInput}>
            <SelectionListWithSections
                {...listProps}
                sections={[{data: rows.map((row) => ({...row, mode, onSplitExpenseValueChange}))}]}
                ListItem={SplitListItem}
                hasControlsInRows
                disableKeyboardShortcuts
                shouldSingleExecuteRowSelect
                renderScrollComponent={(props) => <KeyboardAwareScrollView {...props} bottomOffset={bottomOffset} />}
            />
            <View ref={footerRef}>{footer}</View>
        </View>
    );
}

export function SplitAmountList(props: SplitListProps) {
    return <SplitList {...props} mode={CONST.TAB.SPLIT.AMOUNT} />;
}

export function SplitPercentageList(props: SplitListProps) {
    return <SplitList {...props} mode={CONST.TAB.SPLIT.PERCENTAGE} />;
}
