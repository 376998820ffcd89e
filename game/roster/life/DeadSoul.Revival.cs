// A friend who stays near the soul long enough revives its hero. When no friend is near any more, the countdown starts again.
public partial class DeadSoul
{
    const float minTimeBeforeCanRes = 1.5f;                     // seconds for which a new soul can't be revived yet
    const float RequestTime = 8;                                // seconds for which the soul asks for help
    const float PassingByTime = 0.5f;                           // seconds after which a friend near the soul counts as reviving it, not just passing by

    readonly List<Collider> nearPlayers = new();                // colliders of the heroes near the soul: a hero may have several, which don't all leave at once
    float timeSincePlayerNear, busyUntil;

    public bool CanBeRevived => !isHidden && AtLeastOneAlivePlayer();

    /// A soul asks for help as long as its player has no other hero. If the player has one, the soul stops asking after a few seconds,
    /// and never asks where heroes die off screen: a friend who stopped to help would be left behind and die.
    bool AsksForHelp => CanBeRevived && (userControllable || timeSinceEnabled < RequestTime && !PlayerCamera.KillsOffScreen);

    /// The request on its hero's panel, or null. Where souls are hidden, only a lantern helps a player without a hero.
    public string RequestTerm => AsksForHelp ? "Heroes/Revive" : userControllable && DifficultyMode.HiddenDeadSouls() && AtLeastOneAlivePlayer() ? "Heroes/FindLantern" : null;
    public bool IsBeingRevived => timeSincePlayerNear > PassingByTime;
    public float SecondsToRevival => Param.timeBeforeRez - timeSincePlayerNear;

    bool IsReadyForRevival => scaleFinished && timeSinceEnabled > minTimeBeforeCanRes;

    public override void OnTriggerEnter(Contact contact)
    {
        var other = contact.Other.Object;
        if (isHidden || other.Tag == "LavaToStone") return;
        if (IsReviver(other)) nearPlayers.AddUniqueList(contact.Other);
        bool mayBurst = scaleFinished && IsRuleActive(SpecialRules.RuleType.DeadSoulBreakSpecialRule) && DifficultyMode.CanSoulBeBroken();
        if (mayBurst && breakSoulLayers.Has(other.Layer) && other.Tag != noBreakSoulTag) SetIsHidden(true);
    }

    public override void OnTriggerExit(Contact contact) => nearPlayers.Remove(contact.Other);

    bool IsReviver(SceneObject other) => reactToThis.Has(other.Layer) || reactToThisTag != "" && other.Tag == reactToThisTag || UnderWorldSpecialCase(other);

    public bool UnderWorldSpecialCase(SceneObject go) =>
        go.Layer == layerSpecialCase && IsRuleActive(SpecialRules.RuleType.PlayerSubtype) && !IsRuleActive(SpecialRules.RuleType.SoulMode);

    // Forgets all friends near the soul, and restarts the collider so that it notices those who are still there.
    void ForgetRevivers()
    {
        nearPlayers.Clear();
        timeSincePlayerNear = 0;
        ShowCountdown(false);
        if (myCol == null || !myCol.Enabled) return;
        myCol.Enabled = false;
        myCol.Enabled = true;
    }

    public void CheckRes()
    {
        if (!IsReadyForRevival) return;
        if (IsLoneHeroBusy) busyUntil = Clock.Now + PassingByTime;
        bool isAnyNear = nearPlayers.Count > 0 && Clock.Now >= busyUntil;
        timeSincePlayerNear = isAnyNear ? timeSincePlayerNear + Clock.Step : 0;
        ShowCountdown(isAnyNear);
        if (timeSincePlayerNear > Param.timeBeforeRez) ForceResurectThisDeadSoul();
    }

    // A lone hero doesn't revive souls while he attacks or is held: they drift towards him, so he would revive them all just by fighting on.
    static bool IsLoneHeroBusy => PlayerNetSpawner.ActiveHardwareCount == 1 && PlayerNetSpawner.SpawnedPlayers is [var hero]
        && hero != null && hero.stateMachine.Is(out var machine) && (machine.IsStateActive(StateNames.Attack) || machine.IsStateActive(StateNames.GrabbedInputNeeded));

    void ShowCountdown(bool runs)
    {
        if (toEnableWhenPlayersNear == null || toEnableWhenPlayersNear.Active == runs) return;
        toEnableWhenPlayersNear.Active = runs;
        Audio.Fire(runs ? soundOnPlayerNear : soundOnLeftAlone, Object);
    }

    public void ForceResurectThisDeadSoul()
    {
        if (!init) return;
        init = false;
        Audio.Fire(soundOnRevived);
        var body = deadController != null && deadController.IsDead ? deadController.PlayerController : null;
        PlayerNetSpawner.RemoveFromDead(body);
        PlayerNetSpawner.ResurectThis(HeroIndex, body != null ? body.HealthManager : null);
        if (PlayerNetSpawner.PlayerReturningWith(this) is { } slot)
        {
            slot.respawnInfo.deadSoul = this;
            PlayerNetSpawner.ResurectDeadSoulAndPlayer(slot.index);
        }
        else PlayerNetSpawner.ResurectEmptyDeadSoul(this);
    }
}
