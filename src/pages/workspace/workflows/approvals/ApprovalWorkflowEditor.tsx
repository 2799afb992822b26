/*
 * Draws a draft of an approval workflow as a form: the submitters, one row for each approval
 * level, a row that adds a level, then whatever rows and footer the caller passes in. It keeps no
 * state of its own. Texts and errors come from the draft, and pressing a row only navigates to the
 * page where that part is chosen, which writes to the stored draft. The new draft then comes back
 * down through the props, so the create and edit pages share this form and differ in their footer,
 * intro and extra rows.
 */
import type {ReactNode} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {Text} from '@/components/kit/basics/Text';
import {FormHelpMessage} from '@/components/kit/forms/FormHelpMessage';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {MenuItem, MenuItemWithTopDescription} from '@/components/kit/menus/MenuItem';
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {getPlanTranslationKey} from '@/components/workspace/getPlanTranslationKey';
import {type LocaleContextValue, useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {PlainTranslationKey} from '@/languages';
import {isVorrantPolicy} from '@/libs/model/PolicyUtils';
import {Navigation} from '@/libs/Navigation';
import {getRouteOnUpperPlan} from '@/pages/frames/getRouteOnUpperPlan';
import {ROUTES} from '@/ROUTES';
import type {ApprovalWorkflowDraft, PendingAction, Policy} from '@/types';
import {describeLevel, describeMembers} from './ApprovalWorkflowCard';

/** What is wrong with a level. For approvers in a circle it names both. */
function describeError({approvers, errors}: ApprovalWorkflowDraft, level: number, {translate}: LocaleContextValue): string | undefined {
    // Errors are keyed by level, counted from 0, so the error of the second approver is read from
    // `approver-1`.
    const key = errors?.[`approver-${level}`];
    if (key !== 'workflowsPage.approverCircularReference') {
        // Only keys of texts are stored here.
        return key ? translate(key as PlainTranslationKey) : undefined;
    }
    // The other person in the circle is the nearest filled level above, not simply the previous
    // one. With approvers [A, empty, B] and level 2, the slice is [A, empty] and
    // `findLast(Boolean)` gives A. On level 0 the slice is empty, so there is no second name and
    // no message.
    const [approver, before] = [approvers[level], approvers.slice(0, level).findLast(Boolean)];
    // A missing person stays undefined through `&&` and becomes an empty string by the default,
    // which keeps both names strings for the translation. The next line still drops the message
    // unless both people exist.
    const [name1 = '', name2 = ''] = [approver, before].map((person) => person && Str.removeSMSDomain(person.displayName));
    return approver && before ? translate(key, {name1, name2}) : undefined;
}

/**
 * A level has no pending state of its own. It is kept on the people who hand reports to it: for
 * level 0 the first member whose `submitsTo` is pending, for level 2 the `forwardsTo` of the
 * approver on level 1. That approver is looked up among the members of the draft, so one who isn't
 * a member there gives undefined, and the row shows no pending state.
 */
function findPendingAction({approvers, members}: ApprovalWorkflowDraft, level: number): PendingAction | null | undefined {
    return level === 0
        ? members.find(({pendingFields}) => pendingFields?.submitsTo)?.pendingFields?.submitsTo
        : members.find(({email}) => email === approvers[level - 1]?.email)?.pendingFields?.forwardsTo;
}

type ApprovalWorkflowEditorProps = {
    policy: Policy;
    draft: ApprovalWorkflowDraft;
    intro: string;
    /** The page itself, for the pages that it opens. */
    ownRoute: string;
    /** Nobody's expenses go another way. */
    isOnly?: boolean;
    /** Below the levels. */
    children?: ReactNode;
    footer: ReactNode;
};

/** Whose expenses go through which hands. Nothing counts before it is saved. */
export function ApprovalWorkflowEditor({policy, draft, intro, ownRoute, isOnly = false, children, footer}: ApprovalWorkflowEditorProps) {
    const styles = useThemeStyles();
    const locale = useLocalize();
    const {translate} = locale;
    const {approvers, errors, isDefault} = draft;
    // The approver page only tests whether a way back was given, and picks its real target from
    // the draft's action. That is why the route of a new workflow can be passed here while an
    // existing one is being edited too.
    const getApproverRoute = (level: number) =>
        ROUTES.WORKSPACE_WORKFLOWS_APPROVALS_APPROVER.getRoute(policy.id, level, ROUTES.WORKSPACE_WORKFLOWS_APPROVALS_NEW.getRoute(policy.id));
    // The first level can be added under any policy. Once the chain has a level, even an empty
    // one, `isVorrantPolicy` decides whether the add row shows a plan badge and leads through the
    // upgrade route.
    const needsUpperPlan = approvers.length > 0 && !isVorrantPolicy(policy);
    // Levels count from 0, so the length of the chain is the index of the next level: with two
    // approvers this opens level 2.
    const addRoute = getApproverRoute(approvers.length);

    // The levels go through `Array.from` because it also visits the holes of a sparse array, which
    // `map` would skip. An empty level thus still gets a row, with an empty title, and the rows
    // below it keep their numbers.
    return (
        <>
            <ScrollView style={styles.flex1} contentContainerStyle={styles.pb5}>
                <Text style={[styles.textSupportingNormal, styles.ph5, styles.pb3]}>{intro}</Text>
                <MenuItemWithTopDescription
                    description={translate('workflowsPage.expensesFrom')}
                    title={describeMembers(draft, isOnly, locale)}
                    numberOfLinesTitle={4}
                    interactive={!isDefault}
                    shouldShowRightIcon={!isDefault}
                    errorText={errors?.members ? translate(errors.members as PlainTranslationKey) : undefined}
                    onPress={() => Navigation.navigate(ROUTES.WORKSPACE_WORKFLOWS_APPROVALS_EXPENSES_FROM.getRoute(policy.id, ownRoute))}
                />
                {Array.from(approvers, (approver, level) => (
                    // biome-ignore lint/suspicious/noArrayIndexKey: a level is its place in the chain
                    <OfflineWithFeedback key={level} pendingAction={findPendingAction(draft, level)}>
                        <MenuItemWithTopDescription
                            description={describeLevel(level, approvers.length, locale)}
                            title={approver ? Str.removeSMSDomain(approver.displayName) : ''}
                            shouldShowRightIcon
                            onPress={() => Navigation.navigate(getApproverRoute(level))}
                        />
                        <View style={styles.ph5}>
                            <FormHelpMessage message={describeError(draft, level, locale)} shouldRenderMessageAsHTML />
                        </View>
                    </OfflineWithFeedback>
                ))}
                <MenuItem
                    title={translate('workflowsPage.addApprover')}
                    icon="Plus"
                    badgeText={needsUpperPlan ? translate(getPlanTranslationKey(CONST.POLICY.TYPE.CORPORATE)) : undefined}
                    errorText={errors?.additionalApprover ? translate(errors.additionalApprover as PlainTranslationKey) : undefined}
                    onPress={() =>
                        Navigation.navigate(needsUpperPlan ? getRouteOnUpperPlan(policy, CONST.UPGRADE_FEATURE_INTRO_MAPPING.approvals, addRoute) : addRoute)
                    }
                />
                {children}
            </ScrollView>
            <FixedFooter style={styles.pt3}>{footer}</FixedFooter>
        </>
    );
}
