/// The label beside a hero's lantern. It shows his gauges or, in their place, an offer to players: to play this hero, or to revive him.
/// A waiting hero has no label, but a small gauge below his lantern.
public class HeroLabel : Behaviour
{
    public int hero;
    public Image paper;
    public SceneObject gauges, waitingGauge;
    public LocalizedText words;
    public ChangeImgDependingOnDevice button;
    public SceneObject countdown;
    public Text seconds;                        // counts down until a friend has revived the hero

    /// Whether it shows words instead of gauges.
    public bool ShowsWords => !gauges.Active;

    public bool IsUnfolded => paper.Enabled;

    /// Returns the player whose button it shows.
    public HardwareControllerAndInfo Show(PlayerUIData panel, HardwareControllerAndInfo owner, DeadSoul soul)
    {
        bool isOut = panel.dead && !panel.notDeadRoutine.IsRunning, counts = soul != null && soul.IsBeingRevived;
        InputDevice spare = null;
        var (term, meant) = counts ? default
            : isOut ? (soul != null ? soul.RequestTerm : null, null)
            : panel.prechoosed && owner is not null && IsOfferedTo(owner) ? ("Heroes/Take", owner)
            : PlayerNetSpawner.ChooseAvailablePlayerId() == hero && PlayerNetSpawner.NextPlayerToJoin(out spare) is { } guest ? ("Heroes/Join", guest)
            : !panel.choosed && Input.TouchControls.AreShown ? ("Heroes/Take", null)       // a finger needs something large to tap
            : default;
        (gauges.Active, waitingGauge.Active, countdown.Active) = (term is null && !counts, !panel.choosed, counts);
        paper.Enabled = panel.choosed || ShowsWords;
        (words.Object.Active, button.Object.Active, button.player) = (term is not null, meant is not null, spare is null ? meant?.Player : spare.Owner);
        button.device = spare;
        if (term is not null && term != words.Term) words.Term = term;
        if (counts) seconds.text = Math.Max(1, (int)MathF.Ceiling(soul.SecondsToRevival)).Digits();
        return meant;
    }

    // A beaten player's press takes only the hero that he is looking at, so only that hero's label makes the offer.
    bool IsOfferedTo(HardwareControllerAndInfo player) =>
        !player.activated || player.HasLivingCharacter || hero == PlayerNetSpawner.HeroBrowsedBy(player);
}
