/*
 * A menu row that shows a value and its error, and opens the page given by getRoute. It passes the
 * active route as backTo, so that page knows where to return the choice.
 */
import type {Ref} from 'react';
import type {PressableInstance} from 'react-native';
import {CONST} from '@/CONST';
import {MenuItemWithTopDescription} from '@/components/kit/menus/MenuItem';
import {Navigation} from '@/libs/Navigation';

export type PickerRowProps = {
    label: string;
    value?: string;
    errorText?: string;
    /**
     * PickerRow doesn't call this itself. The component around it does, when a choice comes back
     * from the other page.
     */
    onInputChange?: (value: string) => void;
    ref?: Ref<PressableInstance>;
};

/** A field that is filled in on a page of its own. */
export function PickerRow({label, value, errorText, getRoute, ref}: PickerRowProps & {getRoute: (backTo: string) => string}) {
    return (
        <MenuItemWithTopDescription
            ref={ref}
            shouldShowRightIcon
            title={value}
            description={label}
            errorText={errorText}
            brickRoadIndicator={errorText ? CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR : undefined}
            onPress={() => Navigation.navigate(getRoute(Navigation.getActiveRoute()))}
        />
    );
}
