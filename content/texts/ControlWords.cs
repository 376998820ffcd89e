namespace Brondelix.Content;

/// What the page says on which players choose their keys.
public sealed class ControlWords : Glossary
{
    protected override string Lines => """
        Keys/Title | Buttons | Touches | Кнопки | ボタン | 버튼 | 按键 | 按鍵
        Keys/Change | Change buttons | Changer les touches | Сменить кнопки | ボタンを変更 | 버튼 변경 | 更改按键 | 更改按鍵
        Keys/Touch | Touch buttons | Boutons tactiles | Сенсорные кнопки | タッチボタン | 터치 버튼 | 触屏按键 | 觸控按鍵
        Keys/Pad | Pad | Manette | Геймпад | コントローラー | 컨트롤러 | 手柄 | 控制器
        Keys/Keyboard | Keyboard | Clavier | Клавиатура | キーボード | 키보드 | 键盘 | 鍵盤
        Keys/Reset | As at first | Comme au début | Как сначала | 最初に戻す | 처음으로 | 恢复默认 | 恢復預設
        Keys/Press | {MOVE}\nPress its new button. | {MOVE}\nAppuie sur la nouvelle touche. | {MOVE}\nНажмите новую кнопку. | {MOVE}\n新しいボタンを押してください。 | {MOVE}\n새 버튼을 누르세요. | {MOVE}\n请按下新的按键。 | {MOVE}\n請按下新的按鍵。
        Keys/Again | That one does something else.\nPress it again for both, or another. | Elle sert déjà à autre chose.\nAppuie encore pour les deux, ou sur une autre. | Она уже занята.\nНажмите ещё раз для обоих или другую. | 別の操作に使われています。\nもう一度押すと両方に、または別のボタンを。 | 이미 다른 동작에 쓰여요.\n다시 누르면 둘 다, 아니면 다른 버튼을. | 该按键已有用途。\n再按一次则两者兼用，或换一个。 | 該按鍵已有用途。\n再按一次則兩者兼用，或換一個。
        Keys/Nothing | Nobody plays here. | Personne ne joue ici. | Здесь никто не играет. | ここでは誰も遊びません。 | 여기서는 아무도 놀지 않아요. | 这里没有人在玩。 | 這裡沒有人在玩。
        Keys/Left | Left | Gauche | Влево | 左 | 왼쪽 | 左 | 左
        Keys/Right | Right | Droite | Вправо | 右 | 오른쪽 | 右 | 右
        Keys/Up | Up | Haut | Вверх | 上 | 위 | 上 | 上
        Keys/Down | Down | Bas | Вниз | 下 | 아래 | 下 | 下
        Keys/Tool | Use a tool | Utiliser un outil | Инструмент | 道具を使う | 도구 쓰기 | 使用工具 | 使用工具
        Keys/HeroBefore | Hero before | Héros précédent | Прошлый герой | 前のヒーロー | 이전 영웅 | 上一位英雄 | 上一位英雄
        Keys/HeroNext | Next hero | Héros suivant | Следующий герой | 次のヒーロー | 다음 영웅 | 下一位英雄 | 下一位英雄
        Keys/MenuChoose | Menus: choose | Menus : choisir | Меню: выбрать | メニュー：決定 | 메뉴: 선택 | 菜单：选择 | 選單：選擇
        Keys/MenuBack | Menus: back | Menus : retour | Меню: назад | メニュー：戻る | 메뉴: 뒤로 | 菜单：返回 | 選單：返回
        """;
}
