import {requireOptionalNativeModule} from 'expo';

const timer = requireOptionalNativeModule<{stop: () => void}>('StartupTimer');

/** The device counts from the tap on the app's icon. Builds that measure nothing have no timer. */
export const StartupTimer = {stop: (): void => timer?.stop()};
