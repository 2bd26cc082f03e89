/*
 * Holds the fixed lists that community records refer to by id: post tags, profile backgrounds and
 * reasons for reporting a profile. Members and posts store only the ids, so renaming one here
 * means changing it there too.
 */
import type { CommunityPostTagResponse } from '@/api/community/CommunityPostTagsV3Api';
import type { CommunityProfileReportReasonResponse } from '@/api/community/userRecords';

import { landscape } from '../../pictures/pictures';

export const communityTags: CommunityPostTagResponse[] = [
  // The app finds the tags of the brands by these names.
  { id: 'tag-arvel', name: 'Arvel' },
  { id: 'tag-lunaro', name: 'Lunaro' },
  { id: 'tag-trips', name: 'Путешествия' },
  { id: 'tag-advice', name: 'Советы' },
  { id: 'tag-questions', name: 'Вопросы' },
];

/**
 * The name overrides the picture's own id. Member seeds pick backgrounds by position, so new ones
 * belong at the end.
 */
export const communityBackgrounds = ['road-3683F6-bg', 'city-63AEC1-bg', 'winter-F5F7FA-bg'].map((name) => ({
  ...landscape(name),
  id: name,
}));

export const profileReportReasons: CommunityProfileReportReasonResponse[] = [
  { id: 'reason-spam', name: 'Рассылает спам' },
  { id: 'reason-pretence', name: 'Выдаёт себя за другого' },
  { id: 'reason-insults', name: 'Оскорбляет участников' },
  { id: 'reason-other', name: 'Другая причина' },
];
