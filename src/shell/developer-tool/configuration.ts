import {environments} from '@/entities/environment';
import {WendrakeConfiguration} from '@/packages/wendrake';
import {MOCK_SERVER} from '@/shared/config';
import {apiDescription} from './api-description';

export const configuration = WendrakeConfiguration.create({
  domain: MOCK_SERVER,
  headers: {Accept: 'application/json'},
  queryParams: {__dynamic: false},
});

for (const name of environments) configuration.addScheme({name, specification: apiDescription});
