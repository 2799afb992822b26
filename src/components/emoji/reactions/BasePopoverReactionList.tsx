/*
 * Shows a popover with one reaction's emoji and count above a scrolling list of the people who
 * made it. useReactionListPopover turns the message's ID and the emoji's name into that
 * information, and the popover asks its owner to close when the information stops being ready.
 * Visibility belongs to the owner: this component calls onClose and waits for isVisible to change.
 * Pressing a person closes the modal and goes on to their profile.
 */
import {useEffect} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Avatar} from '@/components/kit/avatars/Avatar';
import {Text} from '@/components/kit/basics/Text';
import {PopoverWithMeasuredContent} from '@/components/kit/overlays/Popover';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {close} from '@/libs/actions/Modal';
import {Navigation} from '@/libs/Navigation';
import type {MenuPlace} from '@/libs/ui/getMenuPlace';
import {ROUTES} from '@/ROUTES';
import type {PersonalDetails} from '@/types';
import {type ReactionInformation, useReactionListPopover} from './useReactionListPopover';

/**
 * A longer list scrolls inside this height, while the header above it stays in view.
 */
const LIST_HEIGHT = {maxHeight: 360};

/**
 * Takes the fields of ReactionInformation as props, so the caller can spread the whole object. The
 * codes are joined without a gap and appear as one run of emoji before the count.
 */
function HeaderReactionList({emojiName, emojiCodes, reactionCount, hasUserReacted}: ReactionInformation) {
    const theme = useTheme();
    const styles = useThemeStyles();
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap2, styles.ph5, styles.pt3]}>
            <View style={[styles.emojiReactionBubble, hasUserReacted && styles.emojiReactionBubbleOwn]}>
                <Text style={styles.emojiReactionCode}>{emojiCodes.join('')}</Text>
                <Text style={[styles.emojiReactionCount, hasUserReacted && {color: theme.reactionActiveText}]}>{reactionCount}</Text>
            </View>
            <Text style={[styles.textLabelSupporting, styles.flexShrink1]} numberOfLines={1}>{`:${emojiName}:`}</Text>
        </View>
    );
}

/**
 * One row of the list. The login falls back to an empty string, so that formatPhoneNumber is given
 * a string for a person without one.
 */
function ReactingPerson({person: {accountID, avatar, displayName, login = ''}}: {person: PersonalDetails}) {
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber} = useLocalize();
    // Uses || and not ??, because an empty display name must also give way: to the formatted
    // login, and if that is empty too, to the translated word for a hidden person.
    const name = displayName || formatPhoneNumber(login) || translate('common.hidden');
    // The navigation is handed to close as a callback instead of being started beside it. The
    // active route is read inside that callback and goes along in the profile's route.
    return (
        <PressableWithoutFeedback
            role={CONST.ROLE.BUTTON}
            accessibilityLabel={name}
            style={[styles.flexRow, styles.alignItemsCenter, styles.gap3, styles.ph3, styles.pv2, styles.br2]}
            hoverStyle={styles.hoveredComponentBG}
            onPress={() => close(() => Navigation.navigate(ROUTES.PROFILE.getRoute(accountID, Navigation.getActiveRoute())))}
        >
            <Avatar source={avatar} avatarID={accountID} name={name} size={CONST.AVATAR_SIZE.SMALL_NORMAL} />
            <Text style={[styles.textStrong, styles.flexShrink1]} numberOfLines={1}>
                {name}
            </Text>
        </PressableWithoutFeedback>
    );
}

/**
 * The place is worked out before the popover opens and carries both the position and the
 * alignment.
 */
type BasePopoverReactionListProps = {reportActionID: string; emojiName: string; place: MenuPlace; isVisible: boolean; onClose: () => void};

/** Who reacted with an emoji. A person leads to their profile. */
export function BasePopoverReactionList({reportActionID, emojiName, place, isVisible, onClose}: BasePopoverReactionListProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isSmallScreenWidth} = useResponsiveLayout();
    // Runs while the popover is hidden too, since hooks can't be skipped. The users are mapped
    // below even when isReady is false, so the hook has to give an array in that case as well.
    const information = useReactionListPopover(reportActionID, emojiName);
    const {isReady, users} = information;

    // Without the check of isVisible, a popover that is already hidden would ask to be closed
    // again.
    useEffect(() => {
        // The last of them has taken it back.
        if (isVisible && !isReady) {
            onClose();
        }
    }, [isVisible, isReady, onClose]);

    // The header waits for isReady, so a reaction that has gone leaves no bubble without content.
    return (
        <PopoverWithMeasuredContent
            isVisible={isVisible}
            anchorPosition={place.position}
            anchorAlignment={place.alignment}
            accessibilityLabel={translate('chatRows.reactions.whoReacted')}
            onClose={onClose}
        >
            <View style={!isSmallScreenWidth && styles.contextMenu}>
                {isReady && <HeaderReactionList {...information} />}
                <ScrollView style={LIST_HEIGHT} contentContainerStyle={styles.popoverMenuPadding}>
                    {users.map((person) => (
                        <ReactingPerson key={person.accountID} person={person} />
                    ))}
                </ScrollView>
            </View>
        </PopoverWithMeasuredContent>
    );
}
