import {PopoverMenu, type PopoverMenuProps} from '@/components/kit/menus/PopoverMenu';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {interceptAnonymousUser} from '@/libs/actions/Session';
import {CREATE_MENU_ENTRIES} from './createMenuEntries';

export function CreateMenu(menu: Omit<PopoverMenuProps, 'menuItems'>) {
    const {translate} = useLocalize();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const offered = useComputed(() => CREATE_MENU_ENTRIES.filter(({isOffered}) => isOffered?.() ?? true), []);
    const menuItems = offered.map(({icon, text, start}) => ({
        icon,
        text: translate(text),
        shouldCallAfterModalHide: shouldUseNarrowLayout,
        onSelected: () => interceptAnonymousUser(start),
    }));
    return <PopoverMenu {...menu} menuItems={menuItems} accessibilityLabel={translate('sidebarScreen.fabCreate')} />;
}
