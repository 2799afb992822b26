import {Log} from '@/libs/base/Log';
import {ConvertPolicyChatReportIDsToString} from './ConvertPolicyChatReportIDsToString';
import {RemoveNamelessEntries} from './RemoveNamelessEntries';
import {RenameEmojiSkinTone} from './RenameEmojiSkinTone';
import {RenameReceiptFilename} from './RenameReceiptFilename';

const MIGRATIONS = [RenameReceiptFilename, RenameEmojiSkinTone, ConvertPolicyChatReportIDsToString, RemoveNamelessEntries];

/** Brings records that older versions have left on this device into their present form. Resolves in any case: the app starts without it too. */
export async function migrateKorund(): Promise<void> {
    const startTime = Date.now();
    Log.info('[Migrate Korund] start');
    for (const migrate of MIGRATIONS) {
        try {
            await migrate();
        } catch (error) {
            // The next start tries again.
            Log.warn('[Migrate Korund] A migration failed', {migration: migrate.name, error});
        }
    }
    Log.info(`[Migrate Korund] finished in ${Date.now() - startTime}ms`);
}
