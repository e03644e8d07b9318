/*
 * Serves the health zone: its topics, articles and videos, and the doctors shown beside them. The
 * routes select from the fixed POSTS and TOPICS, and the helpers above them turn the selection
 * into reply records. The only state written is followedTopicIds on the caller's account, which
 * the user_preferences routes store and read back. Doctors come from the world's directory, so an
 * article's author depends on who is bookable at the time.
 */
import type { HealthZoneArticle, HealthZoneCategory, HealthZonePost, HealthZoneVideo } from "@/model/healthZone";

import type { Api } from "../core/api";
import type { Call } from "../core/call";
import { pageOf } from "../core/paging";
import { refuse } from "../core/refusals";
import { DAY, serverTime } from "../core/time";
import { fullName, portraitUrl } from "../directory/doctors";
import { doctorRecord, isBookable } from "../directory/records/doctorRecord";
import { findSpecialty } from "../directory/seed/specialties";
import { viewerOf } from "../directory/viewer";
import { POSTS, type Post, TOPICS, type Topic, articleHtml } from "./library";

const BASE = "api/v5/hv/health_zone";
const PAGE_SIZE = 4;

const ok = (data: object) => ({ status: true, message: "ok", data });
const dateOf = ({ daysOld }: Post) => serverTime(Date.now() - daysOld * DAY);
const pictureOf = ({ id }: Post, { origin }: Call) => `${origin}/media/videos/${id}.svg`;
const addressOf = ({ id }: Post) => `https://www.youtube.com/watch?v=heliva${id}`;
/**
 * Falls back to an empty string so that article can call toLowerCase on the result.
 */
const specialtyName = ({ specialtyId }: Topic) => findSpecialty(specialtyId)?.name ?? "";
/**
 * A request without a page number gets the first page.
 */
const pageIn = <Item>(call: Call, items: Item[]) => pageOf(items, call.number("page") ?? 1, PAGE_SIZE);

const categoryRecord = ({ id, name }: Topic, { origin }: Call): HealthZoneCategory => ({
  category_id: id,
  category_name: name,
  icon: `${origin}/media/logos/${id}.svg`,
});

/**
 * A video's post_url is a watch address, while an article's is a slug of its title, such as
 * "when-to-ask-a-doctor-about-your-skin". The spelling spacialty_name belongs to the
 * HealthZonePost type and cannot be changed here alone.
 */
const postRecord = (post: Post, call: Call): HealthZonePost => ({
  ID: post.id,
  type: post.isVideo ? "video" : "article",
  title: post.title,
  post_title: post.title,
  post_image: pictureOf(post, call),
  post_url: post.isVideo ? addressOf(post) : post.title.toLowerCase().replaceAll(" ", "-"),
  post_time: dateOf(post),
  category_id: post.topic.id,
  category_name: post.topic.name,
  category_title: post.topic.name,
  specialty_id: post.topic.specialtyId,
  spacialty_name: specialtyName(post.topic),
});

/**
 * The same number goes out as both id and ID, since the reply type has the two fields.
 */
const videoRecord = (post: Post, call: Call): HealthZoneVideo => ({
  id: post.id,
  ID: post.id,
  title: post.title,
  video_url: addressOf(post),
  thumbnail: pictureOf(post, call),
  published_at: dateOf(post),
  specialty_id: post.topic.specialtyId,
  category_id: post.topic.id,
});

const postIn = (call: Call) => POSTS.find(({ id }) => id === call.number("id")) ?? refuse("This post does not exist.");

/**
 * Reads a comma-separated list of ids: "5,2" gives topics 2 and 5, in the order of TOPICS rather
 * than of the request. Unknown ids match nothing, and a missing field gives an empty list.
 */
const topicsIn = (call: Call, field: string) => {
  const ids = (call.text(field) ?? "").split(",").map(Number);
  return TOPICS.filter(({ id }) => ids.includes(id));
};

/**
 * Keeps the directory's order and stops at five doctors.
 */
const doctorsOf = ({ world }: Call, specialtyId: string | undefined) =>
  world.directory.doctors.filter((doctor) => doctor.specialtyId === specialtyId && isBookable(doctor)).slice(0, 5);

/**
 * The first bookable doctor of the post's specialty stands as its author. Without one, spreading
 * undefined adds nothing and the doctor fields are absent. postIn does not look at isVideo, so a
 * video's id is answered as an article too.
 */
function article(call: Call): HealthZoneArticle {
  const post = postIn(call);
  const specialty = specialtyName(post.topic);
  const [author] = doctorsOf(call, post.topic.specialtyId);
  return {
    ID: post.id,
    title: post.title,
    description_html: articleHtml(post, call.origin),
    post_image: pictureOf(post, call),
    specialty_id: post.topic.specialtyId,
    speciality_slug: specialty.toLowerCase(),
    posted_on: dateOf(post),
    ...(author && {
      doctor_id: author.id,
      doctor_name: fullName(author),
      doctor_image: portraitUrl(author, call.origin),
      doctor_specialization: `${specialty},${post.topic.name}`,
      doctor_intro: `${fullName(author)} has practised for ${author.experienceYears} years, and writes for patients who want plain answers to everyday questions about their health.`,
    }),
  };
}

export function healthZoneRoutes(api: Api) {
  // Filtered once, when the routes are registered; nothing here changes POSTS afterwards.
  const videos = POSTS.filter(({ isVideo }) => isVideo);

  api.get(BASE, (call) => {
    const categories = TOPICS.map((topic) => categoryRecord(topic, call));
    // Chosen by position: indexes 4 to 6 are Diabetes, Sleep and Nutrition, so reordering TOPICS
    // changes the top categories.
    return ok({ categories, top_categories: categories.slice(4, 7) });
  });
  api.get(`${BASE}/user_preferences`, (call) => {
    // An account that has saved no choice may lack the field, and then follows nothing.
    const { followedTopicIds = [] } = call.account();
    return ok(TOPICS.filter(({ id }) => followedTopicIds.includes(id)).map((topic) => categoryRecord(topic, call)));
  });
  api.post(`${BASE}/user_preferences`, (call) => {
    // Replaces the whole selection rather than adding to it, so an empty list clears it. Only ids
    // found in TOPICS are stored.
    call.account().followedTopicIds = topicsIn(call, "category").map(({ id }) => id);
    return ok({});
  });
  api.get(`${BASE}/articles`, (call) => {
    // The filter compares topic objects by identity, which works because the posts and topicsIn
    // both take theirs from TOPICS. Videos of those topics are included, told apart by their type.
    const topics = topicsIn(call, "category_id");
    return ok(
      pageIn(
        call,
        POSTS.filter(({ topic }) => topics.includes(topic)),
      ).map((post) => postRecord(post, call)),
    );
  });
  api.get(`${BASE}/category`, (call) => {
    // Only the first matching topic is described, even if several ids are sent.
    const topic = topicsIn(call, "category_id")[0] ?? refuse("This topic does not exist.");
    const description = `Short reads and videos on ${topic.subject}, from doctors whom you can book.`;
    return ok({
      category_id: topic.id,
      specialty_id: topic.specialtyId,
      specialty_name: specialtyName(topic),
      description,
    });
  });
  api.get(`${BASE}/article_detail`, (call) => ok(article(call)));
  api.get(`${BASE}/video_detail`, (call) => {
    const post = postIn(call);
    // Topics count as related when their ids leave the same remainder after division by 3: topic 2
    // goes with 5 and 8. That gives 3 topics * 2 video titles = 6 videos, or two pages.
    const related = videos.filter(({ topic }) => topic.id % 3 === post.topic.id % 3);
    // An article's id leaves main_video empty but still returns related videos.
    return ok({
      main_video: post.isVideo ? [videoRecord(post, call)] : [],
      related_video: pageIn(call, related).map((video) => videoRecord(video, call)),
    });
  });
  // ID and consultation_fee come after the spread, so they win over fields of the same name in
  // doctorRecord. The fee is that of the doctor's first practice, or undefined without one.
  api.get(`${BASE}/doctor_carousal`, (call) =>
    ok(
      doctorsOf(call, call.text("specialization_id")).map((doctor) => ({
        ...doctorRecord(doctor, viewerOf(call)),
        ID: doctor.id,
        consultation_fee: doctor.practices[0]?.fee,
      })),
    ),
  );
  api.get(`${BASE}/home_videos`, (call) => ok({ videos: videos.slice(0, 4).map((post) => postRecord(post, call)) }));
}
