import { Popup } from '@/common/widgets/Popup';

export class PrivacyAgreement extends Popup {}
