import {useEffect, useState} from 'react';
import {createLateModule} from '@/hooks/react/useLateModule';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {MapAccessTokenManager} from '@/libs/actions/MapAccessTokenManager';
import {importTileMap} from '@/platform/maps';

/** Stands in the address of a style whose service wants the server's token. */
const TOKEN_PLACE = '{token}';

const tileMap = createLateModule(importTileMap);

/** Several maps may be open, and the token is kept fresh until the last has gone. */
let openMaps = 0;

function holdToken(): () => void {
    openMaps++;
    MapAccessTokenManager.init();
    return () => {
        openMaps--;
        if (openMaps === 0) {
            MapAccessTokenManager.stop();
        }
    };
}

/** What a map with streets needs, as far as it has arrived. `isDrawn` says that there won't be one. */
export function useTiles(address: string) {
    const [token] = useKorundWithSnapshot(KORUNDKEYS.MAPBOX_ACCESS_TOKEN);
    const [module, setModule] = useState(tileMap.get);
    const [hasFailed, setHasFailed] = useState(false);
    const {isOffline} = useNetwork({onReconnect: () => setHasFailed(false)});
    const isDrawn = !address || isOffline || hasFailed;
    const needsToken = address.includes(TOKEN_PLACE);

    useEffect(() => (needsToken ? holdToken() : undefined), [needsToken]);
    useEffect(() => {
        if (!isDrawn) {
            tileMap.load().then((loaded) => (loaded ? setModule(loaded) : setHasFailed(true)));
        }
    }, [isDrawn]);

    const styleURL = needsToken ? token?.token && address.replace(TOKEN_PLACE, encodeURIComponent(token.token)) : address;
    return {TileMap: module?.TileMap, styleURL, isDrawn, onFailure: () => setHasFailed(true)};
}
