export type PictureSize = {
    width: number;
    height: number;
    /** Degrees by which the picture is stored turned. */
    rotation: number;
};

/** One change of a picture, in its pixels or in degrees. */
export type PictureStep = {rotate: number} | {resize: {width: number}} | {crop: {originX: number; originY: number; width: number; height: number}};

export type SaveOptions = {
    /** 1 is the best quality. */
    compress: number;
    name?: string;
    type?: string;
};

export type SavedPicture = {uri: string; width: number; height: number; size: number; type: string; name: string};
