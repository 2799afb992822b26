import {useRef} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Badge} from '@/components/kit/basics/Badge';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import type {PopoverMenuItem} from '@/components/kit/menus/PopoverMenu';
import {ThreeDotsMenu, type ThreeDotsMenuHandle} from '@/components/kit/menus/ThreeDotsMenu';
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {Hoverable} from '@/components/kit/wrappers/Hoverable';
import {PressableWithSecondaryInteraction} from '@/components/kit/wrappers/Pressable';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import type {DomainItem} from './listItems';
import type {RowControl} from './useRowKeys';

/** A company's domain in the list. Who doesn't administer it can see what its admins do. */
export function DomainMenuItem({item: {accountID, title, isAdmin, isValidated, pendingAction}, control}: {item: DomainItem; control?: RowControl}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const menu = useRef<ThreeDotsMenuHandle>(null);
    const open = () => Navigation.navigate((isAdmin ? ROUTES.DOMAIN_INITIAL : ROUTES.WORKSPACES_DOMAIN_ACCESS_RESTRICTED).getRoute(accountID));
    const badge = isAdmin && !isValidated ? translate('domain.notVerified') : '';
    const menuItems: PopoverMenuItem[] = [{text: translate('domain.goToDomain'), icon: 'Globe', shouldCallAfterModalHide: true, onSelected: open}];
    if (!isValidated) {
        const verify = () => Navigation.navigate(ROUTES.WORKSPACES_VERIFY_DOMAIN.getRoute(accountID));
        menuItems.push({text: translate('domain.verifyDomain.title'), icon: 'Globe', shouldCallAfterModalHide: true, onSelected: verify});
    }
    return (
        <OfflineWithFeedback pendingAction={pendingAction} style={[styles.mh5, styles.mb2]}>
            <Hoverable>
                {(isHovered) => (
                    <View style={[styles.flexRow, styles.alignItemsCenter, styles.pr2, styles.br3, isHovered ? styles.hoveredComponentBG : styles.highlightBG]}>
                        <PressableWithSecondaryInteraction
                            {...control}
                            onSecondaryInteraction={isAdmin ? () => menu.current?.open() : undefined}
                            role={CONST.ROLE.BUTTON}
                            accessibilityLabel={[title, badge].filter(Boolean).join(', ')}
                            onPress={open}
                            focusStyle={styles.focusRingInset}
                            style={[styles.flex1, styles.flexRow, styles.alignItemsCenter, styles.gap3, styles.p3]}
                        >
                            <View style={[styles.popoverMenuIcon, {height: 40}]}>
                                <Icon src="Globe" />
                            </View>
                            <Text numberOfLines={1} style={[styles.labelStrong, styles.flexShrink1]}>
                                {title}
                            </Text>
                            {!!badge && <Badge text={badge} />}
                        </PressableWithSecondaryInteraction>
                        {isAdmin && <ThreeDotsMenu ref={menu} menuItems={menuItems} iconTooltip={translate('workspace.workspaceList.menu', {name: title})} />}
                    </View>
                )}
            </Hoverable>
        </OfflineWithFeedback>
    );
}
