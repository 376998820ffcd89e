/// A hero's lantern on the HUD. Its rim has the colour and the number of whoever plays him, looks at him or steers his soul,
/// and its label says what that player can do.
public class HeroLantern : Behaviour
{
    public int hero;
    public Transform lamp;                      // sways
    public Image glass, wisp;
    public Sprite lit, unlit;
    public Image[] rims = [];
    public Text number, words;
    public ChangeImgDependingOnDevice button;
    public SceneObject gauges, waitingGauge;
    public SceneObject touchButton;             // changes heroes; only with touch controls, or a stray click would
    public Color nobody = Color.Hex("#9a86b0");
    public float sway = 2;                      // degrees

    static readonly string[] numbers = ["1", "2", "3", "4"];

    string term;

    public override void OnLateFrame()
    {
        if (!PlayerUI.Current.Is(out var hud)) return;
        touchButton.Active = hud.InfoAlpha > 0 && Input.TouchControls.AreShown && !PauseManager.IsPaused;
        if (hud.InfoAlpha == 0 || PlayerNetSpawner.EntryOf(hero) is not { } entry) return;
        var panel = hud.playerUIData[hero];
        var slot = PlayerOf(entry, panel);
        var color = slot is null ? nobody : PlayerUI.GetColorOfPlayer(slot.index);
        foreach (var rim in rims) rim.color = color;
        wisp.color = Blend(color, Color.White, 0.55f);
        number.text = slot is null ? "" : numbers[slot.index];
        glass.sprite = panel.choosed || panel.prechoosed ? lit : unlit;
        panel.portrait.Enabled = !panel.dead;
        waitingGauge.Active = !panel.choosed;
        if (panel.dead) Say(PlayerNetSpawner.SpawnedPlayers.Count > 0 ? "Heroes/Revive" : "", null);
        else if (panel.prechoosed && slot is not null) Say("Heroes/Take", slot);
        else if (PlayerNetSpawner.ChooseAvailablePlayerId() == hero && Onlooker is { } onlooker) Say("Heroes/Join", onlooker);
        else Say(null, null);
        lamp.LocalAngle = sway * MathF.Sin(1.7f * Clock.Now + 2.1f * hero);
        PlayerUI.PutBehind(panel.portrait.Transform, panel.portraitWorldPos);
    }

    HardwareControllerAndInfo PlayerOf(AvailablePlayer entry, PlayerUIData panel)
    {
        foreach (var slot in PlayerNetSpawner.hardwareController)
            if (slot.respawnInfo.deadSoul.Is(out var soul) && soul.HeroIndex == hero) return slot;
        return entry.choosed || panel.prechoosed ? PlayerNetSpawner.SlotOf(entry.controllerIndex) : null;
    }

    // Holds a pad or the keyboard, and doesn't play yet.
    static HardwareControllerAndInfo Onlooker => Array.Find(PlayerNetSpawner.hardwareController, static slot => !slot.activated && slot.HasDevice);

    // In place of the gauges, with the button of the player who is meant.
    void Say(string what, HardwareControllerAndInfo meant)
    {
        (gauges.Active, button.Object.Active, button.player) = (what is null, meant is not null, meant?.Player);
        if (what == term) return;
        term = what;
        words.text = string.IsNullOrEmpty(what) ? "" : Languages.Translate(what);
    }
}
