import {Platform} from 'react-native';

const LANDSCAPE =
    '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 600 400" width="600" height="400"><path d="M0 0h600v400H0z" fill="#bfe3f5"/><circle cx="450" cy="110" r="50" fill="#ffd666"/><path d="M0 400V290l170-150 150 150 90-70 190 130v50z" fill="#4f9d7a"/></svg>';

/** The gallery has no server, so the picture lies in the browser's memory. */
export const PICTURE = Platform.OS === 'web' ? URL.createObjectURL(new Blob([LANDSCAPE], {type: 'image/svg+xml'})) : 'file:///harbour.png';
