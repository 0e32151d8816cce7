/*
 * Draws a single view, chosen by letters in the address's query, without the rest of the app:
 * pages of the guide, the splash picture, `Drawings` or `Icons`. The query is read once, when the
 * module loads, so another choice needs a reload.
 */
import { registerRootComponent } from 'expo';
import { Image, ScrollView, View, Text, StyleSheet } from 'react-native';
import Icons, { Drawings } from './pages/Icons';
import { Images } from '@/res/images';
import { Variable } from '@/design/Variable';
/**
 * An `x` anywhere in the query picks the second picture of each pair and the higher button.
 */
const ios = location.search.includes('x');
const pages = [
  { pictures: [Images.guide1, Images.guide1_x], title: '育儿难题，天天都有', text: '写作业、玩手机、闹情绪\n一桩接一桩，不知道该怎么办' },
  { pictures: [Images.guide2, Images.guide2_x], title: '想让孩子变得更强', text: '却不知道该培养哪些能力\n也不知道从哪里做起' },
  { pictures: [Images.guide3, Images.guide3_x], title: '现在，和Venlora一起出发', text: '跟着专家学，陪着孩子练\n每天进步一点点' },
];
const bb = ios ? 85 : 55;
/**
 * The words stand above the button: with a `wHeight` of 800 and `bb` at 55, their bottom is at 55
 * + 46 + 36 = 137.
 */
const styles = StyleSheet.create({
  picture: { width: Variable.wWdith, height: Variable.wHeight },
  words: { position: 'absolute', left: 24, right: 24, bottom: bb + 46 + 0.045 * Variable.wHeight, alignItems: 'center' },
  title: { fontSize: Variable.font24, fontWeight: '600', color: Variable.black_five },
  text: { marginTop: 10, fontSize: Variable.font15, lineHeight: 24, textAlign: 'center', color: Variable.basalt_grey },
  button: { position: 'absolute', left: 82, bottom: bb, width: Variable.wWdith - 164, height: 46, borderRadius: 23, alignItems: 'center', justifyContent: 'center', backgroundColor: '#FF904D' },
  label: { color: '#fff', fontSize: Variable.font14, fontWeight: '500' },
});
/**
 * `p0` to `p2` select the pages; without one of them nothing is drawn.
 */
const Guide = () => (
  <View>{pages.filter((_, i) => location.search.includes('p' + i)).map((p, i) => (
    <View key={i}>
      <Image source={p.pictures[ios ? 1 : 0]} style={styles.picture} resizeMode="cover" />
      <View style={styles.words}><Text style={styles.title}>{p.title}</Text><Text style={styles.text}>{p.text}</Text></View>
      <View style={styles.button}><Text style={styles.label}>下一页</Text></View>
    </View>))}</View>
);
const Splash = () => <Image source={Images.splash} style={styles.picture} resizeMode="cover" />;
// The first match wins, so `?gp1x` shows the guide's second page with its second picture, whatever
// other letters follow.
registerRootComponent(location.search.includes('g') ? Guide : location.search.includes('s') ? Splash : location.search.includes('d') ? Drawings : Icons);
