namespace Brondelix.Content;

/// The texts of the menu gallery.
public sealed class GalleryWords : Glossary
{
    protected override string Lines => """
        Gallery/Map | A plain map | Carte simple | Простая карта | 簡単な地図 | 간단한 지도 | 简单地图 | 簡單地圖
        Gallery/Title | Gallery | Galerie | Галерея | ギャラリー | 갤러리 | 陈列室 | 陳列室
        Gallery/Ask | Start again | Recommencer | Начать заново | やり直す | 다시 시작 | 重新开始 | 重新開始
        Gallery/Message | A letter | Une lettre | Письмо | 手紙 | 편지 | 一封信 | 一封信
        Gallery/News | News | Nouvelles | Новости | お知らせ | 소식 | 消息 | 消息
        Gallery/Locked | Locked | Verrouillé | Закрыто | ロック中 | 잠김 | 未解锁 | 未解鎖
        Gallery/Move | Move | Bouger | Двигать | 移動 | 이동 | 移动 | 移動
        Gallery/Game | Game | Jeu | Игра | ゲーム | 게임 | 游戏 | 遊戲
        Gallery/Sound | Options | Options | Настройки | 設定 | 설정 | 选项 | 選項
        Gallery/Odds | And more | Et plus | И ещё | ほかにも | 더 보기 | 其他 | 其他
        Gallery/Smooth | Smoothly | En douceur | Плавно | なめらかに | 부드럽게 | 平滑 | 平滑
        Gallery/Cloud | Saves in the cloud | Sauvegardes du nuage | Сохранения в облаке | クラウドのセーブ | 클라우드 저장 | 云端存档 | 雲端存檔
        Gallery/Shaking | Shaking | Vibrations | Вибрация | 振動 | 진동 | 震动 | 震動
        Gallery/Light | Light | Lumière | Яркость | 明るさ | 밝기 | 亮度 | 亮度
        Gallery/Lives | Lives | Vies | Жизни | ライフ | 목숨 | 生命 | 生命
        Gallery/Time | Time | Temps | Время | 時間 | 시간 | 时间 | 時間
        Gallery/AutoRun | Auto-run | Course automatique | Автобег | オートラン | 자동 달리기 | 自动奔跑 | 自動奔跑
        Gallery/More | More | Encore | Ещё | もっと | 더 보기 | 更多 | 更多
        Gallery/Fold | Unfold | Déplier | Развернуть | ひらく | 펼치기 | 展开 | 展開
        Gallery/Leaf | A leaf | Une feuille | Листок | 葉っぱ | 나뭇잎 | 一片叶子 | 一片葉子
        Gallery/Phones | On phones only | Sur téléphone | Только в телефоне | スマホだけ | 휴대폰 전용 | 仅限手机 | 僅限手機
        Gallery/Makers | For developers | Pour les créateurs | Для создателей | 作り手用 | 제작자용 | 开发者专用 | 開發者專用
        Gallery/Secret | A secret | Un secret | Тайна | ひみつ | 비밀 | 一个秘密 | 一個秘密
        Gallery/Hold | Hold: a secret | Maintenir : un secret | Держать: тайна | 長押し：ひみつ | 길게: 비밀 | 长按：秘密 | 長按：秘密
        Gallery/Toast | Find a scroll | Trouver un parchemin | Найти свиток | 巻物を探す | 두루마리 찾기 | 寻找卷轴 | 尋找卷軸
        Gallery/Retell | Say it again, Pellwin | Répète, Pellwin | Повтори, Pellwin | もう一度、Pellwin | 다시 말해 줘, Pellwin | 再说一遍，Pellwin | 再說一遍，Pellwin
        Gallery/ToastText | A scroll is found! | Un parchemin est trouvé ! | Свиток найден! | 巻物を見つけた！ | 두루마리를 찾았어요! | 找到了一个卷轴！ | 找到了一個卷軸！
        Gallery/Question | Start the level again? | Recommencer le niveau ? | Начать уровень заново? | レベルをやり直す？ | 레벨을 다시 시작할까요? | 要重新开始这一关吗？ | 要重新開始這一關嗎？
        Gallery/QuestionDesc | Your {COINS_COUNT} coins stay where you found them.\nYou start from the beginning. | Vos {COINS_COUNT} pièces restent où vous les avez trouvées.\nLe chemin recommence. | Твои монеты ({COINS_COUNT}) останутся на своих местах.\nПуть начнётся заново. | {COINS_COUNT}枚のコインは元の場所に戻ります。\n道は最初から。 | 동전 {COINS_COUNT}개는 제자리로 돌아가요.\n길은 처음부터 시작돼요. | 你的{COINS_COUNT}枚金币会留在原处。\n旅程将从头开始。 | 你的{COINS_COUNT}枚金幣會留在原處。\n旅程將從頭開始。
        Gallery/MessageText | The snails send word:\nthey will be a little late. | Les escargots font dire\nqu'ils auront un peu de retard. | Улитки передают,\nчто немного опоздают. | カタツムリからの伝言：\n少し遅れます。 | 달팽이들의 전갈:\n조금 늦겠대요. | 蜗牛捎来口信：\n它们会晚一点到。 | 蝸牛捎來口信：\n牠們會晚一點到。
        Gallery/Line | A <link=Gallery/Hedge><color=#37785a>hedge</color></link> that <size=125%><b>walks</b></size>. In my day they stood still, and we were glad of it. | Une <link=Gallery/Hedge><color=#37785a>haie</color></link> qui <size=125%><b>marche</b></size>. De mon temps, elles restaient en place. | <link=Gallery/Hedge><color=#37785a>Изгородь</color></link>, которая <size=125%><b>ходит</b></size>. В моё время они стояли на месте. | <size=125%><b>歩く</b></size><link=Gallery/Hedge><color=#37785a>生け垣</color></link>とはな。わしの頃は、じっと立っておったものじゃ。 | <size=125%><b>걷는</b></size> <link=Gallery/Hedge><color=#37785a>울타리</color></link>라니. 우리 때는 가만히 서 있었는데. | 会<size=125%><b>走路</b></size>的<link=Gallery/Hedge><color=#37785a>树篱</color></link>。我们那时候，树篱都站着不动，挺好的。 | 會<size=125%><b>走路</b></size>的<link=Gallery/Hedge><color=#37785a>樹籬</color></link>。我們那時候，樹籬都站著不動，挺好的。
        Gallery/Hedge | It is a centipede. | C'est un mille-pattes. | Это сороконожка. | 正体はムカデ。 | 사실은 지네예요. | 那是一条蜈蚣。 | 那是一條蜈蚣。
        """;
}
