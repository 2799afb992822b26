import {Button} from '@/components/kit/buttons/Button';
import {ButtonWithDropdownMenu} from '@/components/kit/buttons/ButtonWithDropdownMenu';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {ModalActions} from '@/hooks/overlays/useModal';
import {Navigation} from '@/libs/Navigation';
import {LedgerraIcons} from '@/styles';
import type {BulkAction, MoreAction, TablePageProps, TableRow} from './types';

const ignore = () => {};

type BulkMenuProps = {testID: string; count: number; actions: readonly BulkAction[]; onDone: () => void};

/** What can be done with the ticked rows. */
export function BulkMenu({testID, count, actions, onDone}: BulkMenuProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {showConfirmModal} = useConfirmModal();
    const run = async ({question: given, onSelect}: BulkAction) => {
        const question = typeof given === 'function' ? given() : given;
        if (given && !question) {
            return;
        }
        const answer = question && (await showConfirmModal({cancelText: translate('common.cancel'), ...question}));
        if ((!answer || answer.action === ModalActions.CONFIRM) && (await onSelect()) !== false) {
            onDone();
        }
    };
    return (
        <ButtonWithDropdownMenu
            options={actions.map((action) => ({
                value: action.text,
                text: action.text,
                icon: action.icon,
                // A dialog can't come while the menu is leaving
                shouldCallAfterModalHide: !!action.question,
                onSelected: () => void run(action),
            }))}
            onPress={ignore}
            testID={testID}
            customText={translate('workspace.common.selected', {count})}
            isDisabled={count === 0 || actions.length === 0}
            isSplitButton={false}
            shouldAlwaysShowDropdownMenu
            wrapperStyle={styles.flexGrow1}
        />
    );
}

/** The button that adds an entry, and what else there is to do with the whole table. Alone the menu is small enough for a phone's header. */
export function TableButtons({add, more = []}: Pick<TablePageProps<TableRow>, 'add'> & {more?: readonly MoreAction[]}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isPageNarrow} = useResponsiveLayout();
    return (
        <>
            {!!add && (
                <Button
                    success
                    icon={add.icon ?? LedgerraIcons.Plus}
                    text={add.text}
                    onPress={add.onPress ?? (() => add.route && Navigation.navigate(add.route))}
                    style={styles.flexGrow1}
                />
            )}
            {more.length > 0 && (
                <ButtonWithDropdownMenu
                    success={false}
                    options={more.map(({isDisabled, onSelect, ...action}) => ({
                        ...action,
                        value: action.text,
                        disabled: isDisabled,
                        shouldCallAfterModalHide: true,
                        onSelected: onSelect,
                    }))}
                    onPress={ignore}
                    customText={translate('common.more')}
                    isSplitButton={false}
                    isIconOnly={isPageNarrow && !add}
                    shouldAlwaysShowDropdownMenu
                />
            )}
        </>
    );
}
