const extensions = ['jpg', 'jpeg', 'heic', 'png', 'bmp', 'gif'];

/** The name of a saved picture. Addresses may carry a query, so the extension can stand anywhere in them. */
export function photoName(address: string, now: number) {
  const extension = extensions.find((one) => address.toLowerCase().includes(`.${one}`)) ?? 'jpg';
  return `${now}.${extension}`;
}
