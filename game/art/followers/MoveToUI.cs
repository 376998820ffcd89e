/// An effect that flies to the HUD: to a hero's portrait, the gauge of oil, the level's count of pips or the purse.
public class MoveToUI : HomingEffect, IFxReferences
{
    public enum FollowType { PlayerPortrait = 0, CheckPointGauge = 1, PipCount = 2, Purse = 3 }

    public FollowType type;
    public bool changeColor = true;
    public int playerId = -1;                   // the hero whose panel is the goal
    public Behaviour[] toEnableOnImpact = [];

    Transform uiToFollow;

    public List<string> FxReferences => [fxOnImpact];

    FlightGoal PipGoal => type == FollowType.Purse ? PlayerUI.PurseGoal : PlayerUI.PipCountGoal;

    /// Returns the place on the HUD that the effect flies to.
    public Transform GetDesiredTransformUI() => type switch
    {
        FollowType.PlayerPortrait => PlayerUI.GetPlayerPortraitUIPos(playerId),
        FollowType.CheckPointGauge => PlayerUI.GetCheckPointGaugeUIPos(),
        _ => PipGoal.Is(out var goal) ? goal.Transform : null,
    };

    /// Returns the place in the plane of play where the goal appears.
    public Transform GetDesiredTransformWorld() => type switch
    {
        FollowType.PlayerPortrait => PlayerUI.GetPlayerPortraitWorldPos(playerId),
        FollowType.CheckPointGauge => PlayerUI.GetCheckPointGaugeWorldPos(),
        _ => PipGoal.Is(out var goal) ? goal.pointInLevel : null,
    };

    public override void OnInstantiate()
    {
        base.OnInstantiate();
        (uiToFollow, playerId) = (null, -1);
    }

    public override void OnRelease() => SwitchImpactBehaviours(false);

    public override void ChangeColor(Color color)
    {
        if (changeColor) base.ChangeColor(color);
    }

    public override void OnFrame()
    {
        if (PauseManager.IsPaused || type == FollowType.PlayerPortrait && playerId == -1) return;
        if (!init)
        {
            uiToFollow = GetDesiredTransformWorld();
            StartFlight();
            if (type == FollowType.CheckPointGauge && !PrefabPool.IsPrewarming(this)) PlayerUI.ShowOil();
            if (type == FollowType.Purse && !PrefabPool.IsPrewarming(this)) PlayerUI.ShowPurse();
        }
        if (uiToFollow == null || !uiToFollow.Object.ActiveInHierarchy) InstantFadeOut();
        else if (fadeOut) UpdateFadeOut();
        else
        {
            if (IsAt(uiToFollow.Position)) StartFadeOut();
            UpdateMove(uiToFollow.Position);
        }
    }

    void StartFadeOut()
    {
        Arrive();
        if (GetDesiredTransformUI().Is(out var goal) && goal.Get<FlightGoal>().Is(out var catcher)) catcher.ShowArrival();
        if (fxOnImpact != "") ShowImpact(desiredColor);
    }

    void ShowImpact(Color color)
    {
        FxSpawner.SpawnFx(fxOnImpact, uiToFollow.Position, impact =>
        {
            if (changeColor) RosterEffects.TintMarked(impact, color);
            PlayerUI.AddMoveToUIFX(impact);
        });
    }

    public void InstantFadeOut()
    {
        Arrive();
        PrefabPool.Release(Object);
    }

    void Arrive()
    {
        fadeOut = true;
        SetEmitting(false);
        SwitchImpactBehaviours(!PrefabPool.IsPrewarming(this)); // an effect made only to fill its pool must not add any oil
    }

    void SwitchImpactBehaviours(bool on)
    {
        foreach (var each in toEnableOnImpact)
            if (each != null) each.Enabled = on;
    }
}
