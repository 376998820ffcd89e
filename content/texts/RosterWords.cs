namespace Brondelix.Content;

/// What the heroes' labels and the supper table say.
public sealed class RosterWords : Glossary
{
    protected override string Lines => """
        Heroes/Join | Join\nin! | Viens\njouer ! | Иди\nк нам! | 参加 | 참가 | 加入 | 加入
        Heroes/Take | Take\nme! | Prends-\nmoi ! | Бери\nменя! | 選んで！ | 날\n골라! | 选我 | 選我
        Heroes/Revive | Stay by\nmy light! | Reste près\nde moi ! | Побудь\nрядом! | そばに\nいてね！ | 곁에\n있어 줘! | 陪在\n我身边！ | 陪在\n我身邊！
        Heroes/BackIn | back in | retour\ndans | вернусь\nчерез | 復活\nまで | 부활까지 | 复活 | 復活
        Heroes/Checkpoint | Lamp oil | Huile | Масло | ランタンの油 | 등불 기름 | 灯油 | 燈油
        Bosses/Centipede | Hedge Centipede | Mille-pattes des haies | Сороконожка из изгороди | 生け垣ムカデ | 산울타리 지네 | 树篱蜈蚣 | 樹籬蜈蚣
        Bosses/Potman | The Potman | L'Homme aux pots | Горшечник | 鉢男 | 화분 사나이 | 花盆人 | 花盆人
        Bosses/LongFingers | Long Fingers | Longs-Doigts | Длинные Пальцы | 長い指 | 긴 손가락 | 长手指 | 長手指
        Heroes/Who | Who? | Qui ? | Кто? | だれ？ | 누구? | 谁？ | 誰？
        Heroes/WhoGoes | Who goes for the light? | Qui va chercher la lumière ? | Кто пойдёт за светом? | 誰が灯りを取りに行く？ | 누가 빛을 찾으러 갈까요? | 谁去找回灯光？ | 誰去找回燈光？
        Heroes/Look | Look closer | Voir de près | Поближе | 近くで見る | 가까이 보기 | 细看 | 細看
        Heroes/Go | This one | Celui-ci | Этот | 決定 | 선택 | 就这个 | 就這個
        """;
}
