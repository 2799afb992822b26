import {useEffect, useMemo, useState} from 'react';
import {createLateModule} from '@/hooks/react/useLateModule';
import {type Coordinate, importCoasts, importCountries} from '@/platform/maps';
import {drawOutlines, type Point, project, unwrap, type Viewport} from './geometry';

/** The far south is left out: its coast goes round the world, and never closes. */
const SOUTHERN_LIMIT = -60;

function createAtlas(importAtlas: () => Promise<{getOutlines: () => Coordinate[][]}>) {
    return createLateModule(async (): Promise<Point[][]> => {
        const outlines = (await importAtlas()).getOutlines();
        return outlines.filter(([first]) => first && first[1] > SOUTHERN_LIMIT).map((outline) => unwrap(outline).map(project));
    });
}

/** Closer than the last of these, the coasts would lie in the wrong place. */
const ATLASES = [
    {leastMetersPerPoint: 5000, atlas: createAtlas(importCountries)},
    {leastMetersPerPoint: 300, atlas: createAtlas(importCoasts)},
];

/** The path of the land in view. Nothing within a town, and until the atlas is there. */
export function useLand(viewport: Viewport): string | undefined {
    const atlas = ATLASES.find(({leastMetersPerPoint}) => viewport.metersPerPoint >= leastMetersPerPoint)?.atlas;
    const [loaded, setLoaded] = useState({atlas, outlines: atlas?.get()});
    useEffect(() => {
        let isWanted = true;
        atlas?.load().then((outlines) => isWanted && setLoaded({atlas, outlines}));
        return () => {
            isWanted = false;
        };
    }, [atlas]);
    const outlines = loaded.atlas === atlas ? loaded.outlines : undefined;
    return useMemo(() => outlines && drawOutlines(outlines, viewport), [outlines, viewport]);
}
