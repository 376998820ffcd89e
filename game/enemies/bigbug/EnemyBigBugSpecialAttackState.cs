/// Without a rider, a big bug winds up for a random time, and no two of its shots fly alike.
public class EnemyBigBugSpecialAttackState : BigBugThrowState
{
    /// A number of shots, one after the other, from one place on its body.
    public class BoneToSpawnAndTrajectory
    {
        public string boneName = "";
        public Vector2 direction;                               // for a bug that faces right; the longer, the stronger the throw
        public int toSpawnCount;
    }

    public float maxRandomTimeChargeForNPC = 1, minRandomTimeChargeForNPC = 0.25f;      // seconds
    public float maxSpeedRatio = 1.25f, minSpeedRatio = 0.75f;

    float randCharge;                                           // seconds

    protected override float ShotForceFactor => Dice.Shared.Float(minSpeedRatio, maxSpeedRatio);

    public override void Enter()
    {
        randCharge = controller.isControlled ? 0 : Dice.Shared.Float(minRandomTimeChargeForNPC, maxRandomTimeChargeForNPC);
        base.Enter();
    }

    protected override bool KeepsWindingUp() => controller.isControlled ? Fight.IsHeld(Fight.specialAttackActions) : (randCharge -= Clock.Step) > 0;
}
