/// A beam that follows a hero's aim for as long as he holds its button.
public class LaserWithInput : Behaviour
{
    public SceneObject toRelease;
    public ThrowLaser throwLaser;
    public ClipPlayer anim;
    public float rotOffset = -90;                       // degrees
    public int actionNeeded;
    public float maxDuration = 2;                       // seconds
    public string animToPlay = "LaserYestinAtk";

    public Transform angleFollow { get; set; }
    public Custom2DController player { get; set; }

    float currentDuration;

    bool IsHeld => player != null && !player.IsDead && player.Object.ActiveInHierarchy && angleFollow != null && player.PlayerInput?.Held(actionNeeded) == true;

    public override void OnEnabled()
    {
        if (anim != null) anim.Play(animToPlay);
        throwLaser.Enabled = true;
        currentDuration = 0;
    }

    public override void OnFrame()
    {
        if (PauseManager.IsTimePaused) return;
        if (!IsHeld || (currentDuration += Clock.Delta) > maxDuration)
        {
            PrefabPool.Release(toRelease);
            return;
        }
        toRelease.Transform.Position = angleFollow.Position;
        throwLaser.currentAngle = angleFollow.Angle + rotOffset;
    }

    public override void OnDisabled() => throwLaser.Enabled = false;
}
