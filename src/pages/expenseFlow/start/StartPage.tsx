import {type ComponentType, useEffect, useEffectEvent, useLayoutEffect, useState} from 'react';
import {CONST} from '@/CONST';
import {runAfterInteractions} from '@/common/runAfterInteractions';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {KorundTabNavigator, TopTab} from '@/components/kit/layout/KorundTabNavigator';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {TabSelector} from '@/components/kit/layout/TabSelector';
import {useOptionsList} from '@/hooks/chat/useOptionsList';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {useComputed} from '@/hooks/store/useComputed';
import {findDefaultWorkspace, getDraftTransaction, initMoneyRequest} from '@/libs/actions/IOU';
import {isPaidGroupPolicy} from '@/libs/model/PolicyUtils';
import {Navigation} from '@/libs/Navigation';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getPersonalDetail} from '@/libs/records/people';
import {getAllPolicies, getPolicy} from '@/libs/records/policies';
import {getReport} from '@/libs/records/reports';
import {Performance, TelemetrySpans} from '@/libs/services/telemetry';
import {AccessOrNotFoundWrapper} from '@/pages/guards';
import {softKeyboard} from '@/platform/softKeyboard';
import {canUseTouchScreen} from '@/platform/touchScreen';
import type {IOURequestType, Policy, Report} from '@/types';
import type {StepRouteProps} from '../frame';
import {findInvoiceSenderID} from '../participants/chooseParticipants';

export type StartTab = {
    /** The kind of expense that is begun on the tab. */
    name: IOURequestType;
    Page: ComponentType<StepRouteProps>;
};

type StartPageProps = Pick<StepRouteProps, 'route'> & {
    tabs: readonly StartTab[];
    /** Under it the last tab is remembered. */
    navigatorID: string;
    title: string;
    testID: string;
};

const MAY_CREATE = [CONST.IOU.ACCESS_VARIANTS.CREATE];

/** Whoever spends for a company, or sends its invoices, types amounts in its currency. */
function findPolicy(iouType: StepRouteProps['route']['params']['iouType'], report: Report | undefined): Policy | undefined {
    if (report) {
        return getPolicy(report.policyID);
    }
    const {CREATE, INVOICE} = CONST.IOU.TYPE;
    return iouType === CREATE ? findDefaultWorkspace()?.policy : getPolicy(iouType === INVOICE ? findInvoiceSenderID() : undefined);
}

function beginDraft({iouType, reportID}: StepRouteProps['route']['params'], newIouRequestType: IOURequestType): void {
    const report = getReport(reportID);
    initMoneyRequest({
        reportID,
        report,
        newIouRequestType,
        parentReport: getReport(report?.parentReportID),
        policy: findPolicy(iouType, report),
        isFromGlobalCreate: !report,
        currentUserPersonalDetails: getPersonalDetail(getCurrentUserAccountID()),
        hasOnlyPersonalPolicies: !Object.values(getAllPolicies()).some(isPaidGroupPolicy),
    });
}

/** The tab in front has a draft of its kind. One that is there already stays, so that coming back loses nothing. */
function TabContent({tab: {name, Page}, route}: Pick<StartPageProps, 'route'> & {tab: StartTab}) {
    const isInFront = useIsScreenFocused();
    const hasDraft = useComputed(() => getDraftTransaction()?.iouRequestType === name, [name]);
    const ensureDraft = useEffectEvent(() => {
        if (getDraftTransaction()?.iouRequestType !== name) {
            beginDraft(route.params, name);
        }
    });
    // biome-ignore lint/correctness/useExhaustiveDependencies: another report is another expense
    useLayoutEffect(() => {
        if (isInFront) {
            ensureDraft();
        }
    }, [isInFront, route.params.reportID]);
    return hasDraft ? <Page key={route.params.reportID} route={route} isTab /> : null;
}

/**
 * Whom it is for is asked next. Among thousands of people that list takes its time, which it has while the amount is typed. It is held until
 * the next page has it, so that page is drawn once, with its rows.
 */
function RecipientsAhead() {
    const isInFront = useIsScreenFocused();
    const [isAtRest, setIsAtRest] = useState(false);
    useEffect(() => runAfterInteractions(() => setIsAtRest(true)), []);
    useOptionsList({shouldInitialize: isAtRest && isInFront});
    return null;
}

/** The first page of a new expense: a header, and a tab for each way to begin. A single way needs no tabs. */
export function StartPage({route, tabs, navigatorID, title, testID}: StartPageProps) {
    const {iouType, reportID, transactionID} = route.params;
    const policyID = useComputed(() => getReport(reportID)?.policyID, [reportID]);
    useEffect(() => {
        TelemetrySpans.endSpan(CONST.TELEMETRY.SPAN_OPEN_CREATE_EXPENSE);
        Performance.markEnd(CONST.TIMING.OPEN_CREATE_EXPENSE);
    }, []);
    const areRecipientsAskedFor = useComputed(() => !getReport(reportID), [reportID]);
    const [onlyTab] = tabs.length === 1 ? tabs : [];

    return (
        <AccessOrNotFoundWrapper
            reportID={reportID}
            policyID={policyID === CONST.POLICY.ID_FAKE ? undefined : policyID}
            iouType={iouType}
            accessVariants={MAY_CREATE}
            // What is begun here has no ID yet
            shouldBeBlocked={transactionID !== CONST.IOU.OPTIMISTIC_TRANSACTION_ID}
        >
            <ScreenWrapper testID={testID} shouldEnableKeyboardAvoidingView={false} shouldEnableMinHeight={canUseTouchScreen()}>
                {areRecipientsAskedFor && <RecipientsAhead />}
                <HeaderWithBackButton title={title} onBackButtonPress={() => Navigation.closeRHPFlow()} />
                {onlyTab ? (
                    <TabContent tab={onlyTab} route={route} />
                ) : (
                    <KorundTabNavigator
                        id={navigatorID}
                        defaultSelectedTab={tabs[0]?.name}
                        tabBar={TabSelector}
                        lazyLoadEnabled
                        onTabSelected={() => softKeyboard.dismiss()}
                    >
                        {tabs.map((tab) => (
                            <TopTab.Screen key={tab.name} name={tab.name}>
                                {() => <TabContent tab={tab} route={route} />}
                            </TopTab.Screen>
                        ))}
                    </KorundTabNavigator>
                )}
            </ScreenWrapper>
        </AccessOrNotFoundWrapper>
    );
}
