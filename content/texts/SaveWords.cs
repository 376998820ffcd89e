namespace Brondelix.Content;

/// What the game says about saves and deeds.
public sealed class SaveWords : Glossary
{
    protected override string Lines => """
        Save/Failed | Couldn't save: the disk is full or locked. | Sauvegarde impossible : disque plein ou protégé. | Не сохранено: диск заполнен или защищён. | セーブ失敗：ディスクに書き込めません。 | 저장 실패: 디스크에 쓸 수 없어요. | 无法保存：磁盘已满或只读。 | 無法儲存：磁碟已滿或唯讀。
        Save/OtherCopy | The game is open twice: close the other one to save here. | Jeu ouvert deux fois : ferme l'autre pour sauvegarder. | Игра открыта дважды — закрой другую, чтобы сохраняться. | 二重起動中です。もう一方を閉じるとセーブできます。 | 게임이 두 개 열려 있어요. 다른 쪽을 닫아야 저장돼요. | 游戏开了两个，关掉另一个才能在这里存档。 | 遊戲開了兩個，關掉另一個才能在這裡存檔。
        Save/SavesAgain | The other game is closed. This one can save again. | L'autre est fermé. Celui-ci sauvegarde de nouveau. | Другая игра закрыта. Эта снова сохраняется. | もう一方が閉じました。セーブできます。 | 다른 게임이 닫혔어요. 이제 다시 저장돼요. | 另一个游戏已关闭，现在可以保存。 | 另一個遊戲已關閉，現在可以儲存。
        Save/Damaged | The save was damaged. It's been put aside. | La sauvegarde abîmée a été mise de côté. | Повреждённое сохранение убрано в сторону. | 壊れたセーブデータを別に保管しました。 | 손상된 저장 파일을 따로 보관했어요. | 存档坏了，已经放到一边。 | 存檔壞了，已經放到一邊。
        Save/Conflict | Two saves. Which do you want? | Deux sauvegardes. Laquelle garder ? | Два сохранения. Какое оставить? | どちらのセーブで続けますか？ | 어느 저장 파일로 계속할까요? | 用哪个存档继续？ | 用哪個存檔繼續？
        Save/TwoGames | The game was open twice.\nWhich save do you want? | Le jeu était ouvert deux fois.\nQuelle sauvegarde garder ? | Игра была открыта дважды.\nКакое сохранение оставить? | 二重に起動していました。\nどちらのセーブで続けますか？ | 게임이 두 개 열려 있었어요.\n어느 저장 파일로 계속할까요? | 游戏同时开过两个。\n用哪个存档继续？ | 遊戲同時開過兩個。\n用哪個存檔繼續？
        Save/Found | There's already a save here.\nContinue with it? | Il y a déjà une sauvegarde ici.\nContinuer cette partie ? | Здесь уже есть сохранение.\nПродолжить его? | セーブデータが見つかりました。\n続けますか？ | 저장 파일이 이미 있어요.\n이어서 할까요? | 这里已有存档。\n要继续吗？ | 這裡已有存檔。\n要繼續嗎？
        Save/Newer | The newer one | La plus récente | Новее | 新しい方 | 더 최근 파일 | 较新 | 較新
        Save/Older | The older one | La plus ancienne | Старее | 古い方 | 더 오래된 파일 | 较旧 | 較舊
        Save/Summary | {0}\nLevels done: {1} of {2}\nPips: {3}, keys: {4} | {0}\nNiveaux finis : {1} sur {2}\nPépins : {3}, clés : {4} | {0}\nПройдено: {1} из {2}\nСемечки: {3}, ключи: {4} | {0}\nクリア：{1} / {2}\nタネ：{3}、カギ：{4} | {0}\n완료: {1} / {2}\n씨앗: {3}, 열쇠: {4} | {0}\n已完成：{1} / {2}\n果籽：{3}，钥匙：{4} | {0}\n已完成：{1} / {2}\n果籽：{3}，鑰匙：{4}
        Save/Nothing | A new game,\nwith nothing done yet | Une nouvelle partie,\ntout reste à faire | Новая игра,\nвсё впереди | 新しいゲーム | 새 게임 | 新游戏 | 新遊戲
        Save/KeptToo | The other one stays in the saves folder. | L'autre reste dans le dossier des sauvegardes. | Второе останется в папке сохранений. | 選ばなかったセーブもフォルダーに残ります。 | 고르지 않은 저장 파일도 저장 폴더에 남아요. | 未选的存档会保留在存档文件夹中。 | 未選的存檔會保留在存檔資料夾中。
        Save/Local | This computer's | Cet ordinateur | С компьютера | このパソコン | 이 컴퓨터 | 本机 | 本機
        Save/Cloud | The cloud's | Le nuage | Из облака | クラウド | 클라우드 | 云端 | 雲端
        Save/ThisGame | This window's | Cette fenêtre | Из этого окна | この画面 | 이 창 | 这个窗口 | 這個視窗
        Save/OtherGame | The other one's | L'autre fenêtre | Из другого окна | もう一方の画面 | 다른 창 | 另一个窗口 | 另一個視窗
        Save/JustPlayed | Just played | Celle en cours | Из этой игры | いま遊んだ分 | 방금 한 게임 | 刚才玩的 | 剛才玩的
        Save/FromBefore | From before | Celle d'avant | Прежнее | 前のセーブ | 이전 저장 | 之前的 | 之前的
        Save/GoOn | Continue | Continuer | Продолжить | つづきから | 이어서 하기 | 继续 | 繼續
        Save/Anew | Start over | Recommencer | Начать заново | はじめから | 처음부터 | 重新开始 | 重新開始
        Save/UsesLocal | Using this computer's save. | On garde celle de cet ordinateur. | Берём сохранение с компьютера. | このパソコンのセーブで続けます。 | 이 컴퓨터의 저장 파일로 계속해요. | 使用本机存档。 | 使用本機存檔。
        Save/UsesCloud | Using the cloud's save. | On garde celle du nuage. | Берём сохранение из облака. | クラウドのセーブで続けます。 | 클라우드 저장 파일로 계속해요. | 使用云端存档。 | 使用雲端存檔。
        Select saved game | Select saved game | Choisir une sauvegarde | Выбери сохранение | セーブを選ぶ | 저장 파일 선택 | 选择存档 | 選擇存檔
        Save/InCloud | {GAME} | {GAME} | {GAME} | {GAME} | {GAME} | {GAME} | {GAME}
        Save/NoCloud | There's no save in the cloud. | Aucune sauvegarde dans le nuage. | В облаке нет сохранений. | クラウドにセーブはありません。 | 클라우드에 저장 파일이 없어요. | 云端没有存档。 | 雲端沒有存檔。
        Save/Keep | Keep | Garder | Оставить | のこす | 유지 | 保留 | 保留
        Save/Delete | Delete | Effacer | Удалить | 消す | 삭제 | 删除 | 刪除
        Mobile/FailGetCloudSave | The cloud's save is out of reach. | Le nuage ne répond pas. | Облако не отвечает. | クラウドにつながりません。 | 클라우드에 연결할 수 없어요. | 无法获取云端存档。 | 無法取得雲端存檔。
        Mobile/TryingToConnect | Calling the cloud… | Appel du nuage… | Зовём облако… | クラウドに接続中… | 클라우드 연결 중… | 正在连接云端… | 正在連線到雲端…
        Deeds/Done | Deed done! {0}\n{1} | Un exploit ! {0}\n{1} | Подвиг! {0}\n{1} | やったね！　{0}\n{1} | 업적 달성! {0}\n{1} | 成就达成！{0}\n{1} | 成就達成！{0}\n{1}
        Deeds/GameEnding | The light is back | La lumière est revenue | Свет вернулся | あかりがもどった | 빛이 돌아왔다 | 灯光回来了 | 燈光回來了
        Deeds/SC1Complete | The orchard is lit | Le verger brille | Сад освещён | ランタン園にあかりを | 과수원에 불빛을 | 点亮果园 | 點亮果園
        Deeds/SkullCanyonCompleted | Barefoot Centipede | Mille-pattes pieds nus | Босая сороконожка | はだしのムカデ | 맨발의 지네 | 光脚的蜈蚣 | 光腳的蜈蚣
        Deeds/TaoistTempleCompleted | The Potman in pieces | Les pots cassés | Горшечник вдребезги | 植木ばち男、こなごな | 조각난 화분 사나이 | 花盆人碎了 | 花盆人碎了
        Deeds/UnderworldCompleted | Good night, Digger | Bonne nuit, Fouisseur | Спи, Копатель | おやすみ、ほりじいさん | 잘 자요, 두더지 영감님 | 晚安，掘土老爹 | 晚安，掘土老爹
        Deeds/FlammingMountainCompleted | The Moth takes a bow | Le Papillon salue | Мотылёк кланяется | ヒトリガのおじぎ | 나방의 인사 | 灯蛾谢幕 | 燈蛾謝幕
        Deeds/KillLadyWithe | Long Fingers lets go | Longs-Doigts lâche prise | Длинные Пальцы разжались | てながどろぼう、手をはなす | 집게손 도둑이 손을 놓다 | 三只手松手了 | 三隻手鬆手了
        Deeds/PickUp100Coins | A hundred in the purse | Cent dans la bourse | Сотня в кошельке | さいふにタネ100こ | 지갑에 씨앗 100개 | 钱袋里有一百颗 | 錢袋裡有一百顆
        Deeds/ThousandCoins | A thousand in the purse | Mille dans la bourse | Тысяча в кошельке | さいふにタネ1000こ | 지갑에 씨앗 1000개 | 钱袋里有一千颗 | 錢袋裡有一千顆
        Deeds/AllSkins | Every hat | Tous les chapeaux | Все шляпы | ぼうしコンプリート | 모든 모자 | 帽子全齐了 | 帽子全齊了
        Deeds/AllKeys | Every key | Toutes les clés | Все ключи | カギコンプリート | 모든 열쇠 | 钥匙全齐了 | 鑰匙全齊了
        Deeds/WallJump | A hundred walls | Cent murs | Сто стен | かべジャンプ100回 | 벽 점프 100번 | 蹬墙一百次 | 蹬牆一百次
        Deeds/MaxGlidingDistance | Light as a seed | Léger comme une graine | Легче пушинки | わた毛のように | 홀씨처럼 | 轻如飞絮 | 輕如飛絮
        Deeds/SpeedRun | Before the soup is cold | Soupe encore chaude | Пока суп не остыл | スープがさめる前に | 수프가 식기 전에 | 趁汤还热 | 趁湯還熱
        Deeds/AnyPowerUp | A first power | Un premier pouvoir | Первая сила | はじめてのパワー | 첫 번째 파워 | 初显身手 | 初顯身手
        Deeds/ControlFreak | Borrowed legs | Pattes d'emprunt | На чужих ногах | ちょっと足をかりるよ | 네 다리 좀 빌릴게 | 借腿一用 | 借腿一用
        Deeds/Combo | Twenty in a row | Vingt d'affilée | Двадцать подряд | 20コンボ | 20연타 | 二十连击 | 二十連擊
        Deeds/Undying | Nobody fell | Personne n'est tombé | Никто не упал | だれもたおれずに | 아무도 쓰러지지 않고 | 无人倒下 | 無人倒下
        Did/GameEnding | You finished the last level. | Tu as fini le dernier niveau. | Последний уровень пройден. | さいごのステージをクリアした。 | 마지막 스테이지를 끝냈어요. | 完成了最后一关。 | 完成了最後一關。
        Did/SC1Complete | You finished the first level. | Tu as fini le premier niveau. | Первый уровень пройден. | はじめのステージをクリアした。 | 첫 스테이지를 끝냈어요. | 完成了第一关。 | 完成了第一關。
        Did/SkullCanyonCompleted | You beat the centipede. | Tu as battu le mille-pattes. | Сороконожка побеждена. | ムカデをたおした。 | 지네를 이겼어요. | 打败了蜈蚣。 | 打敗了蜈蚣。
        Did/TaoistTempleCompleted | You beat the Potman. | Tu as battu l'Homme aux pots. | Горшечник побеждён. | 植木ばち男をたおした。 | 화분 사나이를 이겼어요. | 打败了花盆人。 | 打敗了花盆人。
        Did/UnderworldCompleted | You beat the Digger. | Tu as battu le Fouisseur. | Копатель побеждён. | ほりじいさんをたおした。 | 두더지 영감을 이겼어요. | 打败了掘土老爹。 | 打敗了掘土老爹。
        Did/FlammingMountainCompleted | You beat the Moth. | Tu as battu le Papillon. | Мотылёк побеждён. | ヒトリガをたおした。 | 나방을 이겼어요. | 打败了灯蛾。 | 打敗了燈蛾。
        Did/KillLadyWithe | You beat Long Fingers. | Tu as battu Longs-Doigts. | Длинные Пальцы побеждены. | てながどろぼうをたおした。 | 집게손 도둑을 이겼어요. | 打败了“三只手”。 | 打敗了「三隻手」。
        Did/PickUp100Coins | You found 100 pips. | Tu as trouvé 100 pépins. | Найдено 100 семечек. | タネを100こ見つけた。 | 씨앗 100개를 찾았어요. | 找到了100颗果籽。 | 找到了100顆果籽。
        Did/ThousandCoins | You found 1000 pips. | Tu as trouvé 1000 pépins. | Найдено 1000 семечек. | タネを1000こ見つけた。 | 씨앗 1000개를 찾았어요. | 找到了1000颗果籽。 | 找到了1000顆果籽。
        Did/AllSkins | You bought all the clothes. | Tu as acheté toutes les tenues. | Все наряды куплены. | 服をぜんぶ買った。 | 옷을 모두 샀어요. | 买下了所有服装。 | 買下了所有服裝。
        Did/AllKeys | You found all the keys. | Tu as trouvé toutes les clés. | Все ключи найдены. | カギをぜんぶ見つけた。 | 열쇠를 모두 찾았어요. | 找到了所有钥匙。 | 找到了所有鑰匙。
        Did/WallJump | You jumped off a wall 100 times. | Tu as rebondi 100 fois sur un mur. | 100 прыжков от стен. | かべから100回ジャンプした。 | 벽에서 100번 점프했어요. | 蹬墙跳了100次。 | 蹬牆跳了100次。
        Did/MaxGlidingDistance | You glided very far. | Tu as plané très loin. | Очень долгий полёт. | とても遠くまでフワフワとんだ。 | 아주 멀리 활공했어요. | 滑翔了很远。 | 滑翔了很遠。
        Did/SpeedRun | You finished a level in under 2:40. | Niveau fini en moins de 2:40. | Уровень пройден быстрее 2:40. | 2:40より早くクリアした。 | 스테이지를 2분 40초 안에 끝냈어요. | 在2:40内完成一关。 | 在2:40內完成一關。
        Did/AnyPowerUp | You used a hero's power. | Tu as utilisé un pouvoir. | Герой применил свою силу. | ヒーローのパワーを使った。 | 영웅의 파워를 썼어요. | 使用了英雄的绝技。 | 使用了英雄的絕技。
        Did/ControlFreak | You rode a beaten beast. | Tu as chevauché une bête vaincue. | Поездка на побеждённом звере. | たおした生きものに乗った。 | 물리친 짐승을 타고 달렸어요. | 骑上了被打败的野兽。 | 騎上了被打敗的野獸。
        Did/Combo | You struck 20 times in a row. | Tu as enchaîné 20 coups. | 20 ударов подряд. | 20回つづけて当てた。 | 20번 연속으로 때렸어요. | 连续击中20次。 | 連續擊中20次。
        Did/Undying | You finished a level unbeaten. | Niveau fini sans perdre un seul héros. | Уровень без единого поражения. | だれもたおれずにクリアした。 | 아무도 쓰러지지 않고 끝냈어요. | 完成一关，没有英雄倒下。 | 完成一關，沒有英雄倒下。
        """;
}
