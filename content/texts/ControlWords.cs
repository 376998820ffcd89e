namespace Brondelix.Content;

/// The texts of the page on which players choose their buttons.
public sealed class ControlWords : Glossary
{
    protected override string Lines => """
        Keys/Title | Buttons | Touches | Кнопки | ボタン | 버튼 | 按键 | 按鍵
        Keys/Change | Change buttons | Changer les touches | Сменить кнопки | ボタンを変更 | 버튼 변경 | 更改按键 | 更改按鍵
        Keys/Touch | Touch buttons | Boutons tactiles | Сенсорные кнопки | タッチボタン | 터치 버튼 | 触屏按键 | 觸控按鍵
        Keys/Pad | Pad | Manette | Геймпад | コントローラー | 컨트롤러 | 手柄 | 控制器
        Keys/Keyboard | Keyboard | Clavier | Клавиатура | キーボード | 키보드 | 键盘 | 鍵盤
        Keys/Reset | Reset | Réinitialiser | Сбросить | 初期設定 | 초기화 | 恢复默认 | 恢復預設
        Keys/Press | {MOVE}\nPress its new button,\nor wait to keep the old one. | {MOVE}\nAppuie sur la nouvelle touche\nou attends pour annuler. | {MOVE}\nНажми новую кнопку\nили подожди для отмены. | {MOVE}\n新しいボタンを押してください。\n待つとそのままです。 | {MOVE}\n새 버튼을 누르세요.\n기다리면 그대로예요. | {MOVE}\n请按下新的按键。\n等待则保持不变。 | {MOVE}\n請按下新的按鍵。\n等待則保持不變。
        Keys/Again | That one's taken already.\nPress it again for both moves, or try another. | Elle sert déjà à autre chose.\nAppuie encore pour les deux, ou choisis-en une autre. | Эта кнопка занята.\nНажми её ещё раз для обоих действий\nили выбери другую. | 別の操作に使われています。\nもう一度押すと両方に、または別のボタンを。 | 이미 다른 동작에 쓰여요.\n다시 누르면 둘 다, 아니면 다른 버튼을. | 该按键已有用途。\n再按一次则两者兼用，或换一个。 | 該按鍵已有用途。\n再按一次則兩者兼用，或換一個。
        Keys/Taken | Menus need that one.\nPick another. | Les menus s'en servent déjà.\nAppuie sur une autre. | Она уже нужна в меню.\nНажми другую. | メニューで使われています。\n別のボタンを押してください。 | 메뉴에서 이미 쓰여요.\n다른 버튼을 누르세요. | 菜单已在使用该按键。\n请换一个。 | 選單已在使用該按鍵。\n請換一個。
        Keys/NoPad | No pad is free. | Aucune manette n'est libre. | Свободного геймпада нет. | 空いているコントローラーがありません。 | 쓸 수 있는 컨트롤러가 없어요. | 没有空闲的手柄。 | 沒有空閒的控制器。
        Keys/Nothing | Nobody plays here. | Personne ne joue ici. | Здесь никто не играет. | この席は空いています。 | 이 자리는 비어 있어요. | 这里没有人在玩。 | 這裡沒有人在玩。
        Touch/Shown | Show in the game | Dans le jeu | Показывать в игре | ゲーム中に表示 | 게임에 표시 | 显示在游戏中 | 顯示在遊戲中
        Touch/Mouse | Mouse as finger | Souris comme doigt | Мышь как палец | マウスを指にする | 마우스를 손가락으로 | 鼠标当手指 | 滑鼠當手指
        Touch/Help | One finger moves a button, two change its size. | Un doigt déplace, deux changent la taille. | Один палец двигает, два меняют размер. | 1本指で動かし、2本指で大きさを変えます。 | 한 손가락으로 옮기고 두 손가락으로 크기를 바꿔요. | 单指移动，双指缩放。 | 單指移動，雙指縮放。
        Touch/Keep | Keep them there? | Les laisser là ? | Оставить так? | このままにする？ | 이대로 둘까요? | 保留这个布局吗？ | 保留這個佈局嗎？
        Touch/KeepDesc | If not, they go back\nto where they were. | Sinon, ils reprennent\nleur place d'avant. | Иначе они вернутся\nна прежнее место. | いいえを選ぶと\n元の位置に戻ります。 | 아니면 원래 자리로\n돌아가요. | 否则它们会\n回到原来的位置。 | 否則它們會\n回到原來的位置。
        Touch/Reset | Reset them all? | Tout réinitialiser ? | Сбросить все? | 最初の配置に戻す？ | 처음처럼 되돌릴까요? | 全部恢复默认吗？ | 全部恢復預設嗎？
        Touch/ResetDesc | Every button goes back where it started. | Chaque bouton reprend sa première place. | Каждая кнопка вернётся на место. | すべてのボタンが最初の位置に戻ります。 | 모든 버튼이 처음 자리로 돌아가요. | 每个按键都会回到最初的位置。 | 每個按鍵都會回到最初的位置。
        Keys/Left | Left | Gauche | Влево | 左 | 왼쪽 | 左 | 左
        Keys/Right | Right | Droite | Вправо | 右 | 오른쪽 | 右 | 右
        Keys/Up | Up | Haut | Вверх | 上 | 위 | 上 | 上
        Keys/Down | Down | Bas | Вниз | 下 | 아래 | 下 | 下
        Keys/Tool | Use a tool | Utiliser un outil | Инструмент | 道具を使う | 도구 쓰기 | 使用工具 | 使用工具
        Keys/HeroBefore | Previous hero | Héros précédent | Предыдущий герой | 前のヒーロー | 이전 영웅 | 上一位英雄 | 上一位英雄
        Keys/HeroNext | Next hero | Héros suivant | Следующий герой | 次のヒーロー | 다음 영웅 | 下一位英雄 | 下一位英雄
        Keys/MenuChoose | Menus: choose | Menus : choisir | Меню: выбрать | メニュー：決定 | 메뉴: 선택 | 菜单：选择 | 選單：選擇
        Keys/MenuBack | Menus: back | Menus : retour | Меню: назад | メニュー：戻る | 메뉴: 뒤로 | 菜单：返回 | 選單：返回
        """;
}
