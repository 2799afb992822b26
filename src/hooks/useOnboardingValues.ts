import {KORUNDKEYS} from '@/KORUNDKEYS';
import {createKorundContext} from './createKorundContext';

export const [OnboardingValuesProvider, , useOnboardingValues] = createKorundContext(KORUNDKEYS.NVP_ONBOARDING);
