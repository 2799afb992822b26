/*
 * Works out which features of a workspace have to stay on for now, and where the reason can be
 * removed. The facts come from the policy itself and from stored tag lists, card feeds and issued
 * cards, which are read through hooks. They end up in a partial map keyed by feature: an entry is
 * a lock with its text and page, and a missing key means that nothing here holds the feature.
 */
import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {filterInactiveCards, getCardFeedsForDisplayPerPolicy, getFeedListKey} from '@/libs/model/CardUtils';
import {areTaxesImported, getCurrentConnectionName, isImportedList, type PolicyFeatureName} from '@/libs/model/PolicyUtils';
import {ROUTES} from '@/ROUTES';
import type {Policy} from '@/types';

const {MORE_FEATURES} = CONST.POLICY;

/** Why a feature that is on can't be switched off, and the page where that can be changed. */
export type FeatureLock = {prompt: string; route: string};

/**
 * Whether a feature is on is not looked at, apart from the receipt partner's own `enabled`, so an
 * entry can exist for a feature that is off.
 */
export function useFeatureLocks(policy: Policy): Partial<Record<PolicyFeatureName, FeatureLock>> {
    const {translate} = useLocalize();
    const {id, receiptPartners, workspaceAccountID = CONST.DEFAULT_NUMBER_ID} = policy;
    // A workspace without an entry among the feeds gives undefined, which the double negation
    // turns into false, the same as an empty list.
    const hasCompanyFeeds = useComputed(() => !!getCardFeedsForDisplayPerPolicy()[id]?.length, [id]);
    const [issuedCards] = useKorundWithSnapshot(getFeedListKey(workspaceAccountID, CONST.LEDGERRA_CARD.BANK));
    const [tagLists] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.POLICY_TAGS, id));
    // One imported list is enough to lock tags as a whole, even when other lists were made by
    // hand.
    const areTagsImported = Object.values(tagLists ?? {}).some((list) => isImportedList(policy, list));
    const connectionName = getCurrentConnectionName(policy);
    const accounting = ROUTES.POLICY_ACCOUNTING.getRoute(id);
    // Categories, tags and taxes share this one lock. Without a connection it is falsy, and none
    // of the three gets an entry.
    const imported = connectionName && {prompt: translate('workspace.moreFeatures.locked.imported', {connectionName}), route: accounting};
    // Spreading a falsy value adds no key, so each condition decides whether its entry exists at
    // all. With a connection that imports neither tags nor taxes, the map holds connections and
    // categories, and taxes can still be switched off.
    return {
        ...(connectionName && {
            [MORE_FEATURES.ARE_CONNECTIONS_ENABLED]: {prompt: translate('workspace.moreFeatures.locked.connected', {connectionName}), route: accounting},
        }),
        ...(imported && {
            [MORE_FEATURES.ARE_CATEGORIES_ENABLED]: imported,
            ...(areTagsImported && {[MORE_FEATURES.ARE_TAGS_ENABLED]: imported}),
            ...(areTaxesImported(policy) && {[MORE_FEATURES.ARE_TAXES_ENABLED]: imported}),
        }),
        ...(hasCompanyFeeds && {
            [MORE_FEATURES.ARE_COMPANY_CARDS_ENABLED]: {
                prompt: translate('workspace.moreFeatures.locked.companyCards'),
                route: ROUTES.WORKSPACE_COMPANY_CARDS.getRoute(id),
            },
        }),
        ...(Object.keys(filterInactiveCards(issuedCards)).length > 0 && {
            [MORE_FEATURES.ARE_LEDGERRA_CARDS_ENABLED]: {
                prompt: translate('workspace.moreFeatures.locked.ledgerraCard'),
                route: ROUTES.WORKSPACE_LEDGERRA_CARD.getRoute(id),
            },
        }),
        ...(receiptPartners?.uber?.enabled && {
            [MORE_FEATURES.ARE_RECEIPT_PARTNERS_ENABLED]: {
                prompt: translate('workspace.moreFeatures.locked.receiptPartners'),
                route: ROUTES.WORKSPACE_RECEIPT_PARTNERS.getRoute(id),
            },
        }),
    };
}
