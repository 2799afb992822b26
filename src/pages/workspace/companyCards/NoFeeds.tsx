/*
 * Renders the introduction to company cards for a workspace without feeds: a feature list with a
 * button that starts adding one, and below it the promotion banner. The button first asks for
 * owner access and then passes on whether new feeds are blocked, leaving that case to
 * `startAddingFeed`.
 */
import {FeatureList} from '@/components/kit/layout/FeatureList';
import {useOwnerAccess} from '@/hooks/account/useOwnerAccess';
import {useIsBlockedToAddFeed} from '@/hooks/cards/useIsBlockedToAddFeed';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {WorkspacePageWithSections} from '@/pages/frames/WorkspacePageWithSections';
import type {Policy} from '@/types';
import {startAddingFeed} from './addFeed/startAddingFeed';
import {WorkspaceCompanyCardLedgerraCardPromotionBanner} from './WorkspaceCompanyCardLedgerraCardPromotionBanner';

/**
 * `as const` keeps the names as literals, and the component below destructures its illustrations
 * by these same names, so both lists change together.
 */
const PICTURES = ['CompanyCard', 'CreditCardsNew', 'HandCard', 'ReceiptUpload', 'Telescope'] as const;

/** The company cards of a workspace that has none yet. */
export function NoFeeds({policy}: {policy: Policy}) {
    const {translate} = useLocalize();
    const {CompanyCard, CreditCardsNew, HandCard, ReceiptUpload, Telescope} = useMemoizedLazyIllustrations(PICTURES);
    const hasOwnerAccess = useOwnerAccess();
    // The flag does not disable the button; a press reaches `startAddingFeed` either way, provided
    // owner access is granted.
    const {isBlockedToAddNewFeeds} = useIsBlockedToAddFeed(policy.id);
    // Uses the same `testID` as the page that shows a feed, so both states of the company cards
    // are found under one id.
    return (
        <WorkspacePageWithSections
            testID="WorkspaceCompanyCardsPage"
            policyID={policy.id}
            icon={CompanyCard}
            title={translate('workspace.moreFeatures.companyCards.title')}
            shouldSkipBankAccount
        >
            <FeatureList
                illustration={CreditCardsNew}
                title={translate('workspace.companyCards.addCards')}
                subtitle={translate('workspace.companyCards.noFeedSubtitle')}
                menuItems={[
                    {icon: HandCard, translationKey: 'workspace.companyCards.noFeedPoints.anyBank'},
                    {icon: ReceiptUpload, translationKey: 'workspace.companyCards.noFeedPoints.receipts'},
                    {icon: Telescope, translationKey: 'workspace.companyCards.noFeedPoints.control'},
                ]}
                ctaText={translate('workspace.companyCards.addCards')}
                onCtaPress={() => hasOwnerAccess() && startAddingFeed(policy.id, isBlockedToAddNewFeeds)}
            />
            <WorkspaceCompanyCardLedgerraCardPromotionBanner policy={policy} />
        </WorkspacePageWithSections>
    );
}
