type TrackingStatus = 'unavailable';

/** Neither Android nor a browser has a permission for following its owner from app to app. */
export const getTrackingStatus = async (): Promise<TrackingStatus> => 'unavailable';

export const requestTrackingPermission = getTrackingStatus;
