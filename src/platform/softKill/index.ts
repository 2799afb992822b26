import {requireOptionalNativeModule} from 'expo';

type TestToolsBridge = {softKillApp: () => void};

/** Ends the app as the system does when it needs the memory. Absent in a build without test tools. */
export const getSoftKill = (): (() => void) | undefined => {
    const bridge = requireOptionalNativeModule<TestToolsBridge>('TestToolsBridge');
    return bridge ? () => bridge.softKillApp() : undefined;
};
