import {useEffect, useRef} from 'react';
import {CONST} from '@/CONST';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {openApp} from '@/libs/actions/App';

/** For focus mode the server may have sent only some chats. Whoever leaves it gets the others. */
export function usePriorityMode(): void {
    const [mode] = useKorundWithSnapshot(KORUNDKEYS.NVP_PRIORITY_MODE);
    const lastMode = useRef(mode);
    useEffect(() => {
        if (lastMode.current === CONST.PRIORITY_MODE.GSD && mode === CONST.PRIORITY_MODE.DEFAULT) {
            openApp(false, Korund.getAll(KORUNDKEYS.COLLECTION.REPORT_DRAFT_COMMENT));
        }
        lastMode.current = mode;
    }, [mode]);
}
