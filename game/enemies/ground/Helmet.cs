using static FightCollider;
using static PlayerAttackSetType;

/// Light blows from the front glance off it. Its bearer is open while he winds up, when a blow throws him on his back, and after an attack,
/// until he has his breath back.
public class Helmet : Behaviour
{
    public float caughtDamageRatio = 2;                         // of a blow that catches him winding up
    public Vector2 caughtForce = new(200, 520);
    public float breathlessFor = 1.2f;                          // seconds
    public float waryFor = 0.5f;                                // seconds after a blow before him in which he begins no attack by himself

    public bool onlyOffWhenHelpless;                            // dizzy from a wall or stuck in the ground: breath it has plenty
    public float helplessDamageRatio = 1;                       // of a blow meanwhile
    public bool coversBackToo;

    AI2DController body;

    EnemyFight Fight => body.enemyFight;

    public override void OnWake()
    {
        body = Get<AI2DController>();
        EventManager.AddListener(CustomMessage.PlayerAttack, OnPlayerAttack);
    }

    public override void OnDestroyed() => EventManager.RemoveListener(CustomMessage.PlayerAttack, OnPlayerAttack);

    /// While he strikes his head is down; only then.
    public bool IsCovered => onlyOffWhenHelpless ? !body.IsIn(StateNames.chargeStun) && !IsStuck : !body.IsAnimatorStateWithTagActive("Hit") && !body.IsIn(StateNames.Stun)
        && (body.IsIn(StateNames.Attack) ? Fight.attackColliders.attackCol.Enabled : Fight.SecondsSinceStrike > breathlessFor);

    bool IsStuck => body.IsIn(StateNames.GroundAir_FlyAttack) && body.stateMachine.GetState(StateNames.GroundAir_FlyAttack) is Enemy_GroundAndAir_FlyAttack { IsStuck: true };

    public bool ShrugsOff(FightComponent hero) =>
        IsCovered && (PlayerAttackSetType)hero.CurrentAnimAttackSetIndex is Stand or Moving or Air && (coversBackToo || Faces(hero.Transform.Position.X));

    bool HasHisBackTurned() => body.ClosestHero.Is(out var hero) && hero.GetSpriteDirection() == body.GetSpriteDirection() && Faces(hero.GetPosition().X);

    bool Faces(float x) => Sign(x - body.Transform.Position.X) == body.GetSpriteDirection();

    /// On one leg he flies onto his back.
    public void IsCaughtOpen(AttackValues hit, FightComponent.HitDoneInfo outcome)
    {
        hit.damage *= caughtDamageRatio;
        outcome.force = caughtForce with { X = caughtForce.X * Sign(outcome.force.X) };
    }

    public void IsStruck(AttackValues hit) => hit.damage *= onlyOffWhenHelpless && !IsCovered ? helplessDamageRatio : 1;

    // Who hammers at him would else catch him by luck. Who turns his back to him gets what he asks for.
    void OnPlayerAttack(object sender)
    {
        if (sender is Vector3 hero && body.IsOnAndActive && Faces(hero.X) && !HasHisBackTurned() && MathF.Abs(hero.X - body.Transform.Position.X) <= 2 * Fight.enemySizeCategory.rangeX)
            Fight.attackWaitTime = float.Max(Fight.attackWaitTime, waryFor);
    }
}
