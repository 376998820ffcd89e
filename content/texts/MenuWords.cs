namespace Brondelix.Content;

/// The texts that all menus share.
public sealed class MenuWords : Glossary
{
    protected override string Lines => """
        UI_MENU/ControlRemapper/Yes | Yes | Oui | Да | はい | 예 | 是 | 是
        UI_MENU/ControlRemapper/No | No | Non | Нет | いいえ | 아니요 | 否 | 否
        UI_MENU/ControlRemapper/Ok | OK | OK | ОК | OK | 확인 | 好 | 好
        UI_MENU/ControlRemapper/None | None | Aucune | Нет | なし | 없음 | 无 | 無
        UI_MENU/ExitGame | Leave the orchard? | Quitter le verger ? | Покинуть сад? | もう帰る？ | 과수원을 떠날까요? | 要离开果园吗？ | 要離開果園嗎？
        UI_MENU/ExitGameDesc | The game will close.\nThe lanterns will wait for you. | Le jeu va se fermer.\nLes lanternes t'attendront. | Игра закроется.\nФонари тебя подождут. | ゲームを終わるよ。\nランタンは待ってるからね。 | 게임이 종료돼요.\n등불은 켜 둘게요. | 游戏即将关闭。\n灯笼会等你回来。 | 遊戲即將關閉。\n燈籠會等你回來。
        UI_MENU/Choose | Choose | Choisir | Выбрать | 決定 | 선택 | 选择 | 選擇
        UI_MENU/Back | Back | Retour | Назад | もどる | 뒤로 | 返回 | 返回
        UI_MENU/Apply | Apply | Appliquer | Применить | 適用 | 적용 | 应用 | 套用
        UI_MENU/Pause | Pause | Pause | Пауза | ポーズ | 일시 정지 | 暂停 | 暫停
        UI_MENU/Continue | Continue | Continuer | Продолжить | つづける | 계속하기 | 继续 | 繼續
        UI_MENU/Leave | Back to the title | Écran titre | В главное меню | タイトルへ | 타이틀로 | 返回标题 | 返回標題
        UI_MENU/Quit | Quit | Quitter | Выйти | 終わる | 종료 | 退出 | 離開
        UI_MENU/MoveList | Moves | Mouvements | Приёмы | アクション | 동작 | 招式 | 招式
        UI_MENU/Musician | Tunes | Mélodies | Мелодии | 曲を聞く | 음악 듣기 | 曲目 | 曲目
        UI_MENU/Language | Language | Langue | Язык | 言語 | 언어 | 语言 | 語言
        UI_MENU/Music | Music | Musique | Музыка | 音楽 | 음악 | 音乐 | 音樂
        UI_MENU/Sounds | Sounds | Sons | Звуки | 効果音 | 효과음 | 音效 | 音效
        UI_MENU/AutoCombo | Auto combo | Combo automatique | Автокомбо | オートコンボ | 자동 콤보 | 自动连击 | 自動連擊
        Mobile/SublevelMenuPart | Part | Partie | Часть | パート | 파트 | 第部分 | 第部分

        UIMessages/ControllerDisconnected | A pad has wandered off. | Une manette est partie se promener. | Геймпад куда-то ушёл. | コントローラーがまいごだよ。 | 컨트롤러 연결이 끊겼어요. | 有个手柄溜走了。 | 有個控制器溜走了。
        UIMessages/ControllerReconnected | Pad connected! | Manette connectée ! | Геймпад подключён! | コントローラーがつながったよ！ | 컨트롤러가 연결됐어요! | 手柄已连接！ | 控制器已連線！
        UIMessages/JoinByPad | Two of you? To join in, press jump on the pad while your friend runs. | Vous êtes deux ? Pour jouer aussi, saute avec la manette pendant que l'autre court. | Вас двое? Чтобы играть вместе, нажми прыжок на геймпаде, пока друг бежит. | ふたりで遊ぶ？　友だちが走っている間に、\nコントローラーでジャンプしてね。 | 둘이서 게임하나요? 친구가 달리는 동안 컨트롤러로 점프하면 함께할 수 있어요. | 两个人玩？趁朋友在跑，按手柄的跳跃键就能加入。 | 兩個人玩？趁朋友在跑，按控制器的跳躍鍵就能加入。
        UIMessages/JoinByKeyboard | Two of you? To join in, press jump on the keyboard while your friend runs. | Vous êtes deux ? Pour jouer aussi, saute avec le clavier pendant que l'autre court. | Вас двое? Чтобы играть вместе, нажми прыжок на клавиатуре, пока друг бежит. | ふたりで遊ぶ？　友だちが走っている間に、\nキーボードでジャンプしてね。 | 둘이서 게임하나요? 친구가 달리는 동안 키보드로 점프하면 함께할 수 있어요. | 两个人玩？趁朋友在跑，按键盘的跳跃键就能加入。 | 兩個人玩？趁朋友在跑，按鍵盤的跳躍鍵就能加入。

        Languages/English | English | English | English | English | English | English | English
        Languages/French | Français | Français | Français | Français | Français | Français | Français
        Languages/Russian | Русский | Русский | Русский | Русский | Русский | Русский | Русский
        Languages/Japanese | 日本語 | 日本語 | 日本語 | 日本語 | 日本語 | 日本語 | 日本語
        Languages/Korean | 한국어 | 한국어 | 한국어 | 한국어 | 한국어 | 한국어 | 한국어
        Languages/Chinese (Simplified) | 简体中文 | 简体中文 | 简体中文 | 简体中文 | 简体中文 | 简体中文 | 简体中文
        Languages/Chinese (Traditional) | 繁體中文 | 繁體中文 | 繁體中文 | 繁體中文 | 繁體中文 | 繁體中文 | 繁體中文

        Moves/Run | Run | Courir | Бег | 走る | 달리기 | 奔跑 | 奔跑
        Moves/Jump | Jump | Sauter | Прыжок | ジャンプ | 점프 | 跳跃 | 跳躍
        Moves/Attack | Strike | Frapper | Удар | たたく | 공격 | 攻击 | 攻擊
        Moves/HeavyAttack | Strike hard | Frapper fort | Сильный удар | 強くたたく | 강공격 | 重击 | 重擊
        Moves/Dash | Dash | Foncer | Рывок | ダッシュ | 대시 | 冲刺 | 衝刺
        Moves/Grab | Grab | Saisir | Поднять | つかむ | 잡기 | 抓住 | 抓住
        Moves/Power | Power | Pouvoir | Сила | パワー | 파워 | 绝技 | 絕技
        Moves/ChangeHero | Change hero | Changer de héros | Сменить героя | ヒーロー交代 | 영웅 교체 | 切换英雄 | 切換英雄

        Tunes/Dusk | Dusk falls | Le soir tombe | Сумерки | 夕ぐれ | 해 질 녘 | 黄昏降临 | 黃昏降臨
        Tunes/LongFingers | Long Fingers | Longs-Doigts | Длинные Пальцы | てながどろぼう | 집게손 도둑 | 三只手 | 三隻手
        Tunes/More | Finish a level to add its music. | Chaque niveau terminé ajoute sa musique. | Каждый пройденный уровень добавит музыку. | クリアしたステージの曲が聞けるよ。 | 스테이지를 마치면 그 음악이 더해져요. | 每完成一关，就多一首曲子。 | 每完成一關，就多一首曲子。
        """;
}
