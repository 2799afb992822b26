import {useMemo} from 'react';
import {useLocalize} from '@/hooks/look/useLocalize';
import {getOnboardingMessages} from '@/libs/model/OnboardingUtils';

export function useOnboardingMessages() {
    const {preferredLocale} = useLocalize();
    return useMemo(() => getOnboardingMessages(preferredLocale), [preferredLocale]);
}
