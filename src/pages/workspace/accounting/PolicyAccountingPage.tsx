/*
 * Shows either the connected accounting system with the others below it, or, if there is none, an
 * offer of the systems in SYSTEMS. useSync tells which system is connected, and findSystem turns
 * that name into the entry that decides between the two. The page asks the server for its data on
 * arrival and again after a reconnect. A set-up named in the route's parameters is taken up once
 * the screen has focus, then removed from them. Starting it needs the accounting context, which is
 * why the exported wrapper puts the provider around the page.
 */
import {useEffect, useEffectEvent} from 'react';
import {CONST} from '@/CONST';
import {Section} from '@/components/kit/layout/Section';
import {ErrorMessageRow} from '@/components/kit/status/ErrorMessageRow';
import {OptionsListSkeletonView} from '@/components/kit/status/Skeletons';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {openPolicyAccountingPage} from '@/libs/actions/Policy';
import {closeFieldErrors, inWorkspace} from '@/libs/actions/settings';
import {getConnectedIntegration, isVorrantPolicy} from '@/libs/model/PolicyUtils';
import {Navigation} from '@/libs/Navigation';
import {WorkspacePageWithSections} from '@/pages/frames/WorkspacePageWithSections';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {useAccountingContext} from './AccountingContext';
import {AccountingContextProvider} from './AccountingContextProvider';
import {ConnectedSystem} from './ConnectedSystem';
import {OfferedSystems} from './OfferedSystems';
import {findSystem, SYSTEMS} from './systems';
import {useSync} from './useSync';

/**
 * Stands outside the component so that each render passes the same array.
 */
const PICTURES = ['Accounting'] as const;

/** A set-up that had to wait for something else, such as a better plan. It stands in the address. */
type PendingStart = {newConnectionName?: string; integrationToDisconnect?: string; shouldDisconnectIntegrationBeforeConnecting?: boolean | string};

type AccountingPageProps = WorkspacePageProps<PendingStart>;

/** Goes on with a set-up that the address names, once. */
function usePendingStart({policy, route}: AccountingPageProps) {
    const {startIntegrationFlow} = useAccountingContext();
    const isFocused = useIsScreenFocused();
    const {newConnectionName, integrationToDisconnect, shouldDisconnectIntegrationBeforeConnecting} = route.params;

    // An effect event sees the policy and parameters of the latest render without making the
    // effect below depend on them. The names were read from the route during render, so clearing
    // the parameters first doesn't lose them for the lines that follow.
    const resume = useEffectEvent(() => {
        const system = findSystem(newConnectionName);
        // A reload or a step back must not start it again.
        Navigation.setParams({newConnectionName: undefined, integrationToDisconnect: undefined, shouldDisconnectIntegrationBeforeConnecting: undefined});
        // A system that needs an upgrade starts only if isVorrantPolicy holds by now. Otherwise,
        // as with an unknown name, the parameters are gone and nothing starts.
        if (system && (!system.upgrade || isVorrantPolicy(policy))) {
            // Parameters may come as text, hence the conversions: both true and 'true' give true,
            // while 'false' and a missing value give false. An unknown integrationToDisconnect
            // becomes undefined.
            startIntegrationFlow({
                name: system.name,
                integrationToDisconnect: findSystem(integrationToDisconnect)?.name,
                shouldDisconnectIntegrationBeforeConnecting: String(shouldDisconnectIntegrationBeforeConnecting) === 'true',
            });
        }
    });
    // While the screen is out of focus the parameters stay, and the effect runs again when focus
    // comes. Clearing them triggers it once more, but then newConnectionName is undefined and
    // nothing happens.
    useEffect(() => {
        if (isFocused && newConnectionName) {
            // A page that has just come can't change its address yet.
            Navigation.setNavigationActionToMicrotaskQueue(resume);
        }
    }, [isFocused, newConnectionName]);
}

/** The accounting system of a workspace: the connected one with its settings, and those that could be. */
export function PolicyAccountingPage(props: AccountingPageProps) {
    const {policy} = props;
    const {id} = policy;
    const {translate} = useLocalize();
    const {Accounting} = useMemoizedLazyIllustrations(PICTURES);
    const {isOffline} = useNetwork({onReconnect: () => openPolicyAccountingPage(id)});
    const [hasFetched] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.POLICY_HAS_CONNECTIONS_DATA_BEEN_FETCHED, id));
    const {connectedIntegration, isSyncInProgress, progress} = useSync(policy);
    const system = findSystem(connectedIntegration);
    usePendingStart(props);

    useEffect(() => openPolicyAccountingPage(id), [id]);

    // The skeleton stands only while an answer can still come: offline the systems are listed at
    // once, with their buttons disabled. A connected system never waits for the fetch.
    const isLoading = !system && hasFetched === undefined && !isOffline;
    const renderOffer = () => (
        <Section
            isCentralPane
            illustration={Accounting}
            title={translate('workspace.connection.connectTitle')}
            subtitle={translate('workspace.connection.connectDescription')}
            subtitleMuted
        >
            {/* A refused connect: nothing has been connected. */}
            <ErrorMessageRow errors={policy.errorFields?.connections} onDismiss={() => closeFieldErrors(inWorkspace(id), 'connections')} />
            {isLoading ? <OptionsListSkeletonView fixedNumItems={SYSTEMS.length} /> : <OfferedSystems policy={policy} />}
        </Section>
    );
    // Keeps the second section from appearing with a title and no rows when SYSTEMS holds nothing
    // but the connected system.
    const hasOthers = SYSTEMS.some(({name}) => name !== connectedIntegration);
    return (
        <WorkspacePageWithSections
            testID="PolicyAccountingPage"
            policyID={id}
            icon={Accounting}
            title={translate('workspace.common.accounting')}
            shouldSkipBankAccount
        >
            {system ? <ConnectedSystem policy={policy} system={system} isSyncInProgress={isSyncInProgress} progress={progress} /> : renderOffer()}
            {!!system && hasOthers && (
                <Section isCentralPane title={translate('workspace.connection.otherSystems')}>
                    <OfferedSystems policy={policy} shownSystem={connectedIntegration} connectedSystem={getConnectedIntegration(policy)} />
                </Section>
            )}
        </WorkspacePageWithSections>
    );
}

/**
 * The provider has to be outside the page, because usePendingStart reads the context within the
 * page's own render.
 */
export const PolicyAccountingPageWrapper = withWorkspace<PendingStart>(
    (props) => (
        <AccountingContextProvider policy={props.policy}>
            <PolicyAccountingPage {...props} />
        </AccountingContextProvider>
    ),
    {feature: CONST.POLICY.MORE_FEATURES.ARE_CONNECTIONS_ENABLED},
);
