/*
 * Puts two ways of entering a distance, by map and by hand, behind tabs of one start page. The
 * route goes unchanged to the shared StartPage, which gets the tab list, the navigator ID and the
 * title from here.
 */
import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import type {StepRouteProps} from '../frame';
import {StartPage, type StartTab} from '../start/StartPage';
import {IOURequestStepDistance} from './IOURequestStepDistance';
import {IOURequestStepDistanceManual} from './IOURequestStepDistanceManual';

/**
 * Kept outside the component so that the array stays the same between renders.
 */
const TABS: readonly StartTab[] = [
    {name: CONST.IOU.REQUEST_TYPE.DISTANCE_MAP, Page: IOURequestStepDistance},
    {name: CONST.IOU.REQUEST_TYPE.DISTANCE_MANUAL, Page: IOURequestStepDistanceManual},
];

export function DistanceRequestStartPage({route}: StepRouteProps) {
    const {translate} = useLocalize();
    return (
        <StartPage
            testID="DistanceRequestStartPage"
            route={route}
            tabs={TABS}
            navigatorID={CONST.TAB.DISTANCE_REQUEST_TYPE}
            title={translate('iou.trackDistance')}
        />
    );
}
