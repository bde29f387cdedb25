import type { AxiosRequestConfig } from 'axios';

/** Options of a request that must arrive although the application is being closed. */
export type Outliving = Pick<AxiosRequestConfig, 'adapter' | 'fetchOptions'>;
