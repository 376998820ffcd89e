namespace Brondelix.Content;

/// The texts of the pause menu and the options.
public sealed class PauseWords : Glossary
{
    protected override string Lines => """
        Pause/Checkpoint | Last lantern | Dernière lanterne | К фонарю | ランタンにもどる | 마지막 등불 | 上一盏灯笼 | 上一盞燈籠
        Pause/Options | Options | Options | Настройки | オプション | 설정 | 选项 | 選項
        Pause/Extras | Extras | Bonus | Разное | おまけ | 즐길 거리 | 其他 | 其他
        Pause/CallFriend | Call a friend | Appeler un ami | Позвать друга | なかまをよぶ | 친구 부르기 | 叫伙伴来 | 叫夥伴來
        Pause/SendHome | Send home | Dire au revoir | Отпустить | 帰ってもらう | 돌려보내기 | 送回家 | 送回家
        Pause/Plays | Playing | En jeu | Играет | プレイ中 | 참가 중 | 正在玩 | 正在玩
        Pause/LeaveSeat | Leave | Quitter | Уйти | ぬける | 나가기 | 离开 | 離開
        Pause/Restart | Back to the lantern? | Retour à la lanterne ? | Вернуться к фонарю? | ランタンにもどる？ | 등불로 돌아갈까요? | 要回到上一盏灯笼吗？ | 要回到上一盞燈籠嗎？
        Pause/RestartDesc | Everybody starts again\nat the last one you lit. | Tout le monde repart\nde la dernière lanterne allumée. | Все начнут заново\nу последнего зажжённого. | さいごにつけたランタンから、\nみんなでやり直すよ。 | 마지막으로 켠 등불에서\n모두 다시 시작해요. | 大家会从最后点亮的\n那盏灯笼重新开始。 | 大家會從最後點亮的\n那盞燈籠重新開始。
        Pause/Leave | Leave this level? | Quitter ce niveau ? | Покинуть уровень? | ステージを出る？ | 이 스테이지를 떠날까요? | 要离开本关吗？ | 要離開本關嗎？
        Pause/LeaveDesc | You keep what you found.\n'Continue' on the title screen\ntakes you to the last lantern. | Tu gardes tes trouvailles.\n« Continuer », à l'écran titre,\nte ramène à la dernière lanterne. | Находки останутся у тебя.\n«Продолжить» в главном меню\nвернёт к последнему фонарю. | 見つけたものは、なくならないよ。\nタイトルの「つづきから」で、\nさいごのランタンにもどれるよ。 | 찾은 것은 그대로 남아요.\n타이틀의 '이어서 하기'를 누르면\n마지막 등불로 돌아갈 수 있어요. | 找到的东西会保留。\n标题画面的“继续冒险”\n会带你回到上一盏灯笼。 | 找到的東西會保留。\n標題畫面的「繼續冒險」\n會帶你回到上一盞燈籠。

        Options/Timer | Level timer | Chrono dans les niveaux | Таймер уровня | タイム表示 | 플레이 시간 표시 | 关卡中显示时间 | 關卡中顯示時間
        Options/Vibration | Vibration | Vibrations | Вибрация | 振動 | 진동 | 手柄振动 | 控制器震動
        Options/Shaking | Screen shake | Secousses de l'écran | Тряска экрана | 画面の揺れ | 화면 흔들림 | 画面晃动 | 畫面晃動
        Options/FullScreen | Full screen | Plein écran | Полный экран | フルスクリーン | 전체 화면 | 全屏 | 全螢幕
        Options/Resolution | Resolution | Résolution | Разрешение | 解像度 | 해상도 | 分辨率 | 解析度
        Options/Quality | Quality | Qualité | Качество | 画質 | 화질 | 画质 | 畫質
        Options/FrameRate | Frame rate | Images par seconde | Кадров в секунду | フレームレート | 초당 프레임 | 帧率 | 影格率
        Options/FrameRateWarning | 60 is smoothest, but drains the battery fastest. | 60 est plus fluide, mais vide vite la batterie. | 60 плавнее всего, но быстрее сажает батарею. | 60は最も滑らかですが、電池を多く使います。 | 60이 가장 부드럽지만 배터리를 많이 써요. | 60帧最流畅，但也最耗电。 | 設為60最流暢，但也最耗電。
        """;
}
