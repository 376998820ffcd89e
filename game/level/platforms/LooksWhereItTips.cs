using Tavik.Visual;

/// The stump under a seesaw looks towards the end that is down.
public class LooksWhereItTips : UpdateOnVisible
{
    const float LevelTolerance = 5;                 // degrees: while the seesaw tilts less than this, the stump looks to neither side

    [Needed] public RigidBody bough;
    [Needed] public SceneObject level, left, right;

    public override void UpdateVisible()
    {
        float angle = bough.Angle;
        level.Active = MathF.Abs(angle) < LevelTolerance;
        left.Active = angle >= LevelTolerance;
        right.Active = angle <= -LevelTolerance;
    }
}
