import { useEffect, useRef, useState } from 'react';
import { ScrollView } from 'react-native';
import { ClickTypes, EventTypes, PageNames, postClick, usePostAnalysisData } from '#/api/analytics';
import { api } from '#/api/catalogue';
import { WIDTH } from '#/core/device/layout';
import { openMeiqia } from '#/core/native/openMeiqia';
import { clock } from '#/core/time/clock';
import { type Consultant, useConsult } from '#/ui/detail/useConsult';
import { FixedKefuIcon } from '#/ui/floating/FixedKefuIcon';
import { SizedPicture } from '#/ui/pictures/SizedPicture';

const PAGE = PageNames.Course;
/** The adviser's id that stands for the customer service. */
const CUSTOMER_SERVICE = 16_800;
const RESTS_AFTER = 1000;

/** The poster of the study-abroad service, with the consultant whom the server recommends. */
export function Serve() {
  const [adviser, setAdviser] = useState<Consultant | null>(null);
  useEffect(() => {
    // A refusal's record counts too: the contact modal deals with what it lacks.
    void api
      .getServiceRecommend<Consultant>({ from: 'list', is_us: 0 })
      .then(({ data }) => setAdviser(data));
  }, []);

  const [isScrolling, setScrolling] = useState(false);
  const cancelRest = useRef(() => {});
  useEffect(() => () => cancelRest.current(), []);
  const onOffset = (offset: number) => {
    setScrolling(offset > 0);
    cancelRest.current();
    cancelRest.current = clock.after(RESTS_AFTER, () => setScrolling(false));
  };

  const { openClue, modal } = useConsult({
    entries: { button: { name: '留学服务列表页打开获客链接', code: 1026, withBooth: true } },
    page: PAGE,
    postAnalyticsData: usePostAnalysisData(PAGE).postAnalyticsData,
    channel: '1079206',
  });
  const isCustomerService = Number(adviser?.id) === CUSTOMER_SERVICE;
  const openChat = () => {
    void postClick(EventTypes.ButtonEvent, PAGE, {}, ClickTypes.Kefu);
    void openMeiqia('App首页');
  };

  return (
    <>
      <ScrollView
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => onOffset(nativeEvent.contentOffset.y)}
      >
        <SizedPicture
          source="orv-mp-taro/service/service-new.png"
          alt="研究生留学申请服务"
          width={WIDTH}
          height={(WIDTH * 6199) / 1125}
        />
      </ScrollView>
      {adviser && (
        <FixedKefuIcon
          text="服务咨询"
          // The button's own picture is the customer service's.
          avatar={isCustomerService ? undefined : (adviser.avatar ?? '')}
          isScrolling={isScrolling}
          onClick={isCustomerService ? openChat : () => openClue('button', adviser)}
        />
      )}
      {modal}
    </>
  );
}
