/*
 * Builds the create menu from a fixed list of entries and, at its end, one quick action if there
 * is any. Both are computed from stored records and the restriction to the preferred workspace,
 * then turned into items by the same helper, so every start goes through the check for anonymous
 * visitors. Paying somebody has to pass a second check.
 */
import {useEffect} from 'react';
import {CONST} from '@/CONST';
import {runAfterInteractions} from '@/common/runAfterInteractions';
import {lateFlowStarts} from '@/components/chat/startFlow';
import {useCreateReport} from '@/components/chat/useCreateReport';
import {PopoverMenu, type PopoverMenuItem, type PopoverMenuProps} from '@/components/kit/menus/PopoverMenu';
import {useDecisionAccess} from '@/hooks/account/useDecisionAccess';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {usePreferredPolicy} from '@/hooks/workspace/usePreferredPolicy';
import {interceptAnonymousUser} from '@/libs/actions/Session';
import {runAfterFirstScreen} from '@/libs/records/runAfterFirstScreen';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';
import {CREATE_MENU_ENTRIES} from './createMenuEntries';
import {findQuickOffer, type QuickOffer, startQuickOffer} from './quickAction';

export function CreateMenu(menu: Omit<PopoverMenuProps, 'menuItems'>) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const {isRestrictedToPreferredPolicy: isRestricted} = usePreferredPolicy();
    const mayDecide = useDecisionAccess();
    const {createReport, CreateReportConfirmationModal} = useCreateReport();
    // An entry without isOffered yields undefined, which becomes true. A plain false is kept, as
    // ?? replaces only null and undefined.
    const offered = useComputed(() => CREATE_MENU_ENTRIES.filter(({isOffered}) => isOffered?.(isRestricted) ?? true), [isRestricted]);
    const quickOffer = useComputed(() => findQuickOffer(isRestricted), [isRestricted]);
    // Fetched ahead, so that an expense can be begun without a connection
    useEffect(() => runAfterFirstScreen(() => void lateFlowStarts.load()), []);
    // The first amount that is written takes a browser longer than the rest of the next page.
    useEffect(() => (menu.isVisible ? runAfterInteractions(() => void convertToDisplayString()) : undefined), [menu.isVisible]);

    // Access is asked for at the press, not while rendering. If it is refused, start is not
    // called.
    const asDecider = (start: () => void) => {
        if (mayDecide()) {
            start();
        }
    };
    // The check for visitors is wrapped around the whole start, so it comes before asDecider. In
    // the narrow layout the item also asks to be run only after the menu has hidden.
    const toItem = (item: PopoverMenuItem, start: () => void): PopoverMenuItem => ({
        ...item,
        shouldCallAfterModalHide: shouldUseNarrowLayout,
        onSelected: () => interceptAnonymousUser(start),
    });
    // An empty description means that the user will be asked where the expense goes. The report's
    // icon is then left out as well, since there is no destination to show.
    const toQuickItem = (offer: QuickOffer) => {
        const {icon, title, description, quickAction} = offer;
        const start = () => startQuickOffer(offer);
        const item: PopoverMenuItem = {
            icon,
            description,
            text: translate(title),
            key: 'quickAction',
            testID: 'quick-action',
            label: translate('quickAction.header'),
            isLabelHoverable: false,
            labelStyle: styles.ph3,
            numberOfLinesDescription: 1,
            rightIconReportID: description ? quickAction.chatReportID : undefined,
            sentryLabel: CONST.SENTRY_LABEL.FAB_MENU.QUICK_ACTION,
        };
        // The fixed entry for paying calls asDecider in its own start. The quick action has no
        // such step, so the guard is added here, for SEND_MONEY alone.
        return toItem(item, quickAction.action === CONST.QUICK_ACTIONS.SEND_MONEY ? () => asDecider(start) : start);
    };
    const menuItems = [
        ...offered.map(({icon, text, start}) => toItem({icon, text: translate(text)}, () => start({createReport, asDecider}))),
        ...(quickOffer ? [toQuickItem(quickOffer)] : []),
    ];
    return (
        <>
            <PopoverMenu {...menu} menuItems={menuItems} shouldUseScrollView accessibilityLabel={translate('sidebarScreen.fabCreate')} />
            {CreateReportConfirmationModal}
        </>
    );
}
