namespace Brondelix.Content;

/// What the game knows of a level before anybody has been there.
/// <param name="Number">The level's number in saves.</param>
/// <param name="TranslatedNames">One for each language, in the order of `Languages.All`, with bars between them.</param>
/// <param name="Music">A tune from the score.</param>
/// <param name="AmbientSound">The sounds under the tune, such as `Dusk.UnderTrees`.</param>
/// <param name="LanternCount">Number of checkpoints after the start.</param>
/// <param name="TargetTime">Minutes and seconds.</param>
public sealed record LevelCard(
    int Number, string TranslatedNames, LevelPickups Pickups, string Music, Sounding.Recording AmbientSound = null, int LanternCount = 0, string TargetTime = LevelTime.UsualTarget)
{
    /// The key under which the game finds the level's translated name.
    public string Term => "World And Level Names/" + TranslatedNames.Split('|', StringSplitOptions.TrimEntries)[0];
}

/// Small pips are numbered from 0, and the large ones follow them; keys and playbills also begin at 0. `PlaybillColor` is the colour of the first two playbills.
/// <param name="PiggyPots">Piggy pots. Only one pip from each counts for the level; the others just fill the purse.</param>
public sealed record LevelPickups(int Small, int Large, int WebPips, int Keys, PermanentAdventureBonuses.PermanentAdventureBonusType PlaybillColor, int Playbills = 2, int PiggyPots = 0)
{
    /// What all pips of the level are worth in the purse.
    public int PurseValue => PipValue + WebPips * GameTuning.Game.coinMediumValue + PiggyPots * (Hoards.PipsInPot - 1) * GameTuning.Game.coinSmallValue;

    public int PipValue => Small * GameTuning.Game.coinSmallValue + Large * GameTuning.Game.coinLargeValue;
}
