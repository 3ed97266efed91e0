import dayjs from 'dayjs';
import 'dayjs/locale/fr';
import customParseFormat from 'dayjs/plugin/customParseFormat';

// Loaded by whatever formats a date, so that no month is ever drawn in English.
dayjs.extend(customParseFormat);
dayjs.locale('fr');

export { dayjs };
