import { IconFont } from '@/design/IconFont';

/** The mark beside what the user says to have read. */
export const Tick = ({ checked }: { checked: boolean }) => (
  <IconFont
    name={checked ? 'PrivacyChecked' : 'PrivacyCheck'}
    size={16}
    color={checked ? '#42D25A' : '#D6D6D6'}
  />
);
