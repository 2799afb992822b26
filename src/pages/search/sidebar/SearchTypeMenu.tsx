/*
 * Draws the search menu, both as the sidebar's column and inside a phone's sheet. The sections and
 * their actions come from useSearchTypeMenu; here they become rows, and a saved search gets a
 * three-dots menu of its own. An action passes through afterClosing, which either runs it at once
 * or hands it to the sheet to run after it has closed. That is the one difference between the two
 * places.
 */
import type {ReactNode} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {useProductTrainingContext} from '@/components/account/ProductTraining';
import {Text} from '@/components/kit/basics/Text';
import {MenuItem} from '@/components/kit/menus/MenuItem';
import type {PopoverMenuItem} from '@/components/kit/menus/PopoverMenu';
import {ThreeDotsMenu} from '@/components/kit/menus/ThreeDotsMenu';
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useSingleExecution} from '@/hooks/react/useSingleExecution';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import {StyleVariables} from '@/styles';
import type {SearchQueryJSON} from '@/types';
import type {TypeMenuEntry} from './useSearchTypeMenu';
import {useSearchTypeMenu} from './useSearchTypeMenu';

const {ANCHOR_ORIGIN_HORIZONTAL: HORIZONTAL, ANCHOR_ORIGIN_VERTICAL: VERTICAL} = CONST.MODAL;
/**
 * Defined once outside the component, so a redraw passes the same object.
 */
const BELOW_AT_LEFT = {horizontal: HORIZONTAL.LEFT, vertical: VERTICAL.TOP};

type SavedSearchMenuProps = Pick<TypeMenuEntry, 'title' | 'disabled'> & {menuItems: PopoverMenuItem[]; isFirst: boolean};

/**
 * Lies over the right edge of its row. The row leaves room for it with extra padding when it has
 * children, so a long title doesn't run beneath the dots.
 */
function SavedSearchItemThreeDotMenu({title, disabled, menuItems, isFirst}: SavedSearchMenuProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    // The hint about renaming is offered on the first saved search only, and not in a narrow
    // layout. The hook still runs for the others, as hooks can't be called conditionally.
    const training = useProductTrainingContext(CONST.PRODUCT_TRAINING_TOOLTIP_NAMES.RENAME_SAVED_SEARCH, isFirst && !shouldUseNarrowLayout);
    return (
        <View style={[styles.pAbsolute, styles.r0, styles.h100, styles.justifyContentCenter, styles.pr1]}>
            <ThreeDotsMenu
                shouldSelfPosition
                menuItems={menuItems}
                iconTooltip={translate('searchPage.savedSearchMenu', {name: title})}
                disabled={disabled}
                anchorAlignment={BELOW_AT_LEFT}
                shouldShowProductTrainingTooltip={isFirst && training.shouldShowProductTrainingTooltip}
                renderProductTrainingTooltipContent={training.renderProductTrainingTooltip}
                hideProductTrainingTooltip={training.hideProductTrainingTooltip}
            />
        </View>
    );
}

type SearchTypeMenuProps = {
    queryJSON: SearchQueryJSON | undefined;
    /** In a phone's sheet: closes it, and does what was chosen once it has gone. */
    closeThen?: (act?: () => void) => void;
};

/**
 * The key is left out because React keeps it to itself and doesn't hand it to the component. The
 * children are the three-dots menu, and their presence also widens the padding.
 */
type TypeMenuRowProps = Omit<TypeMenuEntry, 'key'> & {isForApprovals: boolean; children?: ReactNode};

/** Draws itself anew only when something about it has changed, so a press redraws the two rows that swap the mark. */
function TypeMenuRow({isForApprovals, title, icon, focused, disabled, pendingAction, onPress, children}: TypeMenuRowProps) {
    const styles = useThemeStyles();
    const {singleExecution} = useSingleExecution();
    const training = useProductTrainingContext(CONST.PRODUCT_TRAINING_TOOLTIP_NAMES.OUTSTANDING_FILTER, isForApprovals);
    const press = useStableCallback(
        singleExecution(() => {
            // The hint goes before the action, which may navigate away or close the sheet that
            // holds this row.
            training.hideProductTrainingTooltip();
            onPress();
        }),
    );
    return (
        <OfflineWithFeedback pendingAction={pendingAction}>
            <MenuItem
                isPaneMenu
                title={title}
                icon={icon}
                iconWidth={StyleVariables.iconSizeNormal}
                iconHeight={StyleVariables.iconSizeNormal}
                shouldIconUseAutoWidthStyle
                focused={focused}
                disabled={disabled}
                onPress={press}
                shouldRenderTooltip={training.shouldShowProductTrainingTooltip}
                renderTooltipContent={training.renderProductTrainingTooltip}
                wrapperStyle={[styles.sectionMenuItem, !!children && styles.pr10]}
            />
            {/* Beside the row's button and not in it, since a button may hold no other. */}
            {children}
        </OfflineWithFeedback>
    );
}

/** To-dos, accounting, saved searches and the plain lists, with the shown one marked. */
export function SearchTypeMenu({queryJSON, closeThen}: SearchTypeMenuProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const sections = useSearchTypeMenu(queryJSON);
    // Turns an action into a press handler. Without closeThen, as in the sidebar, the action runs
    // directly. In a sheet it is handed over and waits. A missing action still closes the sheet.
    const afterClosing = (act: (() => void) | undefined) => () => (closeThen ? closeThen(act) : act?.());

    // The order of props matters: onPress follows the spread, so the wrapped action replaces the
    // entry's own. The items of the three-dots menu are wrapped in the same way, or they would act
    // while the sheet is still open. The index counts within a section, so 0 is the first saved
    // search and not the first row of the menu.
    const renderEntry = ({key, overflowMenu, ...entry}: TypeMenuEntry, index: number) => (
        <TypeMenuRow key={key} isForApprovals={key === CONST.SEARCH.SEARCH_KEYS.APPROVE} {...entry} onPress={afterClosing(entry.onPress)}>
            {!!overflowMenu && (
                <SavedSearchItemThreeDotMenu
                    title={entry.title}
                    disabled={entry.disabled}
                    menuItems={overflowMenu.map((item) => ({...item, shouldCloseAllModals: false, onSelected: afterClosing(item.onSelected)}))}
                    isFirst={index === 0}
                />
            )}
        </TypeMenuRow>
    );

    // It may shrink, so within the sheet's limited height it scrolls instead of running over.
    // Sections are keyed by their translated titles, which therefore have to differ from one
    // another.
    return (
        <ScrollView
            role="navigation"
            aria-label={translate('searchPage.menu')}
            style={styles.flexShrink1}
            contentContainerStyle={[styles.ph3, styles.pb4, styles.gap3]}
        >
            {sections.map(({title, entries}) => (
                <View key={title}>
                    <Text role={CONST.ROLE.HEADER} aria-level={2} style={styles.sectionTitle}>
                        {title}
                    </Text>
                    {entries.map(renderEntry)}
                </View>
            ))}
        </ScrollView>
    );
}
