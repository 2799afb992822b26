import {useState} from 'react';
import {useNetwork} from '@/hooks/store/useNetwork';
import type {PlainTranslationKey} from '@/languages';
import {openTravelSite} from '@/libs/actions/Link/travelSite';

const NEEDS_CONNECTION = 'common.thisFeatureRequiresInternet';

/** Opens the travel site. `problem` is what kept it from opening at the last attempt. */
export function useTravelSite() {
    const {isOffline} = useNetwork();
    const [problem, setProblem] = useState<PlainTranslationKey>();
    const [isOpening, setIsOpening] = useState(false);
    if (isOffline && (isOpening || problem === 'travel.site.couldNotOpen')) {
        // The app may hear of a lost connection only while it tries, or after that.
        setIsOpening(false);
        setProblem(NEEDS_CONNECTION);
    } else if (!isOffline && problem === NEEDS_CONNECTION) {
        setProblem(undefined);
    }
    return {
        problem,
        forgetProblem: () => setProblem(undefined),
        openSite: async (policyID: string | undefined, landingPath?: string) => {
            if (isOffline) {
                setProblem(NEEDS_CONNECTION);
                return;
            }
            setIsOpening(true);
            setProblem(await openTravelSite(policyID, landingPath));
            setIsOpening(false);
        },
    };
}
