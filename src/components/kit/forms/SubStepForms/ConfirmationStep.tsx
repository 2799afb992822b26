import type {ReactNode} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {FormHelpMessage} from '@/components/kit/forms/FormHelpMessage';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {MenuItemWithTopDescription} from '@/components/kit/menus/MenuItem';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import type {SubStepProps} from '@/hooks/input/useSubStep';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useNetwork} from '@/hooks/store/useNetwork';

export type SummaryItem = {
    /** What was asked. */
    description: string;
    /** What was answered. */
    title: string;
    /** The step that changes the answer. Without it the row only shows it. */
    stepIndex?: number;
};

export type ConfirmationStepProps = Pick<SubStepProps<never>, 'onNext' | 'onMove'> & {
    pageTitle: string;
    summaryItems: readonly SummaryItem[];
    /** The answers are on their way to the server. */
    isLoading?: boolean;
    /** Why the server has refused them. */
    error?: string;
    /** Confirming sends the answers, which most flows can do only with a connection. */
    enabledWhenOffline?: boolean;
    forwardedFSClass?: string;
    /** Stands below the answers. */
    children?: ReactNode;
};

/** The last step of a flow: all answers at a glance, each leading back to its question. */
export function ConfirmationStep({
    pageTitle,
    summaryItems,
    isLoading = false,
    error,
    enabledWhenOffline = false,
    forwardedFSClass,
    children,
    onNext,
    onMove,
}: ConfirmationStepProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();

    return (
        <View style={styles.flex1}>
            <ScrollView style={styles.flex1}>
                <Text role={CONST.ROLE.HEADER} aria-level={2} style={[styles.textHeadlineLineHeightXXL, styles.ph5, styles.mb3]}>
                    {pageTitle}
                </Text>
                {summaryItems.map(({description, title, stepIndex}) => (
                    <MenuItemWithTopDescription
                        key={`${description} ${title}`}
                        description={description}
                        title={title}
                        numberOfLinesTitle={0}
                        interactive={stepIndex !== undefined && !isLoading}
                        shouldShowRightIcon={stepIndex !== undefined}
                        onPress={() => stepIndex !== undefined && onMove(stepIndex)}
                        forwardedFSClass={forwardedFSClass}
                    />
                ))}
                {children}
            </ScrollView>
            <FixedFooter style={[styles.pt3, styles.gap3]}>
                <FormHelpMessage message={error} />
                <Button
                    success
                    large
                    pressOnEnter
                    text={translate('common.confirm')}
                    isLoading={isLoading}
                    isDisabled={isOffline && !enabledWhenOffline}
                    onPress={() => onNext()}
                />
            </FixedFooter>
        </View>
    );
}
