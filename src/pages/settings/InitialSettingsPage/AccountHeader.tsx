import {useRef, useState} from 'react';
import {type PressableInstance, View} from 'react-native';
import {CONST} from '@/CONST';
import {useProductTrainingContext} from '@/components/account/ProductTraining';
import {Avatar} from '@/components/kit/avatars/Avatar';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {PopoverMenu} from '@/components/kit/menus/PopoverMenu';
import {ConfirmModal} from '@/components/kit/overlays/ConfirmModal';
import {EducationalTooltip} from '@/components/kit/overlays/EducationalTooltip';
import {Tooltip} from '@/components/kit/overlays/Tooltip';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {usePageTitle} from '@/hooks/navigation/usePageTitle';
import {type AnchorAlignment, usePopoverPosition} from '@/hooks/overlays/usePopoverPosition';
import {getAvatar} from '@/libs/model/UserAvatarUtils';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import {LedgerraIcons} from '@/styles';
import {AccountSwitcherSkeletonView} from './AccountSwitcherSkeletonView';
import {useAccountRows} from './useAccountRows';

const BELOW: AnchorAlignment = {horizontal: CONST.MODAL.ANCHOR_ORIGIN_HORIZONTAL.LEFT, vertical: CONST.MODAL.ANCHOR_ORIGIN_VERTICAL.TOP};

/** Whose settings these are. Who can act for others changes accounts here. */
function AccountSwitcher() {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber} = useLocalize();
    const {avatar, accountID, displayName, login, email} = useCurrentUserPersonalDetails();
    const {calculatePopoverPosition} = usePopoverPosition();
    const button = useRef<PressableInstance>(null);
    const [position, setPosition] = useState<{horizontal: number; vertical: number}>();
    const [isOfflineNoticeVisible, setIsOfflineNoticeVisible] = useState(false);
    const rows = useAccountRows(() => setIsOfflineNoticeVisible(true));
    const canSwitch = rows.length > 1;
    const name = formatPhoneNumber(displayName || login || email || '');
    usePageTitle(name);
    const description = formatPhoneNumber(login || email || '');
    const close = () => setPosition(undefined);
    const training = useProductTrainingContext(CONST.PRODUCT_TRAINING_TOOLTIP_NAMES.ACCOUNT_SWITCHER, canSwitch);

    const person = (
        <>
            <Avatar size={CONST.AVATAR_SIZE.DEFAULT} source={getAvatar({avatarSource: avatar, accountID})} />
            <View style={styles.flex1}>
                <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap1]}>
                    <Text role={canSwitch ? undefined : CONST.ROLE.HEADER} aria-level={1} numberOfLines={1} style={[styles.textHeadline, styles.flexShrink1]}>
                        {name}
                    </Text>
                    {canSwitch && <Icon src={LedgerraIcons.DownArrow} fill={theme.icon} small />}
                </View>
                {description !== name && (
                    <Text numberOfLines={1} style={styles.textLabelSupporting}>
                        {description}
                    </Text>
                )}
            </View>
        </>
    );
    if (!name) {
        return <AccountSwitcherSkeletonView style={styles.flex1} />;
    }
    const look = [styles.flex1, styles.flexRow, styles.alignItemsCenter, styles.gap3];
    if (!canSwitch) {
        return <View style={look}>{person}</View>;
    }
    return (
        <>
            <EducationalTooltip shouldRender={training.shouldShowProductTrainingTooltip} renderTooltipContent={training.renderProductTrainingTooltip}>
                <PressableWithoutFeedback
                    ref={button}
                    role={CONST.ROLE.BUTTON}
                    accessibilityLabel={`${name}, ${translate('delegate.switchAccount')}`}
                    aria-expanded={!!position}
                    style={look}
                    onPress={async () => {
                        training.hideProductTrainingTooltip();
                        setPosition(await calculatePopoverPosition(button, BELOW));
                    }}
                >
                    {person}
                </PressableWithoutFeedback>
            </EducationalTooltip>
            <PopoverMenu
                isVisible={!!position}
                onClose={close}
                onItemSelected={close}
                menuItems={rows}
                headerText={translate('delegate.switchAccount')}
                anchorRef={button}
                anchorPosition={position ?? {horizontal: 0, vertical: 0}}
                anchorAlignment={BELOW}
                shouldUseScrollView
            />
            <ConfirmModal
                isVisible={isOfflineNoticeVisible}
                title={translate('delegate.offlineTitle')}
                prompt={translate('delegate.offlinePrompt')}
                confirmText={translate('common.buttonConfirm')}
                shouldShowCancelButton={false}
                onConfirm={() => setIsOfflineNoticeVisible(false)}
                onCancel={() => setIsOfflineNoticeVisible(false)}
            />
        </>
    );
}

export function AccountHeader() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap3, styles.pl5, styles.pr2, styles.pv4]}>
            <AccountSwitcher />
            <Tooltip text={translate('qrCodes.shareCode')}>
                <PressableWithoutFeedback
                    role={CONST.ROLE.BUTTON}
                    accessibilityLabel={translate('qrCodes.shareCode')}
                    style={styles.headerIconButton}
                    hoverStyle={styles.buttonHoveredBG}
                    onPress={() => Navigation.navigate(ROUTES.SETTINGS_SHARE_CODE)}
                >
                    <Icon src={LedgerraIcons.QrCode} />
                </PressableWithoutFeedback>
            </Tooltip>
        </View>
    );
}
