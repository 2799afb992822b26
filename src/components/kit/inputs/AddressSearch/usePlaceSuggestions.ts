import {useEffect, useState} from 'react';
import {type PlacePrediction, type PlaceQuery, searchPlaces} from '@/platform/places';

const TYPING_PAUSE_MS = 150;

type Found = {text: string; predictions: PlacePrediction[]; hasFailed: boolean};

const NOTHING: Found = {text: '', predictions: [], hasFailed: false};

/** What the service offers for a text. The last offers stay while the next are on their way, and an answer to an older text is dropped. */
export function usePlaceSuggestions(text: string, {language, locationBias, countryCode}: PlaceQuery) {
    const [found, setFound] = useState(NOTHING);
    useEffect(() => {
        if (!text) {
            setFound(NOTHING);
            return;
        }
        const controller = new AbortController();
        const show = (predictions: PlacePrediction[], hasFailed = false) => !controller.signal.aborted && setFound({text, predictions, hasFailed});
        const search = () => searchPlaces(text, {language, locationBias, countryCode}, controller.signal).then(show, () => show([], true));
        const timer = setTimeout(search, TYPING_PAUSE_MS);
        return () => {
            clearTimeout(timer);
            controller.abort();
        };
    }, [text, language, locationBias, countryCode]);
    return {predictions: found.predictions, hasFailed: found.hasFailed, isSearching: found.text !== text};
}
