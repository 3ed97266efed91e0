export type CustomerAddress = {
  street?: string;
  addressAdditional?: string;
  zipCode?: string;
  city?: string;
  country?: string;
};

/** Somebody to whom quotes and invoices are addressed. */
export type Customer = {
  id: string;
  name: string;
  address?: CustomerAddress;
  sirenOrSiret?: string;
  VATNumber?: string;
  email?: string;
  phone?: string;
  isArchived?: boolean;
  createdAt?: string;
  updatedAt?: string;
};

export type NewCustomer = Omit<Customer, 'id' | 'isArchived' | 'createdAt' | 'updatedAt'>;

/** The members to change. */
export type CustomerChanges = Pick<Customer, 'id'> & Partial<Customer>;
