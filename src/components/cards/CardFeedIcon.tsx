/*
 * Chooses the picture for a card feed and draws it at the common icon size unless the caller gives
 * another. The company's own card comes first, then a bank picture fetched by URL, then an
 * illustration looked up by feed name. Without a feed to go by, nothing is drawn.
 */
import {Icon, type IconProps} from '@/components/kit/basics/Icon';
import {useCompanyCardFeedIcons} from '@/hooks/cards/useCompanyCardIcons';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useThemeIllustrations} from '@/hooks/look/useThemeIllustrations';
import {getCardFeedIcon, getPlaidInstitutionIconUrl} from '@/libs/model/CardUtils';
import {StyleVariables} from '@/styles';
import {PlaidCardFeedIcon} from './PlaidCardFeedIcon';

const PICTURES = ['LedgerraCardImage'] as const;
const SIZE = {width: StyleVariables.cardIconWidth, height: StyleVariables.cardIconHeight};

type CardFeedIconProps = {
    iconProps?: Partial<IconProps>;
    /** With or without the account that has it. */
    selectedFeed?: string;
    isLedgerraCardFeed?: boolean;
};

function LedgerraCardFeedIcon(iconProps: Partial<IconProps>) {
    const {LedgerraCardImage} = useMemoizedLazyIllustrations(PICTURES);
    // `src` comes last so that no passed property can replace the picture, whereas the size comes
    // first and can be overridden.
    return <Icon {...SIZE} {...iconProps} src={LedgerraCardImage} />;
}

function BankFeedIcon({selectedFeed, src, ...iconProps}: Partial<IconProps> & {selectedFeed: string}) {
    const illustrations = useThemeIllustrations();
    const feedIcons = useCompanyCardFeedIcons();
    return <Icon {...SIZE} {...iconProps} src={src ?? getCardFeedIcon(selectedFeed, illustrations, feedIcons)} />;
}

/** The card that stands for a feed, or the sign of its bank. */
export function CardFeedIcon({iconProps: {src, ...iconProps} = {}, selectedFeed, isLedgerraCardFeed = false}: CardFeedIconProps) {
    // `src` was taken out of `iconProps` above, so a caller's own picture counts only for the last
    // case, the bank illustration.
    if (isLedgerraCardFeed) {
        return <LedgerraCardFeedIcon {...iconProps} />;
    }
    const plaidUrl = getPlaidInstitutionIconUrl(selectedFeed);
    if (plaidUrl) {
        return <PlaidCardFeedIcon {...iconProps} plaidUrl={plaidUrl} />;
    }
    return selectedFeed ? <BankFeedIcon {...iconProps} src={src} selectedFeed={selectedFeed} /> : null;
}
