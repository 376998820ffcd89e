namespace Brondelix.Content;

/// The texts of the title, its extras and the list of lanterns.
public sealed class TitleWords : Glossary
{
    protected override string Lines => """
        Title/AnyButton | Press any button | Appuie sur un bouton | Нажми любую кнопку | ボタンを押してね | 아무 버튼이나 누르세요 | 按任意键 | 按任意鍵
        Title/GoOn | Continue | Reprendre | Продолжить | つづきから | 이어서 하기 | 继续冒险 | 繼續冒險
        Title/Adventure | Adventure | Aventure | Приключение | ぼうけん | 모험 | 冒险 | 冒險
        Title/Demo | Levels | Niveaux | Уровни | ステージ | 스테이지 | 关卡 | 關卡
        Title/Performance | A large garden | Un grand jardin | Большой сад | 広い庭 | 넓은 정원 | 好大的花园 | 好大的花園
        Title/PerformanceDesc | If the picture stutters, try\na lower quality in the options. | Si l'image saccade, allège-la\ndans les options. | Если картинка дёргается,\nупрости её в настройках. | 動きが重いときは、\nオプションで画質を下げられます。 | 화면이 끊기면 옵션에서\n화질을 낮출 수 있어요. | 如果画面卡顿，\n可以在选项中降低画质。 | 如果畫面卡頓，\n可以在選項中降低畫質。
        Title/Damaged | This level is damaged.\nUnpack Brondelix again. | Ce niveau est endommagé.\nDécompresse à nouveau Brondelix. | Этот уровень повреждён.\nРаспакуй Brondelix заново. | このステージは壊れています。\nBrondelixをもう一度展開してください。 | 이 스테이지가 손상됐어요.\nBrondelix의 압축을 다시 푸세요. | 这一关已损坏。\n请重新解压 Brondelix。 | 這一關已損壞。\n請重新解壓縮 Brondelix。
        Title/Reset | Erase the save? | Vider la sauvegarde ? | Очистить сохранение? | セーブを消す？ | 저장 파일을 비울까요? | 要清空存档吗？ | 要清空存檔嗎？
        Title/ResetDesc | Everything you found and lit\nwill be gone. | Tout ce que tu as trouvé et allumé\nsera perdu. | Всё найденное и зажжённое\nпропадёт. | 見つけたものも灯した灯りも\nすべて消えます。 | 찾은 것과 밝힌 것이\n모두 사라져요. | 找到和点亮的一切\n都会消失。 | 找到和點亮的一切\n都會消失。

        UI_MENU/Skins | Clothes | Tenues | Наряды | きせかえ | 의상 | 服装 | 服裝
        UI_MENU/Artworks | Playbills | Affiches | Афиши | ポスター | 포스터 | 海报 | 海報
        UI_MENU/Credits | Credits | Crédits | Авторы | スタッフ | 만든 사람들 | 制作名单 | 製作名單
        UI_MENU/Map | Garden map | Carte du jardin | Карта сада | 庭の地図 | 정원 지도 | 花园地图 | 花園地圖
        UI_MENU/Lanterns | All lanterns | Les lanternes | Фонари | ランタン一覧 | 등불 목록 | 所有灯笼 | 所有燈籠
        Lanterns/Start | The start | Le départ | Начало | スタート | 시작점 | 起点 | 起點
        Lanterns/Lantern | Lantern {0} | Lanterne {0} | Фонарь {0} | ランタン {0} | 등불 {0} | 灯笼 {0} | 燈籠 {0}
        Lanterns/LeaveDesc | Off to {PLACE}.\nYou keep what you found. | Direction : {PLACE}.\nTu gardes tes trouvailles. | Дальше: {PLACE}.\nНаходки останутся у тебя. | 行き先：{PLACE}\n見つけたものは残ります。 | 갈 곳: {PLACE}\n찾은 것은 그대로 남아요. | 前往：{PLACE}\n找到的东西会保留。 | 前往：{PLACE}\n找到的東西會保留。
        Lanterns/From | Start from lantern {0}? | Depuis la lanterne {0} ? | От фонаря {0}? | ランタン {0} から？ | 등불 {0}부터? | 从灯笼 {0} 开始？ | 從燈籠 {0} 開始？
        Lanterns/FromDesc | 'No' takes you to the start. | « Non » : depuis le départ. | «Нет» — с самого начала. | 「いいえ」ならスタートから。 | '아니요'는 처음부터예요. | 选“否”则从起点开始。 | 選「否」則從起點開始。

        Credits/Faster | Hold to hurry | Maintiens pour accélérer | Держи, чтобы ускорить | 長押しで早送り | 길게 눌러 빠르게 | 按住加速 | 按住加速
        Credits/Made | Grown by | Cultivé par | Вырастили | 育てたのは | 가꾼 이 | 栽培 | 栽培
        Credits/Presented | Presented by | Présenté par | Представляет | 提供 | 제공 | 出品 | 出品
        Credits/Cast | With | Avec | В ролях | 出演 | 출연 | 出演 | 出演
        Credits/Beetles | The beetles played themselves. | Les scarabées jouent leur propre rôle. | Жуки сыграли самих себя. | カブトムシたちは本人役です。 | 딱정벌레는 본인이 직접 출연했어요. | 甲虫们本色出演。 | 甲蟲們本色出演。
        Credits/Libraries | Made with | Réalisé avec | Сделано с помощью | 使用ソフトウェア | 사용한 소프트웨어 | 使用的软件 | 使用的軟體
        Credits/Fonts | Fonts | Caractères | Шрифты | フォント | 글꼴 | 字体 | 字型
        Credits/Thanks | Thank you for the light. | Merci pour la lumière. | Спасибо за свет. | 灯りをありがとう。 | 불을 밝혀 주셔서 고마워요. | 谢谢你带来的光。 | 謝謝你帶來的光。

        News/Next | Got it | D'accord | Хорошо | わかった | 좋아요 | 好的 | 好的
        News/Map | A map of the garden | Une carte du jardin | Карта сада | 庭の地図 | 정원 지도 | 花园地图 | 花園地圖
        News/MapDesc | See how far the light has come,\nand choose where to go. | Vois jusqu'où va la lumière,\net choisis ton chemin. | Смотри, докуда дошёл свет,\nи выбирай дорогу. | 灯りがどこまで届いたか見て、\n行き先を選ぼう。 | 빛이 어디까지 왔는지 보고\n갈 곳을 고르세요. | 看看光照到了哪里，\n再选择要去的地方。 | 看看光照到了哪裡，\n再選擇要去的地方。
        News/GoOn | Back to your lantern | Repartir de la lanterne | От последнего фонаря | 最後のランタンから | 마지막 등불부터 | 从上一盏灯笼继续 | 從上一盞燈籠繼續
        News/GoOnDesc | 'Continue' on the title screen\ntakes you to where you stopped. | L'écran titre te ramène\nlà où tu étais. | С главного экрана — сразу туда,\nгде прервалась игра. | タイトルから、やめた場所へ\nすぐに戻れます。 | 타이틀에서 멈춘 곳으로\n바로 돌아가요. | 从标题画面直接回到\n上次停下的地方。 | 從標題畫面直接回到\n上次停下的地方。
        News/Friends | Friends to play with | Des amis à tes côtés | Друзья рядом | いっしょに遊ぶ仲間 | 함께하는 친구들 | 陪你玩的伙伴 | 陪你玩的夥伴
        News/FriendsDesc | Playing alone? Pause to call up to three\nfriends, played by the computer. | Tu joues seul ? La pause appelle jusqu'à trois amis,\nmenés par l'ordinateur. | Никого рядом? На паузе можно позвать\nдо трёх друзей: ими играет компьютер. | ひとり？ポーズ画面から3人まで呼べます。\n動かすのはコンピューター。 | 혼자인가요? 일시 정지에서 최대 세 명을\n부르면 컴퓨터가 함께해요. | 一个人？暂停时最多可叫来三位伙伴，\n由电脑操控。 | 一個人？暫停時最多可叫來三位夥伴，\n由電腦操控。
        """;
}
