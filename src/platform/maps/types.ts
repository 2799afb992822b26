export type Coordinate = [longitude: number, latitude: number];

export type Bounds = [west: number, south: number, east: number, north: number];

export type TileMapProps = {
    /** The address of a style, which names the tiles. */
    styleURL: string;
    /** What has to be in view. */
    bounds: Bounds;
    padding: number;
    route: Coordinate[];
    dots: Array<{coordinate: Coordinate; color: string}>;
    lineColor: string;
    lineWidth: number;
    interactive: boolean;
    onReady: () => void;
    /** The style could not be had, or the device can't draw it. */
    onFailure: () => void;
};
