/*
 * Shows the current limit type as a menu row and offers the other types in a side panel. The
 * choice goes to the parent, and the new label appears once the parent passes the new type back.
 * Pressing the row first dismisses the keyboard and opens the panel after that has finished.
 */
import {useState} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {MenuItemWithTopDescription} from '@/components/kit/menus/MenuItem';
import {PanelModal} from '@/components/kit/overlays/PanelModal';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KeyboardUtils} from '@/libs/ui/KeyboardUtils';
import {ChoiceList} from '@/pages/frames/ChoiceList';
import type {ExpenseLimitType} from './expenseLimit';

type ExpenseLimitTypeSelectorProps = {
    /**
     * In spite of its name this is the current value, read on every render for both the row's
     * title and the marked choice. A parent that ignores the callback would keep showing the old
     * type.
     */
    defaultValue: ExpenseLimitType;
    label: string;
    wrapperStyle?: StyleProp<ViewStyle>;
    setNewExpenseLimitType: (type: ExpenseLimitType) => void;
};

/** A field for what a limit applies to. */
export function ExpenseLimitTypeSelector({defaultValue, label, wrapperStyle, setNewExpenseLimitType}: ExpenseLimitTypeSelectorProps) {
    const {translate} = useLocalize();
    // The only state held here is whether the panel is open.
    const [isVisible, setIsVisible] = useState(false);
    const close = () => setIsVisible(false);
    const getLabel = (type: ExpenseLimitType) => translate(`workspace.rules.categoryRules.expenseLimitTypes.${type}`);
    return (
        <>
            <MenuItemWithTopDescription
                shouldShowRightIcon
                title={getLabel(defaultValue)}
                description={label}
                wrapperStyle={wrapperStyle}
                onPress={() => void KeyboardUtils.dismiss().then(() => setIsVisible(true))}
            />
            <PanelModal title={label} isVisible={isVisible} onClose={close} testID="ExpenseLimitTypeSelectorModal">
                <ChoiceList
                    choices={Object.values(CONST.POLICY.EXPENSE_LIMIT_TYPES).map((type) => ({value: type, label: getLabel(type)}))}
                    value={defaultValue}
                    onChoose={(type) => {
                        // Reports the choice before closing, and does so even when the type chosen
                        // is the current one.
                        setNewExpenseLimitType(type);
                        close();
                    }}
                />
            </PanelModal>
        </>
    );
}
