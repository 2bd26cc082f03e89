/*
 * Serves manuals and their sections. Both API versions share listManuals and listSections, so a
 * change to either function affects both. Sections form a flat list per manual, linked by
 * parentId, and subsections are found by filtering that list.
 */
import { ManualsApi } from '@/api/content/ManualsApi';
import { ManualsV2Api } from '@/api/content/ManualsV2Api';

import { getManualFileId } from '../../../data/service/manuals';
import { ORIGIN } from '../../../pictures/pictures';
import { findOrRefuse } from '../../findOrRefuse';
import { handlersFor, paginate, type RestCall } from '../../routing/handler';

function listManuals({ world, query }: RestCall) {
  const modelId = query.get('filter[modelId]');
  const manuals = world.manuals
    .filter((manual) => !modelId || manual.modelId === modelId)
    .map((manual) => {
      // The same id names the file record and the PDF in its address, so the two stay in step.
      const id = getManualFileId(manual);
      const file = { id, fullUrl: `${ORIGIN}/downloads/${id}.pdf`, createdAt: manual.publishedAt };
      return { id: manual.id, name: manual.name, file };
    });
  return paginate(manuals, query);
}

function listSections({ world, params, query }: RestCall) {
  const words = query.get('filter[title]')?.toLowerCase() ?? '';
  const chapterId = query.get('filter[parentId]');
  // Despite its name, "true" returns the sections that have a parent.
  const hasParent = query.get('filter[isParent]');
  // The filters must all match, but the searched words may be in the title or the body, in any
  // case. With filter[isParent] set to "false", a section without a parent stays, because
  // String(!!null) is "false".
  const sections = findOrRefuse(world.manuals, params.id).sections.filter(
    ({ title, parentId, content }) =>
      (!hasParent || String(!!parentId) === hasParent) &&
      (!chapterId || parentId === chapterId) &&
      [title, content?.body].some((text) => text?.toLowerCase().includes(words)),
  );
  return paginate(sections, query);
}

export const handlers = {
  ...handlersFor(ManualsV2Api, {
    manualV2ControllerFindMany: listManuals,
    manualV2ControllerFindManySections: listSections,
  }),

  ...handlersFor(ManualsApi, {
    manualControllerFindMany: listManuals,
    manualControllerFindManySections: listSections,
    manualControllerFindSection: ({ world, params }) => {
      const { sections } = findOrRefuse(world.manuals, params.id);
      // The search covers this manual only, so a section id of another manual is refused.
      const section = findOrRefuse(sections, params.sectionId);
      // Only direct children are listed; deeper levels need a request of their own.
      const children = sections.filter(({ parentId }) => parentId === section.id);
      return { ...section, subsections: children.map(({ id, title }) => ({ id, title })) };
    },
  }),
};
