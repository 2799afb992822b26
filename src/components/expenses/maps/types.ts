import type {Coordinate} from '@/platform/maps';
import type {DistanceUnit} from '@/types';

export type MapStop = {id: string; coordinate: Coordinate; name: string; kind: 'end' | 'start' | 'stop'};

export type MapViewProps = {
    waypoints: MapStop[];
    directionCoordinates?: Coordinate[];
    /** Shown in a corner, where a press changes the unit. */
    distanceInMeters?: number;
    unit?: DistanceUnit;
    /** False: a picture, as in a card. */
    interactive?: boolean;
    onMapReady?: () => void;
};
