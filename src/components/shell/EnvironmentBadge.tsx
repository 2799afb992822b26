/*
 * Draws a coloured badge that names the environment of a build, or its version and pull request
 * for an internal test build. A production build gets nothing.
 */
import {CONST} from '@/CONST';
import {Badge} from '@/components/kit/basics/Badge';
import {useEnvironment} from '@/hooks/app/useEnvironment';
import {useStyleUtils} from '@/hooks/look/useStyleUtils';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {type Environment, isInternalTestBuild} from '@/libs/base/Environment';
import {getAppVersion} from '@/platform/appInfo';

/**
 * The type demands a label for each environment, so a new one can't be added without its text. The
 * production label is there for that reason, as the badge returns before reading it.
 */
const LABELS: Readonly<Record<Environment, string>> = {
    [CONST.ENVIRONMENT.DEV]: 'DEV',
    [CONST.ENVIRONMENT.STAGING]: 'STG',
    [CONST.ENVIRONMENT.PRODUCTION]: 'PROD',
    [CONST.ENVIRONMENT.ADHOC]: 'ADHOC',
};

/** Tells builds apart that are not for everybody. Released ones have none. */
export function EnvironmentBadge() {
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    const {environment, isProduction} = useEnvironment();
    if (isProduction) {
        return null;
    }
    const isStaging = environment === CONST.ENVIRONMENT.STAGING;
    const isAdHoc = environment === CONST.ENVIRONMENT.ADHOC;
    // Whatever is neither staging nor ad hoc counts as an error, which leaves development. Just
    // one of the three flags is true, so the badge style gets a single answer.
    const isError = !isStaging && !isAdHoc;
    return (
        <Badge
            pressable
            success={isStaging}
            error={isError}
            environment={environment}
            text={isInternalTestBuild() ? `v${getAppVersion()} PR:${CONST.PULL_REQUEST_NUMBER}` : LABELS[environment]}
            badgeStyles={[
                styles.alignSelfStart,
                styles.headerEnvBadge,
                styles.environmentBadge,
                StyleUtils.getEnvironmentBadgeStyle(isStaging, isError, isAdHoc),
            ]}
            textStyles={styles.headerEnvBadgeText}
        />
    );
}
