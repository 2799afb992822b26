import {memo} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {PressableWithFeedback} from '@/components/kit/wrappers/Pressable';
import {type LocaleContextValue, useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {ApprovalWorkflow} from '@/types';

/** The sentence stays one that people read. */
const MOST_NAMES = 3;

const nameOf = ({displayName}: {displayName: string}) => Str.removeSMSDomain(displayName);

/** @param isOnly nobody has a workflow beside the default one */
export function describeMembers(
    {members, isDefault}: Pick<ApprovalWorkflow, 'isDefault' | 'members'>,
    isOnly: boolean,
    {translate}: LocaleContextValue,
): string {
    if (isDefault) {
        return translate(isOnly ? 'workflowsPage.everyone' : 'workflowsPage.everyoneElse');
    }
    const names = members.slice(0, MOST_NAMES).map(nameOf).join(', ');
    const count = members.length - MOST_NAMES;
    return count > 0 ? translate('workflowsPage.membersAndMore', {names, count}) : names;
}

/** "Approver" while there is one, "First approver" and so on with several. */
export function describeLevel(index: number, count: number, {translate, toLocaleOrdinal}: LocaleContextValue): string {
    return count > 1 ? translate('workflowsPage.approverOfLevel', {ordinal: toLocaleOrdinal(index + 1, true)}) : translate('workflowsPage.approver');
}

type ApprovalWorkflowCardProps = {
    workflow: ApprovalWorkflow;
    isOnly: boolean;
    /** Gets the first approver, or nobody where the one who was named has left. */
    onOpen: (firstApprover: string | undefined) => void;
};

/** Who approves whose expenses. It reads as a sentence, and opens to be changed. */
export const ApprovalWorkflowCard = memo(function ApprovalWorkflowCard({workflow, isOnly, onOpen}: ApprovalWorkflowCardProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const locale = useLocalize();
    const {translate} = locale;
    const {approvers} = workflow;
    const members = describeMembers(workflow, isOnly, locale);
    const lines = [
        {icon: 'Users' as const, label: translate('workflowsPage.expensesFrom'), value: members},
        ...approvers.map((approver, index) => ({
            icon: 'UserCheck' as const,
            label: describeLevel(index, approvers.length, locale),
            value: nameOf(approver),
        })),
    ];
    return (
        <OfflineWithFeedback pendingAction={workflow.pendingAction}>
            <PressableWithFeedback
                role={CONST.ROLE.BUTTON}
                accessibilityLabel={lines.map(({label, value}) => `${label} ${value}`).join(', ')}
                onPress={() => onOpen(approvers[0]?.email)}
                style={[styles.border, styles.flexRow, styles.alignItemsCenter, styles.p4, styles.gap3]}
                hoverStyle={styles.hoveredComponentBG}
                testID="ApprovalWorkflowCard"
            >
                <View style={[styles.flex1, styles.gap3]}>
                    {lines.map(({icon, label, value}, index) => (
                        // Somebody may stand there twice, and levels have no other names.
                        // biome-ignore lint/suspicious/noArrayIndexKey: a line is its place in the chain
                        <View key={index} style={[styles.flexRow, styles.alignItemsCenter, styles.gap3]}>
                            <Icon src={icon} fill={theme.icon} />
                            <View style={styles.flex1}>
                                <Text style={styles.textLabelSupporting}>{label}</Text>
                                <Text numberOfLines={2}>{value}</Text>
                            </View>
                        </View>
                    ))}
                </View>
                <Icon small src="ArrowRight" fill={theme.icon} />
            </PressableWithFeedback>
        </OfflineWithFeedback>
    );
});
