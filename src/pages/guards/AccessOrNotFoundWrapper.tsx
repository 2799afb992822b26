/*
 * Decides whether a page is drawn, waits behind a loading view or gives way to "not found". The
 * records come from the store, the checks are derived from them in each render, and effects load a
 * missing workspace or lead away from a feature that is off. The last records that passed are
 * kept, so that a page losing its access while out of focus can still be drawn with them.
 */
import {type ReactNode, useEffect, useEffectEvent, useState} from 'react';
import {LoadingPage} from '@/components/kit/layout/LoadingPage';
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {useReportIsArchived} from '@/hooks/chat/useReportIsArchived';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {useComputed} from '@/hooks/store/useComputed';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {useNetwork} from '@/hooks/store/useNetwork';
import {usePreferredPolicy} from '@/hooks/workspace/usePreferredPolicy';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type Collection, memberKey} from '@/korund';
import {openWorkspace} from '@/libs/actions/Policy';
import {toMemberID} from '@/libs/base/toMemberID';
import {isValidMoneyRequestType} from '@/libs/model/IOURequestUtils';
import {isPolicyAccessible, isPolicyFeatureEnabled, type PolicyFeatureName} from '@/libs/model/PolicyUtils';
import {Navigation} from '@/libs/Navigation';
import type {NotFoundPageProps} from '@/pages/NotFoundPage';
import {ROUTES} from '@/ROUTES';
import {SCREENS} from '@/SCREENS';
import type {Policy, Report} from '@/types';
import {type AccessVariant, isPageAccessible} from './accessVariants';
import {PageNotFoundFallback} from './PageNotFoundFallback';

/**
 * What a page gets when its children are a function: the current records, or the kept ones while
 * it leaves.
 */
type GuardedRecords = {report: Report | undefined; policy: Policy | undefined; isLoadingReportData: boolean};

type AccessOrNotFoundWrapperProps = {
    children: ReactNode | ((records: GuardedRecords) => ReactNode);
    /** All of them must hold. */
    accessVariants?: readonly AccessVariant[];
    fullPageNotFoundViewProps?: NotFoundPageProps;
    /** What somebody reads who knows the workspace, but may not see the page. */
    deniedSubtitleKey?: NotFoundPageProps['subtitleKey'];
    /**
     * Leads to "not found" whatever the other checks say.
     */
    shouldBeBlocked?: boolean;
    policyID?: string;
    reportID?: string;
    /**
     * A valid type lifts the loading view and the check of the workspace; `accessVariants` still
     * have to hold.
     */
    iouType?: string;
    allPolicies?: Collection<Policy>;
    /** The page needs this feature of the workspace to be on. */
    featureName?: PolicyFeatureName;
};

/** A page of a workspace or of an expense, for those who may see it. */
export function AccessOrNotFoundWrapper({
    children,
    accessVariants = [],
    fullPageNotFoundViewProps,
    deniedSubtitleKey,
    shouldBeBlocked = false,
    policyID,
    reportID,
    iouType,
    allPolicies,
    featureName,
}: AccessOrNotFoundWrapperProps) {
    const {login = ''} = useCurrentUserPersonalDetails();
    const {isOffline} = useNetwork();
    const isFocused = useIsScreenFocused();
    const [report] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.REPORT, toMemberID(reportID)));
    const [policy] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.POLICY, toMemberID(policyID)));
    // Counts as loading until the store has a value, so nothing is judged too early.
    const [isLoadingReportData = true] = useKorundWithSnapshot(KORUNDKEYS.IS_LOADING_REPORT_DATA);
    const isReportArchived = useReportIsArchived(report?.reportID);
    const {isRestrictedToPreferredPolicy} = usePreferredPolicy();

    const isAccessible = useComputed(
        () => isPageAccessible(accessVariants, {policy, login, allPolicies, iouType, report, isReportArchived, isRestrictedToPreferredPolicy}),
        [accessVariants, policy, login, allPolicies, iouType, report, isReportArchived, isRestrictedToPreferredPolicy],
    );
    const isMoneyRequest = isValidMoneyRequestType(iouType);
    // A report that was asked for but isn't in the store. Until it arrives, an inaccessible
    // workspace alone doesn't mean "not found".
    const isReportMissing = !!reportID && !report?.reportID;
    const isFeatureChanging = !!featureName && !!policy?.pendingFields?.[featureName];
    const isFeatureEnabled = !featureName || isPolicyFeatureEnabled(policy, featureName);
    const isPolicyNotAccessible = !isPolicyAccessible(policy, login);
    // A workspace that is already in the store is shown at once, even while the rest is loading.
    const shouldShowLoading = !isMoneyRequest && isLoadingReportData && !policy?.id;
    const shouldShowNotFound = (!isMoneyRequest && !isReportMissing && isPolicyNotAccessible) || !isAccessible || shouldBeBlocked;

    // Runs when `policyID` changes and reads the policy of that moment. A workspace that
    // disappears later under the same ID isn't requested again.
    const loadMissingPolicy = useEffectEvent(() => {
        if (policyID && !policy) {
            openWorkspace(policyID, []);
        }
    });
    // biome-ignore lint/correctness/useExhaustiveDependencies: another workspace is another one to load
    useEffect(() => loadMissingPolicy(), [policyID]);

    // With a connection, a feature that is off but still changing keeps the page; when the change
    // is settled and it is still off, the effect runs again and leaves. Offline it leaves at once.
    // Gaining focus alone doesn't trigger it.
    const leaveDisabledFeature = useEffectEvent(() => {
        // While the server is being told of the change, the switch may still go back
        if (isFocused && !isFeatureEnabled && !shouldShowNotFound && !(isFeatureChanging && !isOffline)) {
            Navigation.isNavigationReady().then(() => Navigation.goBack(ROUTES.WORKSPACE_MORE_FEATURES.getRoute(policyID)));
        }
    });
    // biome-ignore lint/correctness/useExhaustiveDependencies: these changes are what decides anew
    useEffect(() => leaveDisabledFeature(), [isFeatureChanging, isOffline, isFeatureEnabled, shouldShowNotFound]);

    // Waits for the end of loading, since before that an absent workspace may just not have
    // arrived.
    useEffect(() => {
        if (!isLoadingReportData && isPolicyNotAccessible) {
            Navigation.removeScreenFromNavigationState(SCREENS.WORKSPACE.INITIAL);
        }
    }, [isLoadingReportData, isPolicyNotAccessible]);

    const [shown, setShown] = useState<GuardedRecords>();
    // Sets state during the render, which React answers by rendering again straight away.
    // Comparing both records by identity ends this after one round; without it the component would
    // render endlessly. `isLoadingReportData` isn't compared, so its kept value can be older.
    if (!shouldShowLoading && !shouldShowNotFound && (!shown || shown.report !== report || shown.policy !== policy)) {
        setShown({report, policy, isLoadingReportData});
    }
    const draw = (records: GuardedRecords) => (typeof children === 'function' ? children(records) : children);

    // What was done on a page can take its reason away. It must not turn into "not found" while it leaves.
    if (shouldShowNotFound && shown && !isFocused) {
        // Comes before the loading view too, so the page that is leaving doesn't flash to that
        // either.
        return draw(shown);
    }
    // Has to precede "not found": a workspace that hasn't arrived can fail the access checks.
    if (shouldShowLoading) {
        return <LoadingPage />;
    }
    // The special subtitle needs a policy in the store; without one the general text stays, so
    // nobody is told of a workspace they don't have.
    if (shouldShowNotFound) {
        return (
            <PageNotFoundFallback
                policyID={policyID}
                fullPageNotFoundViewProps={
                    policy && deniedSubtitleKey ? {...fullPageNotFoundViewProps, subtitleKey: deniedSubtitleKey} : fullPageNotFoundViewProps
                }
                isFeatureEnabled={isFeatureEnabled}
                isPolicyNotAccessible={isPolicyNotAccessible}
                isMoneyRequest={isMoneyRequest}
            />
        );
    }
    return draw({report, policy, isLoadingReportData});
}
