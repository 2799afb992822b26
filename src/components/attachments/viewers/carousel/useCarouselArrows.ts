import {useEffect, useState} from 'react';
import {useScreenReaderStatus} from '@/hooks/app/useScreenReaderStatus';
import {canUseTouchScreen} from '@/platform/touchScreen';

const SHOWN_MS = 3000;

/** Where one can swipe, the arrows leave the picture free after a while. Each new page brings them back. */
export function useCarouselArrows(page: number) {
    const isScreenReaderOn = useScreenReaderStatus();
    const [shouldShowArrows, setShouldShowArrows] = useState(true);
    const [arrowsPage, setArrowsPage] = useState(page);
    if (arrowsPage !== page) {
        setArrowsPage(page);
        setShouldShowArrows(true);
    }
    // biome-ignore lint/correctness/useExhaustiveDependencies: the time begins anew with each page
    useEffect(() => {
        if (!shouldShowArrows || isScreenReaderOn || !canUseTouchScreen()) {
            return;
        }
        const timer = setTimeout(() => setShouldShowArrows(false), SHOWN_MS);
        return () => clearTimeout(timer);
    }, [shouldShowArrows, isScreenReaderOn, page]);
    return {shouldShowArrows, setShouldShowArrows};
}
