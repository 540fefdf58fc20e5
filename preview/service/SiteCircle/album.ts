/*
 * Serves the photo album: photos by day, statistics by person, hour and category, sharing and
 * deletion. The queries go through found(), so the same filters mean the same photos in the list
 * and in the statistics. takersOf() groups its result by person, and the two statistics on people
 * build on that. The photos are a shared collection, and deleting one changes what later queries
 * return.
 */
import { me, people } from '../data/people';
import { photos, type SamplePhoto } from '../data/photos';
import { projectsOfCompany } from '../data/projects';
import { type Endpoints, Refusal } from '../types';

interface Filters {
  watermarkType?: string;
  projectId?: string;
  userId?: string;
  gmtCreate?: string | { startTime?: string; endTime?: string };
}

/**
 * Relies on takenAt being text like 2024-05-06 14:30:00, where the first ten characters are the
 * day and sort in order of time.
 */
const dayOf = ({ takenAt }: SamplePhoto) => takenAt.slice(0, 10);

/**
 * A filter that is missing or empty lets every photo pass. The watermark type my stands for the
 * current user's own photos, whatever their watermark.
 */
function found({ watermarkType, projectId, userId, gmtCreate }: Filters = {}) {
  // A plain string means a single day, so it serves as both ends. The range includes both ends,
  // and either may be left out.
  const { startTime, endTime } =
    typeof gmtCreate === 'string' ? { startTime: gmtCreate, endTime: gmtCreate } : (gmtCreate ?? {});
  return photos.filter(
    (photo) =>
      (!watermarkType ||
        (watermarkType === 'my' ? photo.userId === me.userId : photo.watermarkType === watermarkType)) &&
      (!projectId || photo.projectId === projectId) &&
      (!userId || photo.userId === userId) &&
      (!startTime || dayOf(photo) >= startTime) &&
      (!endTime || dayOf(photo) <= endTime),
  );
}

const personOf = (userId: string) => people.find((one) => one.userId === userId);

const shown = ({ key, url, userId, takenAt }: SamplePhoto) => ({
  key,
  url,
  thumbnail: url,
  orgName: personOf(userId)?.userName,
  avatar: personOf(userId)?.avatar,
  formatDate: takenAt.slice(11, 16),
  self: userId === me.userId,
});

/** Those who took photos, the one with most first. */
const takersOf = (filters: Filters) =>
  [...new Set(found(filters).map(({ userId }) => userId))]
    .map((userId) => ({ userId, taken: found({ ...filters, userId }) }))
    .sort((a, b) => b.taken.length - a.taken.length)
    .map(({ userId, taken }) => {
      // A photographer missing from people still gets a row, with no name and an empty list of
      // positions. The photos themselves travel along in taken for the handlers, which strip them
      // from the reply.
      const { userName: orgName, avatar, post } = personOf(userId) ?? {};
      return { taken, id: userId, userId, orgName, avatar, positions: post ? [post] : [], count: taken.length };
    });

const DAYS_IN_PAGE = 5;

export const album: Endpoints = {
  'POST /organization/department/user/listProjectByCodeUserId/v1': ({ companyId }) =>
    projectsOfCompany(companyId).slice(0, 3),

  'POST /third/business/resource/query': ({ filters, sequenceId }) => {
    const all = found(filters);
    const days = [...new Set(all.map(dayOf))].sort().reverse();
    // The cursor is a day, not a photo, so the photos of a day are never split between pages. With
    // 12 days the pages start at 0, 5 and 10, and the last one has no nextDay.
    const start = sequenceId ? days.indexOf(sequenceId) : 0;
    const records = days.slice(start, start + DAYS_IN_PAGE).map((date) => {
      const images = all.filter((photo) => dayOf(photo) === date);
      return { date, count: images.length, images: images.map(shown) };
    });
    return { records, nextDay: days[start + DAYS_IN_PAGE], allCount: all.length };
  },
  'POST /third/business/resource/statistical/total': ({ filters }) => ({
    users: takersOf(filters).map(({ taken: _, ...person }) => person),
  }),
  'POST /third/business/resource/statistical/timeWindow': ({ filters }) => ({
    users: takersOf(filters).map(({ taken, ...person }) => ({
      ...person,
      timeCounts: Array.from({ length: 12 }, (_, i) => {
        // The twelve windows run from 07 to 18 o'clock. Photos from other hours count in the
        // person's total but in no window, and photos of several days are added up by hour.
        // taken[0] exists, since a person gets here only by having a photo.
        const hour = String(i + 7).padStart(2, '0');
        return {
          time: `${dayOf(taken[0])} ${hour}:00:00`,
          count: taken.filter(({ takenAt }) => takenAt.slice(11, 13) === hour).length,
        };
      }),
    })),
  }),
  'POST /third/business/resource/statistical/category': () => [
    ...[...new Set(photos.rows.map(({ watermarkType }) => watermarkType))].map((title) => ({
      id: title,
      title,
      watermarkType: title,
      count: found({ watermarkType: title }).length,
    })),
    { id: 'my', title: '我的照片', watermarkType: 'my', count: found({ watermarkType: 'my' }).length },
  ],
  'POST /third/business/resource/share': ({ imageKeys }) => {
    for (const key of imageKeys) photos.find(key);
    // The token depends on the number of keys alone: three photos give share3.
    return { token: `share${imageKeys.length}` };
  },
  'POST /third/business/resource/delete': ({ imageKey }) => {
    // Ownership is checked before the removal, so a refusal leaves the album as it was.
    if (photos.find(imageKey).userId !== me.userId) throw new Refusal('只能删除自己拍摄的照片');
    photos.remove(imageKey);
  },
};
