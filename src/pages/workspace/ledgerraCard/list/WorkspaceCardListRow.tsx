import {View} from 'react-native';
import {Avatar} from '@/components/kit/avatars/Avatar';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {TextWithTooltip} from '@/components/kit/overlays/TextWithTooltip';
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {PressableWithFeedback} from '@/components/kit/wrappers/Pressable';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {clearCompanyCardErrors} from '@/libs/actions/Card/companyCards';
import {FALLBACK_AVATAR_URL} from '@/libs/model/UserAvatarUtils';
import {Navigation} from '@/libs/Navigation';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';
import {joinByColon} from '@/libs/text/Localize';
import {ROUTES} from '@/ROUTES';
import {StyleVariables} from '@/styles';
import type {Card, PersonalDetails} from '@/types';

/** Wide enough for their titles, in every language. */
const COLUMN_WIDTHS = {kind: 96, number: 112, limit: 130};

export type LedgerraCardRow = {card: Card; cardholder: PersonalDetails | undefined; holderName: string};

type WorkspaceCardListRowProps = LedgerraCardRow & {
    policyID: string;
    fundID: number;
    currency: string;
    isNarrow: boolean;
    /** The card has just been issued. */
    isNew: boolean;
};

/** Titles above the columns of a wide table. */
export function CardListTitles() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return (
        <View style={[styles.tableTitles, styles.flexRow, styles.gap3]}>
            <Text style={[styles.textMicroSupporting, styles.flex1]}>{translate('common.member')}</Text>
            <Text style={[styles.textMicroSupporting, {width: COLUMN_WIDTHS.kind}]}>{translate('workspace.card.issueNewCard.cardType')}</Text>
            <Text style={[styles.textMicroSupporting, {width: COLUMN_WIDTHS.number}]}>{translate('workspace.companyCards.card.number')}</Text>
            <Text style={[styles.textMicroSupporting, styles.textAlignRight, {width: COLUMN_WIDTHS.limit}]}>
                {translate('workspace.card.issueNewCard.limit')}
            </Text>
            <View style={{width: StyleVariables.iconSizeSmall}} />
        </View>
    );
}

/** One issued card: whose it is, which one, and what it may spend. */
export function WorkspaceCardListRow({card, cardholder, holderName, policyID, fundID, currency, isNarrow, isNew}: WorkspaceCardListRowProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {cardID, lastFourPAN = '', nameValuePairs = {}} = card;
    const {cardTitle = '', isVirtual, unapprovedExpenseLimit = 0} = nameValuePairs;
    const kind = translate(isVirtual ? 'workspace.ledgerraCard.virtual' : 'workspace.ledgerraCard.physical');
    const limit = convertToDisplayString(unapprovedExpenseLimit, currency);
    return (
        <OfflineWithFeedback
            pendingAction={card.pendingAction}
            errors={card.errors}
            errorRowStyles={styles.ph5}
            onClose={() => clearCompanyCardErrors(fundID, String(cardID), card.bank)}
        >
            <View style={[styles.tableBand, isNew && {backgroundColor: theme.messageHighlightBG}]}>
                <PressableWithFeedback
                    role="button"
                    accessibilityLabel={[
                        holderName,
                        cardTitle,
                        joinByColon(translate('workspace.card.issueNewCard.cardType'), kind),
                        lastFourPAN && joinByColon(translate('workspace.companyCards.card.number'), lastFourPAN),
                        joinByColon(translate('workspace.card.issueNewCard.limit'), limit),
                    ]
                        .filter(Boolean)
                        .join(', ')}
                    hoverStyle={styles.hoveredComponentBG}
                    onPress={() => Navigation.navigate(ROUTES.WORKSPACE_LEDGERRA_CARD_DETAILS.getRoute(policyID, cardID))}
                    style={[styles.tableBandContent, styles.flexRow, styles.alignItemsCenter, styles.gap3]}
                >
                    <Avatar source={cardholder?.avatar || FALLBACK_AVATAR_URL} avatarID={cardholder?.accountID} name={holderName} />
                    <View style={styles.flex1}>
                        <TextWithTooltip text={holderName} style={styles.textStrong} />
                        {!!cardTitle && <TextWithTooltip text={cardTitle} style={styles.textLabelSupporting} />}
                    </View>
                    {!isNarrow && <Text style={[styles.textLabelSupporting, styles.flexShrink0, {width: COLUMN_WIDTHS.kind}]}>{kind}</Text>}
                    {!isNarrow && (
                        <Text style={[styles.textLabelSupporting, styles.textTabular, styles.flexShrink0, {width: COLUMN_WIDTHS.number}]}>{lastFourPAN}</Text>
                    )}
                    <Text
                        numberOfLines={1}
                        style={[styles.textTabular, styles.textAlignRight, styles.flexShrink0, !isNarrow && {minWidth: COLUMN_WIDTHS.limit}]}
                    >
                        {limit}
                    </Text>
                    <Icon small src="ArrowRight" fill={theme.icon} />
                </PressableWithFeedback>
            </View>
        </OfflineWithFeedback>
    );
}
