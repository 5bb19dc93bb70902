/** Whom one can be at an identity provider. Nobody of them exists. */
export const providerPeople = [
  { id: 'p-1001', name: 'Layla Haddad', email: 'owner@example.com' },
  { id: 'p-1006', name: 'Rami Saleh', email: 'invited@example.com' },
  { id: 'p-2001', name: 'Maya Al Farsi', email: 'maya@example.com' },
  { id: 'p-2002', name: 'Tariq', email: '' },
];
