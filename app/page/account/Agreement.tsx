import { Popup } from '@/common/widgets/Popup';

export class Agreement extends Popup {}
