using Tavik.Visual;

/// An effect that flies to a place in the level.
public class MoveToGame : HomingEffect
{
    Vector3 target;                             // the world's origin if none was set

    public void SetTarget(Vector3 position) => target = position;

    public override void OnInstantiate()
    {
        base.OnInstantiate();
        target = Vector3.Zero;
    }

    public override void OnFrame()
    {
        if (Same(target, Vector3.Zero)) return;
        if (!init) StartFlight();
        if (fadeOut) UpdateFadeOut();
        else
        {
            UpdateMove(target);
            if (IsAt(target)) StartFadeOut();
        }
    }

    void StartFadeOut()
    {
        fadeOut = true;
        var color = desiredColor;
        if (fxOnImpact != "") FxSpawner.SpawnFx(fxOnImpact, target, impact => IColorHelper.ApplyColorToGameObject(color, impact, true, true, false));
        SetEmitting(false);
    }
}
