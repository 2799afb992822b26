/*
 * Lets somebody switch workspace features on or off, then creates or reuses a workspace and
 * finishes onboarding with the result. The first choices come from the table and the reported
 * integration, while each toggle is stored in Korund and overrides its own row. The component
 * merges both into `selected` on each render, and the continue button hands that list to `finish`.
 * There the workspace has to come first, because its ids go into the stored answers and into the
 * finishing call.
 */
import {CONST} from '@/CONST';
import {Badge} from '@/components/kit/basics/Badge';
import {ImageSVG} from '@/components/kit/basics/ImageSVG';
import {Text} from '@/components/kit/basics/Text';
import {Checkbox} from '@/components/kit/buttons/Checkbox';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {getPlanTranslationKey} from '@/components/workspace/getPlanTranslationKey';
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, useKorund} from '@/korund';
import {clearOnboardingFeatures, setOnboardingAdminsChatReportID, setOnboardingFeature, setOnboardingPolicyID} from '@/libs/actions/OnboardingFlow/answers';
import {finishOnboarding, isTestAddress} from '@/libs/actions/OnboardingFlow/leave';
import {createWorkspace} from '@/libs/actions/Policy/createWorkspace';
import {StyleVariables} from '@/styles';
import {OnboardingButtons, OnboardingPage} from './OnboardingPage';
import {findOwnWorkspace, readOwnNames} from './onwards';

const {MORE_FEATURES} = CONST.POLICY;

/**
 * The order here is the order of the rows on the screen and of the ids handed on. `name` becomes
 * part of a translation key and `picture` has to name an illustration. A row is locked by the mere
 * presence of `requiresUpdate`, so a row that should be open has to leave the key out rather than
 * set it to false.
 */
const FEATURES = [
    {id: MORE_FEATURES.ARE_CATEGORIES_ENABLED, name: 'categories', picture: 'FolderOpen', enabledByDefault: true},
    {id: MORE_FEATURES.ARE_CONNECTIONS_ENABLED, name: 'connections', picture: 'Accounting'},
    {id: MORE_FEATURES.ARE_COMPANY_CARDS_ENABLED, name: 'companyCards', picture: 'CompanyCard', enabledByDefault: true},
    {id: MORE_FEATURES.ARE_WORKFLOWS_ENABLED, name: 'workflows', picture: 'Workflows', enabledByDefault: true},
    {id: MORE_FEATURES.ARE_INVOICES_ENABLED, name: 'invoices', picture: 'InvoiceBlue'},
    {id: MORE_FEATURES.ARE_RULES_ENABLED, name: 'rules', picture: 'Rules', requiresUpdate: true},
    {id: MORE_FEATURES.ARE_DISTANCE_RATES_ENABLED, name: 'distanceRates', picture: 'Car'},
    {id: MORE_FEATURES.ARE_LEDGERRA_CARDS_ENABLED, name: 'ledgerraCard', picture: 'HandCard'},
    {id: MORE_FEATURES.ARE_TAGS_ENABLED, name: 'tags', picture: 'Tag'},
    {id: MORE_FEATURES.ARE_PER_DIEM_RATES_ENABLED, name: 'perDiem', picture: 'PerDiem', requiresUpdate: true},
] as const;
/**
 * Gives each row both optional flags, which only some of the literals above carry, so that a
 * filter can read them on any row.
 */
type Feature = {id: (typeof FEATURES)[number]['id']; enabledByDefault?: boolean; requiresUpdate?: boolean};

const PICTURES = FEATURES.map(({picture}) => picture);

/** The system that somebody connects, if they use any. */
function readIntegration(): string | undefined {
    const integration = Korund.get(KORUNDKEYS.ONBOARDING_USER_REPORTED_INTEGRATION);
    // An answer of 'none' comes out like no answer, so callers can simply test for a value.
    return integration === 'none' ? undefined : integration;
}

/**
 * Picks the rows that start out checked, in table order. Without an integration these are
 * categories, companyCards and workflows. With one, connections joins them in second place,
 * because filtering keeps the order of the table.
 */
function listFirstChoices(): Feature['id'][] {
    const hasIntegration = !!readIntegration();
    return FEATURES.filter((feature: Feature) => feature.enabledByDefault || (feature.id === MORE_FEATURES.ARE_CONNECTIONS_ENABLED && hasIntegration)).map(
        ({id}) => id,
    );
}

/**
 * Turns the choices into a workspace and ends onboarding. The purpose and the company size are
 * read from the store at the moment of the press, while `selected` and `currency` come from the
 * render that drew the button.
 */
function finish(selected: readonly Feature['id'][], currency: string): void {
    const purpose = Korund.get(KORUNDKEYS.ONBOARDING_PURPOSE_SELECTED);
    const companySize = Korund.get(KORUNDKEYS.ONBOARDING_COMPANY_SIZE);
    // Both answers are needed further down. If either is missing, the press ends here, before a
    // workspace is created or a stored choice is cleared.
    if (!purpose || !companySize) {
        return;
    }
    // The integration counts only while connections is switched on. Somebody who reported one
    // earlier but unchecked that row passes on undefined.
    const userReportedIntegration = selected.includes(MORE_FEATURES.ARE_CONNECTIONS_ENABLED) ? readIntegration() : undefined;
    // Holds all ten rows with an explicit true or false, so a feature that was switched off is
    // stated and not merely absent. The finishing call below reduces this to the enabled ids.
    const featuresMap = FEATURES.map(({id}) => ({id, enabled: selected.includes(id)}));
    // A workspace that is already there is reused, so no second one is created. In that case
    // `createWorkspace` is skipped with its currency and feature map, and the choices travel on
    // through `finishOnboarding` alone. The id of the admins' chat is turned into a string here.
    const existing = findOwnWorkspace();
    const {policyID, adminsChatReportID} = existing
        ? {policyID: existing.id, adminsChatReportID: existing.chatReportIDAdmins?.toString()}
        : createWorkspace({
              makeMeAdmin: true,
              engagementChoice: CONST.ONBOARDING_CHOICES.MANAGE_TEAM,
              currency,
              shouldAddOnboardingTasks: false,
              companySize,
              userReportedIntegration,
              featuresMap,
          });
    // Clearing the stored toggles does not touch `selected` or `featuresMap`, which are plain
    // arrays built before. The ids are stored next, ahead of the call that ends the flow.
    clearOnboardingFeatures();
    setOnboardingPolicyID(policyID);
    setOnboardingAdminsChatReportID(adminsChatReportID);
    finishOnboarding({
        ...readOwnNames(),
        engagementChoice: purpose,
        policyID,
        adminsChatReportID,
        companySize,
        userReportedIntegration,
        selectedInterestedFeatures: featuresMap.filter(({enabled}) => enabled).map(({id}) => id),
        shouldPreventOpenAdminRoom: isTestAddress(),
    });
}

/** What the new workspace of a team begins with. */
export function OnboardingInterestedFeatures() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {localCurrencyCode = ''} = useCurrentUserPersonalDetails();
    const pictures = useMemoizedLazyIllustrations(PICTURES);
    const firstChoices = useComputed(listFirstChoices, []);
    // Stored, for whoever closes the app here and comes back.
    const [changed] = useKorund(KORUNDKEYS.ONBOARDING_INTERESTED_FEATURES);
    // A stored toggle wins over the first choice, even when it is false, which is why this is `??`
    // and not `||`. Categories start out checked, and a stored false takes them out, while a row
    // without a stored value falls back to `firstChoices`. An empty array makes `flatMap` drop the
    // row.
    const selected = FEATURES.flatMap(({id}) => ((changed?.[id] ?? firstChoices.includes(id)) ? id : []));
    // Stores the opposite of what the row shows now, so unchecking a default writes an explicit
    // false instead of removing the entry.
    const toggle = (id: Feature['id']) => setOnboardingFeature(id, !selected.includes(id));

    return (
        <OnboardingPage
            testID="OnboardingInterestedFeatures"
            title={translate('onboarding.interestedFeatures.title')}
            text={translate('onboarding.interestedFeatures.text')}
        >
            <ScrollView contentContainerStyle={styles.pb3}>
                {FEATURES.map(({id, name, picture, ...feature}) => {
                    // `feature` is what remains of the row once id, name and picture are taken
                    // out, and the test asks for the key, not for its value.
                    const needsUpperPlan = 'requiresUpdate' in feature;
                    const title = translate(`workspace.moreFeatures.${name}.title`);
                    // The row and its checkbox both call `toggle`, so a press on either works. The
                    // row itself is not accessible, which leaves the labelled checkbox as the
                    // control that a screen reader finds. A locked row is disabled and shows a
                    // badge in place of the checkbox.
                    return (
                        <PressableWithoutFeedback
                            key={id}
                            accessible={false}
                            disabled={needsUpperPlan}
                            onPress={() => toggle(id)}
                            hoverStyle={styles.hoveredComponentBG}
                            style={[styles.flexRow, styles.alignItemsCenter, styles.gap3, styles.ph5, styles.pv2]}
                        >
                            <ImageSVG src={pictures[picture]} width={StyleVariables.menuIconSize} height={StyleVariables.menuIconSize} />
                            <Text style={[styles.flex1, styles.textStrong, needsUpperPlan && styles.textSupporting]}>{title}</Text>
                            {needsUpperPlan ? (
                                <Badge
                                    text={translate('workspace.moreFeatures.needsPlan', {plan: translate(getPlanTranslationKey(CONST.POLICY.TYPE.CORPORATE))})}
                                />
                            ) : (
                                <Checkbox isChecked={selected.includes(id)} accessibilityLabel={title} onPress={() => toggle(id)} />
                            )}
                        </PressableWithoutFeedback>
                    );
                })}
            </ScrollView>
            <OnboardingButtons onContinue={() => finish(selected, localCurrencyCode)} />
        </OnboardingPage>
    );
}
