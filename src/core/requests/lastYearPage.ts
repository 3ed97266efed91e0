import { dayjs } from '@/core/format/frenchDates';

const PAGE_SIZE = 20;

/** Query for one page of a list that reaches back a year. The pages behind the first one keep to its start. */
export const lastYearPage = (pageToken?: string) =>
  pageToken
    ? { pageToken }
    : { dateFrom: dayjs().subtract(1, 'year').toISOString(), resultsPerPage: PAGE_SIZE };
