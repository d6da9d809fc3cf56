import { table } from './table.ts';

type Region = { id: number; name: string; children: Region[] };

/** A sample of the country. A city's districts follow its colon. */
const ROWS = table(
  ['id', 'name', 'cities'],
  `
11 | 北京 | 北京市:东城区,西城区,朝阳区,丰台区,石景山区,海淀区,昌平区
31 | 上海 | 上海市:黄浦区,徐汇区,长宁区,静安区,杨浦区,闵行区,浦东新区
44 | 广东省 | 广州市:越秀区,海珠区,天河区,番禺区 深圳市:罗湖区,福田区,南山区,宝安区 珠海市:香洲区,斗门区,金湾区 东莞市 中山市
32 | 江苏省 | 南京市:玄武区,秦淮区,鼓楼区,栖霞区 苏州市:姑苏区,虎丘区,吴中区 无锡市:梁溪区,滨湖区
33 | 浙江省 | 杭州市:上城区,拱墅区,西湖区,滨江区 宁波市:海曙区,江北区,鄞州区
42 | 湖北省 | 武汉市:江岸区,武昌区,洪山区 宜昌市:西陵区,夷陵区
43 | 湖南省 | 长沙市:芙蓉区,天心区,岳麓区 湘潭市:雨湖区,岳塘区
51 | 四川省 | 成都市:锦江区,武侯区,成华区 绵阳市:涪城区,游仙区
61 | 陕西省 | 西安市:碑林区,雁塔区,长安区 咸阳市:秦都区,渭城区
37 | 山东省 | 济南市:历下区,历城区 青岛市:市南区,崂山区
35 | 福建省 | 福州市:鼓楼区,仓山区 厦门市:思明区,集美区
82 | 澳门特别行政区 | 澳门半岛:花地玛堂区
81 | 香港特别行政区
`,
);

function region(id: number, text: string, below: string[]): Region {
  const children = below.filter(Boolean).map((child, index) => {
    const [name = '', districts = ''] = child.split(':');
    return region(id * 100 + index + 1, name, districts.split(','));
  });
  return { id, name: text, children };
}

export const PROVINCES = ROWS.map(({ id, name, cities }) =>
  region(Number(id), name, cities.split(' ')),
);

/** The regions from the province down to the one with this id; none for an unknown id. */
export function pathTo(id: number, regions = PROVINCES): Region[] {
  for (const one of regions) {
    const below = pathTo(id, one.children);
    if (one.id === id || below.length > 0) return [one, ...below];
  }
  return [];
}
