import { PageNames } from '#/api/analytics/ids';

/** A screen's default parameters. What a navigation passes lies over them. */
export type RouteDefaults = {
  /** The page's id in analytics records. */
  pageId?: number;
  /** The mini-program page with the same content, for share cards and QR codes. */
  wxPath?: string;
  [parameter: string]: unknown;
};

export type RouteEntry = {
  name: string;
  initialParams?: RouteDefaults;
  /** Its parameters must not come from outside: no address opens it, only `RootNavigation`. */
  byAppOnly?: true;
};

const mainRouters = [
  { name: 'tab' },
  { name: 'acode', initialParams: { pageId: PageNames.Acode } },
  { name: 'modifypasspage' },
  { name: 'bindphonepage', byAppOnly: true },
  { name: 'bindwxpage' },
  { name: 'help' },
  { name: 'msgcenter', initialParams: { pageId: PageNames.MsgCenter } },
  { name: 'debugpage' },
  { name: 'setting', initialParams: { pageId: PageNames.Setting } },
  { name: 'privacyauthorization', initialParams: { pageId: PageNames.PrivacyAuthorization } },
  { name: 'article', initialParams: { pageId: PageNames.Article, wxPath: 'pages/article/detail' } },
  { name: 'univ', initialParams: { pageId: PageNames.Univ, wxPath: 'subCollege/univ/detail' } },
  {
    name: 'newuniv',
    initialParams: { pageId: PageNames.NewUniv, wxPath: 'subCollege/univ/detail' },
  },
  { name: 'major', initialParams: { pageId: PageNames.Major, wxPath: 'subCollege/major/detail' } },
  {
    name: 'newmajor',
    initialParams: { pageId: PageNames.NewMajor, wxPath: 'subCollege/major/detail' },
  },
  { name: 'majorcourse', initialParams: { pageId: PageNames.MajorCourseList } },
  { name: 'case', initialParams: { pageId: PageNames.Case, wxPath: 'subCollege/case/detail' } },
  {
    name: 'newcase',
    initialParams: { pageId: PageNames.NewCase, wxPath: 'subCollege/case/detail' },
  },
  { name: 'serviceV2', initialParams: { pageId: PageNames.Course } },
  {
    name: 'webview',
    initialParams: {
      pageId: PageNames.WebViewPage,
      withShare: false,
      showClose: false,
      navBar: 'navi',
      gesture: true,
      withRightBtn: true,
      showLoading: true,
    },
  },
] as const satisfies RouteEntry[];

const loginRoute = {
  name: 'login',
  initialParams: { pageId: PageNames.Login, showClose: true },
} as const satisfies RouteEntry;

const restRouters = [
  { name: 'usersetting', initialParams: { pageId: PageNames.UserSetting } },
  { name: 'demo' },
  { name: 'example' },
  { name: 'costcalculator', initialParams: { pageId: PageNames.CostCalculator } },
  { name: 'costcalculatorresult', initialParams: { pageId: PageNames.CostCalculatorResult } },
  { name: 'costcalculatortips', initialParams: { pageId: PageNames.CostCalculatorTips } },
  { name: 'search', initialParams: { pageId: PageNames.Search } },
  { name: 'address' },
  { name: 'editaddress', byAppOnly: true },
  { name: 'comfirm' },
  { name: 'ordersuccess' },
  { name: 'nickerpage' },
  { name: 'boardsetting' },
  { name: 'deregister' },
  { name: 'adviser', initialParams: { pageId: PageNames.Adviser } },
  { name: 'adviserlist', initialParams: { pageId: PageNames.AdviserList } },
  { name: 'clue', initialParams: { pageId: PageNames.Clue } },
  { name: 'cluesuccess', initialParams: { pageId: PageNames.ClueSuccess } },
  { name: 'vip' },
  { name: 'viprecord' },
  { name: 'documents', initialParams: { pageId: PageNames.DocList } },
  { name: 'docrecord', initialParams: { pageId: PageNames.DocRecord } },
  { name: 'docdetail', initialParams: { pageId: PageNames.DocDetail } },
  { name: 'docread' },
  { name: 'docsuccess' },
  { name: 'docconfirm', byAppOnly: true },
  { name: 'gift' },
  { name: 'college' },
  { name: 'notifyMsg', initialParams: { pageId: PageNames.NotifyMsg } },
  { name: 'rank', initialParams: { pageId: PageNames.RankV2, wxPath: 'subpages/rank/index' } },
  {
    name: 'rankdetail',
    initialParams: { pageId: PageNames.RankV2Detail, wxPath: 'subpages/rank/detail' },
  },
  { name: 'ranksearch' },
  { name: 'toplist', initialParams: { pageId: PageNames.TopDSList } },
  { name: 'race', initialParams: { pageId: PageNames.NewRace } },
  { name: 'racedetail', initialParams: { pageId: PageNames.NewRaceDetail } },
  { name: 'achievement', initialParams: { pageId: PageNames.Achievement } },
  { name: 'achievementlist', initialParams: { pageId: PageNames.AchievementList } },
  { name: 'report', initialParams: { pageId: PageNames.Report } },
  { name: 'reportdetail', initialParams: { pageId: PageNames.ReportDetail } },
  { name: 'reportsearch', initialParams: { pageId: PageNames.Search } },
  { name: 'reportresult', initialParams: { pageId: PageNames.Reportlist } },
  { name: 'searchresult', initialParams: { pageId: PageNames.Reportlist } },
  { name: 'searchlist', initialParams: { pageId: PageNames.SearchList } },
  { name: 'service', initialParams: { pageId: PageNames.Course } },
  { name: 'topdslist', initialParams: { pageId: PageNames.TopDSList } },
  { name: 'enhance', initialParams: { pageId: PageNames.Research } },
  { name: 'collection', initialParams: { pageId: PageNames.CollectList } },
  { name: 'collectiondetail', initialParams: { pageId: PageNames.CollectDetail } },
  { name: 'adviserhonor', initialParams: { pageId: PageNames.AdviserHonor } },
  { name: 'caselist', initialParams: { pageId: PageNames.CaseList } },
  { name: 'intern', initialParams: { pageId: PageNames.Internship } },
  { name: 'interndetail', initialParams: { pageId: PageNames.InternshipDetail } },
  { name: 'database', initialParams: { pageId: PageNames.DataBase } },
  { name: 'datarecord', initialParams: { pageId: PageNames.DataRecord } },
  { name: 'datadetail', initialParams: { pageId: PageNames.DataDetail } },
  { name: 'dataread', initialParams: { pageId: PageNames.DataRead } },
  { name: 'dataresult', initialParams: { pageId: PageNames.DataResult } },
  {
    name: 'list',
    initialParams: { pageId: PageNames.List, wxPath: 'subpages/pickschoollist/index' },
  },
  {
    name: 'listresult',
    initialParams: { pageId: PageNames.ListResult, wxPath: 'subpages/pickschoollist/index' },
  },
  {
    name: 'listexplain',
    initialParams: { pageId: PageNames.ListExplain, wxPath: 'subpages/pickschoollist/index' },
  },
  { name: 'yasi', initialParams: { pageId: PageNames.Yasi } },
  { name: 'yasilist', initialParams: { pageId: PageNames.YasiList } },
  { name: 'yasidetail', initialParams: { pageId: PageNames.YasiDetail } },
  { name: 'yasimyrecord', initialParams: { pageId: PageNames.YasiMyRecord } },
  { name: 'yasiscorerecord', initialParams: { pageId: PageNames.YasiScoreRecord } },
  {
    name: 'articlecollection',
    initialParams: {
      pageId: PageNames.ArticleCollection,
      wxPath: 'subPackage1/pages/articlecollection/index',
    },
  },
  { name: 'collegelist', initialParams: { pageId: PageNames.CollegeList } },
  { name: 'mocktest', initialParams: { pageId: PageNames.MockTest } },
  { name: 'mockrecord', initialParams: { pageId: PageNames.MockRecord } },
  { name: 'mockdetail', initialParams: { pageId: PageNames.MockDetail } },
  { name: 'mockstart', initialParams: { pageId: PageNames.MockStart } },
  { name: 'research', initialParams: { pageId: PageNames.Research } },
  { name: 'mentorlist', initialParams: { pageId: PageNames.MentorList } },
  { name: 'mentordetail', initialParams: { pageId: PageNames.MentorDetail } },
  { name: 'projectdetail', initialParams: { pageId: PageNames.MentorProject } },
  { name: 'calendar' },
  { name: 'calendarlist' },
  {
    name: 'articlelist',
    initialParams: { pageId: PageNames.ArticleList, wxPath: 'subPackage1/pages/articlelist/index' },
  },
  {
    name: 'casecollection',
    initialParams: {
      pageId: PageNames.CaseCollection,
      wxPath: 'subPackage1/pages/casenewcollection/index',
    },
  },
  {
    name: 'photoalbum',
    initialParams: {
      pageId: PageNames.PhotoAlbum,
      wxPath: 'subPackage1/pages/univPhotoAlbum/index',
    },
  },
  {
    name: 'areahomepage',
    initialParams: {
      pageId: PageNames.AreaHomePage,
      wxPath: 'subPackage1/pages/newRegionalHomepage/index?country_id=',
    },
  },
  { name: 'preference', initialParams: { pageId: PageNames.Preference } },
  { name: 'preferenceset', initialParams: { pageId: PageNames.Preferenceset } },
  { name: 'preferencesetv2', initialParams: { pageId: PageNames.Preferenceset } },
  { name: 'browsingHistory' },
  { name: 'pkuniv' },
  {
    name: 'featurepage',
    initialParams: { pageId: PageNames.FeaturePage, wxPath: 'subPackage2/featurePage/index' },
  },
  { name: 'aipickschool', initialParams: { pageId: PageNames.AiPickSchool } },
  { name: 'aipickschoolv2', initialParams: { pageId: PageNames.AiPickSchoolV2 } },
  { name: 'aipickschoolv2result', initialParams: { pageId: PageNames.AiPickSchoolV2Result } },
  {
    name: 'aipickschoolv2projectlist',
    initialParams: { pageId: PageNames.AiPickSchoolV2ProjectList },
  },
  { name: 'searchschoolmajors', initialParams: { pageId: PageNames.SearchSchoolMajors } },
  {
    name: 'searchschoolmajorscenter',
    initialParams: { pageId: PageNames.SearchSchoolMajorsCenter },
  },
  { name: 'aipicklist', initialParams: { pageId: PageNames.AiPickSchoolList } },
  { name: 'aipickdetail', initialParams: { pageId: PageNames.AiPickSchoolDetail } },
  { name: 'aipicksetting', initialParams: { pageId: PageNames.AiPickSchoolSetting } },
  { name: 'innertab', initialParams: { ispage: true } },
  { name: 'searchv2', initialParams: { pageId: PageNames.SearchV2 } },
  { name: 'searchresultv2', initialParams: { pageId: PageNames.SearchResultV2 } },
  { name: 'searchlistv2', initialParams: { pageId: PageNames.SearchListV2 } },
  { name: 'feedback', initialParams: { pageId: PageNames.FeedBack } },
  { name: 'messageset' },
  { name: 'pk', initialParams: { pageId: PageNames.MajorPk } },
  { name: 'selectmajor', initialParams: { pageId: PageNames.MajorSelect } },
  { name: 'ukaccepted', initialParams: { pageId: PageNames.UkAccepted } },
  { name: 'ukexplan' },
  { name: 'follow', initialParams: { pageId: PageNames.Follow } },
  { name: 'followlist', initialParams: { pageId: PageNames.FollowList } },
  { name: 'followdetail', initialParams: { pageId: PageNames.FollowDetail } },
  { name: 'consultantmarketing', initialParams: { pageId: PageNames.ConsultantMarketing } },
  { name: 'schoolmajorlist', initialParams: { pageId: PageNames.SchoolMajorList } },
  { name: 'studyabroadinfo', initialParams: { pageId: PageNames.StudyAbroadInfo } },
  { name: 'studyabroadnews', initialParams: { pageId: PageNames.StudyAbroadNews } },
  { name: 'pickschoolplan', initialParams: { pageId: PageNames.PickSchoolPlan } },
] as const satisfies RouteEntry[];

/** Every screen of the root stack, in its order; the first is the one the app opens on. */
export const appRouters = [...mainRouters, loginRoute, ...restRouters] as const;

export type RouteName = (typeof appRouters)[number]['name'];

/** Whether a link, a push, a web page or the browser's address may open a route of this name. */
export const opensByAddress = (name: string): name is RouteName =>
  appRouters.some((route: RouteEntry) => route.name === name && !route.byAppOnly);
