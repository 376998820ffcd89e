/// Changes how far enemies see and where they look, both when activated and when deactivated.
public class ChangeAI2DControllerTargetActivable : ReferenceActivable
{
    public bool changeMaxDistanceVisibility;
    public float newMaxDistanceVisibility;
    public bool changeAlwaysFaceTarget, newchangeAlwaysFaceTarget;
    public bool changeSpawnWithYZOffset, newChangeSpawnWithYZOffset;

    public override Type[] CompatibleTypes => ObjectOrComponent<AI2DController>();

    public override void OnEnabled()
    {
        ActsOnComponent<AI2DController>((_, enemy) => ApplyChanges(enemy));
        base.OnEnabled();
    }

    void ApplyChanges(AI2DController enemy)
    {
        if (changeMaxDistanceVisibility) (enemy.maxDistanceVisibility, enemy.CurrentTarget) = (newMaxDistanceVisibility, Vector2.Zero);     // the enemy chooses a new target
        if (changeSpawnWithYZOffset) enemy.spawnWithYZOffset = newChangeSpawnWithYZOffset;
        if (changeAlwaysFaceTarget) enemy.SetAlwaysFace(newchangeAlwaysFaceTarget);
    }
}
