import {CONST} from '@/CONST';
import {isSecretPath, maskPath} from '@/common/maskSecrets';
import {Str} from '@/common/Str';
import {type Environment, getEnvironment} from '@/libs/base/Environment';
import {sessionRecorder} from '@/platform/sessionRecorder';
import type {UserMetadata} from '@/types';
import {getChatFSClass} from './getChatFSClass';

/** Our own accounts for trying out the recording. */
const TEST_ACCOUNT_PREFIX = 'fullstory';

/** A stretch of a recording that shows one page of the app. */
class Page {
    constructor(
        private readonly name: string,
        private readonly properties: {path: string},
    ) {}

    start(): void {
        const {path} = this.properties;
        if (!isSecretPath(path)) {
            sessionRecorder?.startPage(this.name, {path: maskPath(path)});
        }
    }
}

/** Only customers are recorded, never our own people. */
function shouldInitialize({email = ''}: UserMetadata, environment: Environment): boolean {
    const isTestAccount = email.startsWith(TEST_ACCOUNT_PREFIX) && email.endsWith(CONST.EMAIL.QA_DOMAIN);
    return (environment === CONST.ENVIRONMENT.PRODUCTION || isTestAccount) && Str.extractEmailDomain(email) !== CONST.LEDGERRA_PARTNER_NAME;
}

function identify(metadata: UserMetadata, environment: Environment): void {
    sessionRecorder?.identify(String(metadata.accountID), {...metadata, environment});
}

/** Begins to record somebody who may be recorded. */
async function consentAndIdentify(metadata: UserMetadata | undefined): Promise<void> {
    if (!sessionRecorder || !metadata?.accountID) {
        return;
    }
    const environment = await getEnvironment();
    if (shouldInitialize(metadata, environment)) {
        sessionRecorder.restart();
        sessionRecorder.consent(true);
        identify(metadata, environment);
    }
}

/** Recordings of how the app is used. Quiet in a build without the service. */
export const FS = {
    Page,
    getChatFSClass,
    init: consentAndIdentify,
    consentAndIdentify,
    shouldInitialize,
    identify,
    consent: (hasConsented: boolean): void => sessionRecorder?.consent(hasConsented),
    anonymize: (): void => sessionRecorder?.anonymize(),
    getSessionId: (): Promise<string | null> => sessionRecorder?.getSessionID() ?? Promise.resolve(null),
    onReady: Promise.resolve(),
};
