import {useEffect} from 'react';
import {type ActivityIndicatorProps as ToolkitProps, ActivityIndicator as ToolkitSpinner} from 'react-native';
import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {logAppStateOnLongLoading} from '@/libs/services/telemetry/logAppStateOnLongLoading';

export type LoadingContext = Readonly<Record<string, unknown>>;

export type ActivityIndicatorProps = ToolkitProps & {
    /** After how many milliseconds the wait is reported. */
    timeout?: number;
    /** Goes with that report. */
    extraLoadingContext?: LoadingContext;
};

export function ActivityIndicator({timeout = CONST.TIMING.ACTIVITY_INDICATOR_TIMEOUT, extraLoadingContext, color, ...props}: ActivityIndicatorProps) {
    const theme = useTheme();
    const {translate} = useLocalize();
    // By content: a record that is written anew in every render must not start the wait again.
    const context = extraLoadingContext && JSON.stringify(extraLoadingContext);

    useEffect(() => {
        const timer = setTimeout(() => logAppStateOnLongLoading(context ? JSON.parse(context) : undefined, timeout), timeout);
        return () => clearTimeout(timer);
    }, [timeout, context]);

    return <ToolkitSpinner accessibilityLabel={translate('common.loading')} color={color ?? theme.spinner} {...props} />;
}
