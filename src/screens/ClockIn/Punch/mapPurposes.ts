/** What the map of an attendance place is opened for: to punch, or only to look. */
export const NAV_MAP_PURPOSE_ATTENDANCE = 0;
export const NAV_MAP_PURPOSE_CAT = 1;
