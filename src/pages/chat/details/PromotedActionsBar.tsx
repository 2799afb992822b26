/*
 * Turns a report into promoted actions and draws a list of such actions as a row of buttons. An
 * action is a plain object with an icon, a translation key and a handler, so the caller decides
 * which ones to show and in what order. The bar translates the key itself and calls the handler on
 * press.
 */
import {View} from 'react-native';
import {Button} from '@/components/kit/buttons/Button';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useSceneChange} from '@/hooks/navigation/useSceneChange';
import type {PlainTranslationKey} from '@/languages';
import {togglePinnedState} from '@/libs/actions/Report';
import {callFunctionIfActionIsAllowed} from '@/libs/actions/Session';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import {type ImageAsset, LedgerraIcons} from '@/styles';
import type {Report} from '@/types';

export type PromotedAction = {icon: ImageAsset | undefined; translationKey: PlainTranslationKey; onSelected: () => void};

/**
 * The label and the handler come from the same isPinned, so what the button says and the state
 * that togglePinnedState is given can't disagree. A report without the field counts as not pinned:
 * it gets 'common.pin' and passes false.
 */
export function getPinMenuItem({reportID, isPinned}: Report): PromotedAction {
    return {
        icon: LedgerraIcons.Pin,
        translationKey: isPinned ? 'common.unPin' : 'common.pin',
        onSelected: callFunctionIfActionIsAllowed(() => togglePinnedState(reportID, !!isPinned)),
    };
}

export function getShareMenuItem({reportID}: Report, backTo?: string): PromotedAction {
    return {
        icon: LedgerraIcons.QrCode,
        translationKey: 'common.share',
        onSelected: () => Navigation.navigate(ROUTES.REPORT_WITH_ID_DETAILS_SHARE_CODE.getRoute(reportID, backTo)),
    };
}

/** The few things that one does most, as a row of buttons under a page's heading. */
export function PromotedActionsBar({promotedActions}: {promotedActions: readonly PromotedAction[]}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // A second press on a button must not do the opposite of the first.
    useSceneChange(promotedActions.map(({translationKey}) => translationKey).join());
    // Has to stay below the hooks, because React needs the same hooks in the same order on every
    // render, also when the list changes from empty to filled.
    if (promotedActions.length === 0) {
        return null;
    }
    // Both 'common.unPin' and 'common.pin' give the key 'common.pin', so React updates that button
    // in place when the state flips. Keys must differ within the row, so two actions with one
    // translation key can't stand side by side.
    return (
        <View style={[styles.flexRow, styles.gap2, styles.ph5, styles.mb5]}>
            {promotedActions.map(({icon, translationKey, onSelected}) => (
                // Pin and unpin are one button, which keeps the focus.
                <Button
                    key={translationKey.replace('unPin', 'pin')}
                    style={styles.flex1}
                    icon={icon}
                    text={translate(translationKey)}
                    onPress={() => onSelected()}
                />
            ))}
        </View>
    );
}
