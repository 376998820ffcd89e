namespace Brondelix.Content;

/// The labels of keys that aren't letters, by their `KeyCode`.
public sealed class KeyNameWords : Glossary
{
    static readonly (string name, string sign)[] keypad =
        [.. Enumerable.Range(0, 10).Select(digit => ($"{digit}", $"{digit}")), ("Divide", "/"), ("Multiply", "*"), ("Minus", "-"), ("Plus", "+"),
            ("Period", "."), ("Enter", "Enter")];

    protected override string Lines => string.Join('\n', keypad.Select(key => $"KeyNames/Keypad{key.name} | Num {key.sign} | Num {key.sign} | Num {key.sign} | テンキー{key.sign} | Num {key.sign} | 小键盘 {key.sign} | 數字鍵 {key.sign}")) + """

        KeyNames/Space | Space | Espace | Пробел | スペース | 스페이스 | 空格 | 空白鍵
        KeyNames/Enter | Enter | Entrée | Enter | Enter | Enter | 回车 | Enter
        KeyNames/Backspace | Backspace | Ret. arr. | Backspace | Backspace | Backspace | 退格 | 倒退鍵
        KeyNames/Escape | Escape | Échap | Esc | Esc | Esc | Esc | Esc
        KeyNames/Tab | Tab | Tab | Tab | Tab | Tab | Tab | Tab
        KeyNames/Up | Up | Haut | Вверх | ↑ | ↑ | ↑ | ↑
        KeyNames/Down | Down | Bas | Вниз | ↓ | ↓ | ↓ | ↓
        KeyNames/Left | Left | Gauche | Влево | ← | ← | ← | ←
        KeyNames/Right | Right | Droite | Вправо | → | → | → | →
        KeyNames/LeftShift | Left Shift | Maj gauche | Левый Shift | 左Shift | 왼쪽 Shift | 左 Shift | 左 Shift
        KeyNames/RightShift | Right Shift | Maj droite | Правый Shift | 右Shift | 오른쪽 Shift | 右 Shift | 右 Shift
        KeyNames/LeftControl | Left Ctrl | Ctrl gauche | Левый Ctrl | 左Ctrl | 왼쪽 Ctrl | 左 Ctrl | 左 Ctrl
        KeyNames/RightControl | Right Ctrl | Ctrl droite | Правый Ctrl | 右Ctrl | 오른쪽 Ctrl | 右 Ctrl | 右 Ctrl
        KeyNames/LeftAlt | Left Alt | Alt gauche | Левый Alt | 左Alt | 왼쪽 Alt | 左 Alt | 左 Alt
        KeyNames/RightAlt | Right Alt | Alt Gr | Правый Alt | 右Alt | 오른쪽 Alt | 右 Alt | 右 Alt
        KeyNames/CapsLock | Caps Lock | Verr. maj | Caps Lock | Caps Lock | Caps Lock | Caps Lock | Caps Lock
        KeyNames/Delete | Delete | Suppr | Delete | Delete | Delete | Delete | Delete
        KeyNames/Insert | Insert | Inser | Insert | Insert | Insert | Insert | Insert
        KeyNames/Home | Home | Début | Home | Home | Home | Home | Home
        KeyNames/End | End | Fin | End | End | End | End | End
        KeyNames/PageUp | Page Up | Page préc. | Page Up | Page Up | Page Up | Page Up | Page Up
        KeyNames/PageDown | Page Down | Page suiv. | Page Down | Page Down | Page Down | Page Down | Page Down
        KeyNames/PrintScreen | Print Screen | Impr. écran | Print Screen | Print Screen | Print Screen | Print Screen | Print Screen
        KeyNames/ScrollLock | Scroll Lock | Arrêt défil. | Scroll Lock | Scroll Lock | Scroll Lock | Scroll Lock | Scroll Lock
        KeyNames/NumLock | Num Lock | Verr. num. | Num Lock | Num Lock | Num Lock | Num Lock | Num Lock
        KeyNames/Pause | Pause | Pause | Pause | Pause | Pause | Pause | Pause
        KeyNames/LeftCommand | Left Win | Win gauche | Левый Win | 左Win | 왼쪽 Win | 左 Win | 左 Win
        KeyNames/RightCommand | Right Win | Win droite | Правый Win | 右Win | 오른쪽 Win | 右 Win | 右 Win
        """;
}
