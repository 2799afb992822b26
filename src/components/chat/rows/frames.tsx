import {memo, type ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {Avatar} from '@/components/kit/avatars/Avatar';
import {Text} from '@/components/kit/basics/Text';
import {UserDetailsTooltip} from '@/components/kit/overlays/Tooltip';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {useMessageMenu} from '@/hooks/chat/useMessageMenu';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {isOptimisticPersonalDetail} from '@/libs/model/ReportUtils';
import {Navigation} from '@/libs/Navigation';
import {formatToLocalTime} from '@/libs/text/DateUtils';
import {ROUTES} from '@/ROUTES';
import {webStyle} from '@/styles';
import type {ReportAction} from '@/types';
import {getSender, type Sender} from './rowTexts';
import {useCalendarTime} from './useCalendarTime';

/** Firefox leaves buttons out of what is copied, and nobody could tell who has said what. A name can be marked wherever the text of its row can. */
const COPIED = webStyle({userSelect: 'inherit'});

/** Otherwise a press during which the pointer moves a little would mark a letter of the name there, and open nothing. */
function startNoMarking(name: unknown): void {
    (name as Partial<HTMLElement> | null)?.addEventListener?.('selectstart', (event) => event.preventDefault());
}

export function showUserDetails(accountID: number): void {
    Navigation.navigate(ROUTES.PROFILE.getRoute(accountID, Navigation.getActiveRoute()));
}

export function showWorkspaceDetails(reportID: string | undefined): void {
    if (reportID) {
        Navigation.navigate(ROUTES.REPORT_WITH_ID_DETAILS.getRoute(reportID, Navigation.getReportRHPActiveRoute()));
    }
}

/** In a faded row its usual grey could no longer be read. */
export const ReportActionItemDate = memo(function ReportActionItemDate({created, isFaded = false}: {created: string; isFaded?: boolean}) {
    const styles = useThemeStyles();
    return <Text style={[styles.chatItemMessageHeaderTimestamp, isFaded && styles.chatItemFadedTimestamp]}>{useCalendarTime(created)}</Text>;
});

/**
 * The tooltip is there only while the pointer is over the row. It lies over the name and not around it: whoever presses as soon as the pointer
 * arrives would lose the press with an element that moves.
 */
function ReportActionItemMessageHeaderSender({sender: {name, icon, accountID, delegateAccountID}, isHovered}: {sender: Sender; isHovered: boolean}) {
    const styles = useThemeStyles();
    return (
        <>
            <Text style={styles.chatItemMessageHeaderSender} numberOfLines={1}>
                {name}
            </Text>
            {isHovered && (
                <UserDetailsTooltip accountID={accountID} delegateAccountID={delegateAccountID} icon={icon}>
                    <View style={StyleSheet.absoluteFill} />
                </UserDetailsTooltip>
            )}
        </>
    );
}

type FrameProps = {wrapperStyle?: StyleProp<ViewStyle>; children: ReactNode};

type ReportActionItemSingleProps = FrameProps & {action: ReportAction; reportID: string; isHovered?: boolean; isFaded?: boolean};

/** A row with its sender's picture and name, and the time. */
export function ReportActionItemSingle({action, reportID, isHovered = false, isFaded, wrapperStyle, children}: ReportActionItemSingleProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const showMenu = useMessageMenu();
    const sender = useComputed(() => getSender(action, reportID), [action, reportID]);
    const {name, icon, onBehalfOf} = sender;

    const showSender = () => {
        const accountID = sender.delegateAccountID ?? sender.accountID;
        if (icon.type === CONST.ICON_TYPE_WORKSPACE) {
            showWorkspaceDetails(reportID);
        } else if (accountID && !isOptimisticPersonalDetail(accountID)) {
            showUserDetails(accountID);
        }
    };

    return (
        <View style={[styles.chatItem, wrapperStyle]}>
            {/* The name beside it does the same, for keyboard and screen reader. */}
            <PressableWithoutFeedback accessible={false} style={styles.mr3} onPress={showSender} onLongPress={showMenu}>
                <Avatar source={icon.source} type={icon.type} name={icon.name} avatarID={icon.id} />
            </PressableWithoutFeedback>
            <View style={styles.chatItemRight}>
                <View style={styles.chatItemMessageHeader}>
                    <PressableWithoutFeedback
                        ref={startNoMarking}
                        role={CONST.ROLE.BUTTON}
                        accessibilityLabel={translate('chatRows.openProfile', name)}
                        style={[styles.flexShrink1, COPIED]}
                        onPress={showSender}
                        onLongPress={showMenu}
                    >
                        <ReportActionItemMessageHeaderSender sender={sender} isHovered={isHovered} />
                    </PressableWithoutFeedback>
                    <ReportActionItemDate created={action.created} isFaded={isFaded} />
                </View>
                {!!onBehalfOf && <Text style={styles.textMicroSupporting}>{translate('delegate.onBehalfOfMessage', onBehalfOf)}</Text>}
                {children}
            </View>
        </View>
    );
}

/** Where the picture would be. The row says its time to a screen reader. */
function ReportActionItemGroupedTime({created}: {created: string}) {
    const styles = useThemeStyles();
    const {getLocalDateFromDatetime} = useLocalize();
    return (
        <Text aria-hidden numberOfLines={1} style={styles.chatItemGroupedTimestamp}>
            {formatToLocalTime(getLocalDateFromDatetime(created))}
        </Text>
    );
}

type ReportActionItemGroupedProps = FrameProps & {created: string; isTimeShown: boolean};

/** A further row of the same sender. It stands closer to the one before, and tells its time only to whoever points at it. */
export function ReportActionItemGrouped({created, isTimeShown, wrapperStyle, children}: ReportActionItemGroupedProps) {
    const styles = useThemeStyles();
    return (
        <View style={[styles.chatItem, styles.chatItemGrouped, wrapperStyle]}>
            {isTimeShown && <ReportActionItemGroupedTime created={created} />}
            <View style={styles.chatItemRightGrouped}>{children}</View>
        </View>
    );
}

/** The row of a message that is being edited. */
export function ReportActionItemDraft({children}: {children: ReactNode}) {
    const styles = useThemeStyles();
    return (
        <View style={styles.chatItemDraft}>
            <View style={styles.flex1}>{children}</View>
        </View>
    );
}
