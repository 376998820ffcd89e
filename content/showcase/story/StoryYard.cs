using static HudMessageSample;

namespace Brondelix.Content;

/// Everything that the HUD shows, each on a plate of its own; then a walk past every hint.
public sealed class StoryYard() : Yard("StoryYard")
{
    const float Width = 30;

    static readonly string[] hints =
    [
        Hints.Run, Hints.Jump, Hints.DoubleJump, Hints.WallJump, Hints.Glide, Hints.Drop, Hints.Dash, Hints.Strike, Hints.StrikeUp, Hints.Crush,
        Hints.HeldBlow, Hints.Fuse, Hints.Knock, Hints.ChangeHero, Hints.Web, Hints.AllThree, Hints.BothBells, Hints.CallPellwin, Hints.InOneBreath, Hints.Tree,
        Hints.Shell, Hints.Helmet, Hints.Hat, Hints.Death, Hints.Power, Hints.Coins, Hints.Keys,
    ];

    protected override Action[] Stations => [Start, Soup, Recipe, .. Enum.GetValues<HudMessage>().Select(news => (Action)(() => Sample(news))), AllHints];

    void Start() => Hints.At(Hints.Run, Station(Width, "Hint", "only once") - 4, 0, 8);

    void Soup() => Dialogs.At(Dialogs.Soup, Station(Width, "Dialog", "once, in passing") + 6, 0);

    void Recipe() => PlateStation("Long dialog", "waits for a press", Dialogs.Play(Dialogs.Recipe).Tuned(a => (a.needConfirmation, a.onlyOnce) = (true, false)));

    void Sample(HudMessage news) =>
        PlateStation(news.ToString(), news == HudMessage.SkipOffer ? "the plate beats you" : "step on the plate", Place("Sample")
            .Add<HudMessageSample>(s => s.message = news));

    void PlateStation(string title, string hint, Activable told) => When(Plate(Station(Width, title, hint) + 8)).Then(told);

    void AllHints()
    {
        foreach (string hint in hints)
            Hints.At(hint, Station(20, hint, "while you stay") - 8, 0, 14).Get<HintTrigger>()
                .Tuned(t => (t.duration, t.hideWhenLeavingTrigger, t.triggerOnlyOnce) = (0, true, false));
    }
}
