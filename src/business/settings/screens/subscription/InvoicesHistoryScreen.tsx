/*
 * Shows the subscription's invoices under a heading for each year, the latest year first. The list
 * lives in the store and is fetched when it is empty; Loaded gets the loading state together with
 * the list, the placeholder and the page for no invoices. Within a year the invoices keep the
 * order they have in the store.
 */
import { Fragment } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { fetchDocumentsHistory } from '@/business/invoice/documentActions';
import { selectDocumentsHistory } from '@/business/invoice/documentSelectors';
import type { DocumentHistoryItem } from '@/business/invoice/documentTypes';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useLoad } from '@/core/sagas/useLoad';
import { Typography } from '@/design-system/components/typography/Typography';
import { Loaded } from '@/ui/containers/Loaded';
import { WhitePage } from '@/ui/pages/WhitePage';
import { Bone } from '@/ui/skeleton/Bone';
import { InvoiceHistoryItem } from './InvoiceHistoryItem';
import { NoInvoices } from './NoInvoices';

const BONE = { marginVertical: 8 };
/**
 * Each bone is 56 high, like an InvoiceHistoryItem, so the page moves little when the rows replace
 * them.
 */
const PLACEHOLDER = (
  <View style={{ marginTop: 16 }}>
    <Bone width="100%" height={56} style={BONE} />
    <Bone width="100%" height={56} style={BONE} />
    <Bone width="100%" height={56} style={BONE} />
  </View>
);

/**
 * Invoices of 2023, 2024 and 2023 give 2024 with one and 2023 with two. Pairs are returned because
 * an object with such years as keys would list them in ascending order.
 */
function groupByYear(invoices: DocumentHistoryItem[]): [string, DocumentHistoryItem[]][] {
  // The spread makes a new array, so the sorting below, which works in place, leaves the store's
  // list untouched.
  const years = [...new Set(invoices.map(({ year }) => year))];
  return years
    .sort((one, other) => Number(other) - Number(one))
    .map((year) => [year, invoices.filter((invoice) => invoice.year === year)]);
}

/** The invoices for the customer's subscription. */
export function InvoicesHistoryScreen() {
  const invoices = useSelector(selectDocumentsHistory);
  // An empty list counts as not yet loaded, so a customer without invoices needs the fetch again
  // at the next opening, while a filled list is shown as it is.
  const loading = useLoad(fetchDocumentsHistory, { isNeeded: invoices.length === 0 });

  return (
    <WhitePage
      isScrollable
      headerSize="large"
      outsideTabNavigation
      contentContainerStyle={{ flexGrow: 1, alignItems: 'stretch', padding: 24 }}
    >
      <Loaded {...loading} data={invoices} placeholder={PLACEHOLDER} empty={<NoInvoices />}>
        {(found) =>
          groupByYear(found).map(([year, ofYear]) => (
            <View key={year} style={{ marginBottom: scaleUsingHeight(24) }}>
              <Typography.Text
                text={year}
                role="heading"
                family="MONTSERRAT_SEMIBOLD"
                weight="H5"
                color={THEME.info[400]}
                style={{ marginLeft: 16, marginBottom: scaleUsingHeight(8) }}
              />
              <View
                style={{
                  marginHorizontal: 16,
                  borderWidth: 1,
                  borderRadius: 8,
                  borderColor: THEME.info[100],
                }}
              >
                {ofYear.map((invoice, index) => (
                  <Fragment key={invoice.documentNumber}>
                    {index > 0 && <View style={{ height: 1, backgroundColor: THEME.info[100] }} />}
                    <InvoiceHistoryItem invoice={invoice} />
                  </Fragment>
                ))}
              </View>
            </View>
          ))
        }
      </Loaded>
    </WhitePage>
  );
}
