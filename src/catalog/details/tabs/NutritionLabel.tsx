import { View } from 'react-native';
import { HtmlWebView } from '../../../components/web/HtmlWebView';
import { toScriptValue } from '../../../components/web/toScriptValue';
import type { NutritionEntry } from '../../../products/ProductRecord';
import { TEXT } from '../../../text/TEXT';
import { LABEL_SCRIPT, LABEL_STYLES } from './nutritionLabelElement';

const CONFIG = { titleFontSize: '1.3em' };

/** The black-and-white panel, in a page of its own that is as high as the panel. */
export const NutritionLabel = ({ products }: { products: NutritionEntry['nutritionLabels'] }) => (
  // A click would take the keyboard into that page, where Escape reaches nobody.
  <View pointerEvents="none">
    <HtmlWebView
      title={TEXT.VIEW_PRODUCT_DETAIL_TAB_NUTRITION}
      content='<div id="nutrition-label"></div>'
      htmlStyles={LABEL_STYLES}
      additionalScripts={`<script>${LABEL_SCRIPT}
        var label = document.createElement('larko-nutrition-label');
        label.products = ${toScriptValue(products)};
        label.config = ${toScriptValue(CONFIG)};
        document.getElementById('nutrition-label').appendChild(label);
      </script>`}
      overrideScriptContent={TELL_SIZE}
      scrollEnabled={false}
    />
  </View>
);

/** Of the panel, not of the page, which would never get lower again in a window made wider. */
const TELL_SIZE = `new ResizeObserver(function (entries) {
  var size = entries[0].contentRect;
  ReactNativeWebView.postMessage(JSON.stringify({ height: Math.ceil(size.height), width: size.width }));
}).observe(document.getElementById('nutrition-label'))`;
