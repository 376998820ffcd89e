namespace Brondelix.Content;

/// The texts of heroes' labels, and of the supper table at which players choose their first hero.
public sealed class RosterWords : Glossary
{
    protected override string Lines => """
        Heroes/Join | Join\nin! | Viens\njouer ! | Иди\nк нам! | 遊ぼう！ | 참가 | 加入 | 加入
        Heroes/Take | Pick\nme! | Choisis-\nmoi ! | Выбери\nменя! | わたしを\nえらんで | 날\n골라! | 选我 | 選我
        Heroes/Revive | Stay by\nmy light! | Reste près\nde moi ! | Побудь\nрядом! | そばに\nいてね！ | 곁에\n있어 줘! | 陪在\n我身边！ | 陪在\n我身邊！
        Heroes/FindLantern | Find a\nlantern! | Trouve une\nlanterne ! | Найди\nфонарь! | ランタンを\nさがして！ | 등불을\n찾아 줘! | 去找\n灯笼！ | 去找\n燈籠！
        Heroes/BackIn | back in | retour\ndans | вернусь\nчерез | もどる\nまで | 부활까지 | 复活 | 復活
        Heroes/Checkpoint | Lamp oil | Huile | Масло | ランタンの油 | 등불 기름 | 灯油 | 燈油
        Bosses/Centipede | Hedge Centipede | Mille-pattes des haies | Сороконожка из изгороди | 生けがきムカデ | 울타리 지네 | 树篱蜈蚣 | 樹籬蜈蚣
        Bosses/Potman | The Potman | L'Homme aux pots | Горшечник | 植木ばち男 | 화분 사나이 | 花盆人 | 花盆人
        Bosses/LongFingers | Long Fingers | Longs-Doigts | Длинные Пальцы | てながどろぼう | 집게손 도둑 | 三只手 | 三隻手
        Heroes/Who | Who? | Qui ? | Кто? | だれ？ | 누구? | 谁？ | 誰？
        Heroes/WhoGoes | Who'll fetch the light? | Qui va chercher la lumière ? | Кто пойдёт за светом? | あかりを取り返すのは、だれ？ | 누가 빛을 찾으러 갈까요? | 谁去找回灯光？ | 誰去找回燈光？
        Heroes/Look | Look closer | Voir de près | Поближе | 近くで見る | 가까이 보기 | 细看 | 細看
        Heroes/Rasko | Pokes with a long pole, rolls away. | Frappe de loin, s'esquive en roulade. | Бьёт длинной палкой, уходит кувырком. | ぼうでツンツン、転がってよける。 | 긴 막대로 찌르고 굴러서 피해요. | 木棍戳一戳，打个滚就溜。 | 木棍戳一戳，打個滾就溜。
        Heroes/Yestin | Whirls with her fan, drifts like paper. | Tourbillonne et plane comme du papier. | Кружится с веером, парит, как бумага. | せんすをクルリ、紙みたいにフワリ。 | 부채 들고 빙글빙글, 종이처럼 훨훨 날아요. | 扇子转一转，像纸片一样飘。 | 扇子轉一轉，像紙片一樣飄。
        Heroes/Borrak | Slaps hard, slides on his belly. | Cogne fort, glisse sur le ventre. | Бьёт крепко, скользит на пузе. | はり手がじまん。おなかですべる。 | 손바닥으로 철썩,\n배 깔고 쭉 미끄러져요. | 巴掌拍一拍，肚皮贴地滑。 | 巴掌拍一拍，肚皮貼地滑。
        Heroes/Pellwin | Swings a lantern, vanishes in his cloak. | Brandit sa lanterne, disparaît sous sa cape. | Машет фонарём, исчезает в плаще. | ランタンをふって、マントにドロン。 | 등불을 휘두르고 망토 속으로 사라져요. | 灯笼甩一甩，裹上斗篷就不见。 | 燈籠甩一甩，裹上斗篷就不見。
        Heroes/Go | This one | Choisir | Выбрать | 決定 | 선택 | 就是你了 | 就是你了
        """;
}
