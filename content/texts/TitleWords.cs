namespace Brondelix.Content;

/// The texts of the title, its extras and the list of lanterns.
public sealed class TitleWords : Glossary
{
    protected override string Lines => """
        Title/AnyButton | Press any button | Appuie sur une touche | Нажми любую кнопку | ボタンをおしてね | 아무 버튼이나 누르세요 | 按任意键 | 按任意鍵
        Title/GoOn | Continue | Continuer | Продолжить | つづきから | 이어서 하기 | 继续冒险 | 繼續冒險
        Title/Adventure | Adventure | Aventure | Приключение | ぼうけん | 모험 | 冒险 | 冒險
        Title/Demo | Levels | Niveaux | Уровни | ステージ | 스테이지 | 关卡 | 關卡
        Title/Performance | A large garden | Un grand jardin | Большой сад | 広い庭 | 넓은 정원 | 好大的花园 | 好大的花園
        Title/PerformanceDesc | If the picture stutters, try\na lower quality in the options. | Si l'image saccade, baisse la qualité\ndans les options. | Если картинка дёргается,\nснизь качество в настройках. | 動きが重いときは、\nオプションで画質を下げられます。 | 화면이 끊기면 설정에서\n화질을 낮출 수 있어요. | 如果画面卡顿，\n可以在选项中降低画质。 | 如果畫面不流暢，\n可以在選項中降低畫質。
        Title/Damaged | This level is damaged.\nUnpack Brondelix again. | Ce niveau est endommagé.\nDécompresse à nouveau Brondelix. | Этот уровень повреждён.\nРаспакуй Brondelix заново. | このステージは壊れています。\nBrondelixをもう一度展開してください。 | 이 스테이지가 손상됐어요.\nBrondelix의 압축을 다시 푸세요. | 这一关已损坏。\n请重新解压 Brondelix。 | 這一關已損壞。\n請重新解壓縮 Brondelix。
        Title/Reset | Erase the save? | Effacer la sauvegarde ? | Стереть сохранение? | セーブを消す？ | 저장 파일을 지울까요? | 要清空存档吗？ | 要清空存檔嗎？
        Title/ResetDesc | Everything you found and lit\nwill be gone. | Tout ce que tu as trouvé et allumé\nsera perdu. | Всё найденное и зажжённое\nпропадёт. | 見つけたものも、つけたあかりも、\nぜんぶ消えるよ。 | 찾은 것과 밝힌 것이\n모두 사라져요. | 找到和点亮的一切\n都会消失。 | 找到和點亮的一切\n都會消失。

        UI_MENU/Skins | Clothes | Tenues | Наряды | きせかえ | 의상 | 服装 | 服裝
        UI_MENU/Artworks | Playbills | Affiches | Афиши | ポスター | 포스터 | 海报 | 海報
        UI_MENU/Credits | Credits | Crédits | Авторы | スタッフ | 만든 사람들 | 制作名单 | 製作名單
        UI_MENU/Map | Garden map | Carte du jardin | Карта сада | 庭の地図 | 정원 지도 | 花园地图 | 花園地圖
        UI_MENU/Lanterns | All lanterns | Les lanternes | Фонари | ランタンリスト | 등불 목록 | 所有灯笼 | 所有燈籠
        Lanterns/Start | The start | Le départ | Начало | スタート | 시작점 | 起点 | 起點
        Lanterns/Lantern | Lantern {0} | Lanterne {0} | Фонарь {0} | ランタン {0} | 등불 {0} | {0}号灯笼 | {0}號燈籠
        Lanterns/LeaveDesc | Off to {PLACE}.\nYou keep what you found. | Direction : {PLACE}.\nTu gardes tes trouvailles. | Дальше: {PLACE}.\nНаходки останутся у тебя. | 行き先：{PLACE}\n見つけたものは、なくならないよ。 | 갈 곳: {PLACE}\n찾은 것은 그대로 남아요. | 前往：{PLACE}\n找到的东西会保留。 | 前往：{PLACE}\n找到的東西會保留。
        Lanterns/From | Start from lantern {0}? | Partir de la lanterne {0} ? | Начать от фонаря {0}? | ランタン {0} から？ | 등불 {0}부터 시작할까요? | 从{0}号灯笼开始？ | 從{0}號燈籠開始？
        Lanterns/FromDesc | 'No' takes you to the start. | « Non » te ramène au départ. | «Нет» — с самого начала. | 「いいえ」ならスタートから。 | '아니요'를 누르면 처음부터 시작해요. | 选“否”则从起点开始。 | 選「否」則從起點開始。

        Credits/Faster | Hold to hurry | Maintiens pour accélérer | Держи, чтобы ускорить | 長くおすと早送り | 길게 눌러 빠르게 | 按住加速 | 按住加速
        Credits/Made | Grown by | Cultivé par | Вырастили | 育てたのは | 가꾼 이 | 栽培 | 栽培
        Credits/Presented | Presented by | Présenté par | Представляет | 提供 | 제공 | 出品 | 出品
        Credits/Cast | With | Avec | В ролях | 出演 | 출연 | 出演 | 出演
        Credits/Beetles | The beetles played themselves. | Les scarabées jouent leur propre rôle. | Жуки сыграли самих себя. | カブトムシたちは本人役です。 | 딱정벌레는 본인이 직접 출연했어요. | 甲虫们本色出演。 | 甲蟲們本色出演。
        Credits/Libraries | Made with | Réalisé avec | Сделано с помощью | 使用ソフトウェア | 사용한 소프트웨어 | 使用的软件 | 使用的軟體
        Credits/Fonts | Fonts | Caractères | Шрифты | フォント | 글꼴 | 字体 | 字型
        Credits/Thanks | Thank you for the light. | Merci pour la lumière. | Спасибо за свет. | あかりをありがとう。 | 불을 밝혀 주셔서 고마워요. | 谢谢你带来的光。 | 謝謝你帶來的光。

        News/Next | Got it | D'accord | Хорошо | わかった | 좋아요 | 好的 | 好的
        News/Map | A map of the garden | Une carte du jardin | Карта сада | 庭の地図 | 정원 지도 | 花园地图 | 花園地圖
        News/MapDesc | See how far the light has come,\nand choose where to go. | Vois jusqu'où va la lumière,\net choisis ton chemin. | Смотри, докуда дошёл свет,\nи выбирай дорогу. | あかりがどこまで来たか見て、\n行き先をえらぼう。 | 빛이 어디까지 왔는지 보고\n갈 곳을 고르세요. | 看看光照到了哪里，\n再选择要去的地方。 | 看看光照到了哪裡，\n再選擇要去的地方。
        News/GoOn | Back to your lantern | Repartir de la lanterne | От последнего фонаря | さいごのランタンから | 마지막 등불부터 | 从上一盏灯笼继续 | 從上一盞燈籠繼續
        News/GoOnDesc | 'Continue' on the title screen\ntakes you to where you stopped. | « Continuer », à l'écran titre,\nte ramène là où tu étais. | «Продолжить» в главном меню вернёт\nтуда, где прервалась игра. | タイトルの「つづきから」で、\nやめた場所にもどれるよ。 | 타이틀의 '이어서 하기'를 누르면\n멈춘 곳에서 다시 시작해요. | 标题画面的“继续冒险”\n会带你回到上次停下的地方。 | 標題畫面的「繼續冒險」\n會帶你回到上次停下的地方。
        News/Friends | Friends to play with | Des amis à tes côtés | С кем поиграть | いっしょに遊ぶなかま | 함께하는 친구들 | 一起玩的伙伴 | 一起玩的夥伴
        News/FriendsDesc | Playing alone? Pause to call up to three\nfriends, played by the computer. | En solo ? Mets en pause pour appeler\njusqu'à trois amis joués par l'ordinateur. | Никого рядом? На паузе можно позвать\nдо трёх друзей: ими играет компьютер. | ひとりのときは、ポーズ画面で3人までよべるよ。\nコンピューターが動かしてくれるんだ。 | 혼자 게임하나요? 일시 정지 메뉴에서 친구를\n셋까지 불러요. 컴퓨터가 움직여 줘요. | 一个人玩？暂停时最多能叫来三位伙伴，\n由电脑操控。 | 一個人玩？暫停時最多能叫來三位夥伴，\n由電腦操控。
        """;
}
