import type {ReactNode} from 'react';
import {View} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {ErrorMessageRow} from '@/components/kit/status/ErrorMessageRow';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {ChoiceList, type ChoiceListProps} from './ChoiceList';
import {EmptyPage, type EmptyPageProps} from './EmptyPage';
import {PanelPage, type PanelPageProps} from './PanelPage';
import type {FieldMarks} from './readMarks';
import {useLeaveAfter} from './useLeaveAfter';

type SelectionScreenProps<Value extends string> = Omit<PanelPageProps, 'children'> &
    ChoiceListProps<Value> &
    FieldMarks & {
        /** What the choice is about, above the list. */
        text?: ReactNode;
        /** Nothing is stored yet and the marked value is what holds without a choice, so choosing it is one. */
        isDefault?: boolean;
        /** In place of a list without choices. */
        empty?: EmptyPageProps;
    };

/**
 * Chooses the value of one setting from a list, and leads back. The stored value can be chosen too, which changes nothing. An `onChoose` that
 * gives `false`, also later, keeps the page open. The reason of a refusal stands above the list until it is closed.
 */
export function SelectionScreen<Value extends string>({
    text,
    footer,
    choices,
    value,
    arePeople,
    isDefault = false,
    empty,
    pendingAction,
    errors,
    onCloseError,
    onChoose,
    ...page
}: SelectionScreenProps<Value>) {
    const styles = useThemeStyles();
    const leaveAfter = useLeaveAfter(page);
    if (choices.length === 0 && empty) {
        return (
            <PanelPage {...page}>
                <EmptyPage {...empty} />
            </PanelPage>
        );
    }
    return (
        <PanelPage {...page}>
            {!!text && (
                <View style={[styles.ph5, styles.pb3]}>{typeof text === 'string' ? <Text style={styles.textSupportingNormal}>{text}</Text> : text}</View>
            )}
            <ErrorMessageRow errors={errors} onDismiss={onCloseError} errorRowStyles={[styles.ph5, styles.pb3]} />
            <ChoiceList
                choices={choices}
                value={value}
                arePeople={arePeople}
                footer={
                    !!footer && (
                        <View style={[styles.ph5, styles.pv3]}>
                            {typeof footer === 'string' ? <Text style={styles.textSupportingNormal}>{footer}</Text> : footer}
                        </View>
                    )
                }
                pendingAction={pendingAction}
                onChoose={(chosen) => leaveAfter(() => (chosen === value && !isDefault ? undefined : onChoose(chosen)))}
            />
        </PanelPage>
    );
}
