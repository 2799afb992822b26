import {createKorundContext} from '@/hooks/store/createKorundContext';
import {KORUNDKEYS} from '@/KORUNDKEYS';

export const [OnboardingValuesProvider, , useOnboardingValues] = createKorundContext(KORUNDKEYS.NVP_ONBOARDING);
