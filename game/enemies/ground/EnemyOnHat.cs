/// After a bump that has landed it sits down on the hero's hat and slows him. A jump or a dash shakes it off, and so does who hits either of them;
/// in the end it gets bored.
public class EnemyOnHat : EnemyState
{
    public const string Tag = "OnHat";

    const float LeapTime = 0.3f, LeapHeight = 4;                // seconds, units
    const float Renewed = 0.2f;                                 // seconds: his slowness ends by itself
    const float LeastSpeed = 0.35f;                             // of his own, however many there are
    static readonly Vector2 Off = new(50, 36);                  // units a second

    public bool enabled;
    public float slowness = 0.7f;                               // of his speed, for each one there
    public float boredAfter = 7;                                // seconds
    public float crown = 2.3f, thickness = 1.9f;                // units from the middle of his head to his hat, and from one of them to the next
    public string hintID = "";
    public float hintAfter = 1;                                 // seconds

    static readonly List<EnemyOnHat> riders = new();

    Custom2DController hero;
    Vector2 from;

    public override void Init()
    {
        base.Init();
        riders.Remove(this);
        hero = null;
        if (enabled) Listen(CustomMessage.PlayerHit, OnPlayerHit);
    }

    // Its own bump seats it. One of its kind may join it; whoever else hits him throws them off.
    void OnPlayerHit(object hit)
    {
        if (hit is not FightComponent.HitInfo info || !controller.IsOnAndActive || controller.IsDead) return;
        if (isActive)
        {
            bool joins = info.attacker != null && info.attacker.Get<EnemyFight>().Is(out var other) && other.enemySizeType == Fight.enemySizeType;
            if (hero != null && info.victim == hero.Object && !joins) FallOff();
        }
        else if (info.attacker == controller.Object && info.victim != null && info.victim.Get<PlayerControllerCustom>().Is(out var bumped)) GoTo(Tag, bumped);
    }

    public override void GetTransitionParam(object param) => hero = param as Custom2DController;

    public override void Enter()
    {
        riders.Add(this);
        from = Position;
        Fight.AttackColliderOffEvenAlwaysOn();
        Fight.SetFightZoneTarget(null);
        controller.EnableAllPhysCol(false);
        controller.DisableShadow();
        controller.AnimatorPlay("Jump");
        base.Enter();
    }

    public override void UpdateState()
    {
        base.UpdateState();
        if (hero == null || !hero.IsOnAndActive || hero.IsDead || hero.IsJumping || hero.stateMachine.IsStateActive(StateNames.Dash) || timeSinceInState > boredAfter)
        {
            FallOff();
            return;
        }
        var (below, speed) = Company();
        float way = float.Min(timeSinceInState / LeapTime, 1);
        var seat = hero.GetBonePosition("head", 1).Flat() + new Vector2(0, crown + below * thickness);
        controller.SetPosition((Blend(from, seat, way) + new Vector2(0, 4 * LeapHeight * way * (1 - way))).At(controller.Transform.Position.Z));
        Body.Velocity = Vector2.Zero;
        if (way < 1) return;
        if (!Plays("Taunt")) controller.AnimatorPlay("Taunt");
        hero.ReceiveBonus(BonusType.Speed, speed, Renewed, null, false);
        if (timeSinceInState > hintAfter) HintWhenBlocked.TellOnce(hintID, hero);
    }

    // How many sit under it, and what all together leave him of his speed.
    (int Below, float Speed) Company()
    {
        int below = 0, all = 0;
        foreach (var rider in riders)
        {
            if (rider == this) below = all;
            if (rider.hero == hero) all++;
        }
        return (below, float.Max(MathF.Pow(slowness, all), LeastSpeed));
    }

    void FallOff()
    {
        float side = Dice.Shared.Chance(0.5f) ? 1 : -1;
        GoTo(StateNames.AfterAttack);
        Body.Velocity = Off * new Vector2(side, 1);
        controller.AnimatorPlay("JumpHit");
    }

    public override void OnDestroyed()
    {
        riders.Remove(this);
        base.OnDestroyed();
    }

    public override bool CanExitState(string nextStateTag) => nextStateTag != StateNames.Stun && base.CanExitState(nextStateTag);

    public override void Exit()
    {
        riders.Remove(this);
        hero = null;
        controller.EnableAllPhysCol(true);
        controller.EnableShadow();
        base.Exit();
    }
}
