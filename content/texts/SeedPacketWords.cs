namespace Brondelix.Content;

/// The texts of the menus in which heroes learn skills and choose clothes.
public sealed class SeedPacketWords : Glossary
{
    protected override string Lines => """
        UI_MENU/Skills | Skills | Talents | Умения | わざ | 기술 | 技能 | 技能
        Packets/Skills/Note | Keys unlock new skills.\nChoose a hero, then a skill. | Les clés débloquent des talents.\nChoisis un héros, puis un talent. | Ключи открывают умения.\nВыбери героя, затем умение. | カギで新しいわざをおぼえるよ。\nヒーローをえらんで、わざをえらぼう。 | 열쇠로 새 기술을 배워요.\n영웅을 고른 다음 기술을 고르세요. | 钥匙能解锁新技能。\n先选英雄，再选技能。 | 鑰匙能解鎖新技能。\n先選英雄，再選技能。
        Packets/Skills/Buy | Learn | Apprendre | Выучить | おぼえる | 배우기 | 学习 | 學習
        Packets/Skills/Ask | Learn it? | L'apprendre ? | Выучить? | おぼえる？ | 배울까요? | 要学这个技能吗？ | 要學這個技能嗎？
        Packets/Skills/Price | {NAME}\nKeys: {COINS_COUNT} | {NAME}\nClés : {COINS_COUNT} | {NAME}\nКлючи: {COINS_COUNT} | {NAME}\nカギ：{COINS_COUNT} | {NAME}\n열쇠: {COINS_COUNT} | {NAME}\n钥匙：{COINS_COUNT} | {NAME}\n鑰匙：{COINS_COUNT}
        Packets/Skills/Later | Learn the one before it first. | Apprends d'abord celui d'avant. | Сначала предыдущее. | 先に、前のわざをおぼえよう。 | 앞 기술부터 배우세요. | 先学前一个。 | 先學前一個。
        Packets/Skills/How | Press it when your power bar is full. | Appuie quand la jauge est pleine. | Нажми, когда сила накопится. | パワーがたまったら、おしてね。 | 파워가 가득 차면 누르세요. | 能量满了就能用。 | 能量滿了就能用。
        Packets/Skills/HowHalf | Press it when your power bar is half full. | Appuie dès que la jauge est à moitié pleine. | Нажми, когда сила накопится до половины. | パワーが半分たまったら、おしてね。 | 파워가 반쯤 차면 누르세요. | 能量过半就能用。 | 能量過半就能用。

        Packets/Skins/Note | Pips buy hats and clothes.\nChoose a hero and try them on. | Des tenues contre tes pépins !\nChoisis un héros et essaie-les. | За семечки дают наряды.\nВыбери героя и примеряй. | タネでぼうしや服が買えるよ。\nヒーローをえらんで、着てみよう。 | 씨앗으로 모자와 옷을 사요.\n영웅을 골라 입혀 보세요. | 果籽可以买帽子和衣服。\n选一位英雄，试穿看看。 | 果籽可以買帽子和衣服。\n選一位英雄，試穿看看。
        Packets/Skins/Buy | Buy | Acheter | Купить | 買う | 사기 | 购买 | 購買
        Packets/Skins/Ask | Buy it? | L'acheter ? | Купить? | 買う？ | 살까요? | 要购买吗？ | 要購買嗎？
        Packets/Skins/Price | {NAME}\nPips: {COINS_COUNT} | {NAME}\nPépins : {COINS_COUNT} | {NAME}\nСемечки: {COINS_COUNT} | {NAME}\nタネ：{COINS_COUNT} | {NAME}\n씨앗: {COINS_COUNT} | {NAME}\n果籽：{COINS_COUNT} | {NAME}\n果籽：{COINS_COUNT}

        Bonuses/Title | Rewards | Récompenses | Награды | ごほうび | 보상 | 奖励 | 獎勵
        Bonuses/Life | More life | Davantage de vie | Больше жизни | 元気アップ | 체력 쑥쑥 | 更多生命 | 更多生命
        Bonuses/Life/What | For every four playbills with green leaves. | Pour quatre affiches à feuilles vertes. | За каждые четыре афиши с зелёными листьями. | 緑の葉のポスター4まいごとに。 | 초록 잎 포스터 네 장마다. | 每集齐四张绿叶海报，就加一次。 | 每集齊四張綠葉海報，就加一次。
        Bonuses/Power | More power | Davantage de pouvoir | Больше силы | パワーアップ | 파워 쑥쑥 | 更多能量 | 更多能量
        Bonuses/Power/What | For every four playbills with golden bulbs. | Pour quatre affiches à ampoules dorées. | За каждые четыре афиши с золотыми лампами. | 金の電球のポスター4まいごとに。 | 금빛 전구 포스터 네 장마다. | 每集齐四张金灯泡海报，就加一次。 | 每集齊四張金燈泡海報，就加一次。
        Bonuses/Attack | Harder hits | Des coups plus forts | Сильнее удары | たたく力アップ | 공격력 쑥쑥 | 更强攻击 | 更強攻擊
        Bonuses/Attack/What | For every four playbills with red bunting. | Pour quatre affiches à fanions rouges. | За каждые четыре афиши с красными флажками. | 赤いはたのポスター4まいごとに。 | 빨간 깃발 포스터 네 장마다. | 每集齐四张红彩旗海报，就加一次。 | 每集齊四張紅彩旗海報，就加一次。

        Skins/Rasko | Coat and Scarf | Manteau et écharpe | Пальто и шарф | コートとマフラー | 외투와 목도리 | 外套和围巾 | 外套和圍巾
        Skins/Rasko/What | Always half out of the door. | Toujours un pied dehors. | Уже почти за дверью. | いつも、もうドアの外。 | 언제나 나가기 직전. | 总是准备出门。 | 總是準備出門。
        Skins/Gardener | The Gardener | Le jardinier | Садовник | 庭いじり名人 | 정원사 | 园丁 | 園丁
        Skins/Gardener/What | Never weeded a bed, but he has the hose. | N'a jamais désherbé, mais il a le tuyau. | Грядок не полол, зато есть шланг. | 草むしりはしないが、ホースはある。 | 잡초는 안 뽑지만 호스는 있어요. | 从没除过草，但有水管。 | 從沒除過草，但有水管。
        Skins/Toadstool | The Toadstool | L'amanite | Мухомор | どくキノコ | 독버섯 | 毒蘑菇 | 毒蘑菇
        Skins/Toadstool/What | Someone rents the attic. That's their washing. | Grenier loué. Le linge est aux locataires. | Чердак сдан. Бельё — жильцов. | 屋根うらに、だれか住んでいる。せんたく中。 | 다락방은 세놓았어요. 빨래는 세입자 것. | 阁楼已出租，衣服是房客的。 | 閣樓已出租，衣服是房客的。
        Skins/Nightcap | The Sleepwalker | Le somnambule | Лунатик | ねぼけさんぽ | 잠결에 산책 | 梦游者 | 夢遊者
        Skins/Nightcap/What | Quilt and all. Please don't wake him. | Avec sa couette. Ne pas réveiller. | Вместе с одеялом. Не будить! | ふとんごと、おさんぽ中。起こさないでね。 | 이불까지 챙겼어요. 깨우지 마세요. | 带着被子走。请勿叫醒。 | 帶著被子走。請勿叫醒。

        Skins/Yestin | Blossom and Silk | Fleur et soie | Цветок и шёлк | 花とシルク | 꽃과 비단 | 花与丝绸 | 花與絲綢
        Skins/Yestin/What | Out for a walk. She meant to be back by now. | Juste un petit tour. C'était hier. | Вышла на минутку. Ещё гуляет. | ちょっとおさんぽ。もう帰るはずだったのに。 | 산책용. 벌써 돌아왔어야 했는데. | 出来散个步，早该到家了。 | 出來散個步，早該到家了。
        Skins/Hive | The Hive | La ruche | Улей | ミツバチの家 | 벌집 | 蜂巢 | 蜂巢
        Skins/Hive/What | Honey is good for the skin. The hem drips. | Le miel adoucit la peau. Mais ça colle. | Мёд полезен для кожи. Только всё липнет. | はちみつで、おはだツヤツヤ。ちょっとベタベタ。 | 꿀은 피부에 좋아요. 좀 끈적거리지만. | 蜂蜜养颜，就是有点黏。 | 蜂蜜養顏，就是有點黏。
        Skins/Teacup | The Teacup | La tasse de thé | Чашка чая | ティーカップ | 찻잔 | 茶杯 | 茶杯
        Skins/Teacup/What | She never spills a drop. | Pas une goutte de perdue. | Ни капли не пролито. | ぜったいに、こぼさない。 | 한 방울도 안 흘려요. | 一滴也没洒。 | 一滴也沒灑。
        Skins/Moth | The Pale Moth | Le papillon pâle | Бледный мотылёк | 月夜のガ | 창백한 나방 | 苍白的飞蛾 | 蒼白的飛蛾
        Skins/Moth/What | She says that lanterns love her. | Les lanternes l'adorent, dit-elle. | Говорит, фонари её любят. | ランタンにもてるらしい。 | 등불이 자기를 좋아한대요. | 她说灯笼都爱她。 | 她說燈籠都愛她。

        Skins/Borrak | The Apron | Le tablier | Фартук | エプロン | 앞치마 | 围裙 | 圍裙
        Skins/Borrak/What | There might be soup. | Au cas où il y aurait de la soupe. | Вдруг дадут суп. | スープがあるかも。 | 수프가 있을지도 몰라요. | 说不定有汤喝。 | 說不定有湯喝。
        Skins/Baker | The Baker | Le boulanger | Пекарь | パン屋 | 제빵사 | 面包师 | 麵包師
        Skins/Baker/What | Bakes everything but pumpkin pie. | Tout, sauf la tarte à la citrouille. | Всё, кроме тыквенного пирога. | なんでも作る。カボチャパイだけは、いや。 | 호박파이만 빼고 다 있어요. | 什么都烤，就是不烤南瓜派。 | 什麼都烤，就是不烤南瓜派。
        Skins/Nest | The Nest | Le nid | Гнездо | 鳥のす | 둥지 | 鸟窝 | 鳥窩
        Skins/Nest/What | There's a hen on him. He daren't move. | Une poule couve. Il n'ose pas bouger. | На нём наседка. Он боится шевельнуться. | めんどりがいるから、動けない。 | 암탉이 앉아서 꼼짝 못 해요. | 母鸡坐在头上，他不敢动。 | 母雞坐在頭上，他不敢動。
        Skins/Dancer | The Dancer | La danseuse | Танцовщица | ダンサー | 무용수 | 舞者 | 舞者
        Skins/Dancer/What | Light as a feather, he says. | Léger comme une plume, dit-il. | Говорит, лёгкий как пёрышко. | 羽のように軽い、と本人。 | 깃털처럼 가볍대요, 본인 말로는. | 他说自己身轻如燕。 | 他說自己身輕如燕。

        Skins/Pellwin | The Cloak | La cape | Плащ | マント | 망토 | 斗篷 | 斗篷
        Skins/Pellwin/What | Older than the garden wall. | Plus vieille que le mur du jardin. | Старше садовой стены. | 庭のへいより古い。 | 정원 담장보다 오래됐어요. | 比花园的墙还老。 | 比花園的牆還老。
        Skins/Bather | The Bather | Le baigneur | Купальщик | おふろタイム | 물놀이꾼 | 泳客 | 泳客
        Skins/Bather/What | Calm in any water. So is the duck. | Calme dans l'eau. Le canard aussi. | Спокоен в любой воде. Утка тоже. | どんな水でも落ち着く。アヒルも。 | 어떤 물에서도 차분해요. 오리도요. | 水再深也不慌，鸭子也是。 | 水再深也不慌，鴨子也是。
        Skins/Angler | The Angler | Le pêcheur | Рыболов | つり名人 | 낚시꾼 | 钓鱼人 | 釣魚人
        Skins/Angler/What | His best catch was a boot. | Sa plus belle prise : une botte. | Лучший улов — сапог. | いちばんの大物は、長ぐつ。 | 가장 큰 수확은 장화 한 짝. | 最好的收获是一只靴子。 | 最好的收穫是一隻靴子。
        Skins/Cuckoo | The Cuckoo Clock | Le coucou | Часы с кукушкой | はと時計 | 뻐꾸기시계 | 布谷鸟钟 | 咕咕鐘
        Skins/Cuckoo/What | Always on time, and very loud. | Toujours à l'heure, et très bruyant. | Всегда вовремя — и на весь сад. | 時間にきっちり。声はでっかい。 | 정각마다 시끄러워요. | 从不迟到，嗓门特大。 | 從不遲到，嗓門特大。
        """;
}
