/** A GeoJSON feature of the place search, stored unchanged. */
export interface Place {
  properties?: {
    name?: string;
    description?: string;
    CompanyMetaData?: { id?: string; name?: string; address?: string };
    GeocoderMetaData?: { text?: string };
  };
  /**
   * GeoJSON puts the longitude first. Swapping the two would often still pass `isPlace`, since
   * only the second number is limited to 90.
   */
  geometry: { coordinates: [longitude: number, latitude: number] };
}

/**
 * Accepts undefined, so that a caller without a selected place gets empty strings from the
 * getters.
 */
function readTexts(place: Place | undefined) {
  const { name, description, CompanyMetaData: company, GeocoderMetaData: geocoder } = place?.properties ?? {};
  // Takes the first non-empty text, then the geocoder text, then an empty string. `find(Boolean)`
  // is used because `??` would stop at an empty name.
  const first = (...texts: unknown[]) => String([...texts, geocoder?.text].find(Boolean) ?? '');
  return {
    name: first(name, company?.name),
    description: first(description, company?.address),
    address: first(company?.address),
    id: first(company?.id),
  };
}

export const getNameFromFeature = (place?: Place) => readTexts(place).name;
export const getDescriptionFromFeature = (place?: Place) => readTexts(place).description;
export const getAddressFromFeature = (place?: Place) => readTexts(place).address;
export const getIdFromFeature = (place?: Place) => readTexts(place).id;

function isPlace(value: unknown): value is Place {
  const coordinates: unknown = (value as Partial<Place> | null)?.geometry?.coordinates;
  // A missing latitude is rejected as well: `Math.abs(undefined)` is NaN, and NaN <= 90 is false.
  return Array.isArray(coordinates) && Number.isFinite(coordinates[0]) && Math.abs(coordinates[1]) <= 90;
}

/** Filters out everything without valid coordinates. */
export const readPlaces = (list: unknown): Place[] => (Array.isArray(list) ? list.filter(isPlace) : []);
