import {useLayoutEffect} from 'react';
import {CONFIG} from '@/CONFIG';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {BootSplash} from '@/libs/services/BootSplash';
import {AuthScreens} from './AuthScreens';
import {PublicScreens} from './PublicScreens';

/** Shows the app, or the way into it. Inside the hybrid app its shell decides when the signed-in screens may appear. */
export function AppNavigator({authenticated}: {authenticated: boolean}) {
    const [hybridApp] = useKorundWithSnapshot(KORUNDKEYS.HYBRID_APP);
    useLayoutEffect(BootSplash.noteFirstPage, []);
    const isReady = !CONFIG.IS_HYBRID_APP || !!hybridApp?.readyToShowAuthScreens;
    return authenticated && isReady ? <AuthScreens /> : <PublicScreens />;
}
