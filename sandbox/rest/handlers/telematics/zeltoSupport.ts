/*
 * Lists the reasons for a problem report and stores the reports that users send. The reason and
 * the uploaded files are looked up before the push, so an unknown id leaves no partial report.
 */
import { type SendProblemDto, SupportTelematicsApi } from '@/api/telematics/SupportTelematicsApi';

import { problemReasons } from '../../../data/telematics/zeltoSupport';
import { refuse } from '../../../Refusal';
import { findOrRefuse, readRecord } from '../../findOrRefuse';
import { handlersFor, paginate } from '../../routing/handler';

export const handlers = handlersFor(SupportTelematicsApi, {
  telematicsSupportControllerFindMany: ({ query }) => paginate(problemReasons, query),
  telematicsSupportControllerSendProblemReport: ({ world, body }) => {
    const report = readRecord<SendProblemDto>(body);
    if (!report.text || !Array.isArray(report.fileIds))
      return refuse(400, 'bad_request', 'Опишите проблему.');
    findOrRefuse(problemReasons, report.reasonId);
    // The types keep the order of fileIds, and an empty list of files is accepted.
    const fileTypes = report.fileIds.map((id) => findOrRefuse(world.uploads, id).mimetype);
    world.zelto.problemReports.push({ ...(report as SendProblemDto), fileTypes });
  },
});
