/// An apple on wings. When struck, it flies off, hits foes on its way, and flutters back. Its hits count as its striker's.
public class FlyingApple : FightComponent
{
    const float HomePull = 7, BobHeight = 1.2f, BobSpeed = 2.2f;    // force for each unit from home; units; radians a second
    const float PushTime = 0.15f;                                   // seconds
    const float DangerousSpeed = 14;                                // lowest speed at which it hits foes as it flies off, in units a second

    public Vector2 push = new(420, 40);                 // a force
    public CheapFightCollider attackCollider;
    public Collider attackShape;
    public Transform[] wings = [];

    RigidBody body;
    Vector2 home;

    public override void OnStart()
    {
        base.OnStart();
        body = Get<RigidBody>();
        home = body.Position;
    }

    public override IEnumerator<Wait> ReceivedDamage(FightCollider.FightColliderInfo colliderInfo, FightCollider.AttackValues attackValues, HitDoneInfo hitDoneInfo,
        bool showFx, bool vibration)
    {
        hitDoneInfo.hitDone = CanApplyDamage && colliderInfo.colliderTransform != attackCollider.Transform;
        if (!hitDoneInfo.hitDone) yield break;
        CanApplyDamage = false;
        WaitAndSetCanApplyDamage();
        var striker = attackValues.attackerFightComponent;
        Controller2DFightComponent.SpawnDamageFx(GlobalFxReferences.Current.hitByPlayerFx, colliderInfo.colliderTransform, attackValues.damage, attackValues.receiverCollider, Transform);
        Audio.Fire(GlobalGameParam.singleton.projectile_Hit_Player, Object);
        float away = Sign(body.Position.X - striker.Transform.Position.X);
        ApplyHitForceLight(push with { X = away * push.X }, body, PushTime, this, null);
        (attackCollider.attachedGameObject, attackCollider.fightComp) = (striker.Object, striker);
        attackCollider.ResetFightCollider();
    }

    public override void OnPhysicsStep()
    {
        var toHome = home + new Vector2(0, BobHeight * float.Sin(BobSpeed * Clock.Now)) - body.Position;
        body.AddForce(HomePull * toHome);
        attackShape.Enabled = body.Velocity.Length() > DangerousSpeed && Vector2.Dot(body.Velocity, toHome) < 0;
    }

    public override void OnLateFrame()
    {
        for (int i = 0; i < wings.Length; i++) wings[i].LocalAngle = Sign(wings[i].LocalScale.X) * (-20 + 28 * float.Sin(40 * Clock.Now));
    }
}
