/*
 * Draws a menu row from a place's name and the field's label. It keeps no state: the parent holds
 * the chosen place and opens the list when the row is pressed.
 */
import type {Ref} from 'react';
import type {PressableInstance} from 'react-native';
import {CONST} from '@/CONST';
import {MenuItemWithTopDescription} from '@/components/kit/menus/MenuItem';

type PlaceRowProps = {title: string; description: string; errorText: string; onPress: () => void; ref?: Ref<PressableInstance>};

/** The row of a form that shows a place and opens the list of them. */
export function PlaceRow({title, description, errorText, onPress, ref}: PlaceRowProps) {
    // Empty texts become undefined, so the row gets no title or error rather than an empty one.
    return (
        <MenuItemWithTopDescription
            ref={ref}
            shouldShowRightIcon
            title={title || undefined}
            description={description}
            brickRoadIndicator={errorText ? CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR : undefined}
            errorText={errorText || undefined}
            onPress={onPress}
        />
    );
}
