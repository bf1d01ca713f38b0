/** Of files in which cameras note the place; a photo may be picked as a document too. */
export const isPhoto = (name: string) => /\.(jpe?g|hei[cf]|webp)$/i.test(name);

export const asJpegName = (name: string) => name.replace(/\.\w+$/, '.jpg');
