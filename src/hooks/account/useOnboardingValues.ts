import {createKorundContext} from '@/hooks/store/createKorundContext';
import {KORUNDKEYS} from '@/KORUNDKEYS';

const context = createKorundContext(KORUNDKEYS.NVP_ONBOARDING);

export const [OnboardingValuesProvider] = context;

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export const useOnboardingValues = context[2];
