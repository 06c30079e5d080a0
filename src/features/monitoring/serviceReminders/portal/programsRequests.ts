/*
 * Builds the back-end requests for service programs: adding, updating and listing them, and
 * running a job such as a deletion. The shared read and write helpers do the sending.
 */
import type { ResponseEnvelope } from '@/core/http/envelope';
import { pathOf } from '@/core/http/pathOf';
import { flag, ifSet } from '@/core/http/query';
import { executeJobAPI } from '@/core/shared/executeJob';
import { description, read, write } from '../api/requests';
import type { CreatedProgram, JobRequest, ProgramList, ProgramListOptions, ServiceProgram } from '../types';

export const addMaintenanceDefinitionAPI = (program: ServiceProgram) =>
  write<CreatedProgram>('maintenanceDefinition/add', program);

/**
 * The id is used in the path and also stays in the program that is handed to write.
 */
export const updateMaintenanceDefinitionAPI = (program: ServiceProgram & { programId: string }) =>
  write(pathOf`maintenanceDefinition/${program.programId}/update`, program);

/**
 * Optional settings are turned into query values here, and the same options are also passed on
 * whole as the last argument.
 */
export const listMaintenanceDefinitionsAPI = (options: ProgramListOptions = {}) =>
  read<ResponseEnvelope<ProgramList | null>>(
    'maintenanceDefinition/list',
    {
      description: description(options.getDescription),
      get_subscriber_info: flag(options.getSubscribersInfo),
      get_task_info: flag(options.getTasksInfo),
      pnum: ifSet(options.pNum),
      psize: ifSet(options.pSize),
    },
    options,
  );

export const executeReminderJobAPI = (job: JobRequest) => executeJobAPI({ body: job });
