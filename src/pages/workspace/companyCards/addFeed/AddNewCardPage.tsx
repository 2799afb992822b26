/*
 * Runs the flow for adding a card feed by rendering the component that matches the current step in
 * the store. The steps receive the collected answers as `data`; the page itself never advances the
 * step, it just follows the stored one. Before the first step appears, it decides once whether the
 * workspace may add a feed, and otherwise replaces itself with the upgrade page.
 */
import {type ComponentType, useEffect, useEffectEvent, useState} from 'react';
import {CONST} from '@/CONST';
import {DelegateNoAccessWrapper} from '@/components/account/DelegateNoAccessWrapper';
import {LoadingPage} from '@/components/kit/layout/LoadingPage';
import {usePermissions} from '@/hooks/account/usePermissions';
import {useIsBlockedToAddFeed} from '@/hooks/cards/useIsBlockedToAddFeed';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useSceneChange} from '@/hooks/navigation/useSceneChange';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {clearAddNewCardFlow} from '@/libs/actions/Card';
import {Navigation} from '@/libs/Navigation';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import type {AddNewCompanyCardFeed} from '@/types';
import {BankConnection} from '../connection/BankConnection';
import {PlaidConnectionStep} from '../connection/PlaidConnectionStep';
import {AmexCustomFeed} from './AmexCustomFeed';
import {CardInstructionsStep} from './CardInstructionsStep';
import {CardTypeStep} from './CardTypeStep';
import {DirectStatementCloseDateStep, StatementCloseDateStep} from './closeDateSteps';
import {CardNameStep, DetailsStep} from './formSteps';
import {SelectBankStep} from './SelectBankStep';
import {SelectCountryStep} from './SelectCountryStep';
import {SelectFeedType} from './SelectFeedType';
import {getUpgradeRoute} from './startAddingFeed';
import type {AddFeedStepProps} from './types';

const {STEP} = CONST.COMPANY_CARDS;
/**
 * A single shared object, so `data` keeps its identity between renders while nothing is stored.
 */
const NO_ANSWERS: AddNewCompanyCardFeed['data'] = {};

/**
 * The `Record` type covers every possible `currentStep`, so a new step without a component here
 * fails type checking.
 */
const STEPS: Readonly<Record<NonNullable<AddNewCompanyCardFeed['currentStep']>, ComponentType<AddFeedStepProps>>> = {
    [STEP.SELECT_BANK]: SelectBankStep,
    [STEP.SELECT_COUNTRY]: SelectCountryStep,
    [STEP.SELECT_FEED_TYPE]: SelectFeedType,
    [STEP.AMEX_CUSTOM_FEED]: AmexCustomFeed,
    [STEP.CARD_TYPE]: CardTypeStep,
    [STEP.CARD_INSTRUCTIONS]: CardInstructionsStep,
    [STEP.CARD_NAME]: CardNameStep,
    [STEP.CARD_DETAILS]: DetailsStep,
    [STEP.SELECT_STATEMENT_CLOSE_DATE]: StatementCloseDateStep,
    [STEP.SELECT_DIRECT_STATEMENT_CLOSE_DATE]: DirectStatementCloseDateStep,
    // Adapts a component that takes fewer props than a step gets. Being defined once at module
    // level, the adapter keeps its identity; created during render, it would remount its content
    // each time.
    [STEP.PLAID_CONNECTION]: ({policyID}) => <PlaidConnectionStep policyID={policyID} />,
    [STEP.BANK_CONNECTION]: ({policyID, backTo}) => <BankConnection policyID={policyID} backTo={backTo} />,
};

/** Adds a feed of company cards, a question at a time. What was answered lies in the store until the page closes, so that a reload goes on. */
function AddNewCard({policy: {id: policyID}, route}: WorkspacePageProps) {
    const {translate} = useLocalize();
    const {isBetaEnabled} = usePermissions();
    const {isBlockedToAddNewFeeds, isAllFeedsResultLoading} = useIsBlockedToAddFeed(policyID);
    // Two defaults cover an empty store: no record gives no step and no answers, and a record
    // without `data` gives `NO_ANSWERS`.
    const [{currentStep, data = NO_ANSWERS} = {}, {status}] = useKorundWithSnapshot(KORUNDKEYS.ADD_NEW_COMPANY_CARD);
    // A stored step wins, so the beta matters just for where a fresh flow starts: at the country
    // with it, at the bank without it.
    const step = currentStep ?? (isBetaEnabled(CONST.BETAS.PLAID_COMPANY_CARDS) ? STEP.SELECT_COUNTRY : STEP.SELECT_BANK);
    useSceneChange(step);
    // The effect returns the clearing function instead of calling it, so it runs on unmount and
    // leaves stored answers alone on opening.
    useEffect(() => clearAddNewCardFlow, []);

    // The feed that is being added must not close the page that adds it.
    const isDecided = !isAllFeedsResultLoading && status === 'loaded';
    // Undefined means undecided. The value is set once, when feeds and store have both loaded, and
    // the undefined check keeps this update during render from looping. A stored step counts as a
    // flow under way: blocked without a step gives true, blocked with one gives false. Later
    // changes of `isBlockedToAddNewFeeds` have no effect.
    const [isBlocked, setIsBlocked] = useState<boolean>();
    if (isBlocked === undefined && isDecided) {
        setIsBlocked(isBlockedToAddNewFeeds && !currentStep);
    }
    // As an effect event it reads the current `policyID` without making the effect below depend on
    // it. Replacing the route keeps the back button from returning to this blocked page.
    const offerUpgrade = useEffectEvent(() => Navigation.navigate(getUpgradeRoute(policyID), {forceReplace: true}));
    useEffect(() => {
        if (isBlocked) {
            offerUpgrade();
        }
    }, [isBlocked]);

    // Covers both undecided and blocked, so no step is shown while waiting or while the upgrade
    // page is opening.
    if (isBlocked !== false) {
        return <LoadingPage title={translate('workspace.companyCards.addNewCard.title')} onBackButtonPress={() => Navigation.goBack()} />;
    }
    const Step = STEPS[step];
    return <Step key={step} policyID={policyID} data={data} backTo={route.params.backTo} />;
}

/**
 * The delegate check wraps the flow from outside, and `withWorkspace` wraps both, so the props it
 * supplies pass through here unchanged.
 */
function Guarded(props: WorkspacePageProps) {
    return (
        <DelegateNoAccessWrapper accessDeniedVariants={[CONST.DELEGATE.DENIED_ACCESS_VARIANTS.DELEGATE]}>
            <AddNewCard {...props} />
        </DelegateNoAccessWrapper>
    );
}

export const AddNewCardPage = withWorkspace(Guarded, {feature: CONST.POLICY.MORE_FEATURES.ARE_COMPANY_CARDS_ENABLED});
