/*
 * Joins the portal's case lists, one for each subject, into a single list for a reducer to take
 * in, so a new subject must be added here to have effect.
 */
import { cameraCases } from './camerasCases';
import { emissionCases } from './emissionsCases';
import { historyCases } from './historyCases';
import { listCases } from './listCases';
import { nearbyCases } from './nearbyCases';
import { recordsCases } from './recordsCases';
import { reportsCases } from './reportsCases';
import { summariesCases } from './summariesCases';

export const portalCases = [
  ...listCases,
  ...recordsCases,
  ...historyCases,
  ...summariesCases,
  ...reportsCases,
  ...nearbyCases,
  ...emissionCases,
  ...cameraCases,
];
