/*
 * Renews the connection of a feed and then lets a waiting assignment continue. The step stored
 * with the assignment drives everything: the two connection steps are rendered here, while the
 * assignee and confirmation steps are pages opened on top. This page stays mounted below them,
 * since its unmounting clears the assignment. Once it has been covered and is in focus again, it
 * closes itself.
 */
import {useEffect, useEffectEvent, useRef} from 'react';
import {CONST} from '@/CONST';
import {DelegateNoAccessWrapper} from '@/components/account/DelegateNoAccessWrapper';
import {LoadingPage} from '@/components/kit/layout/LoadingPage';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {clearAssignCardStepAndData} from '@/libs/actions/Card';
import {Navigation} from '@/libs/Navigation';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import {BankConnection} from './BankConnection';
import {PlaidConnectionStep} from './PlaidConnectionStep';

const {ASSIGNEE, BANK_CONNECTION, CONFIRMATION, PLAID_CONNECTION} = CONST.COMPANY_CARD.STEP;

const NEXT_PAGES = {
    [ASSIGNEE]: ROUTES.WORKSPACE_COMPANY_CARDS_ASSIGN_CARD_ASSIGNEE,
    [CONFIRMATION]: ROUTES.WORKSPACE_COMPANY_CARDS_ASSIGN_CARD_CONFIRMATION,
} as const;

/**
 * Narrows the step to a key of NEXT_PAGES, so a step added there has to be added here too.
 */
const isNextPage = (step: string | undefined): step is keyof typeof NEXT_PAGES => step === ASSIGNEE || step === CONFIRMATION;

/** Connects the bank of a feed anew. An assignment that waits for it goes on above this page, whose end would also end the assignment. */
function BrokenCardFeedConnection({policy: {id: policyID}, route}: WorkspacePageProps<{feed: string}>) {
    const {feed} = route.params;
    const {translate} = useLocalize();
    const isFocused = useIsScreenFocused();
    const [assignment, {status}] = useKorundWithSnapshot(KORUNDKEYS.ASSIGN_CARD);
    /** The assignment has gone on above this page, and then it has been covered by that. */
    const progress = useRef<'covered' | 'goingOn' | undefined>(undefined);
    const {currentStep, cardToAssign} = assignment ?? {};
    const leave = useEffectEvent(() => Navigation.goBack(ROUTES.WORKSPACE_COMPANY_CARDS.getRoute(policyID)));
    const goOn = useEffectEvent((step: keyof typeof NEXT_PAGES) => {
        progress.current = 'goingOn';
        // An assignment without a card number still opens the next page, with an empty card ID.
        Navigation.navigate(NEXT_PAGES[step].getRoute({policyID, feed, cardID: cardToAssign?.cardNumber ?? ''}));
    });

    // The action is returned, not called: React runs it as the cleanup when the page unmounts.
    useEffect(() => clearAssignCardStepAndData, []);
    useEffect(() => {
        // Losing focus counts only after goOn has run. Something else that covers the page during
        // the sign-in leaves progress unset, so coming back doesn't close it.
        if (!isFocused && progress.current) {
            progress.current = 'covered';
        }
        // Before the store is loaded, a missing step says nothing yet, and leaving on it would
        // drop an assignment that exists.
        if (!isFocused || status !== 'loaded') {
            return;
        }
        // For example, the step becomes ASSIGNEE: goOn opens the page and sets goingOn, the lost
        // focus makes it covered, and on return the step is still ASSIGNEE, but progress is set,
        // so the page leaves instead of opening it again. Without any step it leaves at once.
        if (isNextPage(currentStep) && !progress.current) {
            goOn(currentStep);
        } else if (!currentStep || progress.current === 'covered') {
            leave();
        }
    }, [isFocused, status, currentStep]);

    switch (currentStep) {
        case BANK_CONNECTION:
            return <BankConnection policyID={policyID} feed={feed} />;
        case PLAID_CONNECTION:
            return <PlaidConnectionStep policyID={policyID} feed={feed} />;
        // Also shown for the steps that have pages of their own, in the moment before these cover
        // this one.
        default:
            return <LoadingPage title={translate('workspace.companyCards.assignCard')} onBackButtonPress={() => Navigation.goBack()} />;
    }
}

function Guarded(props: WorkspacePageProps<{feed: string}>) {
    return (
        <DelegateNoAccessWrapper accessDeniedVariants={[CONST.DELEGATE.DENIED_ACCESS_VARIANTS.DELEGATE]}>
            <BrokenCardFeedConnection {...props} />
        </DelegateNoAccessWrapper>
    );
}

export const BrokenCardFeedConnectionPage = withWorkspace(Guarded, {feature: CONST.POLICY.MORE_FEATURES.ARE_COMPANY_CARDS_ENABLED});
