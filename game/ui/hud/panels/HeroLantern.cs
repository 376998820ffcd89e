/// A hero's lantern on the HUD. Its rim has the colour and the number of the player who plays him, is about to choose him or steers his soul,
/// and the face in it shows how he feels.
public class HeroLantern : Behaviour
{
    public int hero;
    public Transform lanternAndLabel;           // lantern and label; smaller while no player needs this hero
    public Transform lamp;                      // sways
    public ClipPlayer flash;                    // flashes when the hero is taken or revived
    public Image glass, soulWisp;
    public Sprite lit, unlit;
    public Image moodFace;                      // replaces the portrait's calm face while the hero has another mood
    public PortraitImages calm = new(), hurt = new(), happy = new(), asleep = new();
    public Image[] rims = [];
    public Text number;
    public HeroLabel label;
    public SceneObject[] whilePlayed = [];
    public SceneObject touchButton;             // changes heroes; shown only with touch controls, or a stray click would change them
    public Color unownedColor = Color.Hex("#9a86b0");
    public float swayAngle = 2, kickAngle = 8;  // degrees
    public float waitingSize = 0.56f;
    public float radius = 56, labelReach = 178; // units at full size: half the lantern's width; from the lantern's middle to the far end of its label

    const float HurtTime = 0.4f, GrowTime = 0.2f;        // seconds

    DampedSwing hitSwing;
    float life;
    bool wasChosen, wasDead;
    float labelShare;                           // how much room the lantern leaves for its label now: 0 is none, 1 is the whole label

    /// The room that the lantern takes on the string, in units from its hook.
    public float WidthLeftOfHook => lanternAndLabel.LocalScale.X * radius;
    public float WidthRightOfHook => lanternAndLabel.LocalScale.X * Blend(radius, labelReach, labelShare);

    public override void OnLateFrame()
    {
        if (!PlayerUI.Current.Is(out var hud)) return;
        touchButton.Active = hud.InfoAlpha > 0 && Input.TouchControls.AreShown && !PauseManager.IsPaused;
        if (hud.InfoAlpha == 0 || PlayerNetSpawner.EntryOf(hero) is not { } entry) return;
        var panel = hud.playerUIData[hero];
        var soul = PlayerNetSpawner.SoulOf(hero);
        var slot = soul != null && soul.userControllable ? PlayerNetSpawner.SlotOf(soul.hardwareId)
            : entry.choosed ? PlayerNetSpawner.SlotOf(entry.controllerIndex) : panel.prechoosed ? PlayerNetSpawner.PlayerBrowsing(hero) ?? PlayerNetSpawner.SlotOf(entry.controllerIndex) : null;
        var invited = label.Show(panel, slot, soul);
        hud.ShowHeroOffer(hero, isOffered: invited is not null && !panel.choosed);
        ReactToChanges(panel);
        ShowPlayer(slot, slot ?? invited);
        ShowFace(panel);
        SwayAndResize(isMinded: panel.choosed || slot is not null || label.ShowsWords || panel.deadRoutine.IsRunning || Input.TouchControls.AreShown);
    }

    void ReactToChanges(PlayerUIData panel)
    {
        if (panel.lastLifeRatio < life && wasChosen && panel.lifeBarHitoutine.IsRunning) hitSwing.Kick();
        if (!panel.dead && (wasDead || panel.choosed && !wasChosen)) flash.Replay();
        (life, wasChosen, wasDead) = (panel.lastLifeRatio, panel.choosed, panel.dead);
        whilePlayed.SetActive(panel.choosed);
    }

    void ShowPlayer(HardwareControllerAndInfo owner, HardwareControllerAndInfo meant)
    {
        var color = owner is null ? unownedColor : PlayerUI.GetColorOfPlayer(owner.index);
        foreach (var rim in rims) rim.color = color;
        soulWisp.color = Blend(color, Color.White, 0.55f);
        number.text = meant is null ? "" : (meant.index + 1).Digits();
    }

    void ShowFace(PlayerUIData panel)
    {
        glass.sprite = (panel.choosed || panel.prechoosed) && !panel.dead ? lit : unlit;
        var mien = hitSwing.Age < HurtTime ? hurt : life <= 0 ? asleep : panel.choosed && panel.fullManaInput.Active ? happy : calm;
        Sprite face = mien.WornBy(hero), plain = calm.imageList[0];
        bool acts = face != plain && panel.portrait.sprite == plain;
        (panel.portrait.Enabled, moodFace.Enabled) = (!panel.dead && !acts, !panel.dead && acts);
        (moodFace.sprite, moodFace.color) = (face, panel.portrait.color);
    }

    void SwayAndResize(bool isMinded)
    {
        lamp.LocalAngle = swayAngle * MathF.Sin(1.7f * Clock.Now + 2.1f * hero) + kickAngle * hitSwing.Offset;
        float size = Approach(lanternAndLabel.LocalScale.X, isMinded ? 1 : waitingSize, (1 - waitingSize) * Clock.Delta / GrowTime);
        lanternAndLabel.LocalScale = new(size, size, 1);
        labelShare = Approach(labelShare, label.IsUnfolded ? 1 : 0, Clock.Delta / GrowTime);
        var touchArea = touchButton.Get<CanvasRect>();
        touchArea.Width = Blend(radius, labelReach, labelShare) - touchArea.AnchoredPosition.X;         // no farther than lantern and label, or it would cover the next lantern
    }
}
