import { View } from 'react-native';

import type { PdfView as PhonePdfView } from './PdfView';
import { isWebAddress } from './webAddress';

/** The browser's own viewer, without its tool bar. */
export const PdfView: typeof PhonePdfView = ({ uri, style }) => (
  <View style={style}>
    {isWebAddress(uri) && (
      <iframe
        src={`${uri}#toolbar=0&navpanes=0&view=FitH`}
        style={{ position: 'absolute', width: '100%', height: '100%', border: 0 }}
      />
    )}
  </View>
);
