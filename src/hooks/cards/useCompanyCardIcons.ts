import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {COMPANY_CARD_BANK_ICON_NAMES, COMPANY_CARD_FEED_ICON_NAMES} from '@/libs/model/CardUtils';

/** The signs of banks and card networks. */
export const useCompanyCardBankIcons = () => useMemoizedLazyIllustrations(COMPANY_CARD_BANK_ICON_NAMES);

/** The cards that stand for feeds. */
export const useCompanyCardFeedIcons = () => useMemoizedLazyIllustrations(COMPANY_CARD_FEED_ICON_NAMES);
