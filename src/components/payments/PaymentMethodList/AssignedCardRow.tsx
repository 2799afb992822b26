/*
 * Draws one assigned card as a menu row with its picture, name, place and status mark. The mark
 * comes from an exported function that needs just the card and the personal details, so the same
 * rule can be used without a row. A press hands the parent one object with the event, the anchor,
 * the card and its picture. Pending changes and errors are left to the wrapper around the row.
 */
import {useRef} from 'react';
import type {PressableInstance} from 'react-native';
import {CONST} from '@/CONST';
import {MenuItem} from '@/components/kit/menus/MenuItem';
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {useCompanyCardFeedIcons} from '@/hooks/cards/useCompanyCardIcons';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useThemeIllustrations} from '@/hooks/look/useThemeIllustrations';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {clearDeletePaymentMethodError} from '@/libs/actions/PaymentMethods';
import {
    getCardFeedIcon,
    hasCardProblem,
    isLedgerraCard,
    isLedgerraCardPendingAction,
    lastFourNumbersFromCardName,
    maskCardNumber,
} from '@/libs/model/CardUtils';
import {getDescriptionForPolicyDomainCard} from '@/libs/model/PolicyUtils';
import {LedgerraIcons, StyleVariables} from '@/styles';
import type {Card, Maybe, PrivatePersonalDetails} from '@/types';
import type {AssignedCardPress} from './types';

/**
 * Kept outside the component so that the hook gets the same array on each render.
 */
const PICTURES = ['LedgerraCardImage'] as const;
const {ERROR, INFO} = CONST.BRICK_ROAD_INDICATOR_STATUS;

/** Whether something is wrong with a card, or waits for its holder. */
export function getCardIndicator(card: Card, details: Maybe<PrivatePersonalDetails>) {
    // A problem outranks a waiting action: a card with both gets ERROR. Without either there is no
    // mark.
    if (hasCardProblem(card)) {
        return ERROR;
    }
    return isLedgerraCardPendingAction(card, details) ? INFO : undefined;
}

type AssignedCardRowProps = {
    card: Card;
    details: Maybe<PrivatePersonalDetails>;
    isMethodActive: boolean;
    /**
     * Left out, the row can't be pressed and shows no icon on its right.
     */
    onPress?: (press: AssignedCardPress) => void;
};

/** A card that a workspace has given the person. */
export function AssignedCardRow({card, details, isMethodActive, onPress}: AssignedCardRowProps) {
    const styles = useThemeStyles();
    const illustrations = useThemeIllustrations();
    const feedIcons = useCompanyCardFeedIcons();
    const {LedgerraCardImage} = useMemoizedLazyIllustrations(PICTURES);
    // Travels with the press, so that the parent can place what it opens against this row.
    const anchorRef = useRef<PressableInstance>(null);
    const {bank, cardID, cardName, domainName = '', errors, lastFourPAN, nameValuePairs, pendingAction} = card;
    // Decides both texts. With the title "Travel" the row is called "Travel" and the last four
    // digits move to the description. Without one, the masked number is the title and the
    // description holds the place alone.
    const ownTitle = nameValuePairs?.cardTitle;
    // Chooses the picture and the right icon: such a card has a fixed picture and an arrow, while
    // others take the picture of their bank's feed and three dots.
    const isOwn = isLedgerraCard(card);
    // Computed again when domainName changes. An empty result is filtered out of the description,
    // so no lone separator remains.
    const place = useComputed(() => getDescriptionForPolicyDomainCard(domainName), [domainName]);
    // Used twice: its parts dress the row, and the whole object goes along with a press, so the
    // parent can show the same picture. Width and height give the size, which leaves iconSize
    // undefined.
    const icon = {
        icon: isOwn ? LedgerraCardImage : getCardFeedIcon(bank, illustrations, feedIcons),
        iconWidth: StyleVariables.cardIconWidth,
        iconHeight: StyleVariables.cardIconHeight,
        iconStyles: [styles.cardIcon],
        iconSize: undefined,
    };
    // Closing an error clears it by cardID in CARD_LIST, the list from which these cards are read.
    return (
        <OfflineWithFeedback pendingAction={pendingAction} errors={errors} onClose={() => clearDeletePaymentMethodError(KORUNDKEYS.CARD_LIST, cardID)}>
            <MenuItem
                ref={anchorRef}
                title={ownTitle || maskCardNumber(cardName, bank)}
                // Without a name of its own the card is called by its number already
                description={[place, ownTitle && (lastFourPAN || lastFourNumbersFromCardName(cardName))].filter(Boolean).join(` ${CONST.DOT_SEPARATOR} `)}
                icon={icon.icon}
                iconWidth={icon.iconWidth}
                iconHeight={icon.iconHeight}
                iconStyles={icon.iconStyles}
                displayInDefaultIconColor
                brickRoadIndicator={getCardIndicator(card, details)}
                focused={isMethodActive}
                interactive={!!onPress}
                iconRight={isOwn ? LedgerraIcons.ArrowRight : LedgerraIcons.ThreeDots}
                shouldShowRightIcon={!!onPress}
                wrapperStyle={styles.sectionMenuItemTopDescription}
                onPress={(event) => onPress?.({event, anchorRef, cardData: card, cardID, icon})}
            />
        </OfflineWithFeedback>
    );
}
