/// An enemy sits on a hero's hat and slows him down. It gets there by bumping into him, or by a leap from behind. A jump, a dash or the hero's power shakes it off,
/// and so does a hit on the hero. The enemy then sits on the ground, dizzy. If nobody shakes it off, it hops off by itself after some seconds.
public class EnemyOnHat : EnemyInFightState
{
    const float LeapHeight = 5;                                 // units
    const float SlowEffectTime = 0.2f;                          // seconds for which the hero stays slow after the enemy has left his hat
    const float MinSpeedRatio = 0.35f;                          // share of his usual speed that a hero keeps, however many enemies sit on his hat
    const float RestAfterwards = 2.5f;                          // seconds until it leaps again
    static readonly Vector2 Off = new(50, 36);                  // units a second with which it flies off

    public float leapTime = 0.45f;                              // seconds that its leap onto the hat takes
    public float speedRatioPerRider = 0.7f;                     // the hero's speed is multiplied by this for each enemy on his hat
    public float boredAfter = 7;                                // seconds
    public float hatHeight = 2.3f, thickness = 1.9f;            // units from the middle of his head to the top of his hat; units from one enemy to the next
    public string leapSound = "", hintID = "";
    public float hintAfter = 1;                                 // seconds on the hat until the hint comes

    static readonly List<EnemyOnHat> riders = new();            // all enemies on hats, the lowest first

    Custom2DController hero;
    Vector2 from;
    float leapsAgainAt;                                         // game time

    bool IsLeaping => timeSinceInState < leapTime;

    public override void Init()
    {
        base.Init();
        riders.Remove(this);
        if (riders.Count == 0 && !string.IsNullOrEmpty(hintID) && PlayerUI.Current.Is(out var hud)) hud.RemoveHint(hintID);
        (hero, leapsAgainAt) = (null, 0);
        Listen(CustomMessage.PlayerHit, OnPlayerHit);
    }

    // When the enemy bumps into a hero, it gets onto his hat. After that, any hit on the hero throws it off, except hits by enemies of the same size.
    void OnPlayerHit(object hit)
    {
        if (hit is not FightComponent.HitInfo info || !controller.IsOnAndActive || controller.IsDead) return;
        if (!isActive)
        {
            if (info.attacker == controller.Object && info.victim != null && info.victim.Get<PlayerControllerCustom>().Is(out var bumped)) GoTo(StateNames.OnHat, bumped);
        }
        else if (info.victim == hero.Object && !IsOfItsKind(info.attacker)) FallOff();
    }

    bool IsOfItsKind(SceneObject attacker) => attacker != null && attacker.Get<EnemyFight>().Is(out var other) && other.enemySizeType == Fight.enemySizeType;

    public override bool TransitionOverride(string tag) => tag != StateNames.OnHat || Clock.Now > leapsAgainAt;

    public override void GetTransitionParam(object param) => hero = param is Custom2DController bumped ? bumped : controller.ClosestHero;

    public override void Enter()
    {
        riders.Add(this);
        from = Position;
        Fight.AttackColliderOffEvenAlwaysOn();
        Fight.SetFightZoneTarget(null);
        controller.EnableAllPhysCol(false);
        controller.DisableShadow();
        controller.AnimatorPlay("Jump");
        Audio.Fire(leapSound, controller.Object);
        base.Enter();
    }

    public override void UpdateState()
    {
        base.UpdateState();
        if (!isActive) return;
        if (IsShakenOff) FallOff();
        else if (timeSinceInState > boredAfter) HopOff();
        else Sit();
    }

    bool IsShakenOff => hero == null || !hero.IsOnAndActive || hero.IsDead || hero.IsJumping || !HasHeadToSitOn
        || hero.stateMachine.IsStateActive(StateNames.Dash) || hero.stateMachine.IsStateActive(StateNames.PowerUp);

    // Some of the beasts that heroes ride have no head, only a shell.
    bool HasHeadToSitOn => hero.customAnimator.Is(out var skeleton) && skeleton.TryGetBoneData("head", out _);

    void Sit()
    {
        var (below, speed) = MeasureRiders();
        float way = float.Min(timeSinceInState / leapTime, 1), arc = 4 * LeapHeight * way * (1 - way);
        var seat = hero.GetBonePosition("head", 1).Flat() + new Vector2(0, hatHeight + below * thickness);
        controller.SetPosition((Blend(from, seat, way) + new Vector2(0, arc)).WithZ(controller.Transform.Position.Z));
        Body.Velocity = Vector2.Zero;
        if (IsLeaping) return;
        if (!IsPlaying("Taunt")) controller.AnimatorPlay("Taunt");
        hero.ReceiveBonus(BonusType.Speed, speed, SlowEffectTime, null, false);
        if (timeSinceInState > hintAfter && !PlayerNetSpawner.IsFriend(hero) && PlayerUI.Current.Is(out var hud) && (!hud.HintActive || hud.hintText.IsRead)) PlayerUI.ShowHintOnce(hintID, hero);
    }

    // Returns how many enemies on the hat sit below this one, and how fast the hero still is under all of them, as a share of his usual speed.
    (int Below, float Speed) MeasureRiders()
    {
        int below = 0, all = 0;
        foreach (var rider in riders)
        {
            if (rider == this) below = all;
            if (rider.hero == hero) all++;
        }
        return (below, float.Max(MathF.Pow(speedRatioPerRider, all), MinSpeedRatio));
    }

    void FallOff()
    {
        GoTo(StateNames.chargeStun);
        FlyOff();
    }

    void HopOff()
    {
        GoTo(StateNames.AfterAttack);
        FlyOff();
        controller.AnimatorPlay("JumpHit");
    }

    void FlyOff() => Body.Velocity = Off * new Vector2(Dice.Shared.Chance(0.5f) ? 1 : -1, 1);

    public override bool CanExitState(string nextStateTag) => nextStateTag != StateNames.Stun && base.CanExitState(nextStateTag);

    public override void Exit()
    {
        riders.Remove(this);
        if (riders.Count == 0 && !string.IsNullOrEmpty(hintID) && PlayerUI.Current.Is(out var hud)) hud.RemoveHint(hintID);
        (hero, leapsAgainAt) = (null, Clock.Now + RestAfterwards);
        controller.EnableAllPhysCol(true);
        controller.EnableShadow();
        base.Exit();
    }

    public override void OnDestroyed()
    {
        riders.Remove(this);
        base.OnDestroyed();
    }
}
