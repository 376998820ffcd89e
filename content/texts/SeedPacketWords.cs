namespace Brondelix.Content;

/// The texts of the menus in which heroes learn skills and choose clothes.
public sealed class SeedPacketWords : Glossary
{
    protected override string Lines => """
        UI_MENU/Skills | Skills | Talents | Умения | わざ | 기술 | 技能 | 技能
        Packets/Skills/Note | Keys unlock new skills.\nChoose a hero, then a skill. | Les clés ouvrent des talents.\nChoisis un héros, puis un talent. | Ключи открывают умения.\nВыбери героя, затем умение. | カギでヒーローのわざが増える。\nヒーローを選んで、わざを選ぼう。 | 열쇠로 영웅의 기술을 열어요.\n영웅을 고르고 기술을 고르세요. | 钥匙可以打开英雄的技能。\n先选英雄，再选技能。 | 鑰匙可以打開英雄的技能。\n先選英雄，再選技能。
        Packets/Skills/Buy | Learn | Apprendre | Выучить | 覚える | 배우기 | 学习 | 學習
        Packets/Skills/Ask | Learn it? | L'apprendre ? | Выучить? | 覚える？ | 배울까요? | 要学习吗？ | 要學習嗎？
        Packets/Skills/Price | {NAME}\nKeys: {COINS_COUNT} | {NAME}\nClés : {COINS_COUNT} | {NAME}\nКлючи: {COINS_COUNT} | {NAME}\nカギ：{COINS_COUNT} | {NAME}\n열쇠: {COINS_COUNT} | {NAME}\n钥匙：{COINS_COUNT} | {NAME}\n鑰匙：{COINS_COUNT}
        Packets/Skills/Later | Learn the one before it first. | Apprends d'abord celui d'avant. | Сначала предыдущее. | まず一つ前を覚えよう。 | 앞의 것부터 배우세요. | 先学前一个。 | 先學前一個。
        Packets/Skills/How | Press it when your power bar is full. | À presser quand la jauge est pleine. | Нажми, когда сила накопится. | パワーが満タンになったら押そう。 | 파워가 가득 차면 누르세요. | 能量满时按下。 | 能量滿時按下。
        Packets/Skills/HowHalf | Press it when your power bar is half full. | À presser dès que la jauge est à moitié. | Нажми, когда сила накопится до половины. | パワーが半分たまったら押そう。 | 파워가 반쯤 차면 누르세요. | 能量过半时按下。 | 能量過半時按下。

        Packets/Skins/Note | Pips buy hats and clothes.\nChoose a hero and try them on. | Les pépins paient des tenues.\nChoisis un héros et essaie-les. | За семечки дают наряды.\nВыбери героя и примеряй. | タネで帽子や服が買える。\nヒーローを選んで試着しよう。 | 씨앗으로 모자와 옷을 사요.\n영웅을 골라 입혀 보세요. | 果籽可以买帽子和衣服。\n选一位英雄，试穿看看。 | 果籽可以買帽子和衣服。\n選一位英雄，試穿看看。
        Packets/Skins/Buy | Buy | Acheter | Купить | 買う | 사기 | 购买 | 購買
        Packets/Skins/Ask | Buy it? | L'acheter ? | Купить? | 買う？ | 살까요? | 要购买吗？ | 要購買嗎？
        Packets/Skins/Price | {NAME}\nPips: {COINS_COUNT} | {NAME}\nPépins : {COINS_COUNT} | {NAME}\nСемечки: {COINS_COUNT} | {NAME}\nタネ：{COINS_COUNT} | {NAME}\n씨앗: {COINS_COUNT} | {NAME}\n果籽：{COINS_COUNT} | {NAME}\n果籽：{COINS_COUNT}

        Bonuses/Title | Rewards | Récompenses | Награды | ごほうび | 보상 | 奖励 | 獎勵
        Bonuses/Life | More life | Plus de vie | Больше жизни | もっと元気 | 더 많은 체력 | 更多生命 | 更多生命
        Bonuses/Life/What | For every four playbills with green leaves. | Pour quatre affiches à feuilles vertes. | За каждые четыре афиши с зелёными листьями. | 緑の葉のポスター4枚ごとに。 | 초록 잎 포스터 네 장마다. | 每收集四张绿叶海报。 | 每收集四張綠葉海報。
        Bonuses/Power | More power | Plus de pouvoir | Больше силы | もっとパワー | 더 많은 파워 | 更多能量 | 更多能量
        Bonuses/Power/What | For every four playbills with golden bulbs. | Pour quatre affiches à ampoules dorées. | За каждые четыре афиши с золотыми лампами. | 金の電球のポスター4枚ごとに。 | 금빛 전구 포스터 네 장마다. | 每收集四张金灯泡海报。 | 每收集四張金燈泡海報。
        Bonuses/Attack | Harder hits | Des coups plus forts | Сильнее удары | もっと強い攻撃 | 더 센 공격 | 更强攻击 | 更強攻擊
        Bonuses/Attack/What | For every four playbills with red bunting. | Pour quatre affiches à fanions rouges. | За каждые четыре афиши с красными флажками. | 赤い旗のポスター4枚ごとに。 | 붉은 깃발 포스터 네 장마다. | 每收集四张红彩旗海报。 | 每收集四張紅彩旗海報。

        Skins/Rasko | Coat and Scarf | Manteau et écharpe | Пальто и шарф | コートとマフラー | 외투와 목도리 | 外套和围巾 | 外套和圍巾
        Skins/Rasko/What | Always half out of the door. | Toujours un pied dehors. | Уже почти за дверью. | いつも出かける寸前。 | 언제나 나가기 직전. | 总是准备出门。 | 總是準備出門。
        Skins/Gardener | The Gardener | Le jardinier | Садовник | 庭師 | 정원사 | 园丁 | 園丁
        Skins/Gardener/What | Never weeded a bed, but he has the hose. | Jamais désherbé, mais il a le tuyau. | Грядок не полол, зато есть шланг. | 草むしりはしないが、ホースはある。 | 잡초는 안 뽑지만 호스는 있어요. | 从没除过草，但有水管。 | 從沒除過草，但有水管。
        Skins/Toadstool | The Toadstool | L'amanite | Мухомор | 毒キノコ | 독버섯 | 毒蘑菇 | 毒蘑菇
        Skins/Toadstool/What | Someone rents the attic. That's their washing. | Grenier loué. Le linge est aux locataires. | Чердак сдан. Бельё — жильцов. | 屋根裏は貸し出し中。洗濯物つき。 | 다락방은 세놓았어요. 빨래는 세입자 것. | 阁楼已出租，衣服是房客的。 | 閣樓已出租，衣服是房客的。
        Skins/Nightcap | The Sleepwalker | Le somnambule | Лунатик | 夢遊病者 | 몽유병자 | 梦游者 | 夢遊者
        Skins/Nightcap/What | Quilt and all. Please don't wake him. | Avec sa couette. Ne pas réveiller. | Вместе с одеялом. Не будить! | 布団ごと散歩中。起こさないで。 | 이불까지 챙겼어요. 깨우지 마세요. | 带着被子走。请勿叫醒。 | 帶著被子走。請勿叫醒。

        Skins/Yestin | Blossom and Silk | Fleur et soie | Цветок и шёлк | 花と絹 | 꽃과 비단 | 花与丝绸 | 花與絲綢
        Skins/Yestin/What | Out for a walk. She meant to be back by now. | Pour une promenade qui dure. | Для прогулки. Она затянулась. | 散歩用。もう帰るはずだった。 | 산책용. 벌써 돌아왔어야 했는데. | 散步穿的。本该回家了。 | 散步穿的。本該回家了。
        Skins/Hive | The Hive | La ruche | Улей | ミツバチの巣 | 벌집 | 蜂巢 | 蜂巢
        Skins/Hive/What | Honey is good for the skin. The hem drips. | Le miel adoucit la peau. L'ourlet goutte. | Мёд полезен для кожи. Подол капает. | はちみつは肌にいい。すそからポタポタ。 | 꿀은 피부에 좋아요. 치맛단에서 뚝뚝. | 蜂蜜养颜，裙边在滴。 | 蜂蜜養顏，裙邊在滴。
        Skins/Teacup | The Teacup | La tasse de thé | Чашка чая | ティーカップ | 찻잔 | 茶杯 | 茶杯
        Skins/Teacup/What | She never spills a drop. | Pas une goutte de perdue. | Ни капли не пролито. | 一滴もこぼさない。 | 한 방울도 안 흘려요. | 一滴也没洒。 | 一滴也沒灑。
        Skins/Moth | The Pale Moth | Le papillon pâle | Бледный мотылёк | 青白い蛾 | 창백한 나방 | 苍白的飞蛾 | 蒼白的飛蛾
        Skins/Moth/What | She says that lanterns love her. | Les lanternes l'adorent, dit-elle. | Говорит, фонари её любят. | ランタンに好かれるらしい。 | 등불이 자기를 좋아한대요. | 她说灯笼都爱她。 | 她說燈籠都愛她。

        Skins/Borrak | The Apron | Le tablier | Фартук | エプロン | 앞치마 | 围裙 | 圍裙
        Skins/Borrak/What | There might be soup. | On ne sait jamais : la soupe. | Вдруг дадут суп. | スープがあるかも。 | 수프가 있을지도 몰라요. | 说不定有汤喝。 | 說不定有湯喝。
        Skins/Baker | The Baker | Le boulanger | Пекарь | パン屋 | 제빵사 | 面包师 | 麵包師
        Skins/Baker/What | Bakes everything but pumpkin pie. | Tout, sauf la tarte au potiron. | Всё, кроме тыквенного пирога. | カボチャパイ以外なら何でも。 | 호박파이만 빼고 다 있어요. | 除了南瓜派什么都有。 | 除了南瓜派什麼都有。
        Skins/Nest | The Nest | Le nid | Гнездо | 鳥の巣 | 둥지 | 鸟窝 | 鳥窩
        Skins/Nest/What | There's a hen on him. He daren't move. | Une poule couve. Il n'ose pas bouger. | На нём наседка. Он боится шевельнуться. | めんどりが座っていて動けない。 | 암탉이 앉아서 꼼짝 못 해요. | 母鸡坐在头上，他不敢动。 | 母雞坐在頭上，他不敢動。
        Skins/Dancer | The Dancer | La danseuse | Танцовщица | 踊り子 | 무용수 | 舞者 | 舞者
        Skins/Dancer/What | Light as a feather, he says. | Léger comme une plume, dit-il. | Говорит, лёгкий как пёрышко. | 羽のように軽い、と本人。 | 깃털처럼 가볍대요, 본인 말로는. | 他说自己身轻如羽。 | 他說自己身輕如羽。

        Skins/Pellwin | The Cloak | La cape | Плащ | マント | 망토 | 斗篷 | 斗篷
        Skins/Pellwin/What | Older than the garden wall. | Plus vieille que le mur du jardin. | Старше садовой стены. | 庭の塀より古い。 | 정원 담장보다 오래됐어요. | 比花园的墙还老。 | 比花園的牆還老。
        Skins/Bather | The Bather | Le baigneur | Купальщик | 水浴びの人 | 물놀이꾼 | 泳客 | 泳客
        Skins/Bather/What | Calm in any water. So is the duck. | Calme dans l'eau. Le canard aussi. | Спокоен в любой воде. Утка тоже. | どんな水でも落ち着く。アヒルも。 | 어떤 물에서도 차분해요. 오리도요. | 水里也从容，鸭子也是。 | 水裡也從容，鴨子也是。
        Skins/Angler | The Angler | Le pêcheur | Рыболов | 釣り人 | 낚시꾼 | 钓鱼人 | 釣魚人
        Skins/Angler/What | His best catch was a boot. | Sa plus belle prise : une botte. | Лучший улов — сапог. | 一番の大物は長ぐつ。 | 가장 큰 수확은 장화 한 짝. | 最好的收获是一只靴子。 | 最好的收穫是一隻靴子。
        Skins/Cuckoo | The Cuckoo Clock | Le coucou | Часы с кукушкой | 鳩時計 | 뻐꾸기시계 | 布谷鸟钟 | 咕咕鐘
        Skins/Cuckoo/What | Always on time, and very loud. | À l'heure pile, il est bruyant. | Раз в час шумит. | 正時になるとうるさい。 | 정각마다 시끄러워요. | 整点时很吵。 | 整點時很吵。
        """;
}
