namespace Brondelix.Content;

/// What characters say to each other.
public sealed class DialogWords : Glossary
{
    protected override string Lines => """
        Speakers/Quince | Aunt Quince | Tante Coing | Тётушка Айва | マルメロおばさん | 모과 아주머니 | 海棠婶婶 | 海棠嬸嬸
        Speakers/Mash | Mr Mash | M. Purée | Господин Пюре | マッシュさん | 감자 아저씨 | 土豆泥先生 | 薯泥先生
        Speakers/Worm | Mr Worm | M. Ver | Господин Червь | ミミズさん | 지렁이 아저씨 | 蚯蚓先生 | 蚯蚓先生
        Speakers/Snail | The traveller | La voyageuse | Путешественница | 旅のカタツムリ | 여행자 달팽이 | 旅行的蜗牛 | 旅行的蝸牛
        Speakers/Rasko | Rasko | Rasko | Rasko | Rasko | Rasko | Rasko | Rasko
        Speakers/Yestin | Yestin | Yestin | Yestin | Yestin | Yestin | Yestin | Yestin
        Speakers/Borrak | Borrak | Borrak | Borrak | Borrak | Borrak | Borrak | Borrak
        Speakers/Pellwin | Pellwin | Pellwin | Pellwin | Pellwin | Pellwin | Pellwin | Pellwin

        Dialogs/Soup1 | Bring back the light, dears!\nI'm cooking soup in the dark. | Ramenez la lumière, mes petits !\nJe fais ma soupe dans le noir. | Верните свет, милые!\nЯ варю суп в темноте. | あかりを取り返しておくれ！\nまっくらな中で、スープ作りだよ。 | 얘들아, 빛을 되찾아 주렴!\n깜깜한 데서 수프를 끓이고 있단다. | 孩子们，快把灯光找回来！\n我正摸黑煮汤呢。 | 孩子們，快把燈光找回來！\n我正摸黑煮湯呢。
        Dialogs/Soup2 | Soup! What's in it? | De la soupe ! À quoi ? | Суп! А с чем? | スープ！　具はなに？ | 수프! 뭐가 들었어요? | 汤！里面放了什么？ | 湯！裡面放了什麼？
        Dialogs/Soup3 | Leeks, I hope.\nI can't find my other slipper. | Aux poireaux, j'espère.\nJe ne trouve plus ma pantoufle. | Надеюсь, с луком.\nНикак не найду второй тапок. | ネギのはずだよ。\nスリッパがかたっぽないけどね。 | 대파였으면 좋겠구나.\n슬리퍼 한 짝이 안 보여. | 但愿是大葱。\n我有一只拖鞋找不着了。 | 但願是大蔥。\n我有一隻拖鞋找不到了。
        Dialogs/Occupied1 | Occupied! | Occupé ! | Занято! | 入ってます！ | 안에 감자 있소! | 里面有人！ | 裡面有人！
        Dialogs/Peace1 | Peace at last.\nDo shut the door. | Enfin la paix.\nFerme donc la porte. | Наконец-то покой.\nДверь-то закрой. | やっと落ち着ける。\nドアはしめてくれよ。 | 드디어 조용하군.\n문 좀 닫아 주게. | 总算清静了。\n请把门带上。 | 總算清靜了。\n請把門帶上。
        Dialogs/Beetles1 | Beetles! | Des scarabées ! | Жуки! | カブトムシだよ！ | 딱정벌레! | 甲虫！ | 甲蟲！
        Dialogs/Recipe1 | Take two leeks.\nTake one more.\nStir to the left.\nStir to the right.\nThen light the stove. | Prends deux poireaux.\nPuis encore un.\nTourne à gauche.\nTourne à droite.\nPuis allume le feu. | Возьми два порея.\nИ ещё один.\nПомешай влево.\nПомешай вправо.\nТеперь зажги плиту. | ネギを2本。\nもう1本。\n左にまぜて。\n右にまぜて。\nそれから火をつける。 | 대파 두 개.\n하나 더.\n왼쪽으로 젓고.\n오른쪽으로 젓고.\n그다음 불을 켜렴. | 拿两根大葱。\n再拿一根。\n往左搅。\n往右搅。\n然后生火。 | 拿兩根大蔥。\n再拿一根。\n往左攪。\n往右攪。\n然後生火。
        Dialogs/Recipe2 | In my day the stove came first. | De mon temps, le feu venait d'abord. | В моё время начинали с плиты. | むかしは、火が先じゃった。 | 우리 땐 불부터 켰는데. | 我们那时候得先点火。 | 我們那時候得先點火。
        Dialogs/Coats1 | Coats, please. | Les manteaux, je vous prie. | Пальто, пожалуйста. | コートをおあずかりします。 | 외투를 맡겨 주세요. | 请寄存大衣。 | 請寄存大衣。
        Dialogs/Coats2 | We have none. | On n'en a pas. | У нас их нет. | 持ってないよ。 | 외투가 없는데요. | 我们没有大衣。 | 我們沒有大衣。
        Dialogs/Coats3 | Then I'll hang up your lights. | Alors j'accroche vos lumières. | Тогда повешу ваши огоньки. | では、あかりをおあずかりします。 | 그럼 불빛을 걸어 두죠. | 那就把你们的灯火挂起来。 | 那就把你們的燈火掛起來。
        Dialogs/Luggage1 | I've never walked so fast! | Je n'ai jamais marché si vite ! | Я ещё никогда\nтак быстро не ходила! | こんなに速く歩くの、はじめて！ | 이렇게 빨리 걷긴 처음이야! | 我从没走得这么快过！ | 我從沒走得這麼快過！
        Dialogs/Luggage2 | You're not getting anywhere. | Tu n'avances pas. | Ты стоишь на месте. | ぜんぜん進んでないよ。 | 제자리인데요. | 可你一步也没往前啊。 | 可你一步也沒往前啊。
        Dialogs/First1 | First! | Première ! | Первая! | いちばん乗り！ | 일등! | 第一名！ | 第一名！
        Dialogs/Psst1 | Psst. He's only just dropped off. | Psst. Il vient de s'endormir. | Тс-с. Он только что уснул. | しーっ。やっと、ねたところです。 | 쉿. 이제 막 잠들었어요. | 嘘。他才刚睡着。 | 噓。他才剛睡著。
        Dialogs/Psst2 | (Nobody told my stomach.) | (Mon ventre n'est pas au courant.) | (Мой живот об этом не знает.) | （おなかの虫は、起きてるよ。） | (내 배꼽시계는 안 자는데.) | （我的肚子还不知道。） | （我的肚子還不知道。）
        Dialogs/Upstairs1 | Quiet up there!\nSome of us live down here. | Silence, là-haut !\nIl y a des gens en dessous. | Тише там, наверху!\nТут внизу живут. | 上のかた、おしずかに！\n下にも住んでおります。 | 위층, 조용히 좀!\n아래층에도 사람 살아요. | 楼上安静点！\n楼下还有人住呢。 | 樓上安靜點！\n樓下還有人住呢。
        Dialogs/Upstairs2 | She says the same. | Elle dit la même chose. | Она говорит то же самое. | 向こうも同じことを言うとる。 | 저쪽도 같은 말을 하는구먼. | 她也是这么说的。 | 她也是這麼說的。
        Dialogs/Soaked1 | I only came to complain.\nIt needs salt. | J'étais venu me plaindre.\nÇa manque de sel. | Я пришёл только пожаловаться.\nСоли маловато. | もんくを言いに来ただけです。\nそれにしても、しおが足りませんな。 | 따지러 왔을 뿐인데.\n좀 싱겁군. | 我只是来抱怨的。\n淡了点。 | 我只是來抱怨的。\n淡了點。
        Dialogs/Fan1 | My fan!\nI was still using it. | Mon éventail !\nJe m'en servais encore. | Мой веер!\nОн мне ещё нужен. | わたしのせんす！\nまだ使っていたのに。 | 내 부채!\n아직 쓰고 있었는데. | 我的扇子！\n我还在用呢。 | 我的扇子！\n我還在用呢。
        Dialogs/Fan2 | "Borrowed", says the label. | « Emprunté », dit l'étiquette. | На бирке написано:\n«взято на время». | 「かりもの」と書いてあるのう。 | 꼬리표엔 '빌린 것'이라고 적혀 있구먼. | 标签上写着“借来的”。 | 標籤上寫著「借來的」。
        Dialogs/Fan3 | Then I shall stand here\nuntil he brings it back. | Alors je reste ici\njusqu'à ce qu'il le rende. | Тогда я буду стоять тут,\nпока не вернут. | なら、返しに来るまで、\nここに立っているわ。 | 그럼 돌려줄 때까지\n여기 서 있을래요. | 那我就站在这儿，\n等他还回来。 | 那我就站在這裡，\n等他還回來。

        PopUps/Test | A walking hedge!\nIn my day they stayed put. | Une haie qui marche.\nOn aura tout vu. | Ходячая изгородь.\nВ моё время они стояли. | 歩く生け垣か。\n昔は立っておったが。 | 걸어 다니는 울타리라니.\n우리 땐 서 있었는데. | 会走路的树篱！\n当年它们都站着不动。 | 會走路的樹籬！\n當年它們都站著不動。
        PopUps/Supper | Supper is\ngetting cold! | Le souper refroidit ! | Ужин стынет! | ごはんがさめるよ！ | 저녁 다 식는다! | 晚饭要凉啦！ | 晚飯要涼啦！
        PopUps/Hungry | I like it cold too. | Je l'aime froid aussi. | Я и холодный люблю. | さめても、おいしいよ。 | 식어도 좋아요. | 凉的我也爱吃。 | 涼的我也愛吃。
        """;
}
