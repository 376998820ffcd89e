namespace Brondelix.Content;

/// The tuning of the whole game, where it differs from the defaults.
public class GameTuning : ContentPart
{
    public static readonly GlobalGameParam Game = new()
    {
        newAnimSystem = true,           // characters are drawn from baked frames
        allAnimHalfFPS = false,         // 45 of them a second
    };

    public override void Add(Pack pack) => pack.Resource(GlobalParam.GLOBAL_PARAM_GAME_NAME, Game);
}
