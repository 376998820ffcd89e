namespace Brondelix.Content;

/// What the game knows of a level before anybody has been there.
/// <param name="Number">By which saves know it.</param>
/// <param name="Names">In the order of `Languages.All`, with bars between them.</param>
/// <param name="Tune">One of the score.</param>
/// <param name="Bed">What lies under the tune, as `Dusk.UnderTrees`.</param>
/// <param name="Lanterns">Besides the start.</param>
/// <param name="TargetTime">Minutes and seconds.</param>
public sealed record LevelCard(
    int Number, string Names, LevelFinds Finds, string Tune, Sounding.Recording Bed = null, int Lanterns = 0, string TargetTime = LevelTime.UsualTarget)
{
    /// By which texts ask for its name.
    public string Term => "World And Level Names/" + Names.Split('|', StringSplitOptions.TrimEntries)[0];
}

/// Small pips are numbered from 0, the large ones follow them; keys and playbills from 0. `Edge` is the colour of its two first playbills.
/// <param name="Pots">Piggy pots, each of which spills more pips than the level counts.</param>
public sealed record LevelFinds(int Small, int Large, int Web, int Keys, PermanentAdventureBonuses.PermanentAdventureBonusType Edge, int Playbills = 2, int Pots = 0)
{
    /// What all of it brings into the purse.
    public int PurseValue => PipValue + Web * GameTuning.Game.coinMediumValue + Pots * (Hoards.PipsInPot - 1) * GameTuning.Game.coinSmallValue;

    public int PipValue => Small * GameTuning.Game.coinSmallValue + Large * GameTuning.Game.coinLargeValue;
}
