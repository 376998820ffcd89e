namespace Brondelix.Content;

/// What friends say beside the Moth's stage.
public sealed class LastLampWords : Glossary
{
    protected override string Lines => """
        Wing/Potman | Draughty. | Ça souffle. | Сквозит. | すきま風だ。 | 찬바람이 드네. | 有穿堂风。 | 有穿堂風。
        Wing/Centipede | Shoes! | Des souliers ! | Башмаки! | くつだ！ | 신발이다! | 鞋子！ | 鞋子！
        Wing/Digger | Shh. | Chut. | Тсс. | しーっ。 | 쉿. | 嘘。 | 噓。
        Wing/Fingers | Yours, I think. | À toi, je crois. | Кажется, твоё. | きみのだよね。 | 네 거 같은데. | 这是你的吧。 | 這是你的吧。
        Wing/Quince | Soup after. | La soupe, après. | Суп потом. | スープはあとで。 | 수프는 끝나고. | 演完喝汤。 | 演完喝湯。
        """;
}
