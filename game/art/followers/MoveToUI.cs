/// An effect that flies to a hero's portrait.
// later: to the gauge of checkpoints too.
public class MoveToUI : HomingEffect, IFxReferences
{
    public enum FollowType { PlayerPortrait = 0, CheckPointGauge = 1 }

    public FollowType type;
    public bool changeColor = true;
    public int playerId = -1;                   // the panel
    public Behaviour[] toEnableOnImpact = [];

    Transform uiToFollow;

    public List<string> FxReferences => [fxOnImpact];

    public Transform GetDesiredTransformWorld() => type == FollowType.PlayerPortrait ? PlayerUI.GetPlayerPortraitWorldPos(playerId) : null;

    public override void OnInstantiate()
    {
        base.OnInstantiate();
        (uiToFollow, playerId) = (null, -1);
    }

    public override void OnRelease() => SwitchImpact(false);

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
            SetOff();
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
        var color = desiredColor;
        if (fxOnImpact != "") FxSpawner.SpawnFx(fxOnImpact, uiToFollow.Position, impact =>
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
        Emit(false);
        SwitchImpact(true);
    }

    void SwitchImpact(bool on)
    {
        foreach (var each in toEnableOnImpact)
            if (each != null) each.Enabled = on;
    }
}
