import {requireOptionalNativeModule} from 'expo';

type Tracker = {getWasAppRelaunchedFromIcon: () => Promise<boolean>};

/** Whether the app has last come to the front by a press on its icon. Android then closes pages of other services that lay above it. */
export async function getWasAppRelaunchedFromIcon(): Promise<boolean> {
    return (await requireOptionalNativeModule<Tracker>('AppStateTracker')?.getWasAppRelaunchedFromIcon()) ?? false;
}
