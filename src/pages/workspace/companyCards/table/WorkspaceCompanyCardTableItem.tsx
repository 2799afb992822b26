/*
 * Draws one card as a row, either in a narrow form or on the table's grid. Most of it hangs on
 * isAssigned: a card with a holder is a button as a whole and opens its details, while a free one
 * has an assign button laid over its right end. Both go through the same press function. The
 * measured width of that button flows back into the row, so that narrow text stays clear of it.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {CardFeedIcon} from '@/components/cards/CardFeedIcon';
import {Avatar} from '@/components/kit/avatars/Avatar';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {getGridStyle} from '@/components/kit/lists/Table';
import {TextWithTooltip} from '@/components/kit/overlays/TextWithTooltip';
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {PressableWithFeedback} from '@/components/kit/wrappers/Pressable';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {clearCompanyCardErrors} from '@/libs/actions/Card';
import {getCompanyCardFeedWithDomainID, maskCardNumber} from '@/libs/model/CardUtils';
import {FALLBACK_AVATAR_URL} from '@/libs/model/UserAvatarUtils';
import {Navigation} from '@/libs/Navigation';
import {joinByColon} from '@/libs/text/Localize';
import {ROUTES} from '@/ROUTES';
import type {CombinedCardFeed} from '@/types';
import type {CompanyCardRow} from './cardRows';

const BUTTON_MARGIN = 16;
/** The cells of a grid lie at its top otherwise. */
const IN_MIDDLE = {alignContent: 'center'} as const;

type WorkspaceCompanyCardTableItemProps = {
    item: CompanyCardRow;
    policyID: string;
    feed: CombinedCardFeed;
    shouldUseNarrowTableLayout: boolean;
    /**
     * Includes the name column only when hasNames is set, so it is 3 with names and 2 without. The
     * cells below have to come to the same number.
     */
    columnCount: number;
    /** Some card of the feed has a name of its own. */
    hasNames: boolean;
    /**
     * Blocks the assign button and the press on a free row alike. Assigned cards can still be
     * opened.
     */
    isAssigningCardDisabled: boolean;
    /** Gives the card to somebody. */
    onPress: (item: CompanyCardRow) => void;
};

/** One card of a feed. One that nobody has can be assigned, any other one opened. */
export function WorkspaceCompanyCardTableItem({
    item,
    policyID,
    feed,
    shouldUseNarrowTableLayout,
    columnCount,
    hasNames,
    isAssigningCardDisabled,
    onPress,
}: WorkspaceCompanyCardTableItemProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber} = useLocalize();
    const {cardName, customCardName = '', cardholder, isAssigned, assignedCard} = item;
    const isNarrow = shouldUseNarrowTableLayout;
    // Zero until the button has been laid out. It is measured because its label is translated, so
    // the width differs by language.
    const [buttonWidth, setButtonWidth] = useState(0);
    // One masked value for the number cell, the narrow subtitle and the spoken labels, so that
    // they agree.
    const shownNumber = maskCardNumber(cardName, feed.feed);
    const title = isAssigned
        ? formatPhoneNumber(cardholder?.displayName || cardholder?.login || '') || translate('workspace.companyCards.assigned')
        : translate('workspace.companyCards.unassigned');
    const subtitle = isNarrow ? shownNumber : isAssigned && cardholder?.login !== cardholder?.displayName ? formatPhoneNumber(cardholder?.login ?? '') : '';

    // Serves the row and the assign button. A free card is handed to the caller. The details route
    // is built from the bank and the fundID of the card itself, so without a fundID or an account
    // ID the press does nothing.
    const press = () => {
        if (!isAssigned) {
            onPress(item);
        } else if (assignedCard?.accountID && assignedCard.fundID) {
            const feedKey = getCompanyCardFeedWithDomainID(assignedCard.bank, assignedCard.fundID);
            Navigation.navigate(ROUTES.WORKSPACE_COMPANY_CARD_DETAILS.getRoute(policyID, feedKey, String(assignedCard.cardID)));
        }
    };
    // Its place depends on hasNames: with names it fills the middle column and the card's name the
    // last one, without them it moves into the last one. The hidden words tell a screen reader
    // what the digits are.
    const number = (
        <>
            <Text style={styles.forScreenReaderOnly}>{translate('workspace.companyCards.card.number')}</Text>
            <TextWithTooltip text={shownNumber} style={[styles.flex1, styles.textTabular]} />
        </>
    );
    // Stretched from top to bottom, so that the button stays centred at whatever height the row
    // has. The spoken label adds the card number, as the buttons of several free cards would
    // otherwise sound the same.
    const assignButton = !isAssigned && (
        // Beside the row and not in it: a control inside a control can't be reached by keyboard or screen reader.
        <View
            style={[styles.pAbsolute, styles.justifyContentCenter, {top: 0, bottom: 0, right: BUTTON_MARGIN}]}
            onLayout={({nativeEvent}) => setButtonWidth(nativeEvent.layout.width)}
        >
            <Button
                success
                small={isNarrow}
                text={translate('workspace.companyCards.assign')}
                accessibilityLabel={`${translate('workspace.companyCards.assign')} ${shownNumber}`}
                isDisabled={isAssigningCardDisabled}
                onPress={press}
            />
        </View>
    );
    // A free row still takes a pointer press, but it has no role and no tab stop, which leaves the
    // assign button as the one control for keyboard and screen reader. The row's label drops the
    // parts that are empty, and on a narrow screen the subtitle too, because there it is the
    // number that follows anyway.
    return (
        <OfflineWithFeedback
            pendingAction={assignedCard?.pendingAction}
            errors={assignedCard?.errors}
            errorRowStyles={styles.ph5}
            onClose={() => assignedCard && clearCompanyCardErrors(feed.domainID, String(assignedCard.cardID), feed.feed)}
        >
            <View style={styles.tableBand}>
                <PressableWithFeedback
                    role={isAssigned ? 'button' : undefined}
                    accessible={isAssigned}
                    tabIndex={isAssigned ? 0 : -1}
                    accessibilityLabel={[
                        title,
                        !isNarrow && subtitle,
                        joinByColon(translate('workspace.companyCards.card.number'), shownNumber),
                        customCardName && joinByColon(translate('workspace.companyCards.cardName'), customCardName),
                    ]
                        .filter(Boolean)
                        .join(', ')}
                    disabled={!isAssigned && isAssigningCardDisabled}
                    disabledStyle={{}}
                    hoverStyle={styles.hoveredComponentBG}
                    onPress={press}
                    style={[styles.tableBandContent, styles.flexRow, styles.alignItemsCenter, styles.gap3, !isNarrow && [getGridStyle(columnCount), IN_MIDDLE]]}
                >
                    {({hovered}) => (
                        <>
                            <View style={[styles.flex1, styles.flexRow, styles.alignItemsCenter, styles.gap3]}>
                                {isAssigned ? (
                                    <Avatar source={cardholder?.avatar || FALLBACK_AVATAR_URL} avatarID={cardholder?.accountID} name={title} />
                                ) : (
                                    <CardFeedIcon selectedFeed={feed.feed} />
                                )}
                                <View style={[styles.flex1, isNarrow && !isAssigned && {marginRight: buttonWidth}]}>
                                    <TextWithTooltip text={title} style={isAssigned ? styles.textStrong : styles.textSupporting} />
                                    {!!subtitle && (
                                        // The last digits tell cards apart
                                        <Text
                                            numberOfLines={1}
                                            ellipsizeMode={isNarrow ? 'middle' : 'tail'}
                                            style={[styles.textLabelSupporting, styles.textTabular]}
                                        >
                                            {subtitle}
                                        </Text>
                                    )}
                                </View>
                            </View>
                            {!isNarrow && hasNames && number}
                            <View style={[styles.flexRow, styles.alignItemsCenter, styles.justifyContentBetween, styles.gap2, !isNarrow && styles.flex1]}>
                                {!isNarrow && <View style={styles.flex1}>{hasNames ? isAssigned && <TextWithTooltip text={customCardName} /> : number}</View>}
                                {isAssigned && <Icon small src="ArrowRight" fill={hovered ? theme.text : theme.icon} />}
                            </View>
                        </>
                    )}
                </PressableWithFeedback>
                {assignButton}
            </View>
        </OfflineWithFeedback>
    );
}
