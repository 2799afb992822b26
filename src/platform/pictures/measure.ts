import {File} from 'expo-file-system';
import {ImageManipulator} from 'expo-image-manipulator';
import type {PictureSize} from './types';

/** Fails for a file that is no picture. */
export async function getSize(uri: string): Promise<PictureSize> {
    // The picture is loaded upright, whatever way the camera was held.
    const {width, height} = await ImageManipulator.manipulate(uri).renderAsync();
    return {width, height, rotation: 0};
}

export const getFileSize = async (uri: string): Promise<number> => new File(uri).size;
