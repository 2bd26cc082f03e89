/*
 * Describes the data exchanged about background jobs: the job with its progress counters, its log
 * entries, the lookup of jobs by car and the report about one log entry.
 */
import type { UserJobLogStatusEnum, UserJobStatusEnum, UserJobTypeEnum } from './enumerations';

export interface UserJobResponse {
  id: string;
  type: UserJobTypeEnum;
  status: UserJobStatusEnum;
  countItems: number;
  countCompleted: number;
  /** Undefined while the job is in the queue. */
  startAt?: string | null;
}

export interface UserJobCheckItemsDto {
  /** VINs. */
  items: string[];
  isAll: boolean;
}

/**
 * Pairs one VIN with one job; `jobId` is the id to use for fetching that job.
 */
export interface UserJobCheckItemResponse {
  vin: string;
  jobType: UserJobTypeEnum;
  jobId: string;
}

export interface UserJobLogResponse {
  id: string;
  title: string;
  description?: string | null;
  status: UserJobLogStatusEnum;
}

export interface JobLogReportDto {
  jobLogId: string;
  device: { osVersion: string; os: string; apiLevel: string; phoneModel: string };
  appVersion: string;
}
