/*
 * Shows the parts of an expense as a list with a Save button below it, in an amount and a
 * percentage variant that differ in the mode they hand to the rows. A change in a field passes
 * through here to the caller, who owns the rows and sends them back changed. Save first asks the
 * shared typed texts for a fault and calls the caller only if there is none.
 */
import {type ReactNode, useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Button} from '@/components/kit/buttons/Button';
import {FormHelpMessage} from '@/components/kit/forms/FormHelpMessage';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {SelectionListWithSections} from '@/components/kit/lists/SelectionList';
import {TypedTextsContext, useTypedTexts} from '@/hooks/input/typedTexts';
import {useLocalize} from '@/hooks/look/useLocalize';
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
    /** Stands above the button at the bottom. */
    message?: {text: string; isError: boolean};
    onSave: () => void;
};

/**
 * What is left in listProps goes to the selection list untouched: the key to focus first, the row
 * handler and the footer that scrolls.
 */
function SplitList({rows, mode, onSplitExpenseValueChange, message, onSave, ...listProps}: SplitListProps & {mode: SplitMode}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Given to the list through the context, and asked again on Save. Both must use this one
    // object.
    const typedTexts = useTypedTexts();
    // The fields have no room for it
    const [fault, setFault] = useState<string>();
    // Replaces the caller's handler in the rows, so that a message about an earlier text goes as
    // soon as any field changes. The arguments pass through as they are.
    const changeValue: typeof onSplitExpenseValueChange = (...change) => {
        setFault(undefined);
        onSplitExpenseValueChange(...change);
    };
    const save = () => {
        const found = typedTexts.findFault();
        // Set even when nothing was found, which clears the message of an earlier press. While it
        // is set it hides the caller's message and is shown as an error.
        setFault(found);
        if (!found) {
            onSave();
        }
    };
    // The layout handler measures the view and the footer. With a window of 800, insets of 40 and
    // 20, a view of 600 and a footer of 100, iOS gets 800 - 40 - 20 - 600 + 100 + 28 + 20 = 288.
    const {viewRef, footerRef, bottomOffset, scrollToFocusedInput} = useDisplayFocusedInputUnderKeyboard();
    return (
        <View ref={viewRef} style={styles.flex1} onLayout={scrollToFocusedInput}>
            <TypedTextsContext value={typedTexts}>
                <SelectionListWithSections
                    {...listProps}
                    sections={[{data: rows.map((row) => ({...row, mode, onSplitExpenseValueChange: changeValue}))}]}
                    ListItem={SplitListItem}
                    hasControlsInRows
                    disableKeyboardShortcuts
                    shouldSingleExecuteRowSelect
                    renderScrollComponent={(props) => <KeyboardAwareScrollView {...props} bottomOffset={bottomOffset} />}
                />
            </TypedTextsContext>
            <View ref={footerRef}>
                <FixedFooter style={[styles.pt3, styles.gap3]}>
                    <FormHelpMessage message={fault ?? message?.text} isError={!!fault || message?.isError} style={styles.mt0} />
                    <Button success large text={translate('common.save')} onPress={save} />
                </FixedFooter>
            </View>
        </View>
    );
}

export function SplitAmountList(props: SplitListProps) {
    return <SplitList {...props} mode={CONST.TAB.SPLIT.AMOUNT} />;
}

export function SplitPercentageList(props: SplitListProps) {
    return <SplitList {...props} mode={CONST.TAB.SPLIT.PERCENTAGE} />;
}
