import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {useTheme} from '@/hooks/look/useTheme';
import {LedgerraIcons} from '@/styles';
import type {ValueOf} from '@/types';

/** A dot at a row: red when something went wrong there, green when something waits for the user. */
export function BrickRoadIndicatorIcon({brickRoadIndicator}: {brickRoadIndicator?: ValueOf<typeof CONST.BRICK_ROAD_INDICATOR_STATUS>}) {
    const theme = useTheme();
    if (!brickRoadIndicator) {
        return null;
    }
    const isError = brickRoadIndicator === CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR;
    return <Icon small src={LedgerraIcons.DotIndicator} fill={isError ? theme.danger : theme.iconSuccessFill} />;
}
