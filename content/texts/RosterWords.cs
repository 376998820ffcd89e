namespace Brondelix.Content;

/// The texts of heroes' labels, and of the supper table at which players choose their first hero.
public sealed class RosterWords : Glossary
{
    protected override string Lines => """
        Heroes/Join | Join\nin! | Viens\njouer ! | Иди\nк нам! | 参加 | 참가 | 加入 | 加入
        Heroes/Take | Pick\nme! | Prends-\nmoi ! | Бери\nменя! | 選んで！ | 날\n골라! | 选我 | 選我
        Heroes/Revive | Stay by\nmy light! | Reste près\nde moi ! | Побудь\nрядом! | そばに\nいてね！ | 곁에\n있어 줘! | 陪在\n我身边！ | 陪在\n我身邊！
        Heroes/FindLantern | Find a\nlantern! | Trouve une\nlanterne ! | Найди\nфонарь! | ランタン\nを探して | 등불을\n찾아 줘! | 找到\n灯笼！ | 找到\n燈籠！
        Heroes/BackIn | back in | retour\ndans | вернусь\nчерез | 復活\nまで | 부활까지 | 复活 | 復活
        Heroes/Checkpoint | Lamp oil | Huile | Масло | ランタンの油 | 등불 기름 | 灯油 | 燈油
        Bosses/Centipede | Hedge Centipede | Mille-pattes des haies | Сороконожка из изгороди | 生け垣ムカデ | 산울타리 지네 | 树篱蜈蚣 | 樹籬蜈蚣
        Bosses/Potman | The Potman | L'Homme aux pots | Горшечник | 鉢男 | 화분 사나이 | 花盆人 | 花盆人
        Bosses/LongFingers | Long Fingers | Longs-Doigts | Длинные Пальцы | 長い指 | 긴 손가락 | 长手指 | 長手指
        Heroes/Who | Who? | Qui ? | Кто? | 誰？ | 누구? | 谁？ | 誰？
        Heroes/WhoGoes | Who'll fetch the light? | Qui va chercher la lumière ? | Кто пойдёт за светом? | 誰が灯りを取りに行く？ | 누가 빛을 찾으러 갈까요? | 谁去找回灯光？ | 誰去找回燈光？
        Heroes/Look | Look closer | Voir de près | Поближе | 近くで見る | 가까이 보기 | 细看 | 細看
        Heroes/Rasko | Pokes with a long pole, rolls away. | Frappe de loin, s'esquive en roulade. | Бьёт длинной палкой, уходит кувырком. | 長い棒で突き、転がってかわす。 | 긴 막대로 찌르고 굴러서 피해요. | 长棍戳刺，翻滚闪避。 | 長棍戳刺，翻滾閃避。
        Heroes/Yestin | Whirls with her fan, drifts like paper. | Tourbillonne et plane comme du papier. | Кружит с веером, парит, как бумага. | 扇で舞い、紙のように漂う。 | 부채로 돌고 종이처럼 날아요. | 持扇旋舞，如纸飘飞。 | 持扇旋舞，如紙飄飛。
        Heroes/Borrak | Slaps hard, slides on his belly. | Cogne fort, glisse sur le ventre. | Бьёт крепко, скользит на пузе. | 平手が重く、腹ですべる。 | 손바닥이 세고 배로 미끄러져요. | 巴掌有力，贴肚滑行。 | 巴掌有力，貼肚滑行。
        Heroes/Pellwin | Swings a lantern, vanishes in his cloak. | Brandit sa lanterne, disparaît sous sa cape. | Машет фонарём, исчезает в плаще. | ランタンを振り、マントに消える。 | 등불을 휘두르고 망토 속으로 사라져요. | 挥舞灯笼，隐入斗篷。 | 揮舞燈籠，隱入斗篷。
        Heroes/Go | This one | Choisir | Выбрать | 決定 | 선택 | 就这个 | 就這個
        """;
}
