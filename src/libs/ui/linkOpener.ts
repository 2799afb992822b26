import {Linking} from 'react-native';

type LinkOpener = (url: string) => void;

let openLink: LinkOpener = (url) => {
    Linking.openURL(url);
};

/** The links module decides what opens inside the app and what outside; it hands its way of opening down when the app starts. */
export function registerLinkOpener(opener: LinkOpener): void {
    openLink = opener;
}

export function openTextLink(url: string): void {
    openLink(url);
}
