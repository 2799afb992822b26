import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import {MenuItemWithTopDescription, type MenuItemWithTopDescriptionProps} from '@/components/kit/menus/MenuItem';
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {useTheme} from '@/hooks/look/useTheme';
import {useNetwork} from '@/hooks/store/useNetwork';
import {Navigation} from '@/libs/Navigation';
import type {PendingAction} from '@/types';
import type {FieldMarks} from './readMarks';

type SettingRowProps = Omit<MenuItemWithTopDescriptionProps, 'onPress'> &
    Omit<FieldMarks, 'pendingAction'> & {
        /** The page that changes the value. Without one the row only shows it. */
        route?: string | false;
        pendingAction?: PendingAction | null;
    };

/** A setting with its value. It shows a refusal as a red dot: the reason stands on the page that it opens. */
export function SettingRow({route, pendingAction, errors, onCloseError: _closedThere, ...row}: SettingRowProps) {
    const theme = useTheme();
    const {isOffline} = useNetwork();
    return (
        <OfflineWithFeedback pendingAction={pendingAction}>
            <MenuItemWithTopDescription
                // A muted text that fades as well can't be read any more
                descriptionTextStyle={isOffline && !!pendingAction && {color: theme.text}}
                brickRoadIndicator={isEmptyObject(errors) ? undefined : CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR}
                {...row}
                interactive={!!route}
                shouldShowRightIcon={!!route}
                onPress={route ? () => Navigation.navigate(route) : undefined}
            />
        </OfflineWithFeedback>
    );
}
