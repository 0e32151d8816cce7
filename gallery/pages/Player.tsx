/*
 * Runs the course player on a page that supplies only what the player's host interface asks for,
 * and a single clip on a second page. The course page takes its course and lesson from the
 * address, loads the details once the app's data and network are ready, and lists the lessons. The
 * first lesson pressed mounts the player; later presses go to the mounted player through its ref.
 */
import { createRef } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Data } from '@/core/Data';
import { Net } from '@/core/Net';
import { Page } from '@/core/Page';
import type { CourseDetailData } from '@/page/course/records';
import { DetailVideo, DetailVideo2 } from '@/page/player/DetailVideo';
import type { CoursePlayerHost, PlayerHost } from '@/page/player/PlayerHost';
import { VideoPlayer } from '@/page/player/VideoPlayer';
import { onBackPress } from '@/platform/appLife';

/**
 * Read once when the module loads. A parameter that is absent gives null, which lets the defaults
 * below take over.
 */
const asked = new URLSearchParams(globalThis.location?.search);

/** What the app does at its start. */
const started = Data.init().then(() => Net.init());

/**
 * While playing is unset only the lessons are drawn; setting it mounts the player.
 */
type Params = { courseID: number; fromPage?: string; playing?: boolean };

/** The course player with the least that a course page has to give it: `&course=5&lesson=2`. */
export default class Course extends Page<Params, CourseDetailData> implements CoursePlayerHost {
  fullScreen = false;
  /**
   * The value -1 stands for the main video, as in renderLessons: 'lesson=2' gives 2, and no lesson
   * gives -1.
   */
  sceneID = Number(asked.get('lesson') ?? -1);
  detailVideoReload = 0;
  private detailVideo = createRef<DetailVideo>();

  protected override willMount() {
    // Set before the base class does its part, so that anything started there finds the course. It
    // replaces a courseID passed in.
    this.param.courseID = Number(asked.get('course') ?? 5);
    super.willMount();
    // With no player mounted the handler answers false. The registration is handed to whenLeaving,
    // so it is tied to the page's life.
    this.whenLeaving(onBackPress(() => this.detailVideo.current?.onBackAndroid() ?? false));
  }

  override loadRemoteData() {
    const { courseID } = this.param;
    // All loads wait on the one shared promise, so loading again doesn't repeat the start.
    const req = started.then(() =>
      this.query<CourseDetailData>('/newcourse/detail', { course_id: courseID }),
    );
    return { req, need: true };
  }

  /**
   * Only records the lesson; the page is not redrawn here.
   */
  chooseScene(sceneID: number) {
    this.sceneID = sceneID;
  }
  showHeader() {}
  hideHeader() {}
  onShare() {
    this.detailVideo.current?.onStop();
  }
  onShareDonate() {
    this.onShare();
  }
  /**
   * Flips the sign in place, 1 to -1 and back, then redraws. No request is sent, so the change
   * lives only in the loaded data.
   */
  async changeFavorite() {
    this.data.collect_status *= -1;
    this._refresh();
  }

  override renderPage() {
    const { video } = this.data;
    // An even count draws DetailVideo and an odd one DetailVideo2. Going from 0 to 1 therefore
    // changes the component type, and React mounts a fresh player instead of updating the old one.
    const Player = this.detailVideoReload % 2 ? DetailVideo2 : DetailVideo;
    return (
      <View style={styles.page}>
        {this.param.playing && (
          <Player
            ref={this.detailVideo}
            parent={this}
            video={video}
            courseID={this.param.courseID}
            sceneID={this.sceneID}
            isFullScreen={this.fullScreen}
            onPlay={() => undefined}
            naviBuyVip={() => undefined}
          />
        )}
        {!this.fullScreen && this.renderLessons()}
      </View>
    );
  }

  private renderLessons() {
    // The main video is put in front as a lesson of its own: scenes 8 and 9 give the rows -1, 8
    // and 9. Without scenes it is the only row.
    const main = { id: -1, name: this.data.video.name, status: this.data.video.status };
    return [main, ...(this.data.video.scene_video ?? [])].map(({ id, name, status }) => (
      <TouchableOpacity key={id} style={styles.lesson} onPress={() => this.play(id)}>
        <Text style={id === this.sceneID && styles.current}>
          {name} {status === 0 && '✓'}
        </Text>
      </TouchableOpacity>
    ));
  }

  /**
   * A mounted player switches by itself. Otherwise sceneID must be set before the refresh, since
   * the new player gets it as a prop in its first render.
   */
  private play(id: number) {
    if (this.param.playing) {
      this.detailVideo.current?.changeScene(id);
      return;
    }
    this.sceneID = id;
    this.refreshNoData({ playing: true });
  }
}

/** The player alone, over a bright picture: `&src=/m/other.mp4`. */
export class Plain extends Page implements PlayerHost {
  fullScreen = false;

  override renderPage() {
    return <Clip parent={this} />;
  }
}

class Clip extends VideoPlayer {
  /**
   * Despite the field's name the default is an mp4 file. The type below is fixed to mp4 whatever
   * the address says, so src has to name such a file.
   */
  protected override m3u8 = asked.get('src') ?? '/media/files/clip.mp4';
  override videoName = '陪孩子写作业，家长最容易忽略的三件小事';
  override getVideoType = () => 'mp4' as const;
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#fff' },
  lesson: { padding: 16 },
  current: { color: '#ff7e32' },
});
