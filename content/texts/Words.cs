namespace Brondelix.Content;

/// Texts of the game, in the order of `Languages.All`.
public sealed class Words : ContentPart
{
    static readonly Dictionary<string, string[]> texts = new()
    {
        ["Loading/Run"] =
        [
            "Hold a button and watch the heroes run.", "Garde une touche enfoncée : les héros courent !", "Удерживай кнопку и смотри, как бегут герои.",
            "ボタンをおしていると、ヒーローが走るよ。", "버튼을 누르고 있으면 영웅들이 달려요.", "按住一个按键，看英雄们奔跑。", "按住一個按鍵，看英雄們奔跑。",
        ],
        ["Loading/Lanterns"] =
        [
            "Lanterns show the way home.", "Les lanternes montrent le chemin de la maison.", "Фонари указывают путь домой.",
            "ランタンが帰り道を教えてくれる。", "등불이 집으로 가는 길을 알려 줘요.", "灯笼会指明回家的路。", "燈籠會指明回家的路。",
        ],
        ["Loading/Falls"] =
        [
            "If you fall out of the world, you're soon back beside a friend.", "Si tu tombes hors du monde, tu reviens vite près d'un ami.",
            "Кто выпал из мира, вскоре вернётся к другу.",
            "落ちても、すぐになかまのところへもどれるよ。", "세상 밖으로 떨어져도 곧 친구 곁으로 돌아와요.", "掉出世界也别怕，很快就会回到伙伴身边。", "掉出世界也別怕，很快就會回到夥伴身邊。",
        ],
        ["Loading/Yestin"] =
        [
            "Yestin glides longer than anybody.", "Yestin plane plus longtemps que les autres.", "Yestin парит дольше всех.",
            "Yestinは、だれよりも長くフワフワとべる。", "Yestin은 누구보다 오래 활공해요.", "Yestin 滑翔得最久。", "Yestin 滑翔得最久。",
        ],
        ["Loading/Playbills"] =
        [
            "Four playbills with the same border make everybody stronger.", "Quatre affiches à la même bordure rendent tout le monde plus fort.",
            "Четыре афиши с одинаковой каймой делают всех сильнее.",
            "同じふちのポスターが4まいそろうと、みんなが強くなる。", "같은 테두리의 포스터 네 장이 모이면 모두 강해져요.", "集齐四张花边相同的海报，大家都会变强。", "集齊四張花邊相同的海報，大家都會變強。",
        ],
        ["Loading/OnePad"] =
        [
            "One pad for two? While one runs on the keyboard, the other presses jump on the pad.",
            "Une manette pour deux ? L'un court au clavier, l'autre saute avec la manette.",
            "Геймпад один на двоих? Пока друг бежит, играя на клавиатуре, нажми прыжок на геймпаде.",
            "コントローラーが1つでも、ふたりで遊べる。\nひとりがキーボードで走っている間に、もうひとりがコントローラーでジャンプ。", "컨트롤러가 하나뿐인가요? 친구가 키보드로 달리는 동안 컨트롤러로 점프하면 함께할 수 있어요.", "两个人只有一个手柄？一个用键盘跑着，另一个按手柄的跳跃键就能加入。",
            "兩個人只有一個控制器？一個用鍵盤跑著，另一個按控制器的跳躍鍵就能加入。",
        ],
    };

    public static IEnumerable<string> Terms => [.. texts.Keys, .. Glossary.All().Select(each => each.term)];
    public static IEnumerable<string> LoadingHints => texts.Keys.Where(term => term.StartsWith("Loading/"));

    public override void Add(Pack pack) => pack.AddResource(TermList.ResourceName, new TermList { texts = GatherTexts() });

    static Dictionary<string, string[]> GatherTexts()
    {
        var all = new Dictionary<string, string[]>(texts);
        foreach (var (term, translations) in Glossary.All())
            if (!all.TryAdd(term, translations)) throw new ContentException($"The term \"{term}\" is written twice");
        foreach (var (term, translations) in all) CheckLetters(term, translations);
        return all.ToDictionary(static pair => pair.Key, static pair => Languages.All.Zip(pair.Value, WithUnbrokenWords).ToArray());
    }

    static string WithUnbrokenWords(string language, string text) => language.StartsWith("Chinese") ? ChineseWords.WithUnbrokenWords(text) : text;

    static void CheckLetters(string term, string[] translations)
    {
        foreach (var (language, text) in Languages.All.Zip(translations))
            if (Fonts.MissingLetters(text) is { Length: > 0 } missing)
                throw new ContentException($"The term \"{term}\" says \"{text}\" in {language}, but no font has {missing}: use other words, or add the letters to the fonts with content/fonts/cut.py");
    }
}
