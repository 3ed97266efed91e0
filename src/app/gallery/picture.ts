/** Four squares, whose corners show how a picture is clipped. */
export const PICTURE = {
  uri: 'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAIAAAACCAIAAAD91JpzAAAAFklEQVR4nGOwmfL//zRPBvu7SwwNDQEwBAYBTFEcDwAAAABJRU5ErkJggg==',
};
