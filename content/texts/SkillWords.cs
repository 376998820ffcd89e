namespace Brondelix.Content;

/// The names of skills, what they do, and what their upgrades add.
public sealed class SkillWords : Glossary
{
    protected override string Lines => """
        Skills/scenaryMask | Sharp Eyes | Œil vif | Зоркий глаз | するどい目 | 밝은 눈 | 好眼力 | 好眼力
        Skills/scenaryMask/What | Leaves that hide secrets turn to glass. | Les feuilles laissent voir les secrets. | Сквозь листья видны тайники. | ひみつをかくす葉っぱが、すけて見える。 | 비밀을 가린 잎이 투명해져요. | 遮住秘密的叶子变得透明。 | 遮住秘密的葉子變得透明。
        Skills/soulMagnet | Come Home | Reviens | Ко мне | おかえり | 돌아와 | 回来吧 | 回來吧
        Skills/soulMagnet/What | Fallen friends' lights fly to her. | Les lumières des amis volent vers elle. | Огоньки друзей летят к ней. | たおれたなかまの光が、とんでくる。 | 친구의 빛이 날아와요. | 伙伴的光会飞向她。 | 夥伴的光會飛向她。
        Skills/soulMagnet/Hard | It doesn't help on "Hard". | Sans effet en « Difficile ». | На «Трудно» не помогает. | 「むずかしい」では使えない。 | '어려움'에서는 소용없어요. | 困难模式下无效。 | 困難模式下無效。
        Skills/coinMagnet | Big Appetite | Gros appétit | Аппетит | 食いしんぼう | 먹보 | 好胃口 | 好胃口
        Skills/coinMagnet/What | Pips roll to him. | Les pépins roulent vers lui. | Семечки катятся к нему. | タネが転がってくる。 | 씨앗이 굴러와요. | 果籽会滚向他。 | 果籽會滾向他。
        Skills/regeneration | Green Fingers | Main verte | Лёгкая рука | 花さかじいさん | 약손 | 妙手回春 | 妙手回春
        Skills/regeneration/What | Beaten foes drop hearts. | Les ennemis vaincus laissent des cœurs. | Враги роняют сердечки. | たおすと、ハートが出てくる。 | 물리친 적이 하트를 떨어뜨려요. | 敌人会掉落爱心。 | 敵人會掉落愛心。
        Skills/powerUpRasko | A Basket of Raskos | Un panier de Raskos | Корзина Rasko | かごいっぱいのRasko | Rasko 한 바구니 | 一篮 Rasko | 一籃 Rasko
        Skills/powerUpRasko/What | Ten of him tumble out. | Dix Raskos dégringolent. | Выкатываются десять Rasko. | 10人の分身がとび出す。 | 분신 열 명이 쏟아져요. | 十个分身滚出来。 | 十個分身滾出來。
        Skills/powerUpRasko/1 | Fourteen of him. | Ils sont quatorze. | Их четырнадцать. | 分身が14人に。 | 분신이 열네 명. | 十四个分身。 | 十四個分身。
        Skills/powerUpRasko/2 | Twenty, and they roll farther. | Vingt, et ils roulent plus loin. | Двадцать, и катятся дальше. | 20人が、もっと遠くへ。 | 스무 명, 더 멀리. | 二十个，滚得更远。 | 二十個，滾得更遠。
        Skills/powerUpYestin | The Great Whirl | Le grand tourbillon | Большой вихрь | 大つむじ風 | 큰 회오리 | 大旋风 | 大旋風
        Skills/powerUpYestin/What | A storm of petals. | Une tempête de pétales. | Буря лепестков. | 花びらのあらし。 | 꽃잎 폭풍이 몰아쳐요. | 花瓣风暴。 | 花瓣風暴。
        Skills/powerUpYestin/1 | A wider storm. | Plus large. | Буря шире. | もっと広く。 | 더 넓게. | 范围更大。 | 範圍更大。
        Skills/powerUpYestin/2 | It draws foes in. | Elle attire les ennemis. | Затягивает врагов. | てきをすいよせる。 | 적을 끌어당겨요. | 把敌人卷进来。 | 把敵人捲進來。
        Skills/powerUpBorrak | The Giant Pumpkin | La citrouille géante | Тыква-великан | おばけカボチャ | 거대 호박 | 大南瓜 | 大南瓜
        Skills/powerUpBorrak/What | He flattens everything. | Il roule sur tout. | Раскатает всех в блин. | なんでもペシャンコ。 | 뭐든 깔아뭉개며 굴러요. | 一路滚过去。 | 一路滾過去。
        Skills/powerUpBorrak/1 | Even heavier. | Encore plus lourd. | Ещё тяжелее. | もっと重く。 | 더 무겁게. | 更重了。 | 更重了。
        Skills/powerUpBorrak/2 | Seeds fly everywhere. | Les graines volent partout. | Семена летят во все стороны. | カボチャのたねがとびちる。 | 호박씨가 사방으로 튀어요. | 瓜子四处飞。 | 瓜子四處飛。
        Skills/powerUpPellwin | The Moon Cat | Le chat de lune | Лунный кот | 月のネコ | 달 고양이 | 月亮猫 | 月亮貓
        Skills/powerUpPellwin/What | A cat that can't sit still. | Un chat qui ne tient pas en place. | Кот, которому не сидится. | じっとしていられないネコ。 | 가만히 못 있는 고양이. | 一只停不下来的猫。 | 一隻停不下來的貓。
        Skills/powerUpPellwin/1 | Crescents of light. | Des croissants de lumière. | Полумесяцы света. | 三日月の光がとぶ。 | 빛의 초승달. | 月牙形的光。 | 月牙形的光。
        Skills/powerUpPellwin/2 | Longer crescents. | De plus longs croissants. | Полумесяцы длиннее. | もっと長い三日月。 | 더 긴 초승달. | 更长的月牙。 | 更長的月牙。
        """;
}
