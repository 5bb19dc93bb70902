/** Drawn by the stand-in backend. */
export const vehiclePictures = ['stratavale-90', 'tiravon-s', 'bastrel-trail', 'quenmoor-one'].map(
  key => `/api/pictures/models/${key}.svg`,
);

/**
 * Long enough to make titles, labels and descriptions wrap or be cut.
 */
export const longText =
  'We will use this data to provide you with tailored information and more accurate recommendations in the future.';

/**
 * Takes no parameters, so it fits callbacks of any signature.
 */
export const doNothing = () => undefined;
