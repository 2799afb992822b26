import {useEffect, useState, useSyncExternalStore} from 'react';
import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useNetwork} from '@/hooks/store/useNetwork';
import {prepareEmojis} from '@/libs/services/prepareEmojis';
import {getEmojiList, subscribeToEmojiList} from '@/libs/text/EmojiUtils';

/**
 * Loads the emoji for a component that looks them up while it draws. Until `emojis` is there, `findEmojiByName` and the like find nothing,
 * so call them only then.
 */
export function useEmojiList() {
    const {preferredLocale = CONST.LOCALES.DEFAULT} = useLocalize();
    const {isOffline} = useNetwork();
    const emojis = useSyncExternalStore(subscribeToEmojiList, getEmojiList, getEmojiList);
    const [hasFailed, setHasFailed] = useState(false);

    // biome-ignore lint/correctness/useExhaustiveDependencies: tried again when the connection is back
    useEffect(() => {
        prepareEmojis(preferredLocale).then((isReady) => setHasFailed(!isReady));
    }, [preferredLocale, isOffline]);

    return {emojis, hasFailed};
}
