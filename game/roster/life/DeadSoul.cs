using Tavik.Visual;

/// The small light that a beaten hero leaves. It grows, then floats about by itself or is steered by a player who has no hero left;
/// a friend who stays near it revives the hero.
public partial class DeadSoul : Behaviour, IFxReferences
{
    public RigidBody rigid;
    public SceneObject visual;
    public SceneObject toEnableWhenPlayersNear;                 // shown while a revival counts down
    public Collider myCol;                                      // heroes who stay inside it revive the beaten hero
    public SceneObject passiveSkillVFX;
    public SpriteRenderer spriteRend;
    public Sprite[] spritePerPlayer = [];                       // by the number of the hero's panel
    public ClipPlayer animComp;
    public float timeToScale = 1.5f;                            // seconds until the soul is fully grown
    public float reviveRadius = 8, reviveRadiusAlone = 4;       // units; smaller for a lone player, who would otherwise revive everybody just by fighting on
    // Overridden in content/heroes/souls/Soul.cs.
    public LayerMask reactToThis, breakSoulLayers;              // what revives the hero; what bursts the soul
    public string reactToThisTag = "Projectile", noBreakSoulTag = "NoBreakSoul";
    public int layerSpecialCase = Layers.Player;                // layer that also revives the hero in levels where the heroes are seedlings
    public Color neutralColor = Color.White;
    public string fxOnEnabled = "", fxOnSpawn = "", fxOnAspired = "";
    [AudioEvent] public string soundOnGrown = "", soundOnPlayerNear = "", soundOnLeftAlone = "", soundOnRevived = "";
    public string animOnBreak = "DeadSoul_BubbleExplosion", animIdle = "DeadSoul_BubbleIdle";

    [NotStored] public bool userControllable;
    [NotStored] public int hardwareId = -1;                     // the slot that steers the soul; -1 for none

    const float FirstSize = 0.1f;                               // share of its full size

    InputPlayer playerInputs;
    float timeSinceEnabled;
    bool init, scaleFinished, isHidden, hintApplied;

    public Custom2DController deadController { get; private set; }
    public int UI_ID { get; private set; }

    /// Stored at once, because the body may soon belong to another hero.
    public int HeroIndex { get; private set; }

    public List<string> FxReferences => [fxOnEnabled, fxOnSpawn, fxOnAspired];

    static DeadSoulParam Param => DeadSoulParam.singleton;
    static bool IsRuleActive(SpecialRules.RuleType rule) => SpecialRules.IsRuleActive(rule);
    static bool StandsStill => CinematicManager.isInCinematic || PauseManager.IsPaused;

    Color Tint => userControllable ? PlayerUI.GetColorOfPlayer(hardwareId) : neutralColor;
    Vector2 Place => Transform.Position.Flat();

    public override void OnEnabled()
    {
        nextRandomMove = timeSinceEnabled = 0;
        PlayerNetSpawner.AddSoul(this);
        SetFullyGrown(false);
        Play(animIdle);
    }

    public override void OnDisabled()
    {
        if (hintApplied) PlayerUI.EndFirstDeathHint();
        hintApplied = init = false;
        PlayerNetSpawner.RemoveSoul(this);
    }

    public void InitNotControllable(Custom2DController deadController) => InitSoul(-1, deadController.GetIdPlayerUI_ID(), deadController);

    public void InitControllable(int hardwareID, int uiID, Custom2DController deadController) => InitSoul(hardwareID, uiID, deadController);

    void InitSoul(int slot, int panel, Custom2DController hero)
    {
        (deadController, HeroIndex, UI_ID) = (hero, hero.UniquePlayerPrefabID, panel);
        (scaleFinished, isHidden, init, wasSteered, wasUpsideDown, reachableGround) = (false, false, true, false, false, null);
        Transform.Position = Transform.Position with { Z = Param.zPos };
        Transform.LocalScale = new(FirstSize);
        if (rigid != null) rigid.Velocity = Vector2.Zero;
        SetOwner(slot);
        ForgetRevivers();
        Run(Grow());
        RosterEffects.Show(fxOnSpawn, Place, Tint);
        InitSprite();
        if (DifficultyMode.HiddenDeadSouls()) SetIsHidden(true);
    }

    public void InitSprite()
    {
        if (spriteRend != null && (uint)UI_ID < spritePerPlayer.Length) spriteRend.sprite = spritePerPlayer[UI_ID];
    }

    IEnumerator<Wait> Grow()
    {
        yield return Wait.For(ChangeDeadSoulScaleToWithCondition(Transform, Vector3.One, timeToScale * DifficultyMode.GetDeadSoulScaleTimeRatio(), null, AtLeastOneAlivePlayer));
        AfterScaleFinished();
    }

    public static bool AtLeastOneAlivePlayer() => PlayerNetSpawner.SpawnedPlayers.Count > 0;

    /// Changes the soul's size little by little. Time counts only while `condition` is true.
    public IEnumerator<Wait> ChangeDeadSoulScaleToWithCondition(Transform toScale, Vector3 endScale, float timeToChange, Curve curveToFollow, Func<bool> condition)
    {
        var start = toScale.LocalScale;
        for (float time = 0, share = 0; share <= 1;)
        {
            if (condition is null || condition())
            {
                share = timeToChange > 0 ? time / timeToChange : 2;
                toScale.LocalScale = curveToFollow is null ? Blend(start, endScale, share) : start + curveToFollow.At(share) * (endScale - start);
                time += Clock.Delta * (IsYestinAndSoulMagnetUnlock() ? SoulMagnetSkill.Current.soulGrowUpSpeed : 1);
            }
            yield return Wait.NextFrame;
        }
    }

    public void AfterScaleFinished()
    {
        Transform.LocalScale = Vector3.One;
        scaleFinished = true;
        SetFullyGrown(true);
        if (isHidden) return;
        RosterEffects.Show(fxOnEnabled, Place, Color.White);
        Audio.Fire(soundOnGrown, Object);
    }

    void SetFullyGrown(bool grown)
    {
        if (myCol is CircleCollider circle) circle.radius = PlayerNetSpawner.ActiveHardwareCount > 1 ? reviveRadius : reviveRadiusAlone;
        if (myCol != null) myCol.Enabled = grown && !isHidden;
        if (spriteRend != null) spriteRend.Enabled = grown;
    }

    public static bool IsYestinAndSoulMagnetUnlock() => PlayerNetSpawner.ActiveHardwareController is [var first, ..] && first.spawnedPlayer.Is(out var hero)
        && hero.UniquePlayerPrefabID == (int)PlayerType.Yestin && hero.CheckSkillUnlocked(SkillType.soulMagnet);

    // ---- who steers the soul

    public void SetIsControlled(int hardwareID)
    {
        PlayerNetSpawner.hardwareController[hardwareID].respawnInfo.choosePlayerIndex = HeroIndex;
        SetOwner(hardwareID);
        ShowTeleport(Tint);
    }

    public void SetIsNotControlled()
    {
        if (!userControllable) return;
        SetOwner(-1);
        ForgetRevivers();
        init = true;
        foreach (var slot in PlayerNetSpawner.hardwareController)
            if (slot.respawnInfo.deadSoul == this) slot.respawnInfo.deadSoul = null;
        ShowTeleport(Tint);
    }

    void SetOwner(int slot)
    {
        (hardwareId, userControllable, playerInputs) = (slot, slot != -1, Input.Player(slot));
        if (userControllable) up = Footing.Up;
        IColorHelper.ApplyColorToGameObject(Tint, visual != null ? visual : Object, true, false, false);
    }

    void ShowTeleport(Color color)
    {
        if (PlayerCamera.singleton.Is(out var camera)) RosterEffects.Show(camera.onTeleportPlayer, Place, color);
    }

    // ---- hidden, and gone

    /// Nobody can revive the hero of a hidden soul.
    public void SetIsHidden(bool hidden)
    {
        ForgetRevivers();
        isHidden = hidden;
        if (myCol != null) myCol.Enabled = !hidden;
        Play(hidden ? animOnBreak : animIdle);
        if (!hidden || !hintApplied) return;
        PlayerUI.RemoveFirstDeathHint();
        hintApplied = false;
    }

    void Play(string clip)
    {
        if (animComp != null) animComp.Play(clip);
    }

    /// Removes this soul if its hero already has another one.
    public void ShouldDestroyCheck()
    {
        if (!init || isHidden || !IsDuplicate()) return;
        SetIsNotControlled();
        PlayerNetSpawner.RemoveFromDead(deadController as PlayerControllerCustom);
        EffectiveRelease();
    }

    bool IsDuplicate()
    {
        foreach (var other in PlayerNetSpawner.DeadSouls)
            if (other != this && other.init && other.UI_ID == UI_ID) return true;
        return false;
    }

    /// Takes the soul off the list of souls at once. It disappears a frame later.
    public void Release()
    {
        init = false;
        PlayerNetSpawner.RemoveSoul(this);
        TavikUtility.RunAfterOneFrame(() => { if (this != null) EffectiveRelease(); });
    }

    public void EffectiveRelease() => PrefabPool.Release(Object);

    /// Shows the hint on how to revive a hero, as soon as a friend is there to do it. Each saved game shows it only once.
    public void TutorialCheck()
    {
        var save = SaveManager.GetSavedData().savedGameValues;
        if (hintApplied || !CanBeRevived || !scaleFinished || save.alreadyDisplayedDeathTutorial) return;
        save.alreadyDisplayedDeathTutorial = hintApplied = PlayerUI.TryFirstDeathHint();
    }
}
