using static FightCollider;
using static PlayerAttackSetType;

/// Light blows from the front glance off a foe's helmet. The foe is open while he winds up, when a blow throws him on his back, and after an attack,
/// until he has his breath back.
public class Helmet : Behaviour
{
    public float caughtOpenDamageRatio = 2;                     // factor on the damage of a blow that hits him while he winds up
    public Vector2 caughtOpenForce = new(200, 520);
    public float openTimeAfterAttack = 1.2f;                    // seconds
    public float waryTime = 0.5f;                               // when a hero strikes in front of this foe, the foe waits at least this many seconds before he attacks

    public bool onlyOpenWhenHelpless;                           // light blows from the front only hurt this foe after he has run into a wall or got stuck in the ground, not after each attack
    public float helplessDamageRatio = 1;                       // the damage of a blow is multiplied by this while he is helpless
    public bool coversBackToo;

    AI2DController body;

    EnemyFight Fight => body.enemyFight;

    public override void OnWake()
    {
        body = Get<AI2DController>();
        EventManager.AddListener(CustomMessage.PlayerAttack, OnPlayerAttack);
    }

    public override void OnDestroyed() => EventManager.RemoveListener(CustomMessage.PlayerAttack, OnPlayerAttack);

    /// Whether light blows glance off. During the foe's attack, they do so only at the moment when he strikes, because his head is down then.
    public bool IsCovered => onlyOpenWhenHelpless ? !body.IsIn(StateNames.chargeStun) && !IsStuck : !body.IsAnimatorStateWithTagActive("Hit") && !body.IsIn(StateNames.Stun)
        && (body.IsIn(StateNames.Attack) ? Fight.attackColliders.attackCol.Enabled : Fight.SecondsSinceAttacking > openTimeAfterAttack);

    bool IsStuck => body.IsIn(StateNames.GroundAir_FlyAttack) && body.stateMachine.GetState(StateNames.GroundAir_FlyAttack) is Enemy_GroundAndAir_FlyAttack { IsStuck: true };

    public bool ShrugsOff(FightComponent hero) =>
        IsCovered && (PlayerAttackSetType)hero.CurrentAnimAttackSetIndex is Stand or Moving or Air && (coversBackToo || Faces(hero.Transform.Position.X));

    bool IsHeroTurnedAway() => body.ClosestHero.Is(out var hero) && hero.GetSpriteDirection() == body.GetSpriteDirection() && Faces(hero.GetPosition().X);

    bool Faces(float x) => Sign(x - body.Transform.Position.X) == body.GetSpriteDirection();

    /// Called when a blow catches him winding up. It hurts more and throws him on his back, because he stands on one leg.
    public void OnCaughtOpen(AttackValues hit, FightComponent.HitDoneInfo outcome)
    {
        hit.damage *= caughtOpenDamageRatio;
        outcome.force = caughtOpenForce with { X = caughtOpenForce.X * Sign(outcome.force.X) };
    }

    public void OnStruck(AttackValues hit) => hit.damage *= onlyOpenWhenHelpless && !IsCovered ? helplessDamageRatio : 1;

    // A blow in front of the foe delays his next attack a little. Otherwise, players who just hammer a button would often hit him as he winds up.
    // A hero who has turned his back on the foe delays nothing.
    void OnPlayerAttack(object sender)
    {
        if (sender is Vector3 hero && body.IsOnAndActive && Faces(hero.X) && !IsHeroTurnedAway() && MathF.Abs(hero.X - body.Transform.Position.X) <= 2 * Fight.enemySizeCategory.rangeX)
            Fight.attackWaitTime = float.Max(Fight.attackWaitTime, waryTime);
    }
}
