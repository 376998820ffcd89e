using Tavik.Visual;

/// The stump under a seesaw looks towards the end that is down.
public class LooksWhereItTips : UpdateOnVisible
{
    const float LevelTolerance = 5;                 // degrees of tilt from which it looks to a side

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
