import {File} from 'expo-file-system';
import {ImageManipulator} from 'expo-image-manipulator';
import type {PictureSize} from './types';

/** Fails for a file that is no picture. */
export async function getSize(uri: string): Promise<PictureSize> {
    // The picture is loaded upright, whatever way the camera was held.
    const context = ImageManipulator.manipulate(uri);
    const picture = await context.renderAsync().finally(() => context.release());
    const {width, height} = picture;
    // A photo takes 50 MB of the phone's memory, and the collector of scripts is in no hurry.
    picture.release();
    return {width, height, rotation: 0};
}

export const getFileSize = async (uri: string): Promise<number> => new File(uri).size;
