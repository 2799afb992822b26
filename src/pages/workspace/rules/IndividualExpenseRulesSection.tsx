/*
 * Lists the rules for single expenses, each as a row that shows the current setting and leads to
 * the page where it is changed. Two switches follow, one for attendees and one for company cards.
 * On the lower plan, the rows that judge an expense lead to the upgrade page instead and carry a
 * note, while those that set how an expense begins work as usual. The rows come from the ROWS
 * table, and the policy is read here by its ID, so nothing is drawn until it is there.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {RenderHTML} from '@/components/kit/basics/RenderHTML';
import {Text} from '@/components/kit/basics/Text';
import {Section} from '@/components/kit/layout/Section';
import {ToggleSettingOptionRow} from '@/components/kit/menus/ToggleSettingOptionRow';
import {useEnvironment} from '@/hooks/app/useEnvironment';
import {useCardFeeds} from '@/hooks/cards/useCardFeeds';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {usePolicy} from '@/hooks/workspace/usePolicy';
import type {Translate} from '@/languages';
import {setPolicyAttendeeTrackingEnabled, setPolicyRequireCompanyCardsEnabled} from '@/libs/actions/Policy/rules';
import {inWorkspace} from '@/libs/actions/settings';
import {isVorrantPolicy} from '@/libs/model/PolicyUtils';
import {readMarks} from '@/pages/frames/readMarks';
import {SettingRow} from '@/pages/frames/SettingRow';
import {ROUTES} from '@/ROUTES';
import type {Policy} from '@/types';
import {
    describeAgeRule,
    describeAmountRule,
    describeBillableRule,
    describeProhibitedKinds,
    describeReceiptRule,
    describeReimbursableRule,
} from './describeRules';
import {getFeatureLink} from './links';

/**
 * Taken from the hook itself, so the subtitle's props follow whatever the hook returns.
 */
type Styles = ReturnType<typeof useThemeStyles>;

/**
 * The subtitle gets its translation, styles and address as props and calls no hooks itself. The
 * policy may be undefined here, although the section below draws the subtitle only with one.
 */
type SubtitleProps = {policy: Policy | undefined; translate: Translate; styles: Styles; environmentURL: string};

/** Leads to the categories and tags, which have rules of their own. */
export function IndividualExpenseRulesSectionSubtitle({policy, translate, styles, environmentURL}: SubtitleProps) {
    // Both links are placed inside the translated sentence, which is why it is rendered as HTML
    // and not as plain text.
    const html = translate('workspace.rules.individualExpenseRules.subtitle', {
        categoriesPageLink: getFeatureLink(policy, environmentURL, 'categories'),
        tagsPageLink: getFeatureLink(policy, environmentURL, 'tags'),
    });
    return (
        <View style={[styles.flexRow, styles.w100]}>
            <RenderHTML html={html} />
        </View>
    );
}

/**
 * The order here is the order on the page. field is the React key, the name whose marks the row
 * shows and what BEGINNINGS is compared with; text completes the translation key. The two can
 * differ, as with maxExpenseAge and flagOldExpenses. 'as const' keeps the texts as literals, so
 * the keys built from them can be checked by type.
 */
const ROWS = [
    {field: 'maxExpenseAmountNoReceipt', text: 'receiptRequiredAmount', describe: describeReceiptRule, route: ROUTES.RULES_RECEIPT_REQUIRED_AMOUNT},
    {field: 'maxExpenseAmount', text: 'flagLargeExpenses', describe: describeAmountRule, route: ROUTES.RULES_MAX_EXPENSE_AMOUNT},
    {field: 'maxExpenseAge', text: 'flagOldExpenses', describe: describeAgeRule, route: ROUTES.RULES_MAX_EXPENSE_AGE},
    {field: 'defaultReimbursable', text: 'cashExpenseDefault', describe: describeReimbursableRule, route: ROUTES.RULES_REIMBURSABLE_DEFAULT},
    {field: 'defaultBillable', text: 'billableDefault', describe: describeBillableRule, route: ROUTES.RULES_BILLABLE_DEFAULT},
    {field: 'prohibitedExpenses', text: 'prohibitedExpenses', describe: describeProhibitedKinds, route: ROUTES.RULES_PROHIBITED_DEFAULT},
] as const;

/** Rules that say how an expense begins. By the others it is judged, and that takes the upper plan. */
const BEGINNINGS: readonly string[] = ['defaultBillable', 'defaultReimbursable'];

/** What holds for every single expense. */
export function IndividualExpenseRulesSection({policyID}: {policyID: string}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {environmentURL} = useEnvironment();
    const policy = usePolicy(policyID);
    const [cardFeeds] = useCardFeeds(policyID);
    // Stands after the hooks, since leaving before one of them would change their order between
    // renders once the policy arrives.
    if (!policy) {
        return null;
    }
    // Shared by the rows and both switches; each asks for the marks of its own field.
    const marks = readMarks(policy, inWorkspace(policyID));
    // Whoever has gone back to the lower plan reads here what has stopped.
    const offer = !isVorrantPolicy(policy) && {
        text: translate('workspace.rules.onUpperPlanOnly'),
        route: ROUTES.WORKSPACE_UPGRADE.getRoute(policyID, CONST.UPGRADE_FEATURE_INTRO_MAPPING.rules.alias, ROUTES.WORKSPACE_RULES.getRoute(policyID)),
    };
    // The card switch needs the feature to be on and at least one feed. Feeds that have not been
    // loaded count as none, so the switch stays hidden until they are there.
    const hasCards = !!policy.areCompanyCardsEnabled && Object.keys(cardFeeds ?? {}).length > 0;
    // offer is false on the upper plan and an object on the lower one, so it both decides and
    // supplies the text and route. On the lower plan the maxExpenseAge row opens the upgrade page
    // and shows the note, while defaultBillable still opens its own page without one. The attendee
    // switch takes no notice of the plan. The card switch only changes its subtitle and can still
    // be toggled. Its action takes the whole policy, whereas the attendee one takes the ID.
    return (
        <Section
            isCentralPane
            title={translate('workspace.rules.individualExpenseRules.title')}
            renderSubtitle={() => (
                <IndividualExpenseRulesSectionSubtitle policy={policy} translate={translate} styles={styles} environmentURL={environmentURL} />
            )}
        >
            {ROWS.map(({field, text, describe, route}) => (
                <View key={field}>
                    <SettingRow
                        {...marks(field)}
                        description={translate(`workspace.rules.individualExpenseRules.${text}`)}
                        title={describe(policy, translate)}
                        route={offer && !BEGINNINGS.includes(field) ? offer.route : route.getRoute(policyID)}
                        wrapperStyle={styles.sectionMenuItemTopDescription}
                    />
                    {!!offer && !BEGINNINGS.includes(field) && <Text style={[styles.textLabelSupporting, styles.pb2]}>{offer.text}</Text>}
                </View>
            ))}
            <ToggleSettingOptionRow
                {...marks('isAttendeeTrackingEnabled')}
                title={translate('workspace.rules.individualExpenseRules.attendeeTracking')}
                subtitle={translate('workspace.rules.individualExpenseRules.attendeeTrackingSubtitle')}
                isActive={!!policy.isAttendeeTrackingEnabled}
                onToggle={(isOn) => setPolicyAttendeeTrackingEnabled(policyID, isOn)}
            />
            {hasCards && (
                <ToggleSettingOptionRow
                    {...marks('requireCompanyCardsEnabled')}
                    title={translate('workspace.rules.individualExpenseRules.requireCompanyCards')}
                    subtitle={offer ? offer.text : translate('workspace.rules.individualExpenseRules.requireCompanyCardsSubtitle')}
                    isActive={!!policy.requireCompanyCardsEnabled}
                    onToggle={(isOn) => setPolicyRequireCompanyCardsEnabled(policy, isOn)}
                />
            )}
        </Section>
    );
}
