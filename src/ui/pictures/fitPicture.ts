type Size = { width: number; height: number };

/** The box of a picture of which one side is given, both or neither; 0 counts as not given. */
export function fitPicture(picture: Size, { width, height }: Partial<Size>): Size {
  const ratio = picture.width / picture.height;
  return {
    width: width || (height ? height * ratio : picture.width),
    height: height || (width ? width / ratio : picture.height),
  };
}
