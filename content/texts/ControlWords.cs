namespace Brondelix.Content;

/// The texts of the page on which players choose their buttons.
public sealed class ControlWords : Glossary
{
    protected override string Lines => """
        Keys/Title | Buttons | Touches | Кнопки | ボタン | 버튼 | 按键 | 按鍵
        Keys/Change | Change buttons | Changer les touches | Сменить кнопки | ボタンをかえる | 버튼 변경 | 更改按键 | 更改按鍵
        Keys/Touch | Touch buttons | Boutons tactiles | Сенсорные кнопки | タッチボタン | 터치 버튼 | 触屏按键 | 觸控按鍵
        Keys/Pad | Pad | Manette | Геймпад | コントローラー | 컨트롤러 | 手柄 | 控制器
        Keys/Keyboard | Keyboard | Clavier | Клавиатура | キーボード | 키보드 | 键盘 | 鍵盤
        Keys/Reset | Reset | Réinitialiser | Сбросить | 元にもどす | 초기화 | 恢复默认 | 恢復預設
        Keys/Press | {MOVE}\nPress its new button,\nor wait to keep the old one. | {MOVE}\nAppuie sur la nouvelle touche\nou attends pour annuler. | {MOVE}\nНажми новую кнопку\nили жди — останется старая. | {MOVE}\n新しいボタンをおしてね。\n待てば、そのまま。 | {MOVE}\n새 버튼을 누르세요.\n기다리면 그대로예요. | {MOVE}\n请按一个新的键。\n不想换就等一会儿。 | {MOVE}\n請按一個新的鍵。\n不想換就等一下。
        Keys/Again | That one's taken already.\nPress it again for both moves, or try another. | Elle sert déjà à autre chose.\nAppuie encore pour les deux, ou choisis-en une autre. | Эта кнопка занята.\nНажми её ещё раз для обоих действий\nили выбери другую. | ほかで使っているボタンだよ。\nもう一度おすと両方で使える。ほかのボタンでもOK。 | 다른 동작에 쓰는 버튼이에요.\n같이 쓰려면 한 번 더, 아니면 다른 버튼을 누르세요. | 这个键已经在用了。\n再按一次就一键两用，不然换一个。 | 這個鍵已經在用了。\n再按一次就一鍵兩用，不然換一個。
        Keys/Taken | Menus need that one.\nPick another. | Les menus s'en servent déjà.\nChoisis-en une autre. | Эта кнопка нужна в меню.\nВыбери другую. | メニューで使うボタンだよ。\nほかのをおしてね。 | 메뉴에서 쓰는 버튼이에요.\n다른 버튼을 누르세요. | 菜单要用这个键，\n换一个吧。 | 選單要用這個鍵，\n換一個吧。
        Keys/NoPad | No pad is free. | Aucune manette n'est libre. | Свободного геймпада нет. | あいているコントローラーがないよ。 | 쓸 수 있는 컨트롤러가 없어요. | 没有空闲的手柄。 | 沒有空閒的控制器。
        Keys/Nothing | Nobody plays here. | Personne ne joue ici. | Здесь никто не играет. | まだ、だれもいないよ。 | 이 자리는 비어 있어요. | 这里没有人在玩。 | 這裡沒有人在玩。
        Touch/Shown | Show in the game | Afficher en jeu | Показывать в игре | ゲーム中に表示 | 게임에 표시 | 在游戏中显示 | 在遊戲中顯示
        Touch/Mouse | Mouse as finger | Toucher avec la souris | Мышь вместо пальца | マウスを指のかわりに | 마우스로 터치 | 鼠标当手指 | 滑鼠當手指
        Touch/Help | One finger moves a button, two change its size. | Un doigt déplace le bouton, deux changent sa taille. | Один палец двигает, два меняют размер. | 1本指で動かし、2本指で大きさをかえるよ。 | 한 손가락으로 옮기고\n두 손가락으로 크기를 바꿔요. | 单指移动，双指缩放。 | 單指移動，雙指縮放。
        Touch/Keep | Keep them there? | Les laisser là ? | Оставить так? | このままにする？ | 이대로 둘까요? | 保留这个布局吗？ | 要保留這個配置嗎？
        Touch/KeepDesc | If not, they go back\nto where they were. | Sinon, ils reprennent\nleur place d'avant. | Иначе они вернутся\nна прежнее место. | 「いいえ」なら、\n元の場所にもどるよ。 | '아니요'를 누르면\n원래 자리로 돌아가요. | 不保留的话，按键会\n回到原来的位置。 | 不保留的話，按鍵會\n回到原來的位置。
        Touch/Reset | Reset them all? | Tout réinitialiser ? | Сбросить все? | ぜんぶ元にもどす？ | 처음처럼 되돌릴까요? | 全部恢复默认吗？ | 全部恢復預設嗎？
        Touch/ResetDesc | Every button goes back where it started. | Chaque bouton reprend sa place d'origine. | Каждая кнопка вернётся на место. | どのボタンも、はじめの場所にもどるよ。 | 모든 버튼이 처음 자리로 돌아가요. | 每个按键都会回到最初的位置。 | 每個按鍵都會回到最初的位置。
        Keys/Left | Left | Gauche | Влево | 左 | 왼쪽 | 左 | 左
        Keys/Right | Right | Droite | Вправо | 右 | 오른쪽 | 右 | 右
        Keys/Up | Up | Haut | Вверх | 上 | 위 | 上 | 上
        Keys/Down | Down | Bas | Вниз | 下 | 아래 | 下 | 下
        Keys/Tool | Use a tool | Utiliser un outil | Инструмент | 道具を使う | 도구 쓰기 | 使用工具 | 使用工具
        Keys/HeroBefore | Previous hero | Héros précédent | Предыдущий герой | 前のヒーロー | 이전 영웅 | 上一位英雄 | 上一位英雄
        Keys/HeroNext | Next hero | Héros suivant | Следующий герой | 次のヒーロー | 다음 영웅 | 下一位英雄 | 下一位英雄
        Keys/MenuChoose | Menus: choose | Menus : choisir | Меню: выбрать | メニュー：決定 | 메뉴: 선택 | 菜单：选择 | 選單：選擇
        Keys/MenuBack | Menus: back | Menus : retour | Меню: назад | メニュー：もどる | 메뉴: 뒤로 | 菜单：返回 | 選單：返回
        """;
}
